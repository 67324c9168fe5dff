/*
 * Checks the tasks from counting to payment: progress of single goals, counters per task family,
 * claiming, the order of the lists, toasts and jumps. Each test starts with a new device and
 * account, writes the situation straight into the save, and then asks TaskMgr, progressOf or
 * claimMainTask. Effects on the screen are read from what the device has noted: events, opened
 * screens and toasts. The TaskMgr singleton outlives the tests, so its own state has to be reset
 * by hand.
 */
import { beforeEach, expect, test } from 'vitest';
import type { AccountModelComp } from '../account/AccountModelComp';
import { StateEnum } from '../account/save/restaurant';
import { TaskData } from '../account/save/tasks';
import { Device } from '../account/testing/device';
import { GameSceneType } from '../core/enums/GameSceneType';
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import type { MainMenu } from '../hud/main/MainMenu';
import { mainScreen } from '../hud/main/mainScreen';
import { GameMgr } from '../restaurant/game/GameMgr';
import { TaskConfigData } from '../tables/TaskConfigData';
import { TaskKind, TaskType } from '../tables/TaskKind';
import { progressOf } from './goals';
import { claimMainTask } from './mainTask/claim';
import { TaskMgr } from './TaskMgr';

let device: Device;
let account: AccountModelComp;
const tasks = TaskMgr.Instance;

beforeEach(async () => {
  device = new Device();
  account = await device.start();
  // Texts are replaced by their key and arguments, so that a test can recognise a toast by its
  // key.
  services.language.getLangByID = (key, ...args) => [key, ...args].join(' ');
  // A flag left true by one test would silence the toast that the next one waits for.
  // Object.assign also reaches the private flag.
  Object.assign(tasks, { isToasted: false, isDailyToasted: false });
});

const ids = (rows: readonly { id: number }[]) => rows.map(({ id }) => id);
/**
 * Gives undefined when the family has no counter of this kind yet, which differs from a counter
 * that stands at 0.
 */
const counter = (type: TaskType, kind: TaskKind) =>
  account.map.saveTask.find(({ taskType }) => taskType === type)!.taskData.find((one) => one.type === kind)
    ?.progress;

test.each<[string, TaskKind, [a: number, b: number], (map: AccountModelComp['map']) => void, string]>([
  ['a locked stall has no level', TaskKind.FacilityLevel, [2, 1], () => {}, '0/1 open'],
  [
    'an open stall has one',
    TaskKind.FacilityLevel,
    [1, 1],
    ({ facilites }) => Object.assign(facilites[0], { state: StateEnum.Unlock, level: 3 }),
    '3/1 done',
  ],
  [
    'a closed market has no rating, not even the common one',
    TaskKind.MarketRating,
    [3, 0],
    () => {},
    '0/0 open',
  ],
  [
    'the point that is fought for is not passed',
    TaskKind.PassAdventurePoint,
    [0, 50],
    ({ adventureInfo }) => Object.assign(adventureInfo, { pointId: 50 }),
    '49/50 open',
  ],
  [
    'a level reward counts once the level has risen over it',
    TaskKind.GuestLevelReward,
    [1, 1],
    ({ guests }) => Object.assign(guests[0], { level: 2 }),
    '1/1 done',
  ],
  [
    'recipes count only when unlocked and high enough',
    TaskKind.RecipeLevelCount,
    [2, 4],
    ({ menus }) => {
      // Recipe 0 is unlocked but only at level 3, recipes 1 and 2 are unlocked at level 4, and the
      // rest have the level but are locked. Just two meet the goal of two recipes at level 4.
      for (const [i, menu] of menus.entries()) Object.assign(menu, { isUnlock: i < 3, level: i ? 4 : 3 });
    },
    '2/2 done',
  ],
  ['a warehouse begins without extension', TaskKind.WarehouseExpansions, [0, 1], () => {}, '0/1 open'],
  ['an unknown kind is never done', 39 as TaskKind, [0, 0], () => {}, '0/0 open'],
])('%s', (_, kind, [a, b], prepare, expected) => {
  prepare(account.map);
  // With no counter given, the progress has to come from the saved game. It is not capped at the
  // target: a stall of level 3 with a goal of 1 reads 3/1.
  const { current, target, isDone } = progressOf(kind, { a, b, counter: null, map: account.map });
  expect(`${current}/${target} ${isDone ? 'done' : 'open'}`).toBe(expected);
});

