/*
 * Runs the territory rules, and some of the arena, against a fresh account on a test device. Slots
 * are made from fixed reward rows at fixed places, so race times can be worked out by hand, and
 * tests set needTime themselves where a race has to be nearly or fully over. Chance is seeded
 * unless a test picks one end of it, and delayed looter checks are brought on by stepping the
 * tree.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { AccountModelComp } from '../../account/AccountModelComp';
import { joinAccount } from '../../account/neighbours';
import { ServantInfo, TerritoryInfo } from '../../account/save/territory';
import { Device } from '../../account/testing/device';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { tree } from '../../engine/scene/SceneTree';
import { seededChance, setRandomSource } from '../../engine/services/random';
import { setWallClock } from '../../engine/services/wallClock';
import { returnToFront } from '../../restaurant/game/comeBack';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { AdventureMgr } from '../rules/AdventureMgr';
import { checkLoot, startCheckTrigger, startRobotCheckTrigger } from './looting';
import { expectedTime, looterEnd, startRace } from './race';
import { findFirstRewards, refreshRewards, rerollSlots, searchAgain } from './refresh';
import { hireServant, nextServant, sendServants, territoryCallBack } from './servants';
import { settleRaces } from './settlement';

let device: Device;
let account: AccountModelComp;
const rules = AdventureMgr.Instance;
const info = () => account.map.adventureInfo;
/**
 * The two ends of chance: a draw of 0.999 keeps looters away, and a draw of 0 brings them.
 */
const never = () => 0.999;
const always = () => 0;

beforeEach(async () => {
  device = new Device();
  account = await device.start();
  services.language.getLangByID = (key) => key;
  setRandomSource(seededChance(3));
  info().servants = [1, 2, 3].map((id) => new ServantInfo(id));
});

/** An own slot of this reward that lies at a given place. */
function slotOf(id: number, dis: number, isSelf = true): TerritoryInfo {
  return Object.assign(new TerritoryInfo(id, isSelf), { dis, baseDis: dis });
}
function opponent(...ids: number[]) {
  const robot = rules.getRandomRobot();
  robot.territoryInfos = ids.map((id) => slotOf(id, 300, false));
  return robot;
}
const rewards = () => device.opened.filter(({ screen }) => screen === UIID.CommonRewardGetView);

