import { neighbours } from '../../account/neighbours';
import { runsOf } from '../../account/save/clock';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { AdventureBoxConfigData } from '../../tables/AdventureBoxConfigData';
import { catchUpTouting } from './touting';

/** All races for rewards that the player takes part in. */
export const territoriesOf = ({ adventureInfo: { selfTerritory, beLootRobots } }: SaveUserData) => [
  ...selfTerritory,
  ...beLootRobots.flatMap(({ territoryInfos }) => territoryInfos),
];

/** Servants wait beside a reward whose race is over. */
export const isRaceOver = (map: SaveUserData): boolean =>
  territoriesOf(map).some(({ needTime, owner }) => needTime === 0 && owner.length > 0);

/** Gives the time that the game was closed or hidden what it would have brought. */
export function catchUp(map: SaveUserData, away: number): void {
  const { user, adventureInfo, saveSuperGift, saveLanke } = map;
  for (const [, run] of runsOf(map)) run.remainTime = Math.max(0, run.remainTime - away);
  user.unlimitFoodTime = Math.max(0, user.unlimitFoodTime - away);
  catchUpTouting(saveLanke, away);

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
    if (gift.nowTime <= 0) continue;
    gift.nowTime = Math.max(0, gift.nowTime - away);
    if (!gift.nowTime) gift.isBuy = true;
  }
}

export function finishPotLevel({ adventureInfo }: SaveUserData): void {
  adventureInfo.upTime = 0;
  adventureInfo.boxLevel = Math.min(adventureInfo.boxLevel + 1, AdventureBoxConfigData.getAllData().length);
  adventureInfo.upStartTime = 0;
  neighbours.tasks.refreshTaskProgress();
}