test('good reviews count in whole minutes', () => {
  const ask = (seconds: number) =>
    progressOf(TaskKind.GoodReviewMinutes, { a: 95, b: 2, counter: seconds, map: account.map });
  // 119 seconds are one full minute and 59 seconds, so only 1 of the 2 minutes counts; the 120th
  // second completes the goal.
  expect(ask(119)).toEqual({ current: 1, target: 2, isDone: false });
  expect(ask(120).isDone).toBe(true);
});

test('what happens counts for a main task only while that one is due, for the others always', () => {
  // Task 2 asks for something other than serving guests, so these two guests pass the main counter
  // by and reach only the daily, event and achievement families.
  account.usr.mainTaskId = 2;
  tasks.saveTaskDaTa(TaskKind.ServeGuests, 2);
  account.usr.mainTaskId = 1;
  tasks.saveTaskDaTa(TaskKind.ServeGuests, 1);
  const families = [TaskType.Main, TaskType.Daily, TaskType.Event, TaskType.Achievement, TaskType.SevenDay];
  const counted = () => families.map((type) => counter(type, TaskKind.ServeGuests));
  // Main has only the one guest served under task 1, the next three families have 2 + 1, and the
  // seven-day family has no counter because its time is not running.
  expect(counted()).toEqual([1, 3, 3, 3, undefined]);
  // Any remaining time above 0 lets the seven-day family count too; it starts from here and does
  // not catch up on earlier guests.
  account.map.sevenDayTask.remainTime = 60;
  tasks.saveTaskDaTa(TaskKind.ServeGuests, 1);
  expect(counted()).toEqual([2, 4, 4, 4, 1]);
  expect([tasks.getTaskProgress(1), tasks.checkTaskState(1)]).toEqual([[2, 2], true]);
});

test("a shopkeeper's work counts beforehand, by itself", () => {
  account.usr.mainTaskId = 54;
  // saveTaskDaTa leaves this kind out of the main family even while its task is the current one;
  // the direct call below is what feeds that counter.
  tasks.saveTaskDaTa(TaskKind.KeeperWorkStarts, 1);
  expect(tasks.checkTaskState(54)).toBe(false);
  tasks.addSaveTaskProgress(TaskType.Main, TaskKind.KeeperWorkStarts, 1);
  expect(tasks.checkTaskState(54)).toBe(true);
});

test('a claimed task is paid and counted; the last one of a level raises the shop after its reward', () => {
  const { usr } = account;
  // Tasks 1 to 25 stand as claimed, which leaves 26 and 27 as the last two of shop level 1.
  Object.assign(usr, { mainTaskId: 26, shoplevelTaskList: Array.from({ length: 25 }, (_, i) => i + 1) });
  const levels = [26, 27].map((id) => {
    claimMainTask(TaskConfigData.getMainTaskById(id)!);
    // Claiming opens a screen and hands it a callback. The shop level is read before and after
    // running it, to show that the rise waits for the callback.
    const { argument } = device.opened.at(-1)!;
    const { shopLevel } = usr;
    (argument as { callback: () => void }).callback();
    return [shopLevel, usr.shopLevel];
  });
  // Task 26 leaves the level at 1. Task 27 also shows 1 at first and reaches 2 only through the
  // callback.
  expect(levels).toEqual([
    [1, 1],
    [1, 2],
  ]);
  // With the new level the list of claimed tasks starts empty, and task 28 is both the current one
  // and the first of the level.
  expect(usr).toMatchObject({ mainTaskId: 28, shoplevelTaskList: [], levelStartTaskId: 28 });
});

