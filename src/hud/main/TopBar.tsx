/*
 * Builds the strip along the top edge, with the player's card on the left and two currency
 * counters beside it. It keeps no state and sets no amounts: the nodes are reached from outside by
 * their bind names, and taps go out by handler name. These names are strings, so one that changes
 * here has to change where it is used too.
 */
import { DropType } from '../../core/enums/DropType';
import { Currency } from '../../core/looks/Currency';
import { bright } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Face, PlayerFace } from '../../goods/PlayerFace';

export function TopBar(): Element {
  return (
    <node name="top" w={750} h={110} edges={{ top: 0 }} blocks bindNode="topNode">
      <PlayerCard />
      <Currency
        name="CopperNode"
        x={30}
        icon="ic_igold"
        kind={DropType.copper}
        label="labelCopper"
        landing="coinFlyPos"
        click="onBtnAddCopperClick"
      />
      <Currency
        name="GoldNode"
        x={250}
        icon="ic_idiamond"
        kind={DropType.gold}
        label="labelGold"
        click="onBtnAddGoldClick"
      />
    </node>
  );
}

/** Who plays, and how far the shop is from its next level. */
function PlayerCard(): Element {
  // The bar starts empty, with a `fillRange` of 0, and fills only when the holder of `progress`
  // sets a share between 0 and 1.
  return (
    <node name="btnShop" x={-226} w={290} h={104} click="btn_Shop">
      <node name="userInfo" use={PlayerFace}>
        <Face />
      </node>
      <sprite picture="texture/ui/bar" x={54} y={-16} w={172} h={38}>
        <sprite picture="texture/ui/bar_jade" type="filled" fillRange={0} w={164} h={30} bind="progress" />
        <label w={150} h={32} fit="shrink" size={22} {...bright} bind="textLevel" />
      </sprite>
      <RedDot x={136} y={0} bindNode="shopRedPoint" />
    </node>
  );
}
