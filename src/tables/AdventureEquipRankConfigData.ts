/*
 * Types the AdventureEquipRank table and looks up a rank's name by its text id; an id of 0 gives a
 * placeholder instead of a lookup.
 */
import { LangData } from './LangData';
import { number, tableRow } from './TableRow';

export class TableAdventureEquipRank extends tableRow('AdventureEquipRank', {
  att1RankValue: number,
  att2Number: number,
  att2RankValue: number,
  silverRankValue: number,
  expRankValue: number,
  name: number,
}) {}

export class AdventureEquipRankConfigData extends TableAdventureEquipRank {
  getName(): string {
    return this.name ? new LangData(this.name).getDesc() : '叽里咕噜';
  }
}
