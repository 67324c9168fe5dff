import type { CommonRewardData } from '../core/CommonRewardData';
import { now } from '../engine/services/wallClock';
import { GiftConfigData } from '../tables/GiftConfigData';
import { readRewards } from '../tables/rewards';
import type { SaveUserData } from './save/SaveUserData';

/** The id of the gift. */
export const monthCard = 601;
const day = 86_400_000;
const duration = 30;

/** Whole days that the month card still runs, today included; 0 without one. */
export function monthCardDays({ payRecord, freeGift }: SaveUserData): number {
  if (!payRecord.monthCard) return 0;
  // A clock that was set back makes no card longer.
  const passed = Math.max(0, Math.floor((now() - freeGift.monthCardTime) / day));
  return Math.max(0, duration - passed);
}

/** What the card brings each day. */
export const dailyCardRewards = (): CommonRewardData[] =>
  readRewards(GiftConfigData.getDataById(monthCard)?.reward ?? '');

export const cardDayWaits = (map: SaveUserData): boolean =>
  monthCardDays(map) > 0 && !map.freeGift.monthCardDayReward;

/** Takes what the card brings today. */
export function claimCardDay(map: SaveUserData): boolean {
  if (!cardDayWaits(map)) return false;
  map.freeGift.monthCardDayReward = true;
  return true;
}
