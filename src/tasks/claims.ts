/*
 * Pays out finished tasks and the reward boxes beside their lists. The three task claims share
 * claim, which checks the task, notes its id in the list it is given and pays; on success the
 * caller sends EventTaskFinish. The two boxes offer one interface over different rewards and flags
 * in the save.
 */
import type { AccountModelComp } from '../account/AccountModelComp';
import type { SaveGuestEvent } from '../account/save/restaurant';
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { GlobalConfigData } from '../tables/GlobalConfigData';
import { ShopLevelConfigData } from '../tables/ShopLevelConfigData';
import type { TaskConfigData } from '../tables/TaskConfigData';
import { TaskKind, TaskType } from '../tables/TaskKind';
import { TaskMgr } from './TaskMgr';

/** What these achievements count begins anew with each step. */
const countedAnew: readonly TaskKind[] = [
  TaskKind.ServeGuests,
  TaskKind.ProcurementChallenges,
  TaskKind.GoodReviewMinutes,
  TaskKind.TreasureHunts,
];

/** Pays a task that is done, once; `claimed` is where that is noted. */
function claim(account: AccountModelComp, { id, taskReward }: TaskConfigData, claimed: number[]): boolean {
  // Both a repeated claim and an unfinished task return false and leave the save as it was.
  if (claimed.includes(id) || !TaskMgr.Instance.checkTaskState(id)) return false;
  // The array is the save's own, so this push is what blocks a second payment.
  claimed.push(id);
  account.GetCommonReward(taskReward);
  return true;
}

export function claimDailyTask(account: AccountModelComp, task: TaskConfigData): void {
  if (claim(account, task, account.usr.dailyTaskRewardId))
    services.message.dispatchEvent(GameEvent.EventTaskFinish);
}

export function claimAchievement(account: AccountModelComp, task: TaskConfigData): void {
  if (!claim(account, task, account.map.saveAchievementTask.finishTask)) return;
  const [kind] = task._taskValues;
  // Cleared only after claim has checked the task, since an empty counter could make a finished
  // one look undone.
  if (countedAnew.includes(kind)) TaskMgr.Instance.clearCounter(TaskType.Achievement, kind);
  services.message.dispatchEvent(GameEvent.EventTaskFinish);
}

export function claimEventTask(account: AccountModelComp, event: SaveGuestEvent, task: TaskConfigData): void {
  // Time is checked first, so an expired event neither notes nor pays anything.
  if (!event.isTimeOver && claim(account, task, event.finishList))
    services.message.dispatchEvent(GameEvent.EventTaskFinish);
}

/** The box beside a list of tasks: the day's, or that of the shop's level. */
export interface TaskBox {
  reward(account: AccountModelComp): string;
  isTaken(account: AccountModelComp): boolean;
  /**
   * Sets the flag and pays without asking isTaken, so the caller has to ask first.
   */
  take(account: AccountModelComp): void;
}

export const dailyBox: TaskBox = {
  reward: () => GlobalConfigData.getDailyTaskReward().join('|'),
  isTaken: ({ usr }) => usr.isDailyRewardGet,
  take(account) {
    account.usr.isDailyRewardGet = true;
    // Reads the reward through this, so take must be called on the box itself and not as a
    // detached function.
    account.GetCommonReward(this.reward(account));
  },
};

export const levelBox: TaskBox = {
  // The reward belongs to the next level: at shop level 4 it is read from row 5. Past the last row
  // the text is empty.
  reward: ({ shopLevel }) => ShopLevelConfigData.getDataById(shopLevel + 1)?.upReward ?? '',
  isTaken: ({ usr }) => usr.isManageRewardGet,
  take(account) {
    account.usr.isManageRewardGet = true;
    account.GetCommonReward(this.reward(account));
  },
};
