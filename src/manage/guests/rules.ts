import type { AccountModelComp } from '../../account/AccountModelComp';
import type { SaveGuest } from '../../account/save/restaurant';
import { GuestConfigData } from '../../tables/GuestConfigData';

/** Dishes until the next level of friendship; null at the last one. */
export function friendshipNeed({ id, level }: SaveGuest): number | null {
  const row = GuestConfigData.getDataById(id);
  return row && level < row.maxLevel ? row._expList[level - 1] : null;
}

/** The box of the guest's level waits to be opened. */
export function isBoxFull(guest: SaveGuest): boolean {
  const need = friendshipNeed(guest);
  return need !== null && guest.exp >= need;
}

/** Takes the box of a level, which begins the next one. */
export function openBox(account: AccountModelComp, guest: SaveGuest): void {
  if (!isBoxFull(guest)) return;
  account.GetCommonReward(GuestConfigData.getDataById(guest.id)!._rewardList[guest.level - 1]);
  account.GuestAddLevel(guest.id);
}
