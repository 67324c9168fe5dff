/*
 * Puts back what the save counts or offers by the day, writing straight into the map it is given.
 * Counters, offers and adventure are reset first, then the first charge, daily tasks, sign-in
 * round and seven-day event are brought forward. The events go out last, so that listeners find
 * the new day's state. Nothing here checks whether a day has passed: each call counts as one
 * midnight, and a second call would unlock a further event day.
 */
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { now } from '../engine/services/wallClock';
import { GlobalConfigData } from '../tables/GlobalConfigData';
import { TaskType } from '../tables/TaskKind';
import { rollDayOffers, rollWeekOffers } from './blackMarket';
import { countMidnight } from './firstCharge';
import type { SaveUserData } from './save/SaveUserData';

const monday = 1;
const daysOfSigning = 7;
const daysOfEvent = 7;
const dailyTickets = 5;

/** Begins a new day: what is allowed or offered once a day is there again. */
export function beginDay(map: SaveUserData): void {
  resetPlayer(map);
  resetOffers(map);
  resetAdventure(map);
  countMidnight(map);
  for (const family of map.saveTask) if (family.taskType === TaskType.Daily) family.taskData = [];
  const { saveSign, sevenDayTask } = map;
  // Day 7 still belongs to the round; only 8 or more goes back to 1 and forgets the adverts' days.
  if (saveSign.dayNum > daysOfSigning) {
    saveSign.isFirstRound = false;
    saveSign.dayNum = 1;
    saveSign.adGetDayList = [];
  }
  if (sevenDayTask.remainTime > 0 && sevenDayTask.unlockDayIndex < daysOfEvent) sevenDayTask.unlockDayIndex++;
  services.message.dispatchEvent('day-began');
  services.message.dispatchEvent(GameEvent.RefreshGiftItemShow);
  services.message.dispatchEvent(GameEvent.RefreshRedPoint);
}

function resetPlayer({ user }: SaveUserData): void {
  user.dailyTaskRewardId = [];
  user.isDailyRewardGet = false;
  user.beggarFinishNum = 0;
  user.goldBoyFinishNum = 0;
  user.goldLimitNum = 0;
  user.isDoubleFree = true;
  user.catUseNum = 0;
  user.unlimitUseNum = 0;
  user.fastBenefitGotNum = 0;
  user.todayCopperAdNum = 0;
  user.todayGoldAdNum = 0;
}

function resetOffers(map: SaveUserData): void {
  map.saveAd = [];
  const { freeGift } = map;
  freeGift.freeGift1 = false;
  freeGift.freeGift2 = false;
  freeGift.freeGift3 = false;
  freeGift.freeGift4 = false;
  freeGift.monthCardDayReward = false;
  freeGift.adSave = [];
  rollDayOffers(map);
  // getDay counts from Sunday as 0 in local time, so the week's offers are rolled only when this
  // runs on a Monday.
  if (new Date(now()).getDay() === monday) rollWeekOffers(map);
}

function resetAdventure({ adventureInfo }: SaveUserData): void {
  adventureInfo.autoCollectTimes = 0;
  adventureInfo.territoryPower = GlobalConfigData.getTerritoryPowerDefault();
  adventureInfo.rewardRefreshCount = GlobalConfigData.getTerritoryRewardRefreshCount();
  adventureInfo.territorySearchCount = GlobalConfigData.getTerritorySearchCount();
  // Tops up instead of adding: 2 tickets become 5, but 9 stay 9.
  adventureInfo.ticket_kuangdong = Math.max(adventureInfo.ticket_kuangdong, dailyTickets);
  adventureInfo.ticket_juguo = Math.max(adventureInfo.ticket_juguo, dailyTickets);
}
