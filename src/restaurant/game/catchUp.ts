/*
 * Takes the seconds away off the save's countdowns in one step and settles what ran out meanwhile.
 * Touting and idle income receive the same seconds through their own functions.
 */
import { neighbours } from '../../account/neighbours';
import { finishPotLevel } from '../../account/potLevel';
import { runsOf } from '../../account/save/clock';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { territoriesOf } from '../../account/territories';
import { catchUpTouting } from './touting';

/** Gives the time that the game was closed or hidden what it would have brought. */
export function catchUp(map: SaveUserData, away: number): void {
  const { user, adventureInfo, saveSuperGift, saveLanke } = map;
  for (const [, run] of runsOf(map)) run.remainTime = Math.max(0, run.remainTime - away);
  user.unlimitFoodTime = Math.max(0, user.unlimitFoodTime - away);
  catchUpTouting(saveLanke, away);

  // Tested before subtracting, so that a pot without a running upgrade is not finished: 50 left
  // and 80 away finishes the level, 0 stays untouched.
  if (adventureInfo.upTime > 0) {
    adventureInfo.upTime -= away;
    if (adventureInfo.upTime <= 0) finishPotLevel(map);
  }
  adventureInfo.freeDrawCd = Math.max(0, adventureInfo.freeDrawCd - away);
  adventureInfo.autoCollectCds = Math.max(0, adventureInfo.autoCollectCds - away);
  neighbours.adventure.gainIdleTime(adventureInfo, away);

  for (const territory of territoriesOf(map)) {
    if (territory.needTime > 0) territory.needTime = Math.max(0, territory.needTime - away);
  }
  for (const gift of saveSuperGift) {
    // Gifts already at zero are skipped, so `isBuy` is set only by a countdown that ends here.
    if (gift.nowTime <= 0) continue;
    gift.nowTime = Math.max(0, gift.nowTime - away);
    if (!gift.nowTime) gift.isBuy = true;
  }
}
