import { neighbours } from '../../account/neighbours';
import { followClock } from '../../account/save/clock';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { catchUp } from './catchUp';
import type { GameMgr } from './GameMgr';
import { followShift } from './shift';

const secondsBetween = (from: number, to: number): number => Math.max(0, Math.floor((to - from) / 1000));

/**
 * Brings the game from the moment in which it ran last to the present, in one go: closing it halfway
 * through its start neither loses any of the time away nor gives it twice.
 */
export function comeBack(game: GameMgr): void {
  const account = smc.account.AccountModel;
  const { map } = account;
  const last = map.offlineTime;
  followClock(map, now());
  if (last < StringUtil.getCurDayInitTime()) account.resetSaveDay();
  const away = secondsBetween(map.offlineTime, now());
  game.startGameTime = now();
  if (map.saveKeeper.time > 0) followShift(game);
  catchUp(map, away);
  // The hero is paid for the time that a clock may have been behind, too.
  neighbours.adventure.gainIdleTime(map.adventureInfo, secondsBetween(last, map.offlineTime));
  // The next tick brings the offers that are due.
  if (game.marketColdTime > 0) game.marketColdTime = Math.max(1, game.marketColdTime - away);
  game.adv_isAutoCollect = map.adventureInfo.autoCollectCds > 0;
  map.offlineTime = now();
}

/** More than a busy device ever takes for one second of play. */
const longestTick = 60;

/** A computer may sleep and wake up, or its clock be set, without a word to the game. */
export function noticeSleep(game: GameMgr): void {
  const { offlineTime } = smc.account.AccountModel.map;
  const isSetBack = now() < offlineTime;
  if (isSetBack || secondsBetween(offlineTime, now()) > longestTick) returnToFront(game);
}

/** What shows running times. */
const timeEvents = [
  GameEvent.RefershAdventureBoxUpLv,
  GameEvent.RefreshIdleTime,
  GameEvent.RefreshAutoCollectTime,
  GameEvent.RefreshSuperGift,
  GameEvent.RefreshSuperGiftTime,
  GameEvent.AdventureTerritoryRedDot,
  GameEvent.RefreshRedPoint,
] as const;

/** The same for a game that waited in the background, with its screens open. */
export function returnToFront(game: GameMgr): void {
  comeBack(game);
  game.starLootCheck();
  for (const event of timeEvents) services.message.dispatchEvent(event);
}
