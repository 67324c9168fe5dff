/*
 * Types the AdventureBoxLevel table and splits two of its text columns once, when a row is built.
 */
import { StringUtil } from '../core/StringUtil';
import { numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableAdventureBoxLevel extends tableRow('AdventureBoxLevel', {
  upConsume: number,
  upTimes: number,
  rankRandom: text,
  rankOpenSpine: text,
  adValue: number,
  speedUpConsume: number,
}) {}

export class AdventureBoxConfigData extends TableAdventureBoxLevel {
  /**
   * Field initializers run after the base constructor, which must have set the columns by then.
   */
  readonly rankRandomArray = numberList(this.rankRandom);
  readonly rankSpinesArray = StringUtil.stringToArray2(this.rankOpenSpine);
}
