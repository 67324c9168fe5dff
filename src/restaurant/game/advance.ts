import { neighbours } from '../../account/neighbours';
import { finishPotLevel } from '../../account/potLevel';
import { runsOf } from '../../account/save/clock';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { territoriesOf } from '../../account/territories';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { advanceTouting } from './touting';

/** Answers whether the countdown has ended just now. */
function countDown<K extends string>(record: Record<K, number>, key: K, seconds: number): boolean {
  if (record[key] <= 0) return false;
  record[key] = Math.max(0, record[key] - seconds) as Record<K, number>[K];
  return record[key] === 0;
}

/**
 * Lets time pass for all that goes on without the player: a second of play, or the time away at once.
 * After a wrong clock the hero is paid for more of it than anything else has lasted.
 */
export function advance(map: SaveUserData, seconds: number, paid = seconds): void {
  for (const [, run] of runsOf(map)) countDown(run, 'remainTime', seconds);
  countDown(map.user, 'unlimitFoodTime', seconds);
  advanceTouting(map.saveLanke, seconds);
  advanceAdventure(map, seconds);
  if (neighbours.adventure.gainIdleTime(map.adventureInfo, paid)) {
    services.message.dispatchEvent(GameEvent.RefreshIdleTime);
  }
  advanceSuperGifts(map, seconds);
}

function advanceAdventure(map: SaveUserData, seconds: number): void {
  const { adventureInfo: info } = map;
  const { message } = services;
  if (info.upTime > 0) {
    if (countDown(info, 'upTime', seconds)) finishPotLevel(map);
    message.dispatchEvent(GameEvent.RefershAdventureBoxUpLv);
  }
  countDown(info, 'freeDrawCd', seconds);
  if (info.autoCollectCds > 0) {
    countDown(info, 'autoCollectCds', seconds);
    message.dispatchEvent(GameEvent.RefreshAutoCollectTime);
  }
  const ended = territoriesOf(map).filter((territory) => countDown(territory, 'needTime', seconds));
  if (ended.length) message.dispatchEvent(GameEvent.AdventureTerritoryRedDot);
}

function advanceSuperGifts({ saveSuperGift: gifts }: SaveUserData, seconds: number): void {
  const ended = gifts.filter((gift) => countDown(gift, 'nowTime', seconds));
  for (const gift of ended) gift.isBuy = true;
  if (ended.length) services.message.dispatchEvent(GameEvent.RefreshSuperGift);
  if (gifts.length) services.message.dispatchEvent(GameEvent.RefreshSuperGiftTime);
}
