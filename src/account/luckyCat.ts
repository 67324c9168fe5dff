import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { now } from '../engine/services/wallClock';
import { GlobalConfigData } from '../tables/GlobalConfigData';
import { TaskKind } from '../tables/TaskKind';
import { neighbours } from './neighbours';
import type { SaveUser } from './save/SaveUser';

/** So many times a day an advert wakes the lucky cat, after the free time. */
export const dailyCatUses = 3;

/** Milliseconds for which the stalls still earn twice as much. */
export function doubleIncomeLeft({ doubleFreeTime }: SaveUser): number {
  const duration = GlobalConfigData.getDoubleBenefitTime();
  const elapsed = now() - doubleFreeTime;
  // A device clock that was set back must not make the period endless.
  return elapsed >= 0 ? Math.max(0, duration - elapsed) : 0;
}

/** How the cat can be woken now; not at all when the day's adverts are used up. */
export function nextWaking({ isDoubleFree, catUseNum }: SaveUser): 'free' | 'advert' | null {
  if (isDoubleFree) return 'free';
  return catUseNum < dailyCatUses ? 'advert' : null;
}

/** The stalls earn twice as much from now on. */
export function wakeCat(user: SaveUser, how: 'free' | 'advert'): void {
  if (how === 'free') user.isDoubleFree = false;
  else user.catUseNum++;
  user.doubleFreeTime = now();
  user.catGetGoldNum = 0;
  neighbours.tasks.saveTaskDaTa(TaskKind.LuckyCatUses, 1);
  services.message.dispatchEvent(GameEvent.RefreshRedPoint);
}
