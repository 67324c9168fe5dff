/*
 * Gives the rows of the AdventureIdleUp table their typed columns.
 */
import { number, tableRow } from './TableRow';

export class TableAdventureIdleUp extends tableRow('AdventureIdleUp', {
  upConsume: number,
  upNumber: number,
}) {}

export class AdventureIdleUpConfigData extends TableAdventureIdleUp {}
