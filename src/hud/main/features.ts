/*
 * Answers whether a feature is open and sets the main menu's buttons accordingly. `isOpen` looks
 * up the feature's row and lets the account judge its condition; the refresh functions combine
 * that with saved data. A refresh does more than show and hide: it can write a time into the save
 * and open a screen, each behind a check that stops a repeat.
 */
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import { UIID } from '../../core/UIID';
import { now } from '../../engine/services/wallClock';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { FunctionConfigData } from '../../tables/FunctionConfigData';
import type { MainMenu } from './MainMenu';

/** Rows of the `Function` table. */
export enum Feature {
  guestEvents = 2,
  luckyCat = 3,
  tasks = 8,
  signIn = 9,
  store = 25,
  treasures = 26,
  shopkeeper = 27,
  activities = 29,
  firstCharge = 30,
  touting = 32,
}

const firstChargeDays = 3;

/**
 * A feature without a row counts as closed, and the condition is then not read.
 */
export function isOpen(feature: Feature): boolean {
  const row = FunctionConfigData.getDataById(feature);
  return !!row && smc.account.AccountModel.checkUnlockByLimit(row.madeType);
}

/** Shows the buttons of the features that are open. */
export function refreshFeatureButtons(menu: MainMenu): void {
  const { map } = smc.account.AccountModel;
  menu.btnGuestEvent.active =
    isOpen(Feature.guestEvents) &&
    map.guestEvent.some(({ isUnlock, isRewardGet }) => isUnlock && !isRewardGet);
  menu.btnCat.active = isOpen(Feature.luckyCat);
  menu.btnSign.active = isOpen(Feature.signIn);
  menu.btnDailyTask.active = isOpen(Feature.tasks);
  menu.btnLanke.active = isOpen(Feature.touting);
  menu.btnGift.active = isOpen(Feature.store) && GameMgr.Instance.isShowBusinessStore;
  menu.btnCEO.active = isOpen(Feature.shopkeeper);
  // A time of 0 means that none is set yet, so later refreshes keep the first moment at which the
  // button was shown.
  if (menu.btnCEO.active && map.saveKeeper.time === 0) map.saveKeeper.time = now();
  menu.btnTreasure.active = isOpen(Feature.treasures);
  menu.btnActivity.active = isOpen(Feature.activities);
  refreshFirstCharge(menu);
}

function refreshFirstCharge(menu: MainMenu): void {
  const isUnlocked = isOpen(Feature.firstCharge);
  const { firstChargeRewardGetList } = smc.account.AccountModel.map.payRecord;
  // Only the length counts: with 2 entries in the list the button can still show, with 3 it goes.
  menu.btnFirstCharge.active = isUnlocked && firstChargeRewardGetList.length < firstChargeDays;
  if (!isUnlocked || menu.isFirstUnlock) return;
  // It opens by itself once, in the run in which it becomes available.
  menu.isFirstUnlock = true;
  services.gui.open(UIID.FirstChargeView);
}
