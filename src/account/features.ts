import { services } from '../core/services';
import { FunctionConfigData } from '../tables/FunctionConfigData';
import { smc } from './smc';

/** What opens in the course of the game, by its row in the `Function` table. */
export enum Feature {
  guests = 1,
  guestEvents = 2,
  luckyCat = 3,
  recipes = 4,
  market = 5,
  tasks = 8,
  signIn = 9,
  chefs = 10,
  adventure = 12,
  territory = 22,
  store = 25,
  treasures = 26,
  shopkeeper = 27,
  autoOpenPots = 28,
  activities = 29,
  firstCharge = 30,
  touting = 32,
}

const beforeFirstPart = 12;

/** What opens a part of the hero's equipment. */
export const featureOfPart = (part: number): Feature => beforeFirstPart + part;

export const conditionOf = (feature: Feature): string =>
  FunctionConfigData.getDataById(feature)?.madeType ?? '0';

export function isOpen(feature: Feature): boolean {
  return smc.account.AccountModel.checkUnlockByLimit(conditionOf(feature));
}

/** Tells the player what is missing when the feature is still closed. */
export function isOpenOrSaysWhy(feature: Feature): boolean {
  if (isOpen(feature)) return true;
  sayWhatOpens(feature);
  return false;
}

export function sayWhatOpens(feature: Feature): void {
  services.gui.toast(smc.account.AccountModel.GetDescByLimitType(conditionOf(feature)));
}
