import type { AccountModelComp } from '../../account/AccountModelComp';
import { doubleIncomeLeft, nextWaking } from '../../account/luckyCat';
import { hasClaimable, timeLeft } from '../../manage/guests/events';
import { canLevelUp } from '../../manage/touting/rules';

/** An event that still runs has a task whose reward waits. */
export function guestEventsWait({ map }: AccountModelComp): boolean {
  return map.guestEvent.some((event) => event.isUnlock && timeLeft(event) > 0 && hasClaimable(event));
}

/** The lucky cat sleeps, and can be woken once more today. */
export const catWaits = ({ usr }: AccountModelComp): boolean =>
  doubleIncomeLeft(usr) <= 0 && nextWaking(usr) !== null;

/** Touting can be started, or raised. */
export function toutingWaits({ map }: AccountModelComp): boolean {
  const { canUseNum, lankeColdTime } = map.saveLanke;
  return canLevelUp(map.saveLanke) || (canUseNum > 0 && lankeColdTime <= 0);
}
