/*
 * Plays a new account on a fake device and checks how it moves forward: what opens, how levels are
 * paid, how experience and reviews count, and what a new day resets. Each test starts its own
 * device, and the shared neighbours and the clock are put back afterwards. The screens that the
 * game opens gather in device.opened, and close() runs the callback that came with the last one,
 * so a test walks through a chain of pop-ups as a player would.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GameEvent } from '../core/GameEvent';
import { UIID } from '../core/UIID';
import { tree } from '../engine/scene/SceneTree';
import { setRandomSource } from '../engine/services/random';
import { setWallClock } from '../engine/services/wallClock';
import { TaskConfigData } from '../tables/TaskConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { rollDayOffers, rollWeekOffers } from './blackMarket';
import { joinAccount, neighbours } from './neighbours';
import { SaveAd } from './save/offers';
import { LevelUp } from './save/SaveUser';
import { TaskData } from './save/tasks';
import { smc } from './smc';
import { Device } from './testing/device';

/**
 * A shallow copy is enough to undo joinAccount, which replaces a whole side and leaves the old
 * object alone. It must be taken before a test joins anything.
 */
const alone = { ...neighbours };
let device: Device;
let account: AccountModelComp;
beforeEach(async () => {
  device = new Device();
  account = await device.start();
});
afterEach(() => {
  joinAccount(alone);
  setWallClock();
});

const screens = () => device.opened.map(({ screen }) => screen);

/** The player closes the pop-up that opened last. */
function close(): void {
  // ShopUpgradeView gets the callback itself, the reward view an object that holds it. Closing
  // removes no entry, so a second close() runs the same callback again unless the first one opened
  // something.
  const { argument } = device.opened.at(-1)!;
  const callback =
    typeof argument === 'function' ? argument : (argument as { callback: () => void }).callback;
  callback();
}

// A plain string needs only to occur in the text; a pattern with $ fixes the end and leaves the
// name before it to the tables.
test.each([
  ['0', true, ''],
  ['1-2-0', false, '经营2级开启'],
  ['2-1-1', false, /1级开启$/],
  ['2-8-1', true, /1级开启$/],
  ['2-101-57', false, /57级开启$/],
  ['3-8-1', false, /1阶开启$/],
  ['4-1001-1', true, /升到1级开启$/],
  ['5-1-1', false, /评级达到1开启$/],
  ['6-1-1', true, /好感度达到1开启$/],
  ['6-3-1', false, /好感度达到1开启$/],
  ['7-1-0', true, '完成第1个主线任务开启'],
  ['8-2-0', false, '冒险2级开启'],
  ['9-5-5', true, ''],
])('condition %s in a new game: %s', (condition, isOpen, text) => {
  expect(account.checkUnlockByLimit(condition)).toBe(isOpen);
  expect(account.GetDescByLimitType(condition)).toMatch(text);
});

test('what has become due opens once', () => {
  account.usr.mainTaskId = 75;
  // Written to usr directly, because the account's own setter would announce the level and add its
  // pop-up to the list.
  account.usr.shopLevel = 3;
  setWallClock(() => 5000);
  account.refrshUnlockStateByLimit();
  account.refrshUnlockStateByLimit();
  expect(
    device.opened.filter(({ screen }) => screen === UIID.GuestUnlockView).map(({ argument }) => argument),
  ).toContain(2);
  // If the second call opened something again, its argument would be in the list twice and the set
  // would be smaller.
  expect(new Set(device.opened.map(({ argument }) => argument)).size).toBe(device.opened.length);
  expect(account.map.markets.map(({ isUnlock }) => isUnlock)).toEqual([true, true, false]);
  expect(account.map.guestEvent[1]).toMatchObject({ isUnlock: true, openTime: 5000 });
});

