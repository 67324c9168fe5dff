/*
 * Draws three switches and keeps them in step with the audio service, which holds the actual
 * state. A tap goes through one of the click handlers to `flip`, which changes and saves the
 * setting and then redraws all three knobs from the service. The view keeps no copy of its own, so
 * `RefreshUI` can be called at any time once the knobs are bound.
 */
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AudioType } from '../enums/AudioType';
import { services } from '../services';
import { ViewUtil } from '../ViewUtil';
import { lang } from './lang';

const grayUrl = 'texture/compound/base/js_meiyou';
const greenUrl = 'texture/compound/base/js_you';
/**
 * How far the knob's centre lies from the middle of its track. Half the track is 65 and half the
 * knob 30, which leaves 65 - 30 - 27 = 8 at the end.
 */
const knobWay = 27;

/** Music, sounds and vibration, each on or off. */
export class AudioSwitches extends Component {
  musiceSwitch!: Node;
  soundSwitch!: Node;
  shakeSwitch!: Node;

  /**
   * The prefab gives the knobs neither a picture nor a side, so both must be set before the first
   * use.
   */
  override start(): void {
    this.RefreshUI();
  }

  RefreshUI(): void {
    const { audio } = services;
    const show = (knob: Node, isOn: boolean) => {
      knob.x = isOn ? knobWay : -knobWay;
      ViewUtil.setSingleSpriteFrame(knob, isOn ? greenUrl : grayUrl, 'game');
    };
    show(this.musiceSwitch, audio.switchMusic);
    show(this.soundSwitch, audio.switchEffect);
    show(this.shakeSwitch, audio.switchShake);
  }

  OnMusicClick(): void {
    this.flip('switchMusic');
  }
  OnSoundClick(): void {
    this.flip('switchEffect');
  }
  OnShakeClick(): void {
    this.flip('switchShake');
  }

  private flip(kind: 'switchMusic' | 'switchEffect' | 'switchShake'): void {
    const { audio } = services;
    // Called while the switches still hold their old values, also when the tap is about to change
    // the sound switch itself.
    audio.playEffect(AudioType.Sound_2);
    audio[kind] = !audio[kind];
    audio.save();
    this.RefreshUI();
  }
}

/**
 * `rest` is spread last, so a `use` passed by the caller would replace AudioSwitches and with it
 * the click handlers.
 */
export function Switches({ w = 520, ...rest }: NodeProps): Element {
  return (
    <layout direction="column" gap={10} use={AudioSwitches} {...rest}>
      <Switch
        w={w}
        name="musicNode"
        icon="music"
        label="compound.tips3"
        knob="musiceSwitch"
        click="OnMusicClick"
      />
      <Switch
        w={w}
        name="soundNode"
        icon="sound"
        label="compound.tips4"
        knob="soundSwitch"
        click="OnSoundClick"
      />
      <Switch
        w={w}
        name="shakeNode"
        icon="drum"
        label="compound.tips5"
        knob="shakeSwitch"
        click="OnShakeClick"
      />
    </layout>
  );
}

/**
 * `knob` names the AudioSwitches field that receives the knob's node, and `click` the method that
 * a tap calls. Both are plain strings, so the compiler won't notice when a member is renamed.
 */
interface SwitchProps {
  w: number;
  name: string;
  icon: string;
  label: string;
  knob: string;
  click: string;
}

/**
 * Places are counted from the middle of the row: with `w` 520 the icon sits at 52 - 260 = -208,
 * the track at 260 - 90 = 170, and the label is 520 - 270 = 250 wide.
 */
function Switch({ w, name, icon, label, knob, click }: SwitchProps): Element {
  return (
    <sprite name={name} picture="texture/ui/inset" w={w} h={84} click={click}>
      <sprite picture={`texture/icon/${icon}`} x={52 - w / 2} w={58} h={58} />
      <label x={-10} w={w - 270} h={44} fit="shrink" align="left" size={30} use={lang(label)} />
      <sprite picture="texture/compound/base/switch" x={w / 2 - 90} w={130} h={64}>
        <sprite w={60} h={60} y={1} bindNode={knob} />
      </sprite>
    </sprite>
  );
}
