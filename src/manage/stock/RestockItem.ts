/*
 * Shows one pack of food on offer and lets a tap put it on the shared bill or take it off. The
 * screen sets bill first and then calls SetData, which draws everything. Later changes of the
 * stock redraw only the state of the pack whose food they concern. Whether a pack is selected is
 * not stored here but asked of the bill, so a cell that the list reuses for another pack stays
 * right.
 */
import type { RestockFoodInfo } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import { byId } from '../../tables/lists';
import { type Bill, packPrice } from './Bill';
import { nextExtension } from './iceBox';

export const enough = '#68a92e';
const lacking = '#e0503f';

/** Leads the player to a larger ice box. */
export function askForRoom(): void {
  // The expansion says itself why it opens; at the largest box only the warehouse does.
  if (!nextExtension(smc.account.AccountModel)) services.gui.toast('toast.tips1', true);
  services.gui.open(UIID.WarehouseView, 'isFull');
}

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
  /**
   * The percentage that is paid, not the part taken off: 100 is the full price, and 85 appears on
   * the screen as -15%.
   */
  discount = 100;
  /** The screen's bill, which all its offers share. */
  bill!: Bill;

  override onLoad(): void {
    this.hear(GameEvent.RefreshInventoryFoodNum, this.refreshCooking);
  }

  /**
   * Compares the objects themselves, so two packs with the same food and number are told apart. A
   * pack that has been bought is no longer among the bill's packs.
   */
  get isSelected(): boolean {
    return this.bill.packs.includes(this.m_info!);
  }

  SetData(info: RestockFoodInfo, discount: number): void {
    this.m_info = info;
    this.discount = discount;
    this.RefreshUI();
  }

  RefreshUI(): void {
    const { id, num } = this.m_info!;
    this.itemNum.text = `x${num}`;
    // Rounded down for this pack alone, while the bill rounds the sum: at 90, two packs of 15
    // copper read 13 each but come to 27 together.
    this.goldNum.text = StringUtil.numberToThousand(packPrice([this.m_info!], this.discount));
    ViewUtil.setSingleSpriteFrame(this.icon, GameResPath.getMaterialIcById(id), 'game');
    this.RefreshState();
    // Must follow RefreshState, which switches this node off.
    this.needNowNode.active = smc.account.AccountModel.shortFoodMetarialList.includes(id);
  }

  private RefreshState(): void {
    const { map, shortFoodMetarialList, allNeedFoodMetarialList } = smc.account.AccountModel;
    const { id, isConsume } = this.m_info!;
    this.consumeNode.active = isConsume;
    this.selectedNode.active = this.isSelected;
    const stock = byId(map.foods, id)?.num ?? 0;
    this.inventoryNum.text = stock;
    this.inventoryNum.color = stock > 0 ? enough : lacking;
    this.needNowNode.active = false;
    // Set only for food on neither list, so it never shows together with needNowNode, which takes
    // the same corner.
    this.noNeedNode.active = !shortFoodMetarialList.includes(id) && !allNeedFoodMetarialList.includes(id);
  }

  private refreshCooking(_event: string, foodId: number): void {
    // Before SetData there is no pack, and the event passes without effect.
    if (this.m_info?.id === foodId) this.RefreshState();
  }

  OnItemClick(): void {
    const { m_info: info, bill } = this;
    if (!info || info.isConsume) return;
    if (this.isSelected) bill.remove(info);
    else if (!bill.add(info)) {
      // The bill has refused the pack and is unchanged, so the marks can stay as they are.
      askForRoom();
      return;
    }
    this.selectedNode.active = this.isSelected;
    if (this.isSelected) this.popMark();
  }

  private popMark(): void {
    // The tick, second child of selectedNode in the prefab; the first is the picture of the
    // selected cell. Changing their order there would animate the wrong one.
    const mark = this.selectedNode.children[1];
    mark.scale = 0.4;
    tween(mark).to(0.22, { scale: 1 }, { easing: 'backOut' }).start();
  }
}
