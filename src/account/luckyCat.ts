import { now } from '../engine/services/wallClock';
import { GlobalConfigData } from '../tables/GlobalConfigData';
import type { SaveUser } from './save/SaveUser';

/** So many times a day an advert wakes the lucky cat, after the free time. */
export const dailyCatUses = 3;

/** Milliseconds for which the stalls still earn twice as much. */
export function doubleIncomeLeft({ doubleFreeTime }: SaveUser): number {
  const duration = GlobalConfigData.getDoubleBenefitTime();
  const elapsed = now() - doubleFreeTime;
  // A device clock that was set back must not make the period endless.
  return elapsed >= 0 ? Math.max(0, duration - elapsed) : 0;
}
