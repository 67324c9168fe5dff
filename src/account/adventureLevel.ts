/*
 * Adds experience to the adventure and raises its level by at most one for a call. The new level
 * starts from zero: with 100 needed, 90 held and 30 gained, nothing of the 120 is carried over.
 */
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { AdventureLevelConfigData } from '../tables/AdventureLevelConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { neighbours } from './neighbours';
import { SdkMgr } from './SdkMgr';

export function gainAdventureExp(account: AccountModelComp, n: number): void {
  const { adventureInfo } = account.map;
  adventureInfo.boxExp += n;
  // A level without a row needs infinite experience and so is never left.
  const needed = AdventureLevelConfigData.getDataById(adventureInfo.level)?.exp ?? Number.POSITIVE_INFINITY;
  if (adventureInfo.level < AdventureLevelConfigData.getAllData().length && adventureInfo.boxExp >= needed) {
    adventureInfo.level++;
    adventureInfo.boxExp = 0;
    SdkMgr.TrackAdventureLevel(adventureInfo.level);
    neighbours.tasks.refreshTaskProgress();
    services.message.dispatchEvent(GameEvent.AdventureUpLevelTips);
    account.unlockAdvenSuperGift();
  }
  services.message.dispatchEvent(GameEvent.RefreshAdvLv);
}
