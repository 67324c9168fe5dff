import { services } from '../core/services';

/** A market's level in words, from common to extreme; the last two levels share a name. */
export const ratingName = (level: number): string =>
  services.language.getLangByID(`market.tips${level >= 0 && level < 3 ? level + 3 : 6}`);