describe('a race', () => {
  test('lasts as long as the stronger side needs, and looters turn it from where the reward is', () => {
    const near = slotOf(1, 300);
    sendServants(near, 1, null);
    expect(near).toMatchObject({ needTime: 15, isSelfWin: true, realEffect: 100, owner: [1] });
    expect(info().territoryPower).toBe(99);

    const far = slotOf(11, 310);
    sendServants(far, 1, null);
    expect(far.needTime).toBe(139);
    // With 10 seconds left at a pull of 100 and a distanceValue of 45, the reward is at 10 × 100 /
    // 45 = 22.2. Two looters pull 2 × 100 × 1.05 = 210 against 100, so they lead by 110 and need
    // (520 − 22.2) × 45 / 110 = 203.6 seconds, cut to 203.
    far.needTime = 10;
    far.looter = [1, 1];
    startRace(far);
    expect(far).toMatchObject({ needTime: 203, isSelfWin: false, realEffect: 110 });
  });

  test('takes as long as the player was told', () => {
    const slot = slotOf(11, 310);
    // The first forecast starts from rest: 310 × 45 / 200 = 69.75, cut to 69. The second shortens
    // the running race by 2 / 3 to 46, while startRace works from the reward's place; rounding can
    // part the two by a second, hence the tolerance below.
    const told = [2, 3].map((servants, i) => {
      const time = expectedTime(slot, servants);
      sendServants(slot, i ? 1 : 2, null);
      return [time, slot.needTime];
    });
    expect(told.map(([time, real]) => Math.abs(time - real) <= 1)).toEqual([true, true]);
    expect(told[0][0]).toBeGreaterThan(told[1][0]);
  });

  test('needs less time after a recall, and servants who left are not paid', () => {
    const slot = slotOf(11, 310);
    sendServants(slot, 1, null);
    // At a pull of 100 this puts the reward at 100 × 100 / 45 = 222.2, which the recall must store
    // before it ends the race.
    slot.needTime = 100;
    territoryCallBack(slot);
    expect(slot.dis).toBeCloseTo(222.2, 1);
    expect(slot).toMatchObject({ needTime: -1, owner: [] });
    expect(info().servants.some(({ isWork }) => isWork)).toBe(false);

    // Three servants outpull the looters, so the race stays theirs until the recall; then
    // startRace counts no servants and the looters win.
    sendServants(slot, 3, null);
    setRandomSource(always);
    expect(checkLoot(slot)).toBe(true);
    expect(slot.isSelfWin).toBe(true);
    territoryCallBack(slot);
    expect(slot.isSelfWin).toBe(false);
    expect(slot.needTime).toBeGreaterThan(0);
  });

  test('is settled once, however many meet it, and pays only those who won', () => {
    const [won, lost, runs] = [slotOf(3, 300), slotOf(1, 300), slotOf(1, 300)];
    for (const slot of [won, lost, runs]) sendServants(slot, 1, null);
    Object.assign(won, { needTime: 0 });
    Object.assign(lost, { needTime: 0, isSelfWin: false, looter: [1, 1], robotInfo: { id: 7, chefId: 1 } });
    // The second round finds the settled slots marked isNull and must neither pay nor record
    // again; the third slot still runs and is passed over.
    for (let i = 0; i < 2; i++) settleRaces([won, lost, runs]);

    expect(rewards().map(({ argument }) => argument)).toEqual([
      { reward: [expect.objectContaining({ type: 5, rewardNum: 1 })] },
    ]);
    // Lost races are settled before won ones, though the won slot was handed over first.
    expect(info().recordInfos.map(({ isSelf, robot }) => [isSelf, robot?.baseInfo.id])).toEqual([
      [false, 7],
      [true, undefined],
    ]);
    expect(info().servants.map(({ isWork }) => isWork)).toEqual([false, false, true]);
    for (let i = 0; i < 12; i++) rules.addTerritoryRecord(won);
    expect(info().recordInfos).toHaveLength(10);
  });

  test('that is over pays before new rewards come in its place', () => {
    const [over, runs] = [slotOf(3, 300), slotOf(3, 300)];
    info().selfTerritory = [over, runs, slotOf(1, 300), slotOf(1, 300)];
    sendServants(over, 1, null);
    sendServants(runs, 1, null);
    over.needTime = 0;
    // The finished race must be paid before its slot is replaced, or its reward would be lost and
    // its servant would stay at work. The great reward then goes to slot 0, the first without a
    // race, while the running slot 1 is kept as the same object.
    rerollSlots(true);
    expect(rewards()).toHaveLength(1);
    expect(info().servants[0].isWork).toBe(false);
    expect(info().selfTerritory[1]).toBe(runs);
    expect(info().selfTerritory.map(({ onlySelfGet }) => onlySelfGet)).toEqual([true, false, false, false]);
    expect(info().selfTerritory[0].id).toBeGreaterThan(10);
  });
});

test('an opponent is under attack once, and for as long as servants stand on any of his slots', () => {
  const robot = opponent(1, 1);
  for (const slot of robot.territoryInfos) sendServants(slot, 1, robot);
  expect(info().beLootRobots).toEqual([robot]);
  // The second slot still has a servant, so the robot stays listed; leaveOpponent drops him when
  // that race is settled too.
  territoryCallBack(robot.territoryInfos[0]);
  expect(info().beLootRobots).toEqual([robot]);
  robot.territoryInfos[1].needTime = 0;
  settleRaces(robot.territoryInfos);
  expect(info().beLootRobots).toEqual([]);
});

