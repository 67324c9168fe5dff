import type { AccountModelComp } from '../../account/AccountModelComp';
import { StringUtil } from '../../core/StringUtil';
import { canRaise } from '../../manage/treasures/stars';
import { CatSummaryConfigData } from '../../tables/CatSummaryConfigData';
import { GodownConfigData } from '../../tables/GodownConfigData';
import type { TaskConfigData } from '../../tables/TaskConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';

/** The warehouse's later extensions are not announced. */
const lastAnnouncedExtension = 22;
const firstChargeDays = [1, 2, 3];

export function signInWaits({ map }: AccountModelComp): boolean {
  return map.saveSign.signTime < StringUtil.getCurDayInitTime();
}

export function tasksWait({ usr }: AccountModelComp, dailyTasks: readonly TaskConfigData[]): boolean {
  const tasks = TaskMgr.Instance;
  return (
    dailyTasks.some(({ id }) => !usr.dailyTaskRewardId.includes(id) && tasks.checkTaskState(id)) ||
    tasks.getAchievementTaskData().some(({ id }) => tasks.checkTaskState(id))
  );
}

export function firstChargeWaits({ map }: AccountModelComp): boolean {
  const { firstCharge, firstChargeRewardNum, firstChargeRewardGetList } = map.payRecord;
  return (
    firstCharge &&
    firstChargeDays.some((day) => day <= firstChargeRewardNum && !firstChargeRewardGetList.includes(day))
  );
}

/** Null while there is no further extension, which leaves the dot as it is. */
export function warehouseWaits({ usr, bag }: AccountModelComp): boolean | null {
  const row = GodownConfigData.getDataById(usr.bagUpgradeNum);
  return row ? bag >= row.upConsume && usr.bagUpgradeNum <= lastAnnouncedExtension : null;
}

export function treasuresWait({ map, treasureGold }: AccountModelComp): boolean {
  return map.saveTreasure.some((treasure) => canRaise(treasure, treasureGold));
}

export function heartsAreFull({ usr, heartNum }: AccountModelComp): boolean {
  const room = CatSummaryConfigData.getDataById(usr.energyLevel)?.maxHeart;
  return !!room && heartNum >= room;
}
