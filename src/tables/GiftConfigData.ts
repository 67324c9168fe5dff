import { LangData } from './LangData';
import { itemNumbers } from './rewards';
import { number, tableRow, text } from './TableRow';

export class TableGift extends tableRow('Gift', {
  giftType: number,
  name: number,
  desc: number,
  reward: text,
  price: text,
  freeTimes: number,
  adTimes: number,
  fristDouble: number,
  limitTImes: number,
  trigger: text,
  sale: number,
  giftAtt1: text,
  giftAtt2: text,
}) {}

export class GiftConfigData extends TableGift {
  /** The numbers of a pack of one item; packs of several items are read from `reward`. */
  readonly rewardList = itemNumbers(this.reward);

  getName(): string {
    return new LangData(this.name).getDesc();
  }

  getDesc(): string {
    return new LangData(this.desc).getDesc();
  }
}
