import { neighbours } from '../../account/neighbours';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { runsOf } from './activities';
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
  for (const run of runsOf(map)) run.remainTime = Math.max(0, run.remainTime - away);
  user.unlimitFoodTime = Math.max(0, user.unlimitFoodTime - away);
  catchUpTouting(saveLanke, away);

  seedIdleReward(map);
  if (adventureInfo.upTime > 0) {
    adventureInfo.upTime -= away;
    if (adventureInfo.upTime <= 0) finishPotLevel(map);
  }
  adventureInfo.freeDrawCd = Math.max(0, adventureInfo.freeDrawCd - away);
  adventureInfo.autoCollectCds = Math.max(0, adventureInfo.autoCollectCds - away);
  gainIdleTime(map, away, neighbours.adventure.getIdleSilverLimit());

  for (const territory of territoriesOf(map)) {
    if (territory.needTime > 0) territory.needTime = Math.max(0, territory.needTime - away);
  }
  for (const gift of saveSuperGift) {
    if (gift.nowTime <= 0) continue;
    gift.nowTime = Math.max(0, gift.nowTime - away);
    if (!gift.nowTime) gift.isBuy = true;
  }
}

/** Idle income always has a place for experience and for silver. */
export function seedIdleReward({ adventureInfo }: SaveUserData): void {
  if (adventureInfo.idleBaseReward.length) return;
  adventureInfo.idleBaseReward.push(
    new CommonRewardData(DropType.exp, 1, 0),
    new CommonRewardData(DropType.silver, 1, 0),
  );
}

export function finishPotLevel({ adventureInfo }: SaveUserData): void {
  adventureInfo.upTime = 0;
  adventureInfo.boxLevel++;
  adventureInfo.upStartTime = 0;
  neighbours.tasks.refreshTaskProgress();
}

/** Answers whether there was room. */
export function gainIdleTime({ adventureInfo }: SaveUserData, seconds: number, limit: number): boolean {
  if (adventureInfo.idleTime >= limit) return false;
  adventureInfo.idleTime = Math.min(limit, adventureInfo.idleTime + seconds);
  if (adventureInfo.idleTime >= limit) services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
  return true;
}
