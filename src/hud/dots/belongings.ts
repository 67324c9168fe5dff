/*
 * Decides from the account whether tasks, the warehouse, treasures or hearts call for a red dot.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import { canExtend, nextExtension } from '../../manage/stock/iceBox';
import { canRaise } from '../../manage/treasures/stars';
import { CatSummaryConfigData } from '../../tables/CatSummaryConfigData';
import type { TaskConfigData } from '../../tables/TaskConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';

/** The warehouse's later extensions are not announced. */
const lastAnnouncedExtension = 22;

/**
 * Daily tasks whose reward is already taken are skipped by id before their state is asked;
 * achievements go by their state alone.
 */
export function tasksWait({ usr }: AccountModelComp, dailyTasks: readonly TaskConfigData[]): boolean {
  const tasks = TaskMgr.Instance;
  return (
    dailyTasks.some(({ id }) => !usr.dailyTaskRewardId.includes(id) && tasks.checkTaskState(id)) ||
    tasks.getAchievementTaskData().some(({ id }) => tasks.checkTaskState(id))
  );
}

/** Null while there is no further extension, which leaves the dot as it is. */
export function warehouseWaits(account: AccountModelComp): boolean | null {
  if (!nextExtension(account)) return null;
  // The limit is inclusive: a bagUpgradeNum of 22 can still light the dot, 23 cannot.
  return canExtend(account) && account.usr.bagUpgradeNum <= lastAnnouncedExtension;
}

export function treasuresWait({ map, treasureGold }: AccountModelComp): boolean {
  return map.saveTreasure.some((treasure) => canRaise(treasure, treasureGold));
}

export function heartsAreFull({ usr, heartNum }: AccountModelComp): boolean {
  const room = CatSummaryConfigData.getDataById(usr.energyLevel)?.maxHeart;
  // A missing row or a maxHeart of 0 counts as not full; otherwise 0 hearts of 0 would light the
  // dot.
  return !!room && heartNum >= room;
}
