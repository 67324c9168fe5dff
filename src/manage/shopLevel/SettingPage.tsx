/*
 * Builds the settings page: the player's face and name, the switches for sound, and the buttons
 * for decorating, saving and restoring. Two components share the tree. SettingTab on the root has
 * the methods that the clicks name, and PlayerFace on the upper box is there for the head, frame
 * and name, for which SettingTab has no fields.
 */
import { Switches } from '../../core/looks/AudioSwitches';
import { TextButton } from '../../core/looks/Button';
import { Ribbon } from '../../core/looks/Panel';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { PlayerFace } from '../../goods/PlayerFace';
import { SettingTab } from './SettingTab';

/**
 * The head and the name are each wrapped in a larger node that carries the click, so the area
 * around them, pencil included, opens the matching pop-up. `saveBtn` is the click of the button
 * named `saveRecordBtn`; the two names differ.
 */
export function SettingPage(): Element {
  return (
    <node name="settingNode" use={SettingTab} bind="settingNode">
      <Ribbon y={486} title="shoplevel.setting" />
      <sprite picture="texture/ui/row" y={312} w={580} h={220} use={PlayerFace}>
        <node x={-186} w={160} h={170} click="btn_setting_changeHead">
          <sprite name="userHead" w={132} h={132} bindNode="icon">
            <sprite name="frame" w={150} h={150} bindNode="frame" />
          </sprite>
          <Pencil x={58} y={-56} />
        </node>
        <node x={94} y={26} w={350} h={84} click="btn_setting_changeName">
          <label
            name="userName"
            capital={false}
            x={-36}
            w={260}
            h={56}
            fit="shrink"
            align="left"
            size={38}
            bind="userName"
          />
          <Pencil x={140} />
        </node>
        <TextButton
          name="btnOutChange"
          x={94}
          y={-50}
          w={340}
          h={84}
          size={28}
          accent="jade"
          label="shoplevel.tips12"
          click="btn_changeOut"
        />
      </sprite>
      <Switches y={16} w={580} />
      <TextButton
        name="saveRecordBtn"
        y={-220}
        w={420}
        h={90}
        accent="blue"
        label="shoplevel.archive"
        click="saveBtn"
      />
      <TextButton
        name="restoreBtn"
        y={-330}
        w={420}
        h={90}
        accent="amber"
        label="shoplevel.restore"
        click="btn_restore"
      />
    </node>
  );
}

/**
 * A picture without a click of its own; the node around it takes the touch.
 */
function Pencil({ x, y = 0 }: { x: number; y?: number }): Element {
  return <sprite picture="texture/icon/pencil" x={x} y={y} w={46} h={46} />;
}
