/*
 * Checks what passing time does to a game, whether it runs, sleeps or is closed, and under a
 * device clock that is wrong. The variable now feeds the wall clock, so a test moves time by
 * changing it and then calls tickWorld for a second of play, comeBack for time away, or playOn for
 * a save and a fresh start. The game instance is shared by the tests, while the device and the
 * account are made anew before each one.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { AccountModelComp } from '../../account/AccountModelComp';
import { doubleIncomeLeft, nextWaking, wakeCat } from '../../account/luckyCat';
import { claimCardDay, monthCardDays } from '../../account/monthCard';
import { joinAccount, neighbours } from '../../account/neighbours';
import { SaveSuperGift } from '../../account/save/offers';
import { TerritoryInfo } from '../../account/save/territory';
import { smc } from '../../account/smc';
import { Device } from '../../account/testing/device';
import { gainIdleTime, idleLimit, takeIdleIncome } from '../../adventure/rules/idle';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { setWallClock } from '../../engine/services/wallClock';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import { signIn, signInWaits } from '../../tasks/sign/rules';
import { checkActivity } from './activities';
import { advance } from './advance';
import { comeBack } from './comeBack';
import { GameMgr } from './GameMgr';
import { shiftLeft } from './shift';
import { tickWorld } from './worldClock';

const day = 86_400;
/**
 * Months count from 0, so this is noon of 14 May in local time.
 */
const noon = new Date(2026, 4, 14, 12).getTime();
const game = GameMgr.Instance;
/**
 * Copied before any test joins the game to the account, so that joinAccount(alone) can undo the
 * joining.
 */
const alone = { ...neighbours };
let device: Device;
let account: AccountModelComp;
let now = noon;

beforeEach(async () => {
  now = noon;
  // The clock has to be set before the device starts, or the account would begin at the real time
  // and not at noon.
  setWallClock(() => now);
  device = new Device();
  account = await device.start();
  joinAccount({ game, adventure: { ...alone.adventure, gainIdleTime } });
  runEverything();
});
afterEach(() => {
  joinAccount(alone);
  setWallClock();
});

/** Everything that time changes is under way. */
function runEverything(): void {
  const { map } = account;
  map.user.power = account.getMaxPower();
  map.user.unlimitFoodTime = 1000;
  Object.assign(map.saveLanke, { level: 3, canUseNum: 0, resumeTime: 100, lankeColdTime: 40 });
  Object.assign(map.adventureInfo, { upTime: 900, upStartTime: noon, freeDrawCd: 5000, autoCollectCds: 300 });
  map.adventureInfo.selfTerritory = [Object.assign(new TerritoryInfo(), { needTime: 700 })];
  map.saveSuperGift = [new SaveSuperGift(1001, 10, 800), new SaveSuperGift(1002, 10, 90_000)];
  comeBack(game);
  checkActivity(map);
}

// Touting gets a use back after 100 seconds, so 99, 100 and 101 fall just before, on and just
// after that moment. The longer spells run past the other timers set in runEverything.
test.each([1, 99, 100, 101, 800, 1700, 4000])(
  '%i seconds away leave the game as so many seconds of play',
  (seconds) => {
    const played = account.map;
    const closed = structuredClone(played);
    // The clock stands still at noon here, so no new day comes in between and the ticks alone make
    // the time.
    for (let second = 0; second < seconds; second++) tickWorld(game);
    advance(closed, seconds);
    // structuredClone drops the classes of the save, and the trip through JSON makes the played
    // one just as plain, so that only the values are compared.
    expect(closed).toEqual(JSON.parse(JSON.stringify(played)));
  },
);

