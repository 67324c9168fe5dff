/*
 * Draws one skin of the hero as a card, with its picture, name, frame, lock and marks. The prefab
 * builds the nodes and binds them to the component's fields; a caller then hands show a table row
 * and says whether the card is selected. Ownership and the skin in use are read from the account
 * at that moment, and nothing here listens for changes, so show must be called again after a
 * purchase or a change of skin.
 */
import { smc } from '../../account/smc';
import { lang } from '../../core/looks/lang';
import { beside } from '../../core/looks/Marks';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import type { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';

/**
 * Width, then height. The prefab derives its other sizes from these, for example 128 by 150 for
 * the mark of the selected card.
 */
export const skinCell: [number, number] = [120, 142];

/** Colours of a name by the skin's rarity; the first for a skin that the player lacks. */
const masterRankColor = ['#7c7068', '#4f7d43', '#3f6ea8', '#7a4aa6', '#a8581f'];

/** One of the hero's skins. */
export class SkinCell extends Component {
  frame!: Node;
  ic!: Node;
  nameLabel!: Label;
  lock!: Node;
  using!: Node;
  selected!: Node;

  show(row: AdventureMasterConfigData, isSelected: boolean): void {
    const { id, rank } = row;
    const { skins, curUseSkin } = smc.account.AccountModel.map.adventureInfo;
    const isOwned = skins.includes(id);
    ViewUtil.setSingleSpriteFrame(this.ic, GameResPath.getMasterIcById(id), 'game');
    // An owned skin of rank 2 gets sz_ka3; a skin that is lacked gets sz_ka1 whatever its rank.
    ViewUtil.setSingleSpriteFrame(this.frame, `texture/ShopLevelView/sz_ka${isOwned ? rank + 1 : 1}`, 'game');
    this.nameLabel.text = row.getName();
    // Index 0 is kept for lacked skins, which leaves colours for owned ranks 1 to 4. A higher rank
    // needs another colour in the list.
    this.nameLabel.color = masterRankColor[isOwned ? rank : 0];
    this.ic.opacity = isOwned ? 1 : 150 / 255;
    this.lock.active = !isOwned;
    // In use and selected are separate: the player can look at one skin while the hero wears
    // another.
    this.using.active = id === curUseSkin;
    this.selected.active = isSelected;
  }
}

export function SkinCellPrefab(): Element {
  const [w, h] = skinCell;
  return (
    <node w={w} h={h} use={SkinCell}>
      <sprite w={w} h={h} bindNode="frame" />
      <sprite type="contained" y={28} w={100} h={100} bindNode="ic" />
      <sprite picture="texture/ui/paper" y={-43} w={w - 6} h={48} />
      <label y={-43} w={w - 18} h={42} fit="shrink" size={20} lineHeight={20} bind="nameLabel" />
      <sprite picture="texture/icon/lock" x={36} y={46} w={38} h={38} bindNode="lock" />
      <sprite picture="texture/ui/price" y={56} w={92} h={30} bindNode="using" active={false}>
        <label {...beside(92)} h={26} fit="shrink" size={20} use={lang('chef.tips5')} />
      </sprite>
      <sprite picture="texture/ui/chosen" w={w + 8} h={h + 8} bindNode="selected" active={false} />
    </node>
  );
}
