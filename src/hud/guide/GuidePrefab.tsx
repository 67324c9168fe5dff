/*
 * Lays out the screen that GuideView runs: two dark covers, a ring, a dialogue, a tip, a button
 * and a hand. GuideView's fields are filled through the bind names given here, so a name changed
 * on one side alone leaves its field empty. Apart from baseMask these parts start inactive, and
 * GuideView wakes those that its data and the guide step call for.
 */
import { RoundButton } from '../../core/looks/Button';
import { OwnDarkness } from '../../core/looks/Darkness';
import { Ribbon } from '../../core/looks/Panel';
import { PointingHand } from '../../core/looks/PointingHand';
import { Pulse } from '../../core/looks/Pulse';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { GuideMotion } from './GuideMotion';
import { GuideView } from './GuideView';

/**
 * Both covers share this value, so the full dark and the dark with a hole look alike.
 */
const dim = 0.66;

/**
 * GuideMotion sits on the root beside GuideView because it fades that one node and everything on
 * it together.
 */
export function GuidePrefab(): Element {
  return (
    <node name="GuideView" edges={whole} use={[GuideView, GuideMotion]}>
      <cover name="baseMask" edges={whole} opacity={dim} blocks bind="baseMask">
        <node use={OwnDarkness} />
      </cover>
      <cover name="mask" edges={whole} opacity={dim} blocks bind="mask" active={false}>
        <node use={OwnDarkness} />
      </cover>
      <sprite name="ring" picture="texture/hud/ring" bindNode="ring" active={false} use={Pulse} />
      <Talk />
      <Tip />
      <RoundButton
        name="cookBtn"
        icon="texture/icon/chef"
        w={96}
        bindNode="cookBtn"
        click="btn_cookGuide"
        active={false}
      />
      <PointingHand active={false} />
    </node>
  );
}

/** The whole screen listens: a reader taps anywhere to go on. */
function Talk(): Element {
  // The text hangs from its top left corner, so a line grows downwards as it is written. From y 66
  // to the panel's lower edge at -125 there are 191 units, which hold four lines of 44.
  return (
    <node name="talkNode" edges={whole} bindNode="talkNode" active={false}>
      <node name="btn_next" edges={whole} click="btn_next" eager />
      <node edges={{ bottom: 190 }}>
        <Speaker bind="spineAvatar" figure="am_master/am_master1" side={-1} />
        <Speaker bind="spineOther" figure="role/pet/pet" />
        <Speaker bind="spineGhost" figure="role/ghost/ghost" />
        <Speaker bind="spineChef" figure="role/chef/chef" />
        <Speaker bind="spineJinyu" figure="guest/3/guest_3" />
        <sprite picture="texture/ui/panel" w={710} h={250}>
          <Ribbon w={330} y={122} bindTitle="avatarName" />
          <label
            x={-310}
            y={66}
            w={620}
            anchor={[0, 1]}
            fit="wrap"
            align="left"
            size={32}
            lineHeight={44}
            name="talkLabel"
            bind="talkLabel"
          />
          <sprite picture="texture/ui/arrow" w={28} h={32} angle={90} x={310} y={-80} use={Pulse} />
        </sprite>
      </node>
    </node>
  );
}

interface SpeakerProps {
  bind: string;
  figure: string;
  /** -1 stands at the left, looking to the right. */
  side?: 1 | -1;
}

/**
 * Figures without a side share x 205, so two of them at once would overlap; showTalk keeps one
 * figure active at a time.
 */
function Speaker({ bind, figure, side = 1 }: SpeakerProps): Element {
  return (
    <skeleton
      fades
      name={bind}
      figure={`spine/${figure}`}
      x={side * 205}
      y={112}
      scale={2.4}
      bind={bind}
      active={false}
    />
  );
}

/**
 * Width 400 and height 110 match tipRoom and lowestTip in GuideView, which fits the label and the
 * board to each text.
 */
function Tip(): Element {
  return (
    <sprite name="tipsNode" picture="texture/ui/paper" w={440} h={110} bindNode="tipsNode" active={false}>
      <label w={400} h={90} fit="wrap" size={26} bind="labelTips" />
    </sprite>
  );
}
