/*
 * Types the AdventureLevel table and reads its level range as a pair.
 */
import { keyValue, numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableAdventureLevel extends tableRow('AdventureLevel', {
  exp: number,
  att1Value: number,
  att2Value: number,
  levelRange: text,
  att1Range: number,
  att2Range: number,
  silverValue: number,
  expValue: number,
}) {}

export class AdventureLevelConfigData extends TableAdventureLevel {
  /**
   * The first number becomes the key, the second the value: row 11 gives -1 and 1.
   */
  readonly levelRangeKeyValue = new keyValue(...numberList(this.levelRange));
}
