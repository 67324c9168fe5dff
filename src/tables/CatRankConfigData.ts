import { number, tableRow } from './TableRow';

export class TableCatRank extends tableRow('CatRank', { rank: number, coin: number }) {}

/** How many players, in hundredths of a percent, earn more than an amount during double income. */
export class CatRankConfigData extends TableCatRank {}
