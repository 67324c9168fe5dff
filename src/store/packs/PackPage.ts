import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import type { ListView } from '../../engine/scene/ui/ListView';
import { GiftConfigData } from '../../tables/GiftConfigData';
import { ShopGiftItem } from './ShopGiftItem';
import type { ShopNavCtr } from './ShopNavCtr';

/** A page of the store that sells packs, one kind at a time. */
abstract class PackPage extends Component {
  scrollList!: ListView;
  navList: ShopNavCtr[] = [];
  /** Says that there is nothing of this kind yet. */
  emptyNode!: Node;
  nowType = 0;
  dataList: GiftConfigData[] = [];
  protected abstract readonly firstType: number;

  override onLoad(): void {
    this.scrollList.onRender = (cell, index) => this.onMembersListRender(cell, index);
  }

  /** Opens the page anew, on its first kind. */
  RefreshUI(): void {
    this.list(this.firstType);
  }

  btn_navClick(_: TouchEvent, giftType?: string): void {
    this.list(Number(giftType));
    this.scrollList.toStart();
  }

  private list(giftType: number): void {
    this.nowType = giftType;
    for (const tab of this.navList) tab.refreshUI(giftType);
    this.dataList = GiftConfigData.getAllData().filter((gift) => gift.giftType === giftType);
    this.scrollList.numItems = this.dataList.length;
    this.emptyNode.active = !this.dataList.length;
  }

  onMembersListRender(cell: Node, index: number): void {
    cell.getComponent(ShopGiftItem)?.SetData(this.dataList[index]);
  }
}

/** Cooks, copper and gold. */
export class GoldPartCtr extends PackPage {
  protected readonly firstType = 3;
}

/** Heroes and what the adventure needs. */
export class AdventPartCtr extends PackPage {
  protected readonly firstType = 7;
}
