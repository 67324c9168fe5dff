/*
 * Plays the task screen in a headless game and judges it by the words and buttons its rows show.
 * One game serves all tests here, which run in order on the same account. The setup before each
 * test clears only the day's claims, the chest's mark and the counted progress, so a test that
 * changes anything else, such as the shop level, has to put it back itself. Progress is fed in
 * through TaskMgr, claims are made by taps, and the result is read from the screen or from the
 * save.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { shown, startGame, textOf } from '../../../test/playGame';
import { account } from '../../account/smc';
import { midGame } from '../../account/testing/midGame';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import type { Node } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import { tree } from '../../engine/scene/SceneTree';
import { Label } from '../../engine/scene/ui/Label';
import { TaskKind, TaskType } from '../../tables/TaskKind';
import { TaskMgr } from '../TaskMgr';
import { EventItemCtr } from './EventItemCtr';
import { EventTaskRow } from './EventTaskRow';

let game: Headless;

beforeAll(async () => {
  game = await startGame({}, () => {
    const map = midGame();
    map.user.shopLevel = 3;
    return map;
  });
  // Guests who are due present themselves now rather than in between.
  account().refrshUnlockStateByLimit();
}, 30_000);

/**
 * The nodes of which a row shows one according to its state. A row that lacks some of them is read
 * all the same, since a missing node counts as not shown.
 */
const marks = ['btnGetReward', 'btnJump', 'btnGot', 'btnFinished', 'btnLocked', 'btnTimeOver', 'btnFinish'];

/** What the rows of the list on show say. */
function rows(): string[][] {
  const list = shown('memberList') ?? shown('achieveMemberList')!;
  const cells = list.find('content')!.children.filter(({ active }) => active);
  // The order of the children need not be that on screen, so the rows are sorted from the top
  // down: rows()[0] is the uppermost.
  return cells.sort((one, other) => other.y - one.y).map(wordsOf);
}

function wordsOf(row: Node): string[] {
  const read = (name: string) => row.find(name)!.getComponent(Label)!.text;
  // Progress and reward come first, then whatever marks are visible, as in ['1/1', 'x5',
  // 'btnGetReward']. The tests rely on this when they pick the mark as the third word.
  return [
    read('labelProgress'),
    read('labelRewardNum'),
    ...marks.filter((name) => row.find(name)?.activeInHierarchy),
  ];
}

async function open(list: number): Promise<void> {
  services.gui.clearWithOutView(UIID.Main);
  services.gui.open(UIID.DailyTaskView, list);
  await game.run(0.8);
}

/**
 * The reward window needs a moment to appear and another to go. The tap lands 40 above the lower
 * edge: with a height of 1200, at y = -560.
 */
async function takeReward(): Promise<void> {
  await game.run(1);
  await game.tapAt(0, -tree.root.height / 2 + 40);
  await game.run(1);
}

beforeEach(() => {
  const { map, usr } = account();
  Object.assign(usr, { dailyTaskRewardId: [], isDailyRewardGet: false });
  for (const family of map.saveTask) family.taskData = [];
});

test('the last daily task of the day opens the chest, which pays once', async () => {
  account().usr.dailyTaskRewardId = [3001, 3002, 3003, 3004, 3005];
  // Five tasks of the day count as claimed, so this is the only one left, and its row stands first
  // once it can be claimed.
  TaskMgr.Instance.saveTaskDaTa(TaskKind.BlackMarketBuys, 1);
  await open(1);
  expect(rows()[0]).toEqual(['1/1', 'x5', 'btnGetReward']);
  await game.tap(shown('btnGetReward')!);
  await takeReward();
  expect(rows().every(([, , mark]) => mark === 'btnGot')).toBe(true);

  // Counts a level as 100 points, so a gain that also raises the level is still a plain
  // difference: level 2 with 50 makes 250, level 5 with 50 makes 550.
  const passExperience = () => account().usr.gamePassSave.lv * 100 + account().usr.gamePassSave.exp;
  const before = passExperience();
  expect(shown('nav1')!.find('redPoint')!.active).toBe(true);
  await game.tap(shown('btnBox')!);
  await takeReward();
  expect(passExperience()).toBe(before + 300);
  await game.tap(shown('btnBox')!);
  expect([!!shown('rewardTips'), !!shown('CommonRewardGetView')]).toEqual([true, false]);
});

