/*
 * Gives the rows of the Activity table typed columns, without any derived values.
 */
import { number, tableRow, text } from './TableRow';

export class TableActivity extends tableRow('Activity', {
  type: number,
  typeValue: number,
  openType: number,
  openTime: number,
  openLimit: text,
  duration: number,
}) {}

export class ActivityConfigData extends TableActivity {}
