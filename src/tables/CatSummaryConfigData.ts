import { number, tableRow, text } from './TableRow';

export class TableCatSummary extends tableRow('CatSummary', {
  catExp: number,
  maxHeart: number,
  maxReward: text,
}) {}

/** The levels of the heart box. */
export class CatSummaryConfigData extends TableCatSummary {}
