import { LangData } from './LangData';
import { wholeNumberList } from './lists';
import { readRewards } from './rewards';
import { number, tableRow, text } from './TableRow';

export class TableMarket extends tableRow('Market', {
  name: number,
  roleName: number,
  desc: number,
  field: number,
  fieldType: text,
  limit: text,
  refresh: number,
  foodNumber: text,
  levelInterval: text,
  discount: text,
  capacity: number,
  mergeTimes: number,
  reward: text,
  levelReward: text,
  timeValue: text,
}) {}

export class MarketConfigData extends TableMarket {
  /** The kind of each restock offer. */
  readonly _fieldType = wholeNumberList(this.fieldType);
  /** By market level 1 to 4: the combo that reaches it, the price in percent, and what it gives. */
  readonly _scoreList = wholeNumberList(this.levelInterval);
  readonly _discountList = wholeNumberList(this.discount);
  readonly _rewardNumList = wholeNumberList(this.reward);
  readonly _levelRewardList = readRewards(this.levelReward);

  getName(): string {
    return new LangData(this.name).getDesc();
  }

  getDesc(): string {
    return new LangData(this.desc).getDesc();
  }

  getRoleName(): string {
    return new LangData(this.roleName).getDesc();
  }
}
