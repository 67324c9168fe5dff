import { StringUtil } from '../core/StringUtil';
import { LangData } from './LangData';
import { numberList } from './lists';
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

const wholeNumbers = (list: string): number[] => numberList(list).map(Math.trunc);

export class MarketConfigData extends TableMarket {
  /** The kind of each restock offer. */
  readonly _fieldType = wholeNumbers(this.fieldType);
  /** By market level 1 to 4: the combo that reaches it, the price in percent, and what it gives. */
  readonly _scoreList = wholeNumbers(this.levelInterval);
  readonly _discountList = wholeNumbers(this.discount);
  readonly _rewardNumList = wholeNumbers(this.reward);
  readonly _levelRewardList = StringUtil.stringToArray2(this.levelReward);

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
