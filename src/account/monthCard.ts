import { now } from '../engine/services/wallClock';
import type { SaveUserData } from './save/SaveUserData';

const day = 86_400_000;
const duration = 30;

/** Whole days that the month card still runs, today included; 0 without one. */
export function monthCardDays({ payRecord, freeGift }: SaveUserData): number {
  if (!payRecord.monthCard) return 0;
  // A clock that was set back makes no card longer.
  const passed = Math.max(0, Math.floor((now() - freeGift.monthCardTime) / day));
  return Math.max(0, duration - passed);
}
