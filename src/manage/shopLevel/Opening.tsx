/*
 * Shows what a level of the shop opens, as a row of cells with a picture and a name. LevelTab
 * passes its cells and the next level's row to showOpenings, which gives the first cell to the
 * stall and the others to the features. Its result tells LevelTab whether the row is worth showing
 * at all.
 */
import { Feature } from '../../account/features';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { FunctionConfigData } from '../../tables/FunctionConfigData';
import type { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';

/**
 * Last part of each picture's path, so the spelling matters. A feature that a level opens needs an
 * entry here, or its path would end in "undefined".
 */
const pictures: Readonly<Record<number, string | undefined>> = {
  [Feature.guestEvents]: 'shijian',
  [Feature.signIn]: 'qiandao',
  [Feature.treasures]: 'baowu',
  [Feature.adventure]: 'maoxain',
  [Feature.shopkeeper]: 'zhanggui',
  [Feature.chefs]: 'chushi',
  [Feature.territory]: 'lingdi',
};

/** The picture of a feature that a level opens. */
const getFunName = (feature: number): string => `texture/ShopLevelView/kzxq_${pictures[feature]}`;

/** Something that a level of the shop opens: a stall or a feature. */
export class Opening extends Component {
  icon!: Node;
  desc!: Label;

  show(picture: string, name: string): void {
    ViewUtil.setSingleSpriteFrame(this.icon, picture, 'game');
    this.desc.text = name;
  }
}

/** Shows what this level opens, its stall first; false when that is nothing. */
export function showOpenings(cells: readonly Opening[], { openFacilities, unlockFunc }: ShopLevelConfigData) {
  // The table holds the stall as text: the number finds its row, and the text itself goes into the
  // picture's path. Without a row there is no stall to show.
  const stall = FacilitiesConfigData.getDataById(Number(openFacilities));
  // Ids of 0 or less mean no feature. Dropping them closes the gaps: [0, 3, 0] becomes [3], and
  // the first feature cell gets it.
  const features = unlockFunc.filter((id) => id > 0);
  const [stallCell, ...featureCells] = cells;
  // Set on both paths, since the cells are used again at each refresh. The stall's cell stays
  // reserved: without a stall it is hidden, and no feature moves into it.
  stallCell.node.active = !!stall;
  if (stall) stallCell.show(`texture/ShopLevelView/kzxq_${openFacilities}`, stall.getNameByLevel(0));
  // Runs over the cells, so those without a feature are hidden, and the features shown are limited
  // to the number of cells.
  for (const [i, cell] of featureCells.entries()) {
    const id = features[i];
    cell.node.active = !!id;
    if (id) cell.show(getFunName(id), FunctionConfigData.getDataById(id)?.getName() ?? '');
  }
  return !!stall || features.length > 0;
}

/** The cells, which the field `openings` of the screen gets. */
export function Openings({ y }: { y: number }): Element {
  // The order counts: the first cell is the stall's, which leaves three for features.
  return (
    <layout name="funcNode" y={y} gap={14}>
      <Cell />
      <Cell />
      <Cell />
      <Cell />
    </layout>
  );
}

/**
 * `openings` is bound once per cell and so collects them all, while `icon` and `desc` are fields
 * of the cell's own Opening.
 */
function Cell(): Element {
  return (
    <node w={126} h={172} use={Opening} bind="openings">
      <sprite y={32} w={108} h={108} bindNode="icon" />
      <label name="desc" y={-54} w={140} h={56} fit="wrap" size={20} lineHeight={25} bind="desc" />
    </node>
  );
}
