import { rowsByLevel } from './rowsByLevel';
import { number, tableRow, text } from './TableRow';

export class TableAtt extends tableRow('Att', {
  attId: number,
  attLevel: number,
  attType: text,
  typeValue: text,
}) {}

/** Attribute values by level or star: each `attId` is a set. */
export class AttConfigData extends TableAtt {
  /** The value of a level in a set. */
  static readonly getAttData = rowsByLevel(
    () => AttConfigData.getAllData(),
    ({ attId, attLevel }) => [attId, attLevel],
  );
}
