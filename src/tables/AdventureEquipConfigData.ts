/*
 * Types the AdventureEquip table, parses two of its text columns into number lists when a row is
 * built, and looks up the name on request.
 */
import { LangData } from './LangData';
import { numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableAdventureEquip extends tableRow('AdventureEquip', {
  name: number,
  equipType: number,
  searchMonster: number,
  madeSpeed: number,
  speedValue: number,
  speedRange: number,
  attType: text,
  superAttType: text,
  superAttLimit: text,
  openLevel: number,
  weight: number,
}) {}

export class AdventureEquipConfigData extends TableAdventureEquip {
  readonly superAttTypeArray = numberList(this.superAttType);
  readonly superAttLimitArray = numberList(this.superAttLimit);

  getName(): string {
    // A name of 0 means that no text is set, so a placeholder appears instead.
    return this.name ? new LangData(this.name).getDesc() : '策划还没配';
  }
}
