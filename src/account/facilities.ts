import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { DecorateConfigData } from '../tables/DecorateConfigData';
import { FacilitiesConfigData } from '../tables/FacilitiesConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { neighbours } from './neighbours';
import { StateEnum } from './save/restaurant';
import type { SaveUserData } from './save/SaveUserData';

const highestLevel = 200;

export function raiseLevel(account: AccountModelComp, id: number): void {
  const facility = account.map.facilites.find((one) => one.id === id);
  if (!facility) return;
  facility.level++;
  services.message.dispatchEvent(GameEvent.StallLevelUpgrade, id);
  account.refrshUnlockStateByLimit();
  neighbours.tasks.refreshTaskProgress();
}

export function raiseStar(account: AccountModelComp, id: number): void {
  const facility = account.map.facilites.find((one) => one.id === id);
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
export function openStyles({ facilites, saveDecorate }: SaveUserData): void {
  const ids = FacilitiesConfigData.getAllDecorateNeedData().map(({ id }) => id);
  const stars = facilites
    .filter(({ id, state }) => ids.includes(id) && state !== StateEnum.Lock)
    .map(({ starLv }) => starLv);
  for (const { id, rankId } of DecorateConfigData.getAllData()) {
    if (stars.some((star) => star < rankId)) return;
    if (saveDecorate.unlockList.includes(id)) continue;
    saveDecorate.unlockList.push(id);
    saveDecorate.nowId = id;
  }
}
