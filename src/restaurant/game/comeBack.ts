import { followClock } from '../../account/save/clock';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { catchUp } from './catchUp';
import type { GameMgr } from './GameMgr';
import { followShift } from './shift';

/** Seconds since the game ran last. */
const secondsAway = ({ offlineTime }: SaveUserData): number =>
  Math.max(0, Math.floor((now() - offlineTime) / 1000));

/**
 * Brings the game from the moment in which it ran last to the present, in one go: closing it halfway
 * through its start neither loses any of the time away nor gives it twice.
 */
export function comeBack(game: GameMgr): void {
  const account = smc.account.AccountModel;
  const { map } = account;
  followClock(map, now());
  const away = secondsAway(map);
  if (!StringUtil.isSameDay(map.offlineTime, now())) account.resetSaveDay();
  game.startGameTime = now();
  if (map.saveKeeper.time > 0) followShift(game);
  catchUp(map, away);
  // The next tick brings the offers that are due.
  if (game.marketColdTime > 0) game.marketColdTime = Math.max(1, game.marketColdTime - away);
  game.adv_isAutoCollect = map.adventureInfo.autoCollectCds > 0;
  map.offlineTime = now();
}

/** More than a busy device ever takes for one second of play. */
const longestTick = 60;

/** A computer may sleep, and wake up, without a word to the game. */
export function noticeSleep(game: GameMgr): void {
  const { map } = smc.account.AccountModel;
  followClock(map, now());
  if (secondsAway(map) > longestTick) returnToFront(game);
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
