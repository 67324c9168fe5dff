/*
 * Types the AdventureRot table, parses the bonuses of a row into pairs and selects rows by rank.
 */
import { pairList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableAdventureRot extends tableRow('AdventureRot', {
  type: number,
  typeValue: number,
  masterId: number,
  chefStarts: number,
  shopLevel: number,
  equipLevel: number,
  equip1: number,
  equip2: number,
  equip3: number,
  equip4: number,
  equip5: number,
  equip6: number,
  buff: text,
  fraction: number,
}) {}

export class AdventureRotConfigData extends TableAdventureRot {
  readonly buffs = pairList(this.buff);

  static getRotsByRank(rankType: number): AdventureRotConfigData[] {
    // Compares with `typeValue`, not `type`. The whole table is scanned at each call, and an
    // unknown rank gives an empty array.
    return AdventureRotConfigData.getAllData().filter((row) => row.typeValue === rankType);
  }
}
