/*
 * Builds the pop-up in which clocks are spent on a longer idle time. It is markup only:
 * AdventureAddIdleTimeView fills what is bound here and has the methods that the two buttons name
 * in click.
 */
import { TextButton } from '../../../core/looks/Button';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AdventureAddIdleTimeView } from './AdventureAddIdleTimeView';

export function AdventureAddIdleTimePrefab(): Element {
  // Both buttons get the same place because the view shows exactly one of them: use when the
  // clocks suffice, otherwise the way to more clocks.
  const place = { y: -150, w: 300, h: 92 };
  return (
    <PopUpScreen name="AdventureAddIdleTimeView" use={AdventureAddIdleTimeView} close="close">
      <Panel title="adventure.addTimeTitle" w={580} h={480} close="close">
        <label y={132} w={480} h={80} fit="wrap" size={26} bind="tips" />
        <sprite picture="texture/ui/cell" y={0} w={136} h={136} />
        <sprite picture="texture/common/item/icon_reward22" type="contained" y={6} w={100} h={100} />
        <label y={-82} w={200} h={40} fit="shrink" size={30} bind="consumeLabel" />
        <TextButton name="btnAdd" label="warehosue.tips8" {...place} click="btn_use" bindNode="confirmBtn" />
        <TextButton
          name="btnGotMagic"
          label="warehosue.tips9"
          accent="blue"
          {...place}
          click="btn_go"
          bindNode="goBtn"
        />
      </Panel>
    </PopUpScreen>
  );
}