describe('looters', () => {
  test('come to an own slot at its moment, once, also to one that is idle', () => {
    setRandomSource(always);
    const slot = slotOf(1, 300);
    for (let i = 0; i < 2; i++) startCheckTrigger(slot);
    // With a draw of 0 the check falls 600 seconds after the start, so at 599 nobody has come yet.
    tree.step(599);
    expect(slot.looter).toEqual([]);
    tree.step(1);
    expect(slot).toMatchObject({ looter: [1], needTime: 9, isSelfWin: false, isCheckTrigger: true });
    expect(device.events.filter((event) => event === 'TerritoryLoot')).toHaveLength(1);
  });

  test('miss the moment that passed while the game was closed, and stay away by chance', () => {
    const late = slotOf(1, 300);
    late.initTime -= 3_600_000;
    startCheckTrigger(late);
    expect(late.isCheckTrigger).toBe(true);
    setRandomSource(never);
    const lucky = slotOf(16, 300);
    expect(checkLoot(lucky)).toBe(false);
    expect(lucky.looter).toEqual([]);
  });

  test('miss the moment that passed while the game was in the background', () => {
    setRandomSource(always);
    joinAccount({ adventure: rules });
    const robot = opponent(11);
    const [own, foreign] = [slotOf(11, 310), robot.territoryInfos[0]];
    info().selfTerritory = [own];
    sendServants(own, 1, null);
    sendServants(foreign, 1, robot);
    GameMgr.Instance.starLootCheck();
    const back = Date.now() + 3_600_000;
    setWallClock(() => back);
    returnToFront(GameMgr.Instance);
    // Goes past the 600 seconds at which a draw of 0 brings looters to an own slot, so a check
    // left armed would show.
    tree.step(700);
    // Set back before the expectations, since a failing one throws and would leave the moved clock
    // in place.
    setWallClock();
    for (const slot of [own, foreign])
      expect(slot).toMatchObject({ looter: [], needTime: 0, isSelfWin: true });
  });

  test('come to an opponent after a share of the race, but not once the servants have left', () => {
    setRandomSource(always);
    const robot = opponent(11, 11);
    const [first, second] = robot.territoryInfos;
    sendServants(first, 1, robot);
    sendServants(second, 1, robot);
    // The recall comes before the looters' moment and disarms the check that sendServants armed
    // for this slot.
    territoryCallBack(second);
    // Three percent of 135 seconds.
    tree.step(4.1);
    expect(first.looter).toEqual([1, 1]);
    expect(second.looter).toEqual([]);
    const { needTime } = first;
    startRobotCheckTrigger(first);
    tree.step(200);
    expect(first.needTime).toBe(needTime);
  });
});

// A limit belongs to the better band: 90 still gives 100 percent, 89 gives 90. Stamina below zero
// falls into the worst band, as 0 does. The last number is 4 minus the band's index, so the best
// band reads power4.
test.each([
  [100, 100, 4],
  [90, 100, 4],
  [89, 90, 3],
  [40, 75, 2],
  [0, 50, 1],
  [-3, 50, 1],
])('a stamina of %i makes servants pull with %i percent', (power, effect, word) => {
  expect(rules.getTerritoryEffect(power)).toBe(effect);
  expect(rules.getTerritoryEffectDesc(power)).toBe(`adventure.power${word}`);
});

test('the arena ranks the player under all opponents of the tier, the same each time', () => {
  account.robots = rules.initRobots();
  expect(account.robots.robots).toHaveLength(49);
  expect(account.robots.robots[0].euqip4).toBeNull();
  rules.rankList = [];
  const ranks = rules.getCurRankData();
  expect(ranks).toHaveLength(50);
  expect(ranks[0].grade).toBe(1197);
  expect(ranks[49]).toEqual({ robotId: 0, isSelf: true, grade: 1000 });
  expect(rules.getCurRankData()).toBe(ranks);
  // This is 300 + 2 × 110, as the reward's distance is 110; the slot's own place plays no part.
  expect(looterEnd(slotOf(11, 0))).toBe(520);
});

test('a servant is hired for the price of the table, or stays away', () => {
  info().servants = [];
  const { price } = nextServant(account)!;
  account.silver = price - 1;
  expect([hireServant(account), account.silver]).toEqual([false, price - 1]);
  account.silver = price;
  expect([hireServant(account), account.silver, info().servants.length]).toEqual([true, 0, 1]);
});

test('rewards and opponents change for nothing as often as a day allows', () => {
  findFirstRewards();
  Object.assign(info(), { rewardRefreshCount: 2, territorySearchCount: 1 });
  const { selfTerritory: first } = info();
  expect([refreshRewards(), refreshRewards(), refreshRewards()]).toEqual([true, true, false]);
  expect(info().selfTerritory).toHaveLength(first.length);
  // A search assigns a new array, so comparing references shows whether one took place: the free
  // one does, the next is refused at a count of 0, and the paid one goes through without touching
  // the count.
  const found = [false, false, true].map((isPaid) => {
    const before = info().robots;
    searchAgain(isPaid);
    return info().robots !== before;
  });
  expect([found, info().territorySearchCount]).toEqual([[true, false, true], 0]);
});