// After a minute each timer is simply 60 lower, as 1000 seconds of food become 940. After a day
// the short ones stop at 0 and do not go below it, touting stands at 2 uses with nothing left to
// bring back, and idle time is held at 7200 seconds.
test.each([
  [
    'a minute',
    60,
    { pots: 1, upTime: 840, touting: [0, 40], food: 940, idle: 60, event: 9 * day - 60, days: 1 },
  ],
  ['a day', day, { pots: 2, upTime: 0, touting: [2, 0], food: 0, idle: 7200, event: 8 * day, days: 2 }],
  ['a year', 365 * day, { pots: 2, upTime: 0, touting: [2, 0], food: 0, idle: 7200, event: 0, days: 2 }],
])('gives what %s away brings, and gives it once', (_, seconds, expected) => {
  const { map } = account;
  map.user.beggarFinishNum = 3;
  now += seconds * 1000;
  // The second round comes at the same moment as the first and so must change nothing.
  for (let start = 0; start < 2; start++) {
    comeBack(game);
    const { adventureInfo, saveLanke, user, sevenDayTask } = map;
    expect({
      pots: adventureInfo.boxLevel,
      upTime: adventureInfo.upTime,
      touting: [saveLanke.canUseNum, saveLanke.resumeTime],
      food: user.unlimitFoodTime,
      idle: adventureInfo.idleTime,
      event: sevenDayTask.remainTime,
      days: sevenDayTask.unlockDayIndex,
    }).toEqual(expected);
  }
  // The beggar's count outlives a minute at noon, but a longer absence passes midnight, which
  // resets it.
  expect(map.user.beggarFinishNum).toBe(seconds < day ? 3 : 0);
});

test('the sleep of a computer, of which nobody tells the game, counts as time away', () => {
  now += 500_000;
  tickWorld(game);
  // The 500 seconds of sleep are made up for first, and the tick then takes its own second: 499
  // are left, and idle time gains 501.
  expect(account.usr.unlimitFoodTime).toBe(1000 - 500 - 1);
  expect(account.map.adventureInfo.idleTime).toBe(501);
});

test('takes no time away when the clock was set back', () => {
  now -= 3600_000;
  comeBack(game);
  expect(account.map.user.unlimitFoodTime).toBe(1000);
});

test.each([
  ['today', 0],
  ['by a clock that was ahead', 40],
])('opens the days of the first charge in an open game that was begun %s', (_, ahead) => {
  account.map.registTime = noon + ahead * day * 1000;
  const { payRecord } = account.map;
  const open: number[] = [];
  // Counted from noon: 11 hours later is still the first day, while 25, 49 and 73 are one o'clock
  // on the three days after. The number follows the date and stops at 3.
  for (const hours of [11, 25, 49, 73]) {
    now = noon + hours * 3_600_000;
    tickWorld(game);
    open.push(payRecord.firstChargeRewardNum);
  }
  expect(open).toEqual([1, 2, 3, 3]);
});

test('what was begun by a clock that ran ahead holds nothing up once it is right', () => {
  const { map } = account;
  const [territory] = map.adventureInfo.selfTerritory;
  now = noon + 9000 * day * 1000;
  tickWorld(game);
  // Everything here now begins some 9000 days in the future. Once the clock is right, a tick has
  // to bring these times back to the present; otherwise the shift and the sign-in would wait for
  // years.
  map.user.doubleFreeTime = map.saveKeeper.time = map.saveSign.signTime = territory.initTime = now;
  tickWorld(game);
  now = noon;
  tickWorld(game);
  expect([doubleIncomeLeft(map.user), territory.initTime, shiftLeft(map.saveKeeper).work]).toEqual([
    360_000,
    noon,
    ShopKeeperLevelConfigData.getDataById(1)!.workTimes,
  ]);
  now += day * 1000;
  expect(signInWaits(map.saveSign)).toBe(true);
});

/** Closes the game and plays it so many days after the first noon, by the device's clock. */
async function playOn(date: number): Promise<void> {
  // Saved while the old clock still holds, as a game that is closed knows nothing of the later
  // time. The account then starts without the game and is joined to it afterwards, in the same
  // order as before each test.
  smc.api.saveGame(account.map);
  now = noon + date * day * 1000;
  joinAccount(alone);
  account = await device.start();
  joinAccount({ game, adventure: { ...alone.adventure, gainIdleTime } });
  comeBack(game);
  checkActivity(account.map);
  tickWorld(game);
}
/**
 * In days, rounded to hundredths, so that the odd second of a tick does not show.
 */
