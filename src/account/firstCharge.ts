import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { now } from '../engine/services/wallClock';
import { GiftConfigData } from '../tables/GiftConfigData';
import type { AccountModelComp } from './AccountModelComp';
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

const daysHere = ({ registTime }: SaveUserData): number =>
  Math.max(0, Math.floor((now() - registTime) / dayLength));

/** Opens the days up to this one; none is ever closed again. */
function openUpTo({ payRecord }: SaveUserData, day: number): void {
  const last = Math.min(days.length, day);
  if (last <= payRecord.firstChargeRewardNum) return;
  payRecord.firstChargeRewardNum = last;
  services.message.dispatchEvent(GameEvent.RefreshGiftItemShow);
}

/** Each start opens as many more days as the player has been here. */
export const openFirstChargeDays = (map: SaveUserData): void =>
  openUpTo(map, map.payRecord.firstChargeRewardNum + daysHere(map));

/** In a game that is never closed each day comes in its time too. */
export const openDueDay = (map: SaveUserData): void => openUpTo(map, 1 + daysHere(map));

/** For a player who began while the clock was ahead no time has passed yet: the midnights count instead. */
export function countMidnight(map: SaveUserData): void {
  if (map.registTime > now()) openUpTo(map, map.payRecord.firstChargeRewardNum + 1);
}

/** Takes what a day brings. */
export function claimDay(account: AccountModelComp, day: number): void {
  const { map } = account;
  if (!isDayOpen(map, day) || isDayClaimed(map, day)) return;
  map.payRecord.firstChargeRewardGetList.push(day);
  services.message.dispatchEvent(GameEvent.RefreshNave);
  account.GetCommonReward(rewardOfDay(day));
}
