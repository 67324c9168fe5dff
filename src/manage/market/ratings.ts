import { MarketLevel } from '../../core/enums/CommonEnum';
import { services } from '../../core/services';

const names = ['market.tips3', 'market.tips4', 'market.tips5', 'market.tips6'];

/** What the player's skill at a market's challenge is called; the last two levels share a name. */
export const ratingName = (level: MarketLevel): string =>
  services.language.getLangByID(names[level] ?? names[MarketLevel.Max]);
