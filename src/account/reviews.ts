import { ShopkeeperSkill } from '../core/enums/ShopkeeperSkill';
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { tree } from '../engine/scene/SceneTree';
import { TaskConfigData } from '../tables/TaskConfigData';
import { TaskKind, TaskType } from '../tables/TaskKind';
import { keeperSkill } from './keeperSkills';
import { neighbours } from './neighbours';
import type { SaveEvaluateInfo } from './save/restaurant';
import type { SaveUserData } from './save/SaveUserData';

const mostReviews = 30;

/** Good reviews in a hundred. */
export function goodShare({ evaluateInfo }: SaveUserData): number {
  const good = evaluateInfo.filter(({ isGood }) => isGood).length;
  const share = evaluateInfo.length ? Math.floor((good * 100) / evaluateInfo.length) : 100;
  return Math.max(share, keeperSkill(ShopkeeperSkill.ReviewFloor));
}

export function addReview(map: SaveUserData, review: SaveEvaluateInfo): void {
  if (map.evaluateInfo.length >= mostReviews) map.evaluateInfo.shift();
  map.evaluateInfo.push(review);
  services.message.dispatchEvent(GameEvent.RefreshEvaluate);
}

/** The task of a family that wants good reviews to last: share and minutes are its numbers. */
function dueTask(map: SaveUserData, family: TaskType): TaskConfigData | undefined {
  if (family === TaskType.SevenDay && map.sevenDayTask.remainTime <= 0) return undefined;
  const tasks =
    family === TaskType.Achievement
      ? neighbours.tasks.getAchievementTaskData()
      : TaskConfigData.getAllData().filter(({ taskType }) => taskType === family);
  return tasks.find(({ _taskValues }) => _taskValues[0] === TaskKind.GoodReviewMinutes);
}

/** Counts the seconds for which the share of good reviews stays as high as a task asks. */
export class ReviewClock {
  /** By family, when the good time was counted last. */
  private readonly since = new Map<TaskType, number>();

  /** At each review. */
  count(map: SaveUserData): void {
    // Time in the background doesn't count: nobody eats then.
    const time = Math.round(tree.time * 1000);
    for (const family of [TaskType.Achievement, TaskType.Event, TaskType.SevenDay]) {
      const task = dueTask(map, family);
      if (!task || goodShare(map) < task._taskValues[1]) {
        this.since.delete(family);
        continue;
      }
      const seconds = Math.floor((time - (this.since.get(family) ?? time)) / 1000);
      this.since.set(family, time);
      if (seconds > 0) neighbours.tasks.addSaveTaskProgress(family, TaskKind.GoodReviewMinutes, seconds);
    }
  }
}
