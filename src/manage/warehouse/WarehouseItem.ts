/*
 * Fills one food cell with icon, name, stock and a shortage tag. SetData ties the cell to a food;
 * after that two events keep it current, and foodId decides whether an event concerns its count.
 */
import type { SaveFood } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import { FoodConfigData } from '../../tables/FoodConfigData';
import { byId } from '../../tables/lists';

/** A food material in the ice box. */
export class WarehouseItem extends Hearing {
  icon!: Node;
  tips!: Node;
  labelNum!: Label;
  labelName!: Label;

  foodId = 0;

  override onLoad(): void {
    this.hear(GameEvent.RefreshInventoryFoodNum, (_event, foodId) => this.refreshCooking(foodId));
    this.hear(GameEvent.RefreshFoodPoorTips, () => this.refreshCooking());
  }

  /**
   * foodId has to be set before showShortage runs, because that looks it up in the shortage list.
   */
  SetData({ id, num }: SaveFood): void {
    this.foodId = id;
    this.labelNum.text = `x${num}`;
    this.labelName.text = FoodConfigData.getDataById(id)?.getName() ?? '';
    ViewUtil.setSingleSpriteFrame(this.icon, GameResPath.getMaterialIcById(id), 'game');
    this.showShortage();
  }

  /**
   * The count is read again from the save only when the event names this cell's food, and a food
   * no longer listed there shows x0. The shortage tag is refreshed either way.
   */
  refreshCooking(foodId?: number): void {
    if (foodId && foodId === this.foodId) {
      const stock = byId(smc.account.AccountModel.map.foods, foodId);
      this.labelNum.text = `x${stock?.num ?? 0}`;
    }
    this.showShortage();
  }

  private showShortage(): void {
    this.tips.active = smc.account.AccountModel.shortFoodMetarialList.includes(this.foodId);
  }
}
