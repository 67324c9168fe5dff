/*
 * Lays out the reward screen: a paper with rows of rewards, a pet with a speech bubble, and a
 * layer on top that presents one new thing at a time. The pet, the pointing hand and the top layer
 * start inactive, and CommonRewardGetView turns them on when needed. Repeated bindNode names
 * gather the rows and cells into its arrays rows and itemList, where cell i shows reward i of
 * placed. RewardMotion takes over when the screen leaves.
 */
import { CloseHint } from '../../core/looks/CloseHint';
import { NewTag } from '../../core/looks/Marks';
import { Ribbon, Shade } from '../../core/looks/Panel';
import { PointingHand } from '../../core/looks/PointingHand';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { FirstMoment } from '../../engine/scene/ui/FirstMoment';
import { Cell } from '../../goods/Cell';
import { ItemCardBoard } from '../itemCard/ItemCardPrefab';
import { RewardShowNode } from '../itemCard/RewardShowNode';
import { CommonRewardGetView } from './CommonRewardGetView';
import { RewardMotion } from './RewardMotion';

/**
 * Five rows of four rewards make 20 places. The four has to agree with cellsInRow in the view,
 * which works out rows and empty places from it.
 */
const rows = ['rewardContent1', 'rewardContent2', 'rewardContent3', 'rewardContent4', 'rewardContent5'];

export function CommonRewardGetPrefab(): Element {
  return (
    <PopUpScreen name="CommonRewardGetView" use={CommonRewardGetView} motion={RewardMotion} close="close">
      <sprite
        name="rays"
        picture="texture/effect/rays"
        color="#ffd978"
        scale={3.6}
        opacity={0.8}
        use={Turning}
      />
      <sprite name="paper" picture="texture/ui/panel" w={700} bindNode="paper">
        <Ribbon title="common.tips8" w={540} edges={{ top: -50 }} />
        <layout direction="column" y={-14}>
          {rows.map((name) => (
            <layout name={name} bindNode="rows">
              <Reward />
              <Reward />
              <Reward />
              <Reward />
            </layout>
          ))}
        </layout>
        <CloseHint edges={{ bottom: -76 }} />
        <PointingHand name="guideNode" bindNode="guideNode" x={70} edges={{ bottom: -130 }} active={false} />
      </sprite>
      <GuidePet />
      <node name="newItemNode" edges={whole} bindNode="newItemNode" use={FirstMoment} active={false}>
        <Shade />
        <node edges={whole} click="btn_CloseNewItemNode" leaves />
        <node use={RewardShowNode} bind="showNode">
          <ItemCardBoard />
          <CloseHint y={-470} />
        </node>
      </node>
    </PopUpScreen>
  );
}

/**
 * The view finds cell, itemName, newBg and jiantou by these names. The arrow at x 80 sits on the
 * right edge of the 160 wide node, between this reward and the next one that replaces it.
 * RewardMotion reads the row's scale two parents above the cell, so another node in between would
 * give it the wrong size.
 */
function Reward(): Element {
  return (
    <node w={160} h={190} bindNode="itemList">
      <Cell name="cell" y={28} />
      <label name="itemName" y={-34} anchor={[0.5, 1]} w={154} size={21} lineHeight={25} fit="wrap" />
      <NewTag name="newBg" x={-44} y={82} />
      <sprite name="jiantou" picture="texture/ui/arrow" x={80} y={28} scale={0.7} scaleX={-0.7} />
    </node>
  );
}

/** XiuXiu has something to say about the first find. */
function GuidePet(): Element {
  return (
    <node name="guidePet" edges={{ bottom: 60 }} bindNode="guidePet" active={false}>
      <skeleton x={-240} figure="spine/role/pet/pet" animation="idle" />
      <sprite picture="texture/ui/bubble" x={90} y={110} w={440} h={120}>
        <label y={10} w={330} size={26} fit="wrap" bind="guideDesc" />
      </sprite>
    </node>
  );
}