test('lists begin with what can be claimed and end with what was', () => {
  account.usr.dailyTaskRewardId = [3001];
  // A single purchase meets the goal of task 3006, which moves it to the front, while the claimed
  // 3001 goes to the end.
  account.map.saveTask[1].taskData = [new TaskData(TaskKind.BlackMarketBuys, 1)];
  const daily = ids(tasks.getDailyTaskData());
  expect([daily[0], daily.at(-1), daily.length]).toEqual([3006, 3001, 6]);

  // Level 2 takes 22 main tasks from id 28 on. Tasks 28 and 29 lie before the current one and so
  // count as claimed, which puts 30 first and 29 last.
  Object.assign(account.usr, { levelStartTaskId: 28, mainTaskId: 30, shopLevel: 2 });
  const ofLevel = ids(tasks.getManageData());
  expect([ofLevel[0], ofLevel.at(-1), ofLevel.length]).toEqual([30, 29, 22]);
  // The count for level 7 comes out as 0, so the list is empty although later main tasks exist.
  account.usr.shopLevel = 7;
  expect(tasks.getManageData()).toEqual([]);

  // Two steps of chain 41 and one of chain 42 are finished, so those chains show their next step
  // and the other five their first.
  account.map.saveAchievementTask.finishTask = [4101, 4102, 4201];
  expect(ids(tasks.getAchievementTaskData())).toEqual([4103, 4202, 4301, 4401, 4501, 4601, 4701]);
});

test('the player hears once of an achievement, and again of a later one', () => {
  const told = () => device.events.filter((event) => event === GameEvent.ShowMainToast).length;
  const served = (n: number) => {
    // Only the achievement family gets this counter, so no daily toast can slip into the number of
    // toasts.
    account.map.saveTask[3].taskData = [new TaskData(TaskKind.ServeGuests, n)];
    tasks.refreshTaskProgress();
  };
  // Drops the events noted during the start, which would otherwise be counted.
  device.events.length = 0;
  account.usr.mainTaskId = 1;
  served(1e6);
  expect(told(), 'before the task book opens').toBe(0);
  // Being this far in the main tasks opens the task book, without which refreshTaskProgress skips
  // the toasts.
  account.usr.mainTaskId = 20;
  // The repeated 1e6 must stay silent. Falling back to 0 clears the flag, and so the last 1e6 is
  // told as a new achievement.
  const steps = [0, 1e6, 1e6, 0, 1e6].map((n) => {
    served(n);
    return told();
  });
  expect(steps).toEqual([0, 1, 1, 1, 2]);
});

test.each([
  ['5-0-0', GameSceneType.SceneShop, UIID.MenuView, 1],
  ['8-1-1002', GameSceneType.SceneShop, UIID.MenuInfoView, 1002],
  ['20-0-0', GameSceneType.SceneShop, UIID.TreasureHuntView, false],
  ['12-0-0', GameSceneType.SceneAdventure, UIID.AdventureDrawCardView, undefined],
])('the jump %s switches the scene and then opens its screen', (jump, scene, screen, argument) => {
  account.usr.shopLevel = 3;
  const scenes = followed(jump);
  expect(scenes).toEqual([scene]);
  expect(device.opened).toEqual([{ screen, argument }]);
});

test('a jump that leads nowhere changes nothing; a closed one says why', () => {
  // GameMgr is a singleton as well, so the flag is set back to true after the loop.
  Object.assign(GameMgr.Instance, { isShowBusinessStore: false });
  for (const jump of ['0', '', '13-2-0', '15-0-0', '26-0-0', '23-0-0']) expect(followed(jump)).toEqual([]);
  Object.assign(GameMgr.Instance, { isShowBusinessStore: true });
  // These jumps must not even explain themselves: no screen and no toast.
  expect([device.opened, device.toasts]).toEqual([[], []]);
  // Nobody gets back from the adventure before its lesson.
  for (const jump of ['9-1-0', '12-0-0']) expect(followed(jump)).toEqual([]);
  expect(device.toasts).toHaveLength(2);
  // This jump does change to the shop, and only there tells by a toast that its goal is closed.
  expect(followed('10-0-0')).toEqual([GameSceneType.SceneShop]);
  expect(device.toasts.at(-1)).toBe('home.tips23');
});

/** Follows a jump string from a main screen that only notes the scenes. */
function followed(jump: string): GameSceneType[] {
  const scenes: GameSceneType[] = [];
  const changeScene = (scene: GameSceneType, then?: () => void) => {
    scenes.push(scene);
    // Running the follow-up at once lets a test check the opened screen right after the jump,
    // without waiting for a scene to load.
    then?.();
  };
  mainScreen.running = { changeScene } as unknown as MainMenu;
  tasks.jump(jump);
  return scenes;
}
