/*
 * Plays the activity screens in a headless game on a mid-game account: the pass, the top-up, the
 * seven days, their ends and the hub. One game serves all tests, so beforeEach renews the three
 * saves while gold and other goods carry over; tests therefore read a balance first and compare
 * the difference. open shows the screen at a tab, and takeRewards clears the pop-ups that a claim
 * brings.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { shown, startGame, textOf } from '../../../test/playGame';
import { CumulativeRechargeSave, SaveGamePass, SevenDaySave } from '../../account/save/tasks';
import { account } from '../../account/smc';
import { midGame } from '../../account/testing/midGame';
import { untakenRewards } from '../../account/untakenRewards';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { tree } from '../../engine/scene/SceneTree';
import { ListView } from '../../engine/scene/ui/ListView';
import { TaskMgr } from '../TaskMgr';
import { Activity } from './activities';

let game: Headless;

beforeAll(async () => {
  game = await startGame({}, midGame);
  // Guests who are due present themselves now rather than in between.
  account().refrshUnlockStateByLimit();
}, 30_000);

// All three activities get new saves with time left, so a test ends one by setting its remainTime
// to 0. The objects are replaced, so a save kept from an earlier test would no longer be the
// account's.
beforeEach(() => {
  services.gui.clearWithOutView(UIID.Main);
  services.gui.popup.clear(true);
  const { map } = account();
  const remainTime = 5000;
  map.user.gamePassSave = Object.assign(new SaveGamePass(), { remainTime });
  map.cumulativeRechargeSave = Object.assign(new CumulativeRechargeSave(), { remainTime });
  map.sevenDayTask = Object.assign(new SevenDaySave(), { remainTime });
  map.payRecord.gamePass = false;
});

async function open(tab: Activity): Promise<void> {
  // A view still open is removed first, so that the next one starts anew with the given tab.
  services.gui.remove(UIID.ActivityView);
  services.gui.open(UIID.ActivityView, tab);
  await game.run(0.5);
}

/** Closes all reward pop-ups; answers how many there were. */
async function takeRewards(): Promise<number> {
  let count = 0;
  await game.run(1);
  // A pop-up counts once however many taps it needs, as new items are tapped away before the count
  // goes up. The inner loop taps at least once, because a pop-up may show no new item.
  for (; shown('CommonRewardGetView'); count++) {
    do {
      // y counts from the middle: at a height of 1280 this is -600, which is 40 above the lower
      // edge.
      await game.tapAt(0, 40 - tree.root.height / 2);
      await game.run(1);
    } while (shown('newItemNode'));
  }
  return count;
}

test('the pass pays all levels at one tap, and none of it is lost when the game closes over the first page', async () => {
  const { map } = account();
  const pass = map.user.gamePassSave;
  pass.lv = 8;
  await open(Activity.GamePass);
  await game.tap(shown('btnGet')!);
  await game.run(0.5);
  // No pop-up has been closed yet, and the eight free rewards already stand as untaken; that note
  // is what outlives a closed game.
  expect(untakenRewards()).toHaveLength(8);
  await takeRewards();
  // The pass isn't bought, so its own rewards on these eight levels bring no button.
  expect(shown('btnGet')).toBeNull();

  // Bought later, it still pays what is behind; two levels more have both tracks open.
  map.payRecord.gamePass = true;
  pass.lv = 15;
  await open(Activity.GamePass);
  await game.tap(shown('btnGet')!);
  await game.run(0.5);
  // Free levels 9 to 15 give 7, and the pass pays two rewards on each of the levels 1 to 15, which
  // gives 30.
  expect(untakenRewards()).toHaveLength(7 + 30);
  const { gold } = account();
  expect(await takeRewards()).toBe(4);
  expect(account().gold).toBe(gold + 6 * 20 + 3 * 2);
  expect(pass).toMatchObject({ hasFreeGetId: 15, hasPayGetId: 15 });
});

test('experience beyond the last level buys boxes', async () => {
  const pass = account().usr.gamePassSave;
  Object.assign(pass, { lv: 30, hasFreeGetId: 30, exp: 1250 });
  await open(Activity.GamePass);
  for (let tap = 0; tap < 3; tap++) {
    // The first two taps bring exp from 1250 to 250, 500 a box; the third finds too little and
    // changes nothing.
    await game.tap(shown('otherReward')!);
    await takeRewards();
  }
  expect(pass).toMatchObject({ exp: 250, getBoxNum: 2 });
});

test('a sum of purchases opens its rewards, each once, and the way there leads to the store', async () => {
  const { map } = account();
  map.cumulativeRechargeSave.recharge = 1.29;
  await open(Activity.TopUp);
  const { gold } = account();
  for (let row = 0; row < 2; row++) {
    const button = shown('getBtn')!;
    await game.tap(button);
    // A second tap on the same button must not claim again: the ids below hold 1 and 2 once each.
    await game.tap(button);
    await takeRewards();
  }
  expect([shown('getBtn'), account().gold]).toEqual([null, gold + 5 + 28]);
  expect(map.cumulativeRechargeSave.hasGetIds).toEqual([1, 2]);
  // 1.29 reaches two rows; the next asks for 4.99, so it shows the way to the store instead.
  expect(textOf('goBtn')).toBe('1.29/$4.99');
  await game.tap(shown('goBtn')!);
  expect([services.gui.has(UIID.ActivityView), services.gui.has(UIID.GiftView)]).toEqual([false, true]);
});