describe('A new shop level', () => {
  /** Closes the game and starts it again. */
  async function restart(): Promise<void> {
    // The same device starts again, so the game must be saved first. One screen is then awaited,
    // which suits only a game that has a level-up to go on with.
    smc.api.saveGame(account.map);
    device.opened.length = 0;
    account = await device.start();
    await vi.waitFor(() => expect(device.opened).toHaveLength(1));
  }

  test('is paid after its pop-up; the third starts the first lesson of the adventure, once', () => {
    account.shopLevel = 3;
    expect(screens()).toEqual([UIID.ShopUpgradeView]);
    close();
    expect(screens().at(-1)).toBe(UIID.CommonRewardGetView);
    // The lesson is due only once levelUp is Over, and that is set when the reward is closed.
    expect(account.guideStep).toBe(0);
    close();
    expect([account.guideStep, account.usr.isAdventGuideFinish]).toEqual([501, true]);
    expect(device.events).toContain(GameEvent.GuideNext);
    expect(account.map.saveSuperGift).toEqual([{ id: 1002, type: 10, nowTime: 86400, isBuy: false }]);
    // The gift is stored here without its panel; at the fifth level the panel opens as well.
    expect(screens()).not.toContain(UIID.SuperGiftPanel1);

    account.setGiftBuy(1002);
    expect(account.map.saveSuperGift[0]).toMatchObject({ nowTime: 0, isBuy: true });
  });

  test('brings everything also when the game is closed in between', async () => {
    account.shopLevel = 3;
    // Closed while levelUp is Announced, the game shows the same pop-up again. Closed while it is
    // Rewarded, it goes straight to the reward.
    await restart();
    expect(screens()).toEqual([UIID.ShopUpgradeView]);
    close();
    await restart();
    expect(screens()).toEqual([UIID.CommonRewardGetView]);
    close();
    expect(account.guideStep).toBe(501);
    expect(account.map.saveSuperGift).toHaveLength(1);
    expect(account.usr.levelUp).toBe(LevelUp.Over);
  });

  test('follows the last of its tasks, also for who left before the reward was taken', async () => {
    // Enough tasks for level 1, but nobody has claimed the level. As levelUp is still Over,
    // resumeLevelUp lets finishLevel raise the shop to 2, empty the list and copy 28 to
    // levelStartTaskId.
    account.usr.shoplevelTaskList = Array.from({ length: 27 }, (_, i) => i + 1);
    account.usr.mainTaskId = 28;
    await restart();
    // One pop-up, not two: resumeLevelUp reads levelUp before it raises the level, so the new
    // Announced does not announce it again.
    expect(screens()).toEqual([UIID.ShopUpgradeView]);
    expect(account.usr).toMatchObject({ shopLevel: 2, shoplevelTaskList: [], levelStartTaskId: 28 });
  });

  test.each([false, true])(
    'the fifth is paid in the second street (closed on the way: %s)',
    async (isClosed) => {
      const upgradeShowNode = vi.fn(async () => {});
      joinAccount({ game: { ...alone.game, upgradeShowNode } });
      account.shopLevel = 5;
      close();
      expect(screens()).toEqual([UIID.ShopUpgradeView, UIID.Loading2]);
      expect(upgradeShowNode, 'while the street can be seen').not.toHaveBeenCalled();
      close();
      expect(upgradeShowNode).toHaveBeenCalledOnce();
      // After a restart levelUp is Rewarded, so the reward opens at once, without the move or its
      // delay.
      if (isClosed) await restart();
      else {
        // The move must get past its await before it sets the timer of 1.5 seconds; stepping the
        // tree sooner would find no timer to fire.
        await Promise.resolve();
        tree.step(1.6);
      }
      expect(device.opened.at(-1)).toMatchObject({
        screen: UIID.CommonRewardGetView,
        argument: {
          reward: [
            { type: 2, rewardNum: 5 },
            { type: 9, rewardNum: 10 },
          ],
        },
      });
      close();
      expect(screens().at(-1)).toBe(UIID.SuperGiftPanel1);
      expect(account.usr.levelUp).toBe(LevelUp.Over);
    },
  );
});

test('experience raises the adventure by one level at a time, and the pass by as many as it is worth', () => {
  // However much comes at once, one call raises one level and drops the surplus.
  account.addAdventureExp(1e9);
  expect(account.map.adventureInfo).toMatchObject({ level: 2, boxExp: 0 });
  expect(screens()).toContain(UIID.SuperGiftPanel2);

  account.addGamePassExp(250);
  expect(account.usr.gamePassSave).toMatchObject({ lv: 2, exp: 50 });
  // 50 + 3000 makes 3050. The 28 levels from 2 to 30 use up 2800, and the last 250 stay because no
  // level is left to buy.
  account.addGamePassExp(3000);
  expect(account.usr.gamePassSave).toMatchObject({ lv: 30, exp: 250 });
});

test('good reviews are timed while their share stays as high as the tasks ask', () => {
  const counted: number[][] = [];
  joinAccount({
    tasks: {
      ...alone.tasks,
      addSaveTaskProgress: (...counter) => void counted.push(counter),
      getAchievementTaskData: () => [TaskConfigData.getDataById(4201)!],
    },
  });
  // The time passes before the review is added, so it is the gap since the previous one. The
  // second before the very first review counts for nothing.
  const review = (isGood: boolean, after: number) => {
    tree.step(after);
    account.addEvaluate(1, 210001, isGood, 1003);
  };
  review(true, 1);
  review(true, 61);
  // The achievement wants 95 percent, the guests' event 90.
  for (let i = 0; i < 12; i++) review(true, 0);
  // Fourteen good reviews of these fifteen are 93.3 percent, between the two limits, so only the
  // counter of type 3 gets the 10 seconds. Without the twelve added above in no time, one bad
  // review would miss both.
  review(false, 10);
  review(true, 30);
  expect(counted).toEqual([
    [4, 25, 61],
    [3, 25, 61],
    [3, 25, 10],
    [3, 25, 30],
  ]);

  // Forty are more than the list keeps, so they push out every good review.
  for (let i = 0; i < 40; i++) review(false, 0);
  expect(account.map.evaluateInfo).toHaveLength(30);
  expect(account.getEvaGoodPer()).toBe(0);
});

