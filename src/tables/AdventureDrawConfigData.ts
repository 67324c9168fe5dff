/*
 * Types the AdventureDraw table and finds the id of its last row.
 */
import { number, tableRow } from './TableRow';

export class TableAdventureDraw extends tableRow('AdventureDraw', { upConsume: number }) {}

export class AdventureDrawConfigData extends TableAdventureDraw {
  static getLastId(): number {
    // An empty table gives 0.
    return AdventureDrawConfigData.getAllData().at(-1)?.id ?? 0;
  }
}
