import type { AccountModelComp } from '../../account/AccountModelComp';
import { ActivityConfigData } from '../../tables/ActivityConfigData';
import { ActivityRewardConfigData } from '../../tables/ActivityRewardConfigData';
import { TaskConfigData } from '../../tables/TaskConfigData';
import { TaskType } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';

const topUp = { activity: 6002, rewards: 201 };
const sevenDays = { activity: 6003, rewards: 301, firstTask: 5101 };

export function activitiesWait(account: AccountModelComp): boolean {
  return gamePassWaits(account) || topUpWaits(account) || sevenDaysWait(account);
}

const rewardsOf = (activity: number) =>
  ActivityRewardConfigData.getAllData().filter(({ activityId }) => activityId === activity);

function isOpen(account: AccountModelComp, activity: number): boolean {
  const row = ActivityConfigData.getDataById(activity);
  return !!row && account.checkUnlockByLimit(row.openLimit);
}

function gamePassWaits({ usr }: AccountModelComp): boolean {
  const { hasFreeGetId, lv, remainTime } = usr.gamePassSave;
  return hasFreeGetId < lv && remainTime > 0;
}

function topUpWaits(account: AccountModelComp): boolean {
  const { recharge, hasGetIds } = account.map.cumulativeRechargeSave;
  return (
    isOpen(account, topUp.activity) &&
    rewardsOf(topUp.rewards).some((row) => recharge >= row.getRealLimitNum() && !hasGetIds.includes(row.id))
  );
}

function sevenDaysWait(account: AccountModelComp): boolean {
  const { remainTime, rewardGetList, targetRewardGetList, unlockDayIndex } = account.map.sevenDayTask;
  if (remainTime <= 0 || !isOpen(account, sevenDays.activity)) return false;
  // Milestones are remembered by their place in the list.
  const isMilestoneOpen = rewardsOf(sevenDays.rewards).some(
    ({ limitValue }, place) => rewardGetList.length >= limitValue && !targetRewardGetList.includes(place),
  );
  return (
    isMilestoneOpen ||
    TaskConfigData.getAllData().some(
      ({ id, taskType }) =>
        taskType === TaskType.SevenDay &&
        id >= sevenDays.firstTask &&
        Math.floor(id / 100) - 50 <= unlockDayIndex &&
        !rewardGetList.includes(id) &&
        TaskMgr.Instance.checkTaskState(id),
    )
  );
}
