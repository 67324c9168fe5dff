/*
 * Finds a monster's attributes by set and level, then reads one of them by its number.
 */
import { rowsByLevel } from './rowsByLevel';
import { number, tableRow } from './TableRow';

export class TableAdventureMonsterAtt extends tableRow('AdventureMonsterAtt', {
  attId: number,
  attLevel: number,
  att1: number,
  att2: number,
  att11: number,
  att12: number,
  att13: number,
  att14: number,
  att15: number,
  att16: number,
}) {}

export class AdventureMonsterAttConfigData extends TableAdventureMonsterAtt {
  /**
   * The rows come through a function because the table may be loaded after this class is defined.
   */
  static readonly getDataByAttIdAndLv = rowsByLevel(
    () => AdventureMonsterAttConfigData.getAllData(),
    ({ attId, attLevel }) => [attId, attLevel],
  );

  /** Each attribute kind that monsters have stands in the column of its number. */
  getAttNumByType(kind: number): number {
    // Kind 2 reads `att2`; kind 17 has no column, so it is reported and counts as 0.
    const value = this.data?.[`att${kind}`];
    if (typeof value === 'number') return value;
    console.error('未解析的属性id，请检查配置');
    return 0;
  }
}
