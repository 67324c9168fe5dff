import type { SaveFacilites } from '../../account/save/restaurant';
import type { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';

/** Steps on the way from one star to the next. */
export const stepCount = 5;

/** How many steps to the next star are complete, and how much of the one under way. */
export function stepsOf(
  { _rankValue, _rankLevel }: FacilitiesConfigData,
  { level, starLv }: SaveFacilites,
): { complete: number; share: number } {
  const since = level - (starLv ? _rankValue[starLv - 1] : 0);
  const levels = _rankLevel[starLv];
  return { complete: Math.floor(since / levels), share: (since % levels) / levels };
}
