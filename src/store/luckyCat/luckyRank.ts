import { CatRankConfigData } from '../../tables/CatRankConfigData';

/** Of 100 players, how many earned less than this while the lucky cat was at work. */
export function luckyRank(earned: number): number {
  const rows = CatRankConfigData.getAllData();
  const above = rows.findIndex(({ coin }) => earned <= coin);
  if (above < 1) return above < 0 ? 100 : 0;
  const passed = 10000 - rows[above - 1].rank;
  const share = Math.floor((earned / rows[above].coin) * 100);
  // In whole tenths, so that no long tail of decimals comes out.
  return (passed / 10 + share) / 10;
}
