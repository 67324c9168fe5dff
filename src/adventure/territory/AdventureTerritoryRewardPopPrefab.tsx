/*
 * Lays out the dialog in which the player chooses how many servants pull at a reward. The reward
 * stands between the two sides, with the time below it, then a bar between a minus and a plus
 * button, and at the bottom the buttons to recall or to confirm. All bound names and handlers
 * belong to AdventureTerritoryRewardPopView, which works out the numbers and switches the parts
 * that don't apply.
 */
import { RoundButton, TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { AdventureTerritoryRewardPopView } from './AdventureTerritoryRewardPopView';

/**
 * The opponent's head and the text for a missing opponent share one circle, and the view keeps
 * exactly one of them active. The button for the recall is bound as a node because it is shown
 * just when servants are already there.
 */
export function AdventureTerritoryRewardPopPrefab(): Element {
  // The jade fill is 331 wide, which barWidth in the view has to match, and the frame around it is
  // 8 wider, so a rim of 4 shows at either end. The cat with the number hangs at the middle of the
  // bar and is moved by its x alone, from -165.5 to 165.5.
  return (
    <PopUpScreen name="AdventureTerritoryRewardPopView" use={AdventureTerritoryRewardPopView} close="close">
      <Panel w={724} h={720} title="adventure.rewardInfoTitle" close="close">
        <sprite picture="texture/ui/inset" y={166} w={644} h={230} />
        <sprite picture="texture/ui/round_jade" x={-215} y={186} w={140} h={146}>
          <sprite name="ownHead" type="contained" y={6} w={110} h={110} bindNode="ownHead" />
        </sprite>
        <label x={-215} y={86} w={150} h={36} fit="shrink" size={28} bind="limitLabel" />
        <Cell name="rewardBg" y={176} w={136} bind="rewardNode" />
        <sprite picture="texture/ui/round_red" x={215} y={186} w={140} h={146}>
          <sprite name="otherHead" type="contained" y={6} w={110} h={110} bindNode="otherHead" />
          <label
            name="noTips"
            y={6}
            w={120}
            size={22}
            lineHeight={28}
            fit="wrap"
            color="#fff4dd"
            bindNode="noTips"
            use={lang('adventure.noOpponent')}
          />
        </sprite>
        <sprite picture="texture/icon/clock" x={-74} y={6} w={52} h={52} />
        <label x={26} y={6} w={150} h={44} fit="shrink" size={34} bind="timeLabel" />
        <RoundButton name="reduceBtn" icon="texture/icon/minus" x={-262} y={-96} click="btn_reduce" />
        <sprite picture="texture/ui/bar" y={-96} w={339} h={36}>
          <sprite picture="texture/ui/bar_jade" type="filled" fillRange={0} w={331} h={28} bind="numProSp" />
          <node name="catTips" y={8} bindNode="catTipsNode">
            <skeleton
              figure="spine/territoryCat/territoryCat"
              animation="opposite"
              loop
              y={-20}
              scale={0.7}
            />
            <label y={-52} w={90} h={36} fit="shrink" size={30} bind="numLabel" />
          </node>
        </sprite>
        <RoundButton name="addBtn" icon="texture/icon/plus" x={262} y={-96} click="btn_add" />
        <layout name="btnsRoot" direction="row" gap={30} y={-262}>
          <TextButton
            name="backBtn"
            w={230}
            label="adventure.callBack"
            accent="blue"
            bindNode="backBtn"
            click="btn_back"
          />
          <TextButton name="getBtn" w={230} label="guestEvent.tips2" accent="jade" click="btn_Get" />
        </layout>
      </Panel>
    </PopUpScreen>
  );
}