const daysLeft = ({ remainTime }: { remainTime: number }) => Math.round((100 * remainTime) / day) / 100;

// The dates are days after the first noon, and the last number is how many days away the final
// start on day 3 should count. After a last visit on day 1 that is 2; with 2, 0.5, 0.6 it is 1,
// counted from the latest day seen.
test.each([
  ['behind', [-20_000, 1], 2],
  ['behind by a little', [2, 0.5, 0.6], 1],
  ['behind, and set back again', [-20_000, -20_000.5, -20_001, 1], 2],
  ['ahead, and later behind twice', [9000, 0, -20_000, -20_001, 1], 2],
  ['ahead', [9000, 1], 2],
  ['ahead for some days', [40, 41, 43, 1], 2],
])('a clock that was %s neither adds years nor ends what runs', async (_, dates, away) => {
  const { freeGift, payRecord, registTime } = account.map;
  freeGift.monthCardTime = noon;
  payRecord.monthCard = true;
  for (const date of dates) await playOn(date);
  account.usr.unlimitFoodTime = 5 * day;
  await playOn(3);
  const { map } = account;
  expect(map.registTime).toBe(registTime);
  // The one second is the tick at the end of playOn.
  expect(map.user.unlimitFoodTime).toBe((5 - away) * day - 1);
  // Three true days have passed since noon, whatever the clock said in between: the card has 27 of
  // its 30 days left and the event 6 of its 9.
  expect([monthCardDays(map), daysLeft(map.user.gamePassSave), daysLeft(map.sevenDayTask)]).toEqual([
    27, 11, 6,
  ]);
});

test.each([
  ['behind', -40],
  ['ahead', 40],
])('a month card bought while the clock was %s lasts thirty days', async (_, error) => {
  await playOn(error);
  now += 30_000;
  account.map.payRecord.monthCard = true;
  account.map.freeGift.monthCardTime = now;
  now += 1000;
  tickWorld(game);
  const left: number[] = [];
  for (const date of [5, 6, 34, 36]) {
    await playOn(date);
    left.push(monthCardDays(account.map));
  }
  // The start on day 5 is the first with a right clock, and the card counts its thirty days from
  // there: 29 are left on day 6, 1 on day 34 and none on day 36.
  expect(left).toEqual([30, 29, 1, 0]);
});

/** Starts the game so many hours after the first midnight; answers what waits there, and uses it up. */
async function visit(hours: number) {
  // playOn counts in days from noon, so hour 30, six in the morning of the next day, becomes (30 -
  // 12) / 24 = 0.75.
  await playOn((hours - 12) / 24);
  const { saveSign, user, adventureInfo } = account.map;
  const found = {
    sign: signInWaits(saveSign),
    cat: nextWaking(user),
    idle: Math.round(adventureInfo.idleTime / 36) / 100,
  };
  if (found.sign) signIn(saveSign);
  if (found.cat === 'free') wakeCat(user, found.cat);
  takeIdleIncome(adventureInfo);
  return found;
}

// The columns are the error of the clock, the hour of the visits around it and the first hour of
// the next morning. The wrong start may itself fall on the next day, as 12 + 21 = 33, and then the
// morning is put after it, at 34.
test.each([
  [2, 12, 30],
  [14, 12, 30],
  [21, 12, 34],
  [30, 12, 43],
  [960, 12, 30],
  [2, 23, 30],
  [-2, 12, 30],
  [-14, 12, 30],
  [-30, 12, 30],
  [-2, 1, 30],
])(
  'a clock wrong by %i hours for one start takes nothing of the days after',
  async (error, hour, morning) => {
    await visit(hour);
    await visit(hour + error);
    await visit(hour + 0.1);
    await visit(23.5);
    const limit = idleLimit(account.map.adventureInfo) / 3600;
    // The last visit of the day, at 23.5, emptied the idle income, so a morning at 30 finds 6.5
    // hours or the limit, if that is lower. An hour later the daily things are used up, and a day
    // after that they are back.
    expect([await visit(morning), await visit(morning + 1), await visit(morning + 25)]).toEqual([
      { sign: true, cat: 'free', idle: Math.min(limit, morning - 23.5) },
      { sign: false, cat: 'advert', idle: 1 },
      { sign: true, cat: 'free', idle: limit },
    ]);
  },
);