describe('A new day', () => {
  // Date counts months from 0 and takes local time, so the weekday is the same in any time zone.
  const tuesday = new Date(2026, 4, 5, 0, 1).getTime();
  const monday = new Date(2026, 4, 11, 0, 1).getTime();

  test('gives back what is allowed once a day and leaves the rest', () => {
    setWallClock(() => tuesday);
    const { map, usr } = account;
    Object.assign(usr, { catUseNum: 3, unlimitUseNum: 9, isDailyRewardGet: true, dailyTaskRewardId: [3001] });
    Object.assign(usr, { catGetGoldNum: 70, specialGuestBuffNum: 4, isDoubleFree: false });
    // Only the number of the day is written here, yet the total must be 1 after the reset.
    account.todayCopperAdNum = 1;
    // One ticket count lies below the daily 5 and is filled up to it; the other lies above and
    // must not be cut down.
    Object.assign(map.adventureInfo, { ticket_juguo: 2, ticket_kuangdong: 8, territoryPower: -3 });
    map.saveTask[1].taskData = [new TaskData(4, 9)];
    map.saveTask[3].taskData = [new TaskData(4, 9)];
    map.freeGift.freeGift2 = true;
    map.freeGift.giftBuyRecored = [new SaveAd(102, 1)];
    map.sevenDayTask.remainTime = 9;
    // One past the seventh day: the count begins again at 1 and the first round is over.
    map.saveSign.dayNum = 8;
    // Kept to compare identity: on any day but Monday the very same list must remain.
    const week = map.saveHeishiWeek;
    map.saveHeishiDay[0].isBuy = true;

    account.resetSaveDay();
    expect(usr).toMatchObject({
      catUseNum: 0,
      unlimitUseNum: 0,
      isDailyRewardGet: false,
      dailyTaskRewardId: [],
    });
    expect(usr).toMatchObject({ catGetGoldNum: 70, specialGuestBuffNum: 4, isDoubleFree: true });
    expect(usr).toMatchObject({ todayCopperAdNum: 0, totalCopperAdNum: 1 });
    expect(map.adventureInfo).toMatchObject({ ticket_juguo: 5, ticket_kuangdong: 8, territoryPower: 100 });
    expect(map.saveTask.map(({ taskData }) => taskData.length)).toEqual([0, 0, 0, 1, 0]);
    expect(map.freeGift).toMatchObject({ freeGift2: false, giftBuyRecored: [{ adType: 102 }] });
    expect(map.sevenDayTask.unlockDayIndex).toBe(2);
    expect(map.saveSign).toMatchObject({ dayNum: 1, isFirstRound: false });
    expect(map.saveHeishiDay.map(({ isBuy }) => isBuy)).toEqual(Array(6).fill(false));
    expect(map.saveHeishiWeek).toBe(week);
  });

  test.each([
    ['day', [0.5, 0.6, 0.7, 0.7, 0.8]],
    ['week', [0.5, 0.5, 0.6, 0.7, 0.7, 0.8, 0.8]],
  ])('rolls the discounts of the %s with their chances', (list, discounts) => {
    // Each draw takes the middle of an equal slice, for the day 0.1, 0.3, 0.5, 0.7 and 0.9. All
    // offers get the same chance and should agree on one discount, so 0.7 coming twice means two
    // chances in five.
    const rolled = discounts.map((_, draw) => {
      setRandomSource(() => (draw + 0.5) / discounts.length);
      if (list === 'day') rollDayOffers(account.map);
      else rollWeekOffers(account.map);
      const offers = list === 'day' ? account.map.saveHeishiDay : account.map.saveHeishiWeek;
      return [...new Set(offers.map(({ discount }) => discount))];
    });
    // Put back before the check, since afterEach does not do it and a failure would leave the
    // fixed chance to later tests.
    setRandomSource();
    expect(rolled.flat()).toEqual(discounts);
  });

  test('on a Monday brings new offers for the week', () => {
    setWallClock(() => monday);
    const week = account.map.saveHeishiWeek;
    account.resetSaveDay();
    expect(account.map.saveHeishiWeek).not.toBe(week);
    expect(account.map.saveHeishiWeek).toHaveLength(6);
  });
});
