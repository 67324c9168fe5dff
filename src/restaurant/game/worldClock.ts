/*
 * Moves the game on by one second with each call of tickWorld. Sleep is made up for first; then
 * power, offers and guests get their turn, advance runs the timers of the save, and the date and
 * the shift are checked. The save is written last, so it holds the whole second.
 */
import { openDueDay } from '../../account/firstCharge';
import { doubleIncomeLeft } from '../../account/luckyCat';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { advance } from './advance';
import { noticeSleep } from './comeBack';
import type { GameMgr } from './GameMgr';
import { followShift } from './shift';
import { sendsGuest } from './touting';

/** What a second of play changes, whatever the player looks at. */
export function tickWorld(game: GameMgr): void {
  const { map } = smc.account.AccountModel;
  noticeSleep(game);
  regainPower(game);
  renewOffers(game);
  // Asked before advance lowers lankeColdTime: a burst with 60 seconds left is judged at 60, not
  // at 59.
  if (sendsGuest(map.saveLanke)) game.shop?.createOneGuest();
  advance(map, 1);
  game.shopBenefitMult = doubleIncomeLeft(map.user) > 0 ? 2 : 1;
  followDate(game);
  openDueDay(map);
  if (game.isKeeperWorking || game.isKeeperResting) followShift(game);
  smc.api.saveGame(map);
}

function regainPower(game: GameMgr): void {
  const account = smc.account.AccountModel;
  if (account.power >= account.getMaxPower()) return;
  // The tick that brings a point also starts the next interval, so the event reports 2, 1, 120 and
  // never 0.
  if (--game.powerTime <= 0) {
    account.power++;
    game.powerTime = game.powerInterval;
  }
  services.message.dispatchEvent(GameEvent.RefreshPowerTime, game.powerTime);
}

function renewOffers(game: GameMgr): void {
  // At 0 nothing is counted; the offers are renewed just once, when the time falls from 1 to 0.
  if (game.marketColdTime <= 0 || --game.marketColdTime > 0) return;
  smc.account.AccountModel.RefreshRestockData();
  services.message.dispatchEvent(GameEvent.ShowMainToast, services.language.getLangByID('toast.tips5'));
}

/** Midnight may pass while the game runs. */
function followDate(game: GameMgr): void {
  const account = smc.account.AccountModel;
  account.map.offlineTime = now();
  if (StringUtil.isSameDay(game.startGameTime, now())) return;
  account.resetSaveDay();
  game.startGameTime = now();
}
