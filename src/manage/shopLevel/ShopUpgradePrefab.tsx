/*
 * Lays out the pop-up that announces a new shop level: turning rays behind a panel with the old
 * and new level, the attributes, two rewards and what is now unlocked. The names given to bind and
 * bindNode must match fields of ShopUpgradeView, which fills them when it starts. Both reward
 * cells bind to the one name rewards, which is a list there. The unlockNode block comes lowest, so
 * the view can hide it and shorten the panel without moving the other rows apart.
 */
import { warm } from '../../core/looks/letters';
import { Caption, Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { Openings } from './Opening';
import { Attributes } from './ShopLevelAtt';
import { ShopUpgradeView } from './ShopUpgradeView';

export function ShopUpgradePrefab(): Element {
  return (
    <PopUpScreen name="ShopUpgradeView" use={ShopUpgradeView} close="close">
      <sprite picture="texture/effect/rays" y={300} color="#ffd978" scale={3.4} opacity={0.6} use={Turning} />
      <Panel name="info" title="shoplevel.tips8" w={620} h={900} close="close" bindNode="info">
        <node name="content" bindNode="content">
          <Levels />
          <Caption y={266} text="product.tag2" />
          <Attributes y={168} />
          <Caption y={60} text="shoplevel.tips10" />
          <layout y={-42} gap={24}>
            <Cell w={120} bind="rewards" />
            <Cell w={120} bind="rewards" />
          </layout>
          <node name="unlockNode" y={-266} bindNode="unlockNode">
            <Caption y={116} text="shoplevel.tips11" />
            <Openings y={-8} />
          </node>
        </node>
      </Panel>
    </PopUpScreen>
  );
}

/**
 * The old level stands at x -126 and the new one, larger, at 126. The arrow between them is
 * mirrored by its negative scaleX.
 */
function Levels(): Element {
  return (
    <node y={348}>
      <label x={-126} w={180} size={52} color={warm} bind="labelLevelNow" />
      <sprite picture="texture/ui/arrow" w={50} h={58} scaleX={-1} />
      <label x={126} w={180} size={64} color="#d8472f" bind="labelLevelNext" />
    </node>
  );
}
