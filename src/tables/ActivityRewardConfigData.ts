import { GiftConfigData } from './GiftConfigData';
import { readRewards } from './rewards';
import { number, tableRow, text } from './TableRow';

export class TableActivityReward extends tableRow('ActivityReward', {
  activityId: number,
  limitValue: number,
  reward: text,
}) {}

interface Priced {
  id: string;
  price: string;
}

export class ActivityRewardConfigData extends TableActivityReward {
  /** The products as the store lists them now; the account model puts its own list here. */
  static products: () => readonly Priced[] = () => [];

  readonly rewards = readRewards(this.reward);

  /**
   * What must be topped up for this milestone, in the store's currency. A product that the store leaves out
   * keeps its table price; a milestone without any product is out of reach, never free.
   */
  getRealLimitNum(): number {
    if (this.id === 1) return 0;
    const productId = 1400 + this.id - 1;
    const listed = ActivityRewardConfigData.products().find((product) => product.id === String(productId));
    return Number((listed ?? GiftConfigData.getDataById(productId))?.price ?? Number.POSITIVE_INFINITY);
  }
}
