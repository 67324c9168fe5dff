import type { RestockFoodInfo } from '../../account/save/restaurant';
import { iceBoxRoom } from '../../account/stock';
import { GameEvent } from '../../core/GameEvent';
import { GameResPath } from '../../core/GameResPath';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import { FoodConfigData } from '../../tables/FoodConfigData';
import { byId } from '../../tables/lists';

export const enough = '#68a92e';
export const lacking = '#e0503f';

/** One pack on offer: a tap puts it on the bill or takes it off. */
export class RestockItem extends Hearing {
  icon!: Node;
  itemNum!: Label;
  goldNum!: Label;
  inventoryNum!: Label;
  consumeNode!: Node;
  selectedNode!: Node;
  needNowNode!: Node;
  noNeedNode!: Node;

  m_info: RestockFoodInfo | null = null;
  discount = 100;
  isSelected = false;
  /** The screen's bill, which all its offers share. */
  bill: RestockFoodInfo[] = [];

  override onLoad(): void {
    this.hear(GameEvent.RefreshInventoryFoodNum, this.refreshCooking);
  }

  SetData(info: RestockFoodInfo, discount: number): void {
    this.m_info = info;
    this.discount = discount;
    this.isSelected = false;
    this.selectedNode.active = false;
    this.RefreshUI();
  }

  RefreshUI(): void {
    const { id, num, isConsume } = this.m_info!;
    const price = FoodConfigData.getDataById(id)?.price ?? 0;
    this.itemNum.text = `x${num}`;
    this.goldNum.text = StringUtil.numberToThousand(Math.floor((num * price * this.discount) / 100));
    ViewUtil.setSingleSpriteFrame(this.icon, GameResPath.getMaterialIcById(id), 'game');
    this.consumeNode.active = isConsume;
    this.RefreshState();
    this.needNowNode.active = smc.account.AccountModel.shortFoodMetarialList.includes(id);
  }

  private RefreshState(): void {
    const { map, shortFoodMetarialList, allNeedFoodMetarialList } = smc.account.AccountModel;
    const { id } = this.m_info!;
    const stock = byId(map.foods, id)?.num ?? 0;
    this.inventoryNum.text = stock;
    this.inventoryNum.color = stock > 0 ? enough : lacking;
    this.needNowNode.active = false;
    this.noNeedNode.active = !shortFoodMetarialList.includes(id) && !allNeedFoodMetarialList.includes(id);
  }

  private refreshCooking(_event: string, foodId: number): void {
    if (this.m_info?.id === foodId) this.RefreshState();
  }

  OnItemClick(): void {
    const { m_info: info, bill } = this;
    if (!info || info.isConsume) return;
    if (this.isSelected) {
      const at = bill.indexOf(info);
      if (at >= 0) bill.splice(at, 1);
    } else {
      const onBill = bill.reduce((sum, { num }) => sum + num, 0);
      if (iceBoxRoom(smc.account.AccountModel) - onBill < info.num) {
        services.gui.toast(services.language.getLangByID('toast.tips1'));
        services.gui.open(UIID.WarehouseView, true);
        return;
      }
      bill.push(info);
    }
    this.isSelected = !this.isSelected;
    this.selectedNode.active = this.isSelected;
    if (this.isSelected) this.popMark();
  }

  private popMark(): void {
    const mark = this.selectedNode.children[1];
    mark.scale = 0.4;
    tween(mark).to(0.22, { scale: 1 }, { easing: 'backOut' }).start();
  }
}
