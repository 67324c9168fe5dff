import { rowsByLevel } from './rowsByLevel';
import { number, tableRow, text } from './TableRow';

export class TableConsume extends tableRow('Consume', {
  consumeId: number,
  consumeLevel: number,
  type: text,
  typeValue: text,
}) {}

/** Prices by level: each `consumeId` is a price list. */
export class ConsumeConfigData extends TableConsume {
  /** The price of a level in a list. */
  static readonly getConsumeData = rowsByLevel(
    () => ConsumeConfigData.getAllData(),
    ({ consumeId, consumeLevel }) => [consumeId, consumeLevel],
  );
}
