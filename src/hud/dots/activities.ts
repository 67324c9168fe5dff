/*
 * An activity counts only while it runs and has a reward waiting; the first such one settles the
 * answer.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import { allActivities, isRunning, rewardWaits } from '../../tasks/activities/activities';

export function activitiesWait(account: AccountModelComp): boolean {
  return allActivities.some((activity) => isRunning(account, activity) && rewardWaits[activity](account.map));
}
