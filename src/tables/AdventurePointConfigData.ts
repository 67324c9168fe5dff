/*
 * Types the AdventurePoint table and parses its lists of monsters, rewards and rates when a row is
 * built, so that callers need not split texts themselves.
 */
import { StringUtil } from '../core/StringUtil';
import { numberList, pair } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableAdventurePoint extends tableRow('AdventurePoint', {
  pointType: number,
  pointLevel: number,
  pointMonsters: text,
  reward: text,
  adReward: text,
  idleNumber: number,
  idleMonsters: text,
  getRewardValue: number,
  idleReward: text,
  idleRewardRandom: text,
  idleSilver: number,
  idleExp: number,
  masterBuff: text,
  monsterBuff: text,
}) {}

export class AdventurePointConfigData extends TableAdventurePoint {
  readonly monsters = numberList(this.pointMonsters);
  /**
   * Rewards stay as texts such as '7-0-10'; they are split from one another but not into their
   * parts.
   */
  readonly passReward = StringUtil.stringToArray2(this.reward);
  readonly adpassReward = StringUtil.stringToArray2(this.adReward);
  readonly idleMonsterIds = numberList(this.idleMonsters);
  readonly idleRewarRatedArray = numberList(this.idleRewardRandom);
  readonly idleRewardArray = StringUtil.stringToArray2(this.idleReward);
  /**
   * '0' stands for no bonus and must not be read as a pair.
   */
  readonly pointMasterBuff = this.masterBuff === '0' ? undefined : pair(this.masterBuff);
}
