/*
 * Draws one ingredient as a tappable cell and marks it when it is among those picked. The cell
 * keeps no selection of its own: a tap reports the food's id through the callback, and the mark
 * follows the picked list that comes back with SetData or the refresh event.
 */
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import type { FoodConfigData } from '../../tables/FoodConfigData';

/** An ingredient that can be put to a recipe under research. */
export class materialItemCtr extends Hearing {
  icon!: Node;
  selectedBg!: Node;
  labelName!: Label;
  private foodId = 0;
  private callBack: (food: number) => void = () => {};

  override onLoad(): void {
    // The event carries the whole list of picked ids, and the cell looks only for its own.
    this.hear(GameEvent.RefershMagerialBg, (_, picked) => this.RefreshBg(picked));
  }

  SetData(food: FoodConfigData, picked: readonly number[], callBack: (food: number) => void): void {
    // Must be set before RefreshBg runs below, which would otherwise compare the list with the
    // cell's former food.
    this.foodId = food.id;
    this.callBack = callBack;
    ViewUtil.setSingleSpriteFrame(this.icon, GameResPath.getMaterialIcById(food.id), 'game');
    this.labelName.text = food.getName();
    this.RefreshBg(picked);
  }

  private RefreshBg(picked: readonly number[]): void {
    // With [2, 7] picked, the cell of food 7 is marked and that of food 3 is not.
    this.selectedBg.active = picked.includes(this.foodId);
  }

  onItemClicik(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.callBack(this.foodId);
  }
}

const size = { w: 102, h: 122 };

export function MaterialItemPrefab(): Element {
  return (
    <node name="materialItem" {...size} use={materialItemCtr} click="onItemClicik">
      <sprite picture="texture/ui/cell" {...size} />
      <sprite
        name="selectedBg"
        picture="texture/ui/cell_selected"
        {...size}
        bindNode="selectedBg"
        active={false}
      />
      <sprite name="icon" type="contained" y={15} w={68} h={68} bindNode="icon" />
      <label name="labelName" y={-38} w={86} h={28} fit="shrink" size={21} bind="labelName" />
    </node>
  );
}
