import type { AdventureInfo } from '../../account/save/AdventureInfo';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { AdventureMgr } from './AdventureMgr';

/** The first starts of a day are free, the others follow an advert. */
export function isCollectingFree({ autoCollectTimes }: AdventureInfo): boolean {
  const [free] = AdventureMgr.Instance.getAutoCollect();
  return autoCollectTimes < free;
}

/** For how long the next start collects what the monsters leave: each time of a day for longer. */
export function collectingSeconds({ autoCollectTimes }: AdventureInfo): number {
  const [, first, more, longest] = AdventureMgr.Instance.getAutoCollect();
  return Math.min(first + autoCollectTimes * more, longest);
}

export function startCollecting(info: AdventureInfo): void {
  info.autoCollectCds = collectingSeconds(info);
  info.autoCollectTimes++;
  services.message.dispatchEvent(GameEvent.RefreshAutoCollectTime);
}