test('the month card pays once a day, for as long as it runs', () => {
  const { map } = account;
  map.payRecord.monthCard = true;
  map.freeGift.monthCardTime = noon;
  let paid = 0;
  // Steps of half a day land on noons and midnights. The last payment comes at step 59, the
  // midnight that begins day 30, half a day before the card ends.
  for (let half = 0; half < 80; half++) {
    now = noon + (half / 2) * day * 1000;
    tickWorld(game);
    for (let tap = 0; tap < 2; tap++) if (claimCardDay(map)) paid++;
  }
  // It runs for thirty times 24 hours: from one noon to another.
  expect(paid).toBe(31);
});

test('activities of a game that was begun while the clock was ahead end in their time', async () => {
  now += 40 * day * 1000;
  account.map.registTime = account.map.offlineTime = now;
  for (const run of [account.map.sevenDayTask, account.usr.gamePassSave]) run.startTime = 0;
  await playOn(40);
  const left: number[] = [];
  for (const date of [0, 5, 10, 42]) {
    await playOn(date);
    left.push(daysLeft(account.map.sevenDayTask));
  }
  // With the clock right again the event has its full nine days, and 4 of them on day 5. Day 42
  // lies past the false beginning and must not bring it back.
  expect(left).toEqual([9, 4, 0, 0]);
});

test('brings power back up to its limit, a point every two minutes', () => {
  account.power = account.getMaxPower() - 2;
  const times: number[] = [];
  services.message.on(GameEvent.RefreshPowerTime, (_, left) => void times.push(left));
  for (let second = 0; second < 300; second++) tickWorld(game);
  expect(account.power).toBe(account.getMaxPower());
  // Two points take 240 ticks, each with one event; the other 60 find the power full and stay
  // silent.
  expect(times).toHaveLength(240);
  expect(times.slice(117, 122)).toEqual([2, 1, 120, 119, 118]);
});

test('doubles the income of the street for the six minutes of the lucky cat', () => {
  account.usr.doubleFreeTime = noon;
  const mult = [0, 359_000, 360_000].map((passed) => {
    now = noon + passed;
    tickWorld(game);
    return game.shopBenefitMult;
  });
  // The six minutes are over at 360,000 milliseconds exactly, not one tick later.
  expect(mult).toEqual([2, 2, 1]);
});

test('begins the next day at midnight, once', () => {
  account.usr.beggarFinishNum = 3;
  now = new Date(2026, 4, 14, 23, 59, 59).getTime();
  tickWorld(game);
  expect(account.usr.beggarFinishNum).toBe(3);
  now += 1000;
  tickWorld(game);
  expect(account.usr.beggarFinishNum).toBe(0);
  account.usr.beggarFinishNum = 1;
  // One second into the new day the count of 1 must stay, since the first tick after midnight has
  // already moved startGameTime on.
  now += 1000;
  tickWorld(game);
  expect(account.usr.beggarFinishNum).toBe(1);
});

test('lets shopkeepers work, rest and go by the clock', () => {
  const { saveKeeper } = account.map;
  saveKeeper.time = now;
  game.isKeeperWorking = true;
  // followShift fills the list only when work begins, and here the keepers are set to work by
  // hand.
  account.refreshSkillList();
  expect(game.skillList).not.toEqual([]);
  const after = (seconds: number) => {
    now = saveKeeper.time + seconds * 1000;
    tickWorld(game);
    return [game.isKeeperWorking, game.isKeeperResting, game.skillList.length > 0];
  };
  // The first level works for 600 seconds and rests for 400.
  expect(after(599)).toEqual([true, false, true]);
  expect(after(600)).toEqual([false, true, false]);
  expect(after(1000)).toEqual([false, false, false]);
});