test('at midnight yesterday gives nothing any more, and takes nothing of the new day', async () => {
  account().usr.dailyTaskRewardId = [3001, 3002, 3003, 3004, 3005, 3006];
  await open(1);
  // The clock moves on a whole day under the open screen. All six tasks were claimed before, yet
  // the chest may neither pay for yesterday nor be marked as taken for today.
  game.now += 86_400_000;
  await game.run(2);
  await game.tap(shown('btnBox')!);
  expect([rows().every(([, , mark]) => mark === 'btnJump'), account().usr.isDailyRewardGet]).toEqual([
    true,
    false,
  ]);
  expect(shown('CommonRewardGetView')).toBeNull();
});

test('a row follows the game while the list stays, and leads to where the task is done', async () => {
  await open(1);
  expect(rows()[0]).toEqual(['0/10', 'x900', 'btnJump']);
  TaskMgr.Instance.saveTaskDaTa(TaskKind.ServeGuests, 12);
  expect(rows()[0]).toEqual(['12/10', 'x900', 'btnGetReward']);
  // The first row offers its reward by now, so the jump button found here belongs to another row.
  await game.tap(shown('btnJump')!);
  expect(shown('DailyTaskView')).toBeNull();
});

test('the tasks of the shop are only shown, and the last level has none', async () => {
  await open(2);
  const [current, next] = rows().map(([, , mark]) => mark);
  expect([current, next]).toEqual(['btnJump', 'btnLocked']);
  account().usr.shopLevel = 7;
  await open(2);
  expect([rows(), textOf('labelPro')]).toEqual([[], '0/0']);
  await game.tap(shown('btnBox')!);
  expect([!!shown('rewardTips'), !!shown('CommonRewardGetView')]).toEqual([false, false]);
  account().usr.shopLevel = 3;
});

test('the next step of an achievement counts from zero', async () => {
  TaskMgr.Instance.saveTaskDaTa(TaskKind.ServeGuests, 55);
  await open(1);
  await game.tap(shown('nav3')!);
  expect(rows()[0]).toEqual(['55/50', 'x2', 'btnGetReward']);
  await game.tap(shown('btnGetReward')!);
  expect(account().map.saveAchievementTask.finishTask).toContain(4101);
  expect(rows()[0][0]).toBe('0/200');
  const daily = account().map.saveTask.find(({ taskType }) => taskType === TaskType.Daily)!;
  // The same 55 guests were counted for the daily tasks as well. Claiming the achievement starts
  // its own next step at 0 and must leave that count alone.
  expect(daily.taskData.find(({ type }) => type === TaskKind.ServeGuests)!.progress).toBe(55);
  await takeReward();
});

test("a task of a guests' event is claimed once, and not after its time", async () => {
  services.gui.clearWithOutView(UIID.Main);
  const event = account().map.guestEvent[1];
  event.finishList = [];
  const row = tree.root.addChild(instantiate(EventTaskRow));
  const task = 2201;
  row.getComponent(EventItemCtr)!.SetData(task, event.id);
  const mark = () => marks.filter((name) => row.find(name)?.active);
  expect(mark()).toEqual(['btnJump']);
  const { checkTaskState } = TaskMgr.Instance;
  // From here on the task counts as done, whatever the save says. The real check is put back at
  // the end, because TaskMgr is shared.
  TaskMgr.Instance.checkTaskState = () => true;
  const time = (isTimeOver: boolean) => {
    // The flag has to change before the event goes out, or a row that redraws on hearing it would
    // still read the old state.
    event.isTimeOver = isTimeOver;
    services.message.dispatchEvent(GameEvent.EventTimeOver);
  };
  time(true);
  expect(mark()).toEqual(['btnTimeOver']);
  time(false);
  expect(mark()).toEqual(['btnGetReward']);
  await game.tap(row.find('btnGetReward')!);
  expect([event.finishList, mark()]).toEqual([[task], ['btnFinish']]);
  time(true);
  expect(mark(), 'taken in time').toEqual(['btnFinish']);
  TaskMgr.Instance.checkTaskState = checkTaskState;
  row.destroy();
  await takeReward();
});
