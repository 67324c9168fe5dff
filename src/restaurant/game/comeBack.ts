import { followClock } from '../../account/save/clock';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { advance } from './advance';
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
  advance(map, away, secondsBetween(last, now()));
  // The next tick brings the offers that are due.
  if (game.marketColdTime > 0) game.marketColdTime = Math.max(1, game.marketColdTime - away);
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

/** The same for a game that waited in the background, with its screens open. */
export function returnToFront(game: GameMgr): void {
  comeBack(game);
  game.starLootCheck();
  services.message.dispatchEvent(GameEvent.RefreshRedPoint);
}
