/*
 * Describes the rows of the TerritoryReward table and turns their text columns into lists of
 * numbers and a reward. The work is done in field initialisers, once for each row object, after
 * the base constructor has fetched the row's data.
 */
import { itemNumbers, rewardOf } from './rewards';
import { number, tableRow, text } from './TableRow';

export class TableTerritoryReward extends tableRow('TerritoryReward', {
  rewardLevel: number,
  rewardValue: text,
  distance: number,
  distanceRandom: number,
  distanceValue: number,
  maxLabour: number,
  weight: number,
  playValue1: number,
  playValue2: text,
  playValue3: text,
  robotValue1: number,
  robotValue2: text,
  robotValue3: text,
}) {}

/** The player's columns end in 1, the opponents' in 2; every list is [lowest, highest]. */
export class TerritoryRewardConfigData extends TableTerritoryReward {
  readonly timeLimitArray1 = itemNumbers(this.playValue2);
  readonly timeLimitArray2 = itemNumbers(this.robotValue2);
  readonly roleLimitArray1 = itemNumbers(this.playValue3);
  readonly roleLimitArray2 = itemNumbers(this.robotValue3);
  /**
   * A text such as "28-0-3" becomes the reward of type 28, id 0 and count 3.
   */
  readonly reward = rewardOf(itemNumbers(this.rewardValue));
}
