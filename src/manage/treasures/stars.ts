import type { SaveTreasure } from '../../account/save/restaurant';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { TreasureConfigData } from '../../tables/TreasureConfigData';

/** What the star after this level costs in treasure gold; nothing when there is none to buy. */
export function priceOfStar({ upConsume, maxStars }: TreasureConfigData, level: number): number | null {
  const price = level < maxStars && ConsumeConfigData.getConsumeData(upConsume, level);
  return price ? Number(price.typeValue) : null;
}

export function canRaise({ id, isUnlock, level }: SaveTreasure, treasureGold: number): boolean {
  const row = TreasureConfigData.getDataById(id);
  const price = isUnlock && row ? priceOfStar(row, level) : null;
  return price !== null && treasureGold >= price;
}
