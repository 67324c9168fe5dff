import { Feature, isOpen } from '../account/features';
import type { TaskNeighbour } from '../account/neighbours';
import type { SaveUserData } from '../account/save/SaveUserData';
import { TaskData } from '../account/save/tasks';
import { smc } from '../account/smc';
import { GameEvent } from '../core/GameEvent';
import { Singleton } from '../core/Singleton';
import { services } from '../core/services';
import { ShopLevelConfigData } from '../tables/ShopLevelConfigData';
import { TaskConfigData } from '../tables/TaskConfigData';
import { TaskKind, TaskType } from '../tables/TaskKind';
import { type Progress, progressOf, wordsOf } from './goals';
import { follow } from './jump';

const alwaysFed = [TaskType.Daily, TaskType.Event, TaskType.Achievement];

/** Achievements come in chains whose ids share the hundreds. */
const chainOf = (task: TaskConfigData): number => Math.floor(task.id / 100);

/** Counts what happens in the game, and tells how far each task has come. */
export class TaskMgr extends Singleton implements TaskNeighbour {
  /** The player has been told that an achievement waits. */
  isToasted = false;
  private isDailyToasted = false;

  static get Instance(): TaskMgr {
    return TaskMgr.GetInstance();
  }

  // One task

  /** Whether the goal is met; its reward may have been claimed already. */
  checkTaskState(taskId: number): boolean {
    return this.progress(taskId).isDone;
  }

  getTaskProgress(taskId: number): [current: number, target: number] {
    const { current, target } = this.progress(taskId);
    return [current, target];
  }

  getTaskDesc(taskId: number): string {
    const task = TaskConfigData.getDataById(taskId);
    const words = task && wordsOf(...(task._taskValues as [number, number, number]));
    return words ? services.language.getLangString(task.getDesc(), ...words) : '';
  }

  // Counting

  saveTaskDaTa(kind: TaskKind, n: number): void {
    // A main task counts from the moment at which it has become the current one. Work of the shopkeeper
    // counts beforehand as well, so its start is added by itself.
    const current = TaskConfigData.getMainTaskById(this.map.user.mainTaskId);
    if (current?._taskValues[0] === kind && kind !== TaskKind.KeeperWorkStarts) {
      this.addSaveTaskProgress(TaskType.Main, kind, n);
    }
    for (const type of alwaysFed) this.addSaveTaskProgress(type, kind, n);
    if (this.map.sevenDayTask.remainTime > 0) this.addSaveTaskProgress(TaskType.SevenDay, kind, n);
    this.refreshTaskProgress();
  }

  addSaveTaskProgress(type: TaskType, kind: TaskKind, n: number): void {
    const counter = this.counter(type, kind);
    if (counter) counter.progress += n;
    else this.family(type)?.taskData.push(new TaskData(kind, n));
  }

  /** The kind is counted anew for the next task of this family. */
  clearCounter(type: TaskType, kind: TaskKind): void {
    const counter = this.counter(type, kind);
    if (counter) counter.progress = 0;
  }

  // The lists that screens show

  /** What can be claimed first, then what is open, then what was claimed today. */
  getDailyTaskData(): TaskConfigData[] {
    const claimed = this.map.user.dailyTaskRewardId;
    const place = ({ id }: TaskConfigData) => (claimed.includes(id) ? 2 : this.checkTaskState(id) ? 0 : 1);
    return sortedBy(tasksOf(TaskType.Daily), place);
  }

  /** The main tasks of the shop's level, the current one first and the claimed ones last. */
  getManageData(): TaskConfigData[] {
    const { shopLevel, levelStartTaskId, mainTaskId } = this.map.user;
    const count = ShopLevelConfigData.getDataById(shopLevel)?.isUnlock ?? 0;
    const ofLevel = tasksOf(TaskType.Main)
      .filter(({ id }) => id >= levelStartTaskId)
      .slice(0, count);
    return sortedBy(ofLevel, ({ id }) => (id < mainTaskId ? 1 : 0));
  }

  /** The step of each achievement that is due now. */
  getAchievementTaskData(): TaskConfigData[] {
    const { finishTask } = this.map.saveAchievementTask;
    const chains = new Set<number>();
    return tasksOf(TaskType.Achievement).filter((task) => {
      if (finishTask.includes(task.id) || chains.has(chainOf(task))) return false;
      chains.add(chainOf(task));
      return true;
    });
  }

  getEventTaskData(): TaskConfigData[] {
    return tasksOf(TaskType.Event);
  }

  // Telling the screens

  refreshTaskProgress(): void {
    services.message.dispatchEvent(GameEvent.RefreshMainMenuTask);
    // Before the task book opens there is no place where the rewards could be taken.
    if (isOpen(Feature.tasks)) {
      this.refreshAchievementToast();
      this.refrshDailyToast();
    }
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  }

  /** Tells once that an achievement can be claimed, and again after there was none for a while. */
  refreshAchievementToast(): void {
    const due = this.getAchievementTaskData();
    if (!due.length) return;
    const waits = due.some(({ id }) => this.checkTaskState(id));
    if (waits && !this.isToasted) toast('toast.tips3');
    this.isToasted = waits;
  }

  /** The same for daily tasks. */
  refrshDailyToast(): void {
    const { dailyTaskRewardId } = this.map.user;
    const waits = tasksOf(TaskType.Daily).some(
      ({ id }) => !dailyTaskRewardId.includes(id) && this.checkTaskState(id),
    );
    if (waits && !this.isDailyToasted) toast('toast.tips4');
    this.isDailyToasted = waits;
  }

  /** Leads the player to where a goal can be worked at, as in "8-1-1002". */
  jump(jumpString: string): void {
    follow(jumpString);
  }

  private get map(): SaveUserData {
    return smc.account.AccountModel.map;
  }

  private family(type: TaskType) {
    return this.map.saveTask.find(({ taskType }) => taskType === type);
  }

  private counter(type: TaskType, kind: TaskKind): TaskData | undefined {
    return this.family(type)?.taskData.find((one) => one.type === kind);
  }

  private progress(taskId: number): Progress {
    const task = TaskConfigData.getDataById(taskId);
    if (!task) return { current: 0, target: 0, isDone: false };
    const [kind, a, b] = task._taskValues;
    const counter = this.counter(task.taskType, kind)?.progress ?? null;
    return progressOf(kind, { a, b, counter, map: this.map });
  }
}

function tasksOf(type: TaskType): TaskConfigData[] {
  return TaskConfigData.getAllData().filter(({ taskType }) => taskType === type);
}

/** In groups by their place; within a group the order stays. */
function sortedBy(
  tasks: readonly TaskConfigData[],
  place: (task: TaskConfigData) => number,
): TaskConfigData[] {
  const places = new Map(tasks.map((task) => [task, place(task)]));
  return [...tasks].sort((one, other) => places.get(one)! - places.get(other)!);
}

function toast(key: string): void {
  services.message.dispatchEvent(GameEvent.ShowMainToast, services.language.getLangByID(key));
}
