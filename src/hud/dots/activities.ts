import type { AccountModelComp } from '../../account/AccountModelComp';
import { Activity, isOffered, rewardWaits, timeLeft } from '../../tasks/activities/activities';

export function activitiesWait(account: AccountModelComp): boolean {
  const { map } = account;
  const runs = (activity: Activity) => timeLeft(map, activity) > 0;
  return (
    (runs(Activity.GamePass) && rewardWaits[Activity.GamePass](map)) ||
    (runs(Activity.TopUp) && isOffered(account, Activity.TopUp) && rewardWaits[Activity.TopUp](map)) ||
    (runs(Activity.SevenDays) &&
      isOffered(account, Activity.SevenDays) &&
      rewardWaits[Activity.SevenDays](map))
  );
}
