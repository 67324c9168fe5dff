import { RewardType } from '../core/enums/CommonEnum';
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { DecorateConfigData } from '../tables/DecorateConfigData';
import { FacilitiesConfigData } from '../tables/FacilitiesConfigData';
import { byId } from '../tables/lists';
import type { AccountModelComp } from './AccountModelComp';
import { neighbours } from './neighbours';
import { pay } from './pay';
import { StateEnum } from './save/restaurant';
import type { SaveUserData } from './save/SaveUserData';

const highestLevel = 200;

/** The price of a closed stall, in copper. */
export const stallPrice = (id: number): number =>
  Number.parseInt(FacilitiesConfigData.getDataById(id)!.getUnlockConsume(), 10);

/** Sells a closed stall; its cook and its first dish come with it. */
export function buyStall(account: AccountModelComp, id: number): boolean {
  const { facilites, menus, chefs } = account.map;
  const stall = byId(facilites, id);
  if (stall?.state !== StateEnum.Lock || !pay(RewardType.Copper, stallPrice(id))) return false;
  stall.state = StateEnum.Unlock;
  const { defaultMenu, chefId } = FacilitiesConfigData.getDataById(id)!;
  for (const own of [byId(menus, defaultMenu), byId(chefs, chefId)]) if (own) own.isUnlock = true;
  // The cook's skill is the hero's too.
  neighbours.adventure.setTotalAttNum();
  neighbours.game.openStall(id);
  neighbours.tasks.refreshTaskProgress();
  return true;
}

export function raiseLevel(account: AccountModelComp, id: number): void {
  const facility = byId(account.map.facilites, id);
  if (!facility) return;
  facility.level++;
  if (facility.level >= highestLevel) facility.state = StateEnum.MaxLevel;
  services.message.dispatchEvent(GameEvent.StallLevelUpgrade, id);
  account.refrshUnlockStateByLimit();
  neighbours.tasks.refreshTaskProgress();
}

export function raiseStar(account: AccountModelComp, id: number): void {
  const facility = byId(account.map.facilites, id);
  if (!facility) return;
  facility.starLv++;
  facility.nowShowStar = facility.starLv;
  facility.level = Math.min(facility.level + 1, highestLevel);
  services.message.dispatchEvent(GameEvent.StallStarUpgreade, id);
  account.refrshUnlockStateByLimit();
  neighbours.tasks.refreshTaskProgress();
  account.refrshDecorate();
}

/** Unlocks the decoration styles in their order, as far as all open facilities have the stars. */
export function openStyles(map: SaveUserData): void {
  const { facilites, saveDecorate } = map;
  const ids = FacilitiesConfigData.getAllDecorateNeedData().map(({ id }) => id);
  const open = facilites.filter(({ id, state }) => ids.includes(id) && state !== StateEnum.Lock);
  for (const style of DecorateConfigData.getAllData()) {
    const { id, rankId } = style;
    if (open.some(({ starLv }) => starLv < rankId)) return;
    if (saveDecorate.unlockList.includes(id)) continue;
    saveDecorate.unlockList.push(id);
    saveDecorate.nowId = id;
    // Some may still wear an older style that the player chose.
    if (open.some(({ nowShowStar }) => nowShowStar < rankId)) wearStyle(map, style);
  }
}

/** Gives the whole street the looks of a style. */
export function wearStyle(
  { facilites, saveDecorate }: SaveUserData,
  { id, rankId }: DecorateConfigData,
): void {
  saveDecorate.nowId = id;
  for (const facility of facilites) if (facility.state !== StateEnum.Lock) facility.nowShowStar = rankId;
  services.message.dispatchEvent(GameEvent.ChangeShopDecorate, id);
}
