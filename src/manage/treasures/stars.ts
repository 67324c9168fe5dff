import type { SaveTreasure } from '../../account/save/restaurant';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { TreasureConfigData } from '../../tables/TreasureConfigData';

const starsInRow = 5;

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

/** Five stars a round; each round has its colour, the pictures 1 to 3 after `picture`, and 0 is an empty star. */
export function showStars(stars: readonly Node[], level: number, picture: string): void {
  const round = Math.min(3, Math.ceil(level / starsInRow));
  const lit = level > 0 ? ((level - 1) % starsInRow) + 1 : 0;
  for (const [i, star] of stars.entries())
    ViewUtil.setSingleSpriteFrame(star, `${picture}${i < lit ? round : 0}`, 'game');
}
