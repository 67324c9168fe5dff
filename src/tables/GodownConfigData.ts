import { number, tableRow } from './TableRow';

export class TableGodown extends tableRow('Godown', { upConsume: number, upNumber: number }) {}

/** The warehouse's extensions: price in bags and the room that each adds. */
export class GodownConfigData extends TableGodown {}
