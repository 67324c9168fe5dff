/*
 * Types the AdventureMonsterGroup table and parses the monster ids and their weights into two
 * number lists.
 */
import { numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableAdventureMonsterGroup extends tableRow('AdventureMonsterGroup', {
  bornTime: number,
  interval: number,
  monsterNumber: number,
  monsterId: text,
  monsterWeight: text,
}) {}

export class AdventureMonsterGroupData extends TableAdventureMonsterGroup {
  readonly monsters = numberList(this.monsterId);
  readonly monsterRandWeight = numberList(this.monsterWeight);
  /**
   * Comes from no column; it starts empty for every row.
   */
  readonly paths: readonly number[] = [];
}
