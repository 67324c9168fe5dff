/*
 * Describes the rows of the Treasure table. Its name and desc columns hold numbers, not words; the
 * two methods look up the text through LangData at each call.
 */
import { LangData } from './LangData';
import { number, tableRow, text } from './TableRow';

export class TableTreasure extends tableRow('Treasure', {
  name: number,
  desc: number,
  type: number,
  rank: number,
  maxStars: number,
  upConsume: number,
  starAttId: number,
  getLimit: text,
  getType: number,
  getJump: text,
  getRandom: number,
  repeat: number,
}) {}

export class TreasureConfigData extends TableTreasure {
  getName(): string {
    return new LangData(this.name).getDesc();
  }

  getDesc(): string {
    return new LangData(this.desc).getDesc();
  }
}
