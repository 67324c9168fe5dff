/*
 * Draws the card of one shopkeeper and, for other screens too, his face on its background.
 * `KeeperPicker` uses the prefab as the template of its list and calls `show` on each cell; the
 * names bound in the prefab are the fields that `show` fills. The card reads from the account who
 * is hired and who works, while selection and red dot are handed in, since they depend on the list
 * around it.
 */
import { smc } from '../../account/smc';
import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import type { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { works } from './rules';

/**
 * Width and height, shared with the list that lays out the cells, so that both change together.
 */
export const keeperCard: [number, number] = [142, 188];

/** One shopkeeper in a list: gray until he is hired. */
export class KeeperCard extends Component {
  iconBg!: Node;
  icon!: Node;
  workingTips!: Node;
  lockedTips!: Node;
  selected!: Node;
  redpoint!: Node;
  keeperName!: Label;

  /**
   * Switches each mark on or off explicitly, so a cell that is filled again keeps nothing of what
   * it showed before.
   */
  show(keeper: ShopKeeperConfigData, isSelected: boolean, hasDot: boolean): void {
    const { saveKeeper } = smc.account.AccountModel.map;
    const { id, rank } = keeper;
    this.keeperName.text = keeper.getName();
    const isHired = saveKeeper.unlockKeeper.includes(id);
    showFace(this, id, rank);
    // Just the picture turns gray; the background keeps the colour of the rank, hired or not.
    ViewUtil.setSpriteGray(this.icon, !isHired);
    this.lockedTips.active = !isHired;
    this.workingTips.active = works(saveKeeper, id);
    this.selected.active = isSelected;
    this.redpoint.active = hasDot;
  }
}

/** The shopkeeper's picture on the colour of his rarity. */
export function showFace({ iconBg, icon }: { iconBg: Node; icon: Node }, id: number, rank: number): void {
  // Asks for no more than two nodes called `iconBg` and `icon`, which is why a card and the whole
  // `ShopKeeperView` can both be passed in as they are.
  ViewUtil.setSingleSpriteFrame(iconBg, GameResPath.getRankBg(rank), 'game');
  ViewUtil.setSingleSpriteFrame(icon, GameResPath.getKeeperIcById(id), 'game');
}

export function KeeperCardPrefab(): Element {
  // The picture takes a square as wide as the card, moved up by (188 - 142) / 2 = 23 to the upper
  // edge. The name gets the strip of 46 that is left below.
  const [w, h] = keeperCard;
  return (
    <node w={w} h={h} use={KeeperCard}>
      <node y={(h - w) / 2}>
        <sprite w={w - 8} h={w - 8} bindNode="iconBg" />
        <sprite type="contained" y={4} w={w - 30} h={w - 30} bindNode="icon" />
        <sprite picture="texture/icon/lock" x={44} y={-42} w={42} h={42} bindNode="lockedTips" />
        <sprite picture="texture/ui/toast" y={-48} w={120} h={36} bindNode="workingTips">
          <label w={96} h={28} fit="shrink" size={20} {...bright} use={lang('shopKeeper.tips15')} />
        </sprite>
        <sprite picture="texture/ui/chosen" w={w} h={w} bindNode="selected" />
        <RedDot x={56} y={56} bindNode="redpoint" />
      </node>
      <label y={22 - h / 2} w={w + 4} h={46} fit="wrap" size={20} lineHeight={22} bind="keeperName" />
    </node>
  );
}
