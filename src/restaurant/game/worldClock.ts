import { openDueDay } from '../../account/firstCharge';
import { doubleIncomeLeft } from '../../account/luckyCat';
import { neighbours } from '../../account/neighbours';
import { finishPotLevel } from '../../account/potLevel';
import { runsOf } from '../../account/save/clock';
import { smc } from '../../account/smc';
import { territoriesOf } from '../../account/territories';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { noticeSleep } from './comeBack';
import type { GameMgr } from './GameMgr';
import { followShift } from './shift';
import { tickTouting } from './touting';

/** What a second of play changes, whatever the player looks at. */
export function tickWorld(game: GameMgr): void {
  const { map } = smc.account.AccountModel;
  noticeSleep(game);
  regainPower(game);
  renewOffers(game);
  for (const [, run] of runsOf(map)) if (run.remainTime > 0) run.remainTime--;
  tickAdventure(game);
  tickSuperGifts();
  tickTerritories();
  if (map.user.unlimitFoodTime > 0) map.user.unlimitFoodTime--;
  game.shopBenefitMult = doubleIncomeLeft(map.user) > 0 ? 2 : 1;
  followDate(game);
  openDueDay(map);
  if (game.isKeeperWorking || game.isKeeperResting) followShift(game);
  tickTouting(map.saveLanke, () => game.shop?.createOneGuest());
  smc.api.saveGame(map);
}

function regainPower(game: GameMgr): void {
  const account = smc.account.AccountModel;
  if (account.power >= account.getMaxPower()) return;
  if (--game.powerTime <= 0) {
    account.power++;
    game.powerTime = game.powerInterval;
  }
  services.message.dispatchEvent(GameEvent.RefreshPowerTime, game.powerTime);
}

function renewOffers(game: GameMgr): void {
  if (game.marketColdTime <= 0 || --game.marketColdTime > 0) return;
  smc.account.AccountModel.RefreshRestockData();
  services.message.dispatchEvent(GameEvent.ShowMainToast, services.language.getLangByID('toast.tips5'));
}

function tickAdventure(game: GameMgr): void {
  const { map } = smc.account.AccountModel;
  const { adventureInfo: info } = map;
  if (info.upTime > 0) {
    if (--info.upTime <= 0) finishPotLevel(map);
    services.message.dispatchEvent(GameEvent.RefershAdventureBoxUpLv);
  }
  if (neighbours.adventure.gainIdleTime(info, 1)) services.message.dispatchEvent(GameEvent.RefreshIdleTime);
  if (info.freeDrawCd > 0) info.freeDrawCd--;
  if (info.autoCollectCds > 0) {
    if (--info.autoCollectCds <= 0) game.adv_isAutoCollect = false;
    services.message.dispatchEvent(GameEvent.RefreshAutoCollectTime);
  }
}

function tickSuperGifts(): void {
  const gifts = smc.account.AccountModel.map.saveSuperGift;
  for (const gift of gifts) {
    if (gift.nowTime <= 0 || --gift.nowTime > 0) continue;
    gift.nowTime = 0;
    gift.isBuy = true;
    services.message.dispatchEvent(GameEvent.RefreshSuperGift);
  }
  if (gifts.length) services.message.dispatchEvent(GameEvent.RefreshSuperGiftTime);
}

function tickTerritories(): void {
  for (const territory of territoriesOf(smc.account.AccountModel.map)) {
    if (territory.needTime <= 0 || --territory.needTime > 0) continue;
    territory.needTime = 0;
    services.message.dispatchEvent(GameEvent.AdventureTerritoryRedDot);
  }
}

/** Midnight may pass while the game runs. */
function followDate(game: GameMgr): void {
  const account = smc.account.AccountModel;
  account.map.offlineTime = now();
  if (StringUtil.isSameDay(game.startGameTime, now())) return;
  account.resetSaveDay();
  game.startGameTime = now();
}