test('tasks of the seven days are claimed by hand, and reach the milestones', async () => {
  const { map } = account();
  const event = map.sevenDayTask;
  event.rewardGetList = [5201, 5202, 5203];
  await open(Activity.SevenDays);
  const { copper, gold } = account();
  await game.tap(shown('btnGetReward')!);
  await takeRewards();
  expect(event.rewardGetList).toContain(5102);
  expect(account().copper).toBeGreaterThanOrEqual(copper + 1600);
  await game.tap(shown('milestone1')!);
  await takeRewards();
  expect([account().gold, event.targetRewardGetList]).toEqual([gold + 20, [0]]);
  // The first milestone is taken already and four claimed tasks don't reach the second, so neither
  // tap pays.
  await game.tap(shown('milestone1')!);
  await game.tap(shown('milestone2')!);
  expect(await takeRewards()).toBe(0);
  await game.tap(shown('milestone5')!);
  await game.run(0.5);
  expect(services.gui.has(UIID.ItemInfoView)).toBe(true);
  services.gui.remove(UIID.ItemInfoView);

  // A day that has not come yet can't be looked into.
  const first = textOf('labelDesc');
  await game.tap(shown('dayNav2')!);
  expect(textOf('labelDesc')).toBe(first);
});

test('an activity that ends over the open screen gives way to another, and the last to none', async () => {
  const { map } = account();
  const tabs = () => [1, 2, 3].map((tab) => !!shown(`activityTab${tab}`));
  const panels = () => ['txzView', 'leiji_memberList', 'memberList'].map((name) => !!shown(name));
  await open(Activity.SevenDays);
  map.user.gamePassSave.remainTime = 0;
  // The view looks at the time once a second, so 1.1 seconds hold a tick. The pass ends while the
  // seven days are chosen, and the view goes to the first activity that still runs, the top-up.
  await game.run(1.1);
  expect([tabs(), panels()]).toEqual([
    [false, true, true],
    [false, true, false],
  ]);
  map.cumulativeRechargeSave.remainTime = 0;
  await game.run(1.1);
  expect(panels()).toEqual([false, false, true]);
  map.sevenDayTask.remainTime = 0;
  await game.run(1.1);
  expect([tabs(), panels()]).toEqual([
    [false, false, false],
    [false, false, false],
  ]);
  expect(shown('empty')).not.toBeNull();
});

test('a hero leads to an activity that is over: it says so, sells nothing and pays what was earned', async () => {
  const { cumulativeRechargeSave: topUp, adventureInfo } = account().map;
  Object.assign(topUp, { remainTime: 0, recharge: 1 });
  account().usr.shopLevel = 3;
  adventureInfo.skins = [1];
  services.gui.open(UIID.ShopLevelView, [null, 2]);
  await game.run(0.5);
  const heroes = shown('avatar_memberList')!.getComponent(ListView)!;
  // Behind the one in use stand ten to eight.
  const seventh = 4;
  // Place 0 is the hero in use and places 1 to 3 are ten, nine and eight, so the seventh is at 4.
  heroes.scrollToIndex(seventh);
  await game.run(0.1);
  await game.tap(heroes.cellAt(seventh)!);
  await game.tap(shown('goBtn')!);
  await game.until(() => shown('ActivityView'), 'the activity');
  await game.run(0.5);
  expect([textOf('notify'), shown('goBtn')]).toEqual(['活动已结束', null]);
  // The 1 spent reaches the first row, and its reward can be claimed although no time is left.
  await game.tap(shown('getBtn')!);
  await takeRewards();
  expect(topUp.hasGetIds).toEqual([1]);
});

test('the hub leads to what runs, and pays once what the seven days left open', async () => {
  const { map } = account();
  const event = map.sevenDayTask;
  const openHub = async () => {
    services.gui.open(UIID.ActivityRootView);
    await game.run(0.5);
  };
  await openHub();
  await game.tap(shown('activity2')!);
  await game.run(0.5);
  expect([services.gui.has(UIID.ActivityRootView), !!shown('leiji_memberList')]).toEqual([false, true]);
  services.gui.remove(UIID.ActivityView);

  event.rewardGetList = [5201, 5202];
  const { checkTaskState } = TaskMgr.Instance;
  // Three tasks count as done whatever the account has played; the real method is put back once
  // the hub has paid.
  TaskMgr.Instance.checkTaskState = (id) => [5102, 5601, 5701].includes(id);
  await openHub();
  event.remainTime = map.user.gamePassSave.remainTime = 0;
  await game.run(1.1);
  expect(shown('activity1')).toBeNull();
  // The seven days have ended too, yet they stay on the hub because rewards wait there.
  await game.tap(shown('activity3')!);
  await game.run(0.5);
  TaskMgr.Instance.checkTaskState = checkTaskState;
  expect(untakenRewards().map(({ type, rewardNum }) => [type, rewardNum])).toEqual([
    [28, 3],
    [2, 20],
  ]);
  await takeRewards();
  expect(event).toMatchObject({ isEndRewardGet: true, targetRewardGetList: [0] });
  // Even with time left again the seven days stay off the hub once isEndRewardGet is set. The
  // top-up still runs, so the empty sign doesn't show.
  event.remainTime = 100;
  await openHub();
  expect([shown('activity3'), shown('empty')]).toEqual([null, null]);
  map.cumulativeRechargeSave.remainTime = 0;
  await game.run(1.1);
  expect(shown('empty')).not.toBeNull();
});
