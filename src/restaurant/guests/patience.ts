import type { AccountModelComp } from '../../account/AccountModelComp';
import { keeperSkill } from '../../account/keeperSkills';
import { ShopkeeperSkill } from '../../core/enums/ShopkeeperSkill';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { MenuConfigData } from '../../tables/MenuConfigData';

/** Whole seconds that a guest waits for a dish; twice as long for one that the player has yet to invent. */
export function guestPatience(account: AccountModelComp, guest: number, dish: number): number {
  const ofGuest = GuestConfigData.getDataById(guest)?.waitTimes ?? 0;
  const ofDish = MenuConfigData.getDataById(dish)?.waitTimesValue ?? 0;
  const isKnown = account.getSaveMenuInfoById(dish)?.isUnlock ?? true;
  const bonus = keeperSkill(ShopkeeperSkill.LongerWait) / 100 + account.waitTimeAdd / 10000;
  return Math.floor(ofGuest * ofDish * (isKnown ? 1 : 2) * (1 + bonus));
}
