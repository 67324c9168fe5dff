/*
 * Runs the page of the black market with one list for two tabs. Both tabs, the start of a day and
 * RefreshUI go through list, which picks the rows; the ListView then calls back with a cell and an
 * index, and HeishiItemCtr fills that cell.
 */
import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';
import type { ListView } from '../../engine/scene/ui/ListView';
import { GameShopConfigData } from '../../tables/GameShopConfigData';
import { HeishiItemCtr } from './HeishiItemCtr';

enum Offers {
  day = 1,
  week = 2,
}

/** The page of the black market: the goods of the day and of the week, for gold. */
export class HeishiPartCtr extends Hearing {
  memberList!: ListView;
  slectedList: Node[] = [];
  nowIndex = Offers.day;
  private rows: readonly GameShopConfigData[] = [];

  override onLoad(): void {
    this.memberList.onRender = (cell, index) => this.onMembersListRender(cell, index);
    this.hear('day-began', () => this.list(this.nowIndex));
  }

  RefreshUI(): void {
    this.list(Offers.day);
  }
  btn_NavClick1(): void {
    this.list(Offers.day);
  }
  btn_navClick2(): void {
    this.list(Offers.week);
  }

  private list(offers: Offers): void {
    this.nowIndex = offers;
    for (const [i, mark] of this.slectedList.entries()) mark.active = i === offers - 1;
    const isDay = offers === Offers.day;
    // Rows of a type other than 1 count as weekly, the same split that offerOf makes; if the two
    // differed, offers would be sought in the wrong part of the save.
    this.rows = GameShopConfigData.getAllData().filter(({ type }) => (type === Offers.day) === isDay);
    // The rows must be set before this, because the render callback reads them by index.
    this.memberList.numItems = this.rows.length;
    this.memberList.toStart();
  }

  onMembersListRender(cell: Node, index: number): void {
    cell.getComponent(HeishiItemCtr)?.SetData(this.rows[index]);
  }
}
