import { numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableGameShop extends tableRow('GameShop', {
  type: number,
  rewardType: number,
  rankNumber: text,
  rank: text,
  skillName: text,
  skillDesc: number,
}) {}

export class GameShopConfigData extends TableGameShop {
  /** The amounts that one offer may hold. */
  readonly ranknumberList = numberList(this.rankNumber);
  /** The weights of the discount steps. */
  readonly discountList = numberList(this.rank).map((weight) => weight * 10);
  /** The discount steps as price factors. */
  readonly perList = numberList(this.skillName);
}
