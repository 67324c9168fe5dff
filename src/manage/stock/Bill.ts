import type { AccountModelComp } from '../../account/AccountModelComp';
import { Feature, isOpen } from '../../account/features';
import { pay } from '../../account/pay';
import type { RestockFoodInfo } from '../../account/save/restaurant';
import { newestMarket, roomToBuy } from '../../account/stock';
import { CommonRewardData } from '../../core/CommonRewardData';
import { RewardType } from '../../core/enums/CommonEnum';
import { DropType } from '../../core/enums/DropType';
import { FoodConfigData } from '../../tables/FoodConfigData';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';

const size = (packs: readonly RestockFoodInfo[]): number => packs.reduce((sum, { num }) => sum + num, 0);

/** The copper for some packs, the market's discount in percent taken off the whole. */
export function packPrice(packs: readonly RestockFoodInfo[], discount: number): number {
  const sum = packs.reduce((all, { id, num }) => all + (FoodConfigData.getDataById(id)?.price ?? 0) * num, 0);
  return Math.floor((sum * discount) / 100);
}

/** The packs of food that the player means to buy. */
export class Bill {
  private chosen: RestockFoodInfo[] = [];

  constructor(private readonly account: AccountModelComp) {}

  /** In the order in which they were chosen. What a shopkeeper buys meanwhile is off the bill. */
  get packs(): readonly RestockFoodInfo[] {
    return this.chosen.filter(({ isConsume }) => !isConsume);
  }

  /** False when there is no room for the pack. */
  add(pack: RestockFoodInfo): boolean {
    if (!this.fits(pack)) return false;
    this.chosen.push(pack);
    return true;
  }

  remove(pack: RestockFoodInfo): void {
    this.chosen = this.chosen.filter((one) => one !== pack);
  }

  clear(): void {
    this.chosen = [];
  }

  /** Whether the ice box takes all of it, and these packs as well. */
  fits(...more: RestockFoodInfo[]): boolean {
    return size([...this.packs, ...more]) <= roomToBuy(this.account);
  }

  /** May have a fraction; the balance is rounded down when it is paid. */
  get price(): number {
    const price = packPrice(this.packs, newestMarket(this.account).discount);
    if (!isOpen(Feature.shopkeeper)) return price;
    const { level } = this.account.map.saveKeeper;
    return price * (1 - (ShopKeeperLevelConfigData.getDataById(level)?.payDiscount ?? 0) / 10000);
  }

  /** Answers what the player gets; nothing when there is too little copper. */
  pay(): CommonRewardData[] {
    const { packs } = this;
    if (!pay(RewardType.Copper, this.price)) return [];
    for (const pack of packs) {
      pack.isConsume = true;
      TaskMgr.Instance.saveTaskDaTa(TaskKind.BulkPurchase, 1);
    }
    TaskMgr.Instance.refreshTaskProgress();
    return packs.map(({ id, num }) => new CommonRewardData(DropType.shicai, id, num));
  }
}
