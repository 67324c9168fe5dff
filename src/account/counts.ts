import { SaveAd } from './save/offers';

/** How often something of this id was watched or bought. */
export const timesOf = (counts: readonly SaveAd[], id: number): number =>
  counts.find(({ adType }) => adType === id)?.adNumn ?? 0;

export function countOne(counts: SaveAd[], id: number): void {
  const count = counts.find(({ adType }) => adType === id);
  if (count) count.adNumn++;
  else counts.push(new SaveAd(id, 1));
}
