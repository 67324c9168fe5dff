import { now } from '../engine/services/wallClock';
import { GiftConfigData } from '../tables/GiftConfigData';
import type { SaveUserData } from './save/SaveUserData';

/** The id of the gift, which brings a reward on each of three days. */
export const firstCharge = 1201;
const days = [1, 2, 3];
const dayLength = 86_400_000;

/** What one of the days brings, as a reward string. */
export const rewardOfDay = (day: number): string =>
  GiftConfigData.getDataById(firstCharge)?.reward.split(',')[day - 1] ?? '';

/** There is something to buy or to take still. */
export const isFirstChargeLeft = ({ payRecord }: SaveUserData): boolean =>
  payRecord.firstChargeRewardGetList.length < days.length;

export const isDayOpen = ({ payRecord }: SaveUserData, day: number): boolean =>
  payRecord.firstCharge && day <= payRecord.firstChargeRewardNum;

export const isDayClaimed = ({ payRecord }: SaveUserData, day: number): boolean =>
  payRecord.firstChargeRewardGetList.includes(day);

export const firstChargeWaits = (map: SaveUserData): boolean =>
  days.some((day) => isDayOpen(map, day) && !isDayClaimed(map, day));

/** Each start opens as many days as the player has been here. */
export function openFirstChargeDays({ payRecord, registTime }: SaveUserData): void {
  const passed = Math.max(0, Math.floor((now() - registTime) / dayLength));
  payRecord.firstChargeRewardNum = Math.min(days.length, payRecord.firstChargeRewardNum + passed);
}
