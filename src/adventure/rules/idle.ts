import type { AdventureInfo } from '../../account/save/AdventureInfo';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { AdventureIdleUpConfigData } from '../../tables/AdventureIdleUpConfigData';
import { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

const hour = 3600;
const baseHours = 20;

/** As many drops lie on the idle field at most. */
export const fullDropList = 10;

/** The most seconds of idle income. */
export function idleLimit({ idleAddNum }: AdventureInfo): number {
  const raised = AdventureIdleUpConfigData.getAllData().filter(({ id }) => id <= idleAddNum);
  const hours = Number(GlobalConfigData.getDataById(baseHours)!.value);
  return hour * raised.reduce((sum, { upNumber }) => sum + upNumber, hours);
}

/** What makes room for more time next; nothing when there is room enough. */
export const nextIdleExtension = ({ idleAddNum }: AdventureInfo): AdventureIdleUpConfigData | undefined =>
  AdventureIdleUpConfigData.getDataById(idleAddNum + 1);

/** It is paid in clocks, of which the player always keeps the last one. */
export function canExtendIdle(info: AdventureInfo): boolean {
  const next = nextIdleExtension(info);
  return !!next && info.clock > next.upConsume;
}

export function extendIdle(info: AdventureInfo): void {
  if (!canExtendIdle(info)) return;
  info.clock -= nextIdleExtension(info)!.upConsume;
  info.idleAddNum++;
  services.message.dispatchEvent(GameEvent.RefreshIdleAddTime);
}

/** Pays the hero for time on the road, up to the limit; answers whether there was room for more. */
export function gainIdleTime(info: AdventureInfo, seconds: number): boolean {
  const limit = idleLimit(info);
  const hasRoom = info.idleTime < limit;
  if (hasRoom) info.idleTime = Math.min(limit, info.idleTime + seconds);
  countIncome(info);
  if (hasRoom && info.idleTime >= limit) services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
  return hasRoom;
}

/** All the time counts as spent at the point of now. */
function countIncome(info: AdventureInfo): void {
  const { idleExp, idleSilver } = AdventurePointConfigData.getDataById(info.pointId)!;
  const earned = (rate: number) => Math.floor((rate / hour) * info.idleTime);
  info.idleBaseReward = [
    new CommonRewardData(DropType.exp, 1, earned(idleExp)),
    new CommonRewardData(DropType.silver, 1, earned(idleSilver)),
  ];
}

/** Hands over what the road has brought so far; it begins anew. */
export function takeIdleIncome(info: AdventureInfo): CommonRewardData[] {
  const reward = info.idleBaseReward;
  info.idleTime = 0;
  countIncome(info);
  services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
  return reward;
}

/** How full the idle chest looks, from 0 to 2. */
export function chestStage(percent: number): number {
  const steps = GlobalConfigData.getIdleBoxState();
  const next = steps.findIndex((step) => step > percent);
  return next < 0 ? steps.length : next;
}
