/*
 * Turns the reward texts of the pass rows into numbers and reward objects as each row is built.
 * The row at level 999 is also read for the extra box, which is parsed on first demand and then
 * shared by the whole class.
 */
import type { CommonRewardData } from '../core/CommonRewardData';
import { StringUtil } from '../core/StringUtil';
import { itemNumbers, rewardOf } from './rewards';
import { number, tableRow, text } from './TableRow';

export class TableGamePass extends tableRow('GamePass', {
  name: number,
  level: number,
  reward: text,
  payReward: text,
}) {}

export interface ExtraBox {
  /** Pass experience for one box. */
  exp: number;
  /** The most boxes one pass gives. */
  count: number;
  reward: CommonRewardData;
}

/** The row after the last level holds the extra box instead of a level's rewards. */
const extraBoxLevel = 999;

export class GamePassConfigData extends TableGamePass {
  private static extraBox: ExtraBox | undefined;

  readonly freeStrArray = itemNumbers(this.reward);
  readonly freeReward = rewardOf(this.freeStrArray);
  readonly specialArray = StringUtil.stringToArray2(this.payReward).map(itemNumbers);
  readonly specialRewards = this.specialArray.map(rewardOf);

  static getExraReward(): ExtraBox | undefined {
    // Only a found box is kept: while the result is undefined, `??=` searches again on the next
    // call.
    GamePassConfigData.extraBox ??= GamePassConfigData.readExtraBox();
    return GamePassConfigData.extraBox;
  }

  private static readExtraBox(): ExtraBox | undefined {
    const row = GamePassConfigData.getAllData().find(({ level }) => level === extraBoxLevel);
    // The cell holds experience, count and item in that order; without a third part there is no
    // box.
    const [exp, count, item] = StringUtil.stringToArray1(row?.reward ?? '');
    return item === undefined
      ? undefined
      : { exp: Number(exp), count: Number(count), reward: rewardOf(itemNumbers(item)) };
  }
}
