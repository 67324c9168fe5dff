/*
 * Holds the rules of the three activities: whether one runs, what can be claimed in it, and the
 * notes that a claim leaves in the save. The take functions repeat the check, note the claim and
 * answer true; paying the reward is left to the caller. Claims don't look at the time left, so
 * what was earned can still be taken after the end. Claimed day tasks are also the progress
 * towards the milestones.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { ActivityConfigData } from '../../tables/ActivityConfigData';
import { ActivityRewardConfigData } from '../../tables/ActivityRewardConfigData';
import { TaskConfigData } from '../../tables/TaskConfigData';
import { TaskType } from '../../tables/TaskKind';
import { TaskMgr } from '../TaskMgr';

/** The activities that end, by the numbers of their tabs. */
export enum Activity {
  GamePass = 1,
  TopUp = 2,
  SevenDays = 3,
}
/**
 * The order matters: when an activity ends, ActivityView goes to the first one here that still
 * runs.
 */
export const allActivities = [Activity.GamePass, Activity.TopUp, Activity.SevenDays] as const;

const firstRow = 6000;
const topUpRewards = 201;
const milestoneRewards = 301;
const firstDayTask = 5101;

/** Seconds left. */
export function timeLeft({ user, cumulativeRechargeSave, sevenDayTask }: SaveUserData, activity: Activity) {
  const runs = {
    [Activity.GamePass]: user.gamePassSave,
    [Activity.TopUp]: cumulativeRechargeSave,
    [Activity.SevenDays]: sevenDayTask,
  };
  return runs[activity].remainTime;
}

/** The player has come far enough. */
function isOffered(account: AccountModelComp, activity: Activity): boolean {
  // Activities 1 to 3 have the rows 6001 to 6003; one without a row isn't offered.
  const row = ActivityConfigData.getDataById(firstRow + activity);
  return !!row && account.checkUnlockByLimit(row.openLimit);
}

/** The player can take part in it now. */
export const isRunning = (account: AccountModelComp, activity: Activity): boolean =>
  timeLeft(account.map, activity) > 0 && isOffered(account, activity);

const rewardsOf = (id: number) =>
  ActivityRewardConfigData.getAllData().filter(({ activityId }) => activityId === id);
export const topUpRows = () => rewardsOf(topUpRewards);
export const milestones = () => rewardsOf(milestoneRewards);

export const sevenDayTasks = () =>
  TaskConfigData.getAllData().filter(
    ({ id, taskType }) => taskType === TaskType.SevenDay && id >= firstDayTask,
  );
/**
 * Task 5102 gives 51 - 50, so day 1, and 5701 gives day 7.
 */
export const dayOf = ({ id }: TaskConfigData): number => Math.floor(id / 100) - 50;

/**
 * The day isn't looked at here; rewardWaits compares it with unlockDayIndex itself.
 */
export function isClaimable({ sevenDayTask }: SaveUserData, { id }: TaskConfigData): boolean {
  return !sevenDayTask.rewardGetList.includes(id) && TaskMgr.Instance.checkTaskState(id);
}

/** Milestones are remembered by their place in the list. */
export function isMilestoneClaimable(
  { sevenDayTask }: SaveUserData,
  { limitValue }: ActivityRewardConfigData,
  place: number,
): boolean {
  // A limit of 4 needs four ids in rewardGetList. The places go into the save, so a new order of
  // the table's rows would move old claims to other milestones.
  const { rewardGetList, targetRewardGetList } = sevenDayTask;
  return rewardGetList.length >= limitValue && !targetRewardGetList.includes(place);
}

/** Notes a task as claimed; false when it can't be. */
export function takeDayTask(map: SaveUserData, task: TaskConfigData): boolean {
  if (!isClaimable(map, task)) return false;
  // The check above keeps an id from going in twice, which would count double towards the
  // milestones.
  map.sevenDayTask.rewardGetList.push(task.id);
  return true;
}

export function takeMilestone(map: SaveUserData, row: ActivityRewardConfigData, place: number): boolean {
  if (!isMilestoneClaimable(map, row, place)) return false;
  map.sevenDayTask.targetRewardGetList.push(place);
  return true;
}

/** The purchases of the time so far reach the sum of this row. */
export const isTopUpReached = (
  { cumulativeRechargeSave }: SaveUserData,
  row: ActivityRewardConfigData,
): boolean => cumulativeRechargeSave.recharge >= row.getRealLimitNum();

const isTopUpClaimable = (map: SaveUserData, row: ActivityRewardConfigData): boolean =>
  isTopUpReached(map, row) && !map.cumulativeRechargeSave.hasGetIds.includes(row.id);

export function takeTopUp(map: SaveUserData, row: ActivityRewardConfigData): boolean {
  if (!isTopUpClaimable(map, row)) return false;
  map.cumulativeRechargeSave.hasGetIds.push(row.id);
  return true;
}

/** Whether a reward can be claimed, in an activity that runs or has run. */
export const rewardWaits: Readonly<Record<Activity, (map: SaveUserData) => boolean>> = {
  // The free track decides: 8 taken of 8 levels reached gives no dot, 8 of 9 gives one.
  [Activity.GamePass]: ({ user }) => user.gamePassSave.hasFreeGetId < user.gamePassSave.lv,
  [Activity.TopUp]: (map) => topUpRows().some((row) => isTopUpClaimable(map, row)),
  [Activity.SevenDays]: (map) =>
    milestones().some((row, place) => isMilestoneClaimable(map, row, place)) ||
    sevenDayTasks().some((task) => dayOf(task) <= map.sevenDayTask.unlockDayIndex && isClaimable(map, task)),
};
