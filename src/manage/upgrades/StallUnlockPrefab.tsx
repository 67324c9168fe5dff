/*
 * Lays out the announcement of a new stall: turning rays behind a panel with the stall's name, its
 * picture and a grid of dishes. The bind and bindNode names tie nodes to the fields of
 * StallUnlockView, which fills them on start, so a rename must be made on both sides.
 */
import { lang } from '../../core/looks/lang';
import { warm } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { ShopUnlockFoodItem } from './ShopUnlockFoodItem';
import { StallUnlockView } from './StallUnlockView';

/**
 * The view fills the cells that exist and hides the spare ones, so a seventh dish would not
 * appear.
 */
const mostDishes = 6;

/**
 * Six cells in three columns make two rows, each 3 * 112 + 2 * 16 = 368 wide within a panel of
 * 620.
 */
export function StallUnlockPrefab(): Element {
  return (
    <PopUpScreen name="StallUnlockView" use={StallUnlockView} close="close">
      <sprite
        picture="texture/effect/rays"
        y={150}
        color="#ffd978"
        scale={3.2}
        opacity={0.55}
        use={Turning}
      />
      <Panel title="stallUnlock.tips1" w={620} h={780} close="close">
        <label name="textDesc" y={290} w={480} h={50} fit="shrink" size={36} bind="textDesc" />
        <sprite name="icon" y={126} w={260} h={260} bindNode="icon" />
        <Caption y={-24} text="stallUnlock.tips2" />
        <Caption y={-84} text="stallUnlock.tips4" />
        <layout name="content" direction="grid" columns={3} y={-226} gap={[16, 12]} bindNode="content">
          {Array.from({ length: mostDishes }, () => (
            <sprite name="item" picture="texture/ui/cell" w={112} h={112} use={ShopUnlockFoodItem}>
              <sprite name="icon" type="contained" w={88} h={88} bindNode="icon" />
            </sprite>
          ))}
        </layout>
      </Panel>
    </PopUpScreen>
  );
}

/**
 * Shrinks its text to fit, so that a longer translation stays on the panel.
 */
function Caption({ y, text }: { y: number; text: string }): Element {
  return <label y={y} w={480} h={36} fit="shrink" size={24} color={warm} use={lang(text)} />;
}
