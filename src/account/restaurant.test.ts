/*
 * Checks the running of the restaurant through the account: dish prices, speeds, cooking,
 * restocking, market results, the heart box and decoration styles. Each test gets a new game in
 * which recipe 1001 has fixed numbers, changes a few saved values or sends shopkeepers to work
 * through joinAccount, and compares the results with figures worked out by hand. The neighbours
 * and the source of chance are put back after each test.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { FoodLevel, MarketLevel } from '../core/enums/CommonEnum';
import { GameEvent } from '../core/GameEvent';
import { setRandomSource } from '../engine/services/random';
import { JsonUtil } from '../tables/JsonUtil';
import { byId } from '../tables/lists';
import type { AccountModelComp } from './AccountModelComp';
import { joinAccount, neighbours } from './neighbours';
import { RestockFoodInfo } from './save/restaurant';
import { Device } from './testing/device';

const alone = { ...neighbours };
let device: Device;
let account: AccountModelComp;
beforeEach(async () => {
  device = new Device();
  // Prices and times are balanced now and then.
  Object.assign(JsonUtil.get('Ware')![1001], { price: '20|4', madeTimes: 6, makeConsume: '2|1,4|1' });
  account = await device.start();
});
afterEach(() => {
  joinAccount(alone);
  setRandomSource();
});

/** Shopkeepers with these skills are at work. */
const work = (...skillList: number[]) =>
  joinAccount({ game: { ...alone.game, isKeeperWorking: true, skillList } });

/**
 * Looks in the present account at each call, so it follows the new one that beforeEach makes.
 */
const facility = (id: number) => byId(account.map.facilites, id)!;
const stock = (id: number) => byId(account.map.foods, id)!;

describe('A dish costs more', () => {
  // Recipe 1001 costs 20 and 4 a level. Level 1 of a stall, of the decoration and of the carpet: 0.5, 0.25 and 0.25
  // percent; the first chef 2, the good reviews 25 and the recipe collection 3 percent.
  test.each<[string, () => void, number]>([
    ['from the start: 24 x 1.28, and 3 percent', () => {}, 30],
    ['with the recipe level: 60 x 1.28', () => (account.getSaveMenuInfoById(1001)!.level = 10), 78],
    ['with the stall level: 24 x 2.275', () => (facility(1).level = 200), 55],
    ['with the shop level: 24 x 1.68', () => (account.usr.shopLevel = 7), 41],
    ["with the chef's stars: 24 x 1.34", () => (account.map.chefs[0].skins[0].startLevel = 4), 32],
    ['but less with bad reviews: 24 x 0.83', () => account.addEvaluate(1, 220001, false, 1001), 19],
  ])('%s', (_, change, price) => {
    change();
    // The price is rounded down twice, before and after the 3 percent: 60 x 1.28 = 76.8 becomes
    // 76, and 76 x 1.03 = 78.28 becomes 78. Rounding once at the end would give 79.
    expect(account.GetMenuPrice(1001, 1, FoodLevel.Good)).toBe(price);
  });

  test('the better it came out', () => {
    expect([1, 2, 3, 4].map((level) => account.GetMenuPrice(1001, 1, level))).toEqual([18, 30, 37, 94]);
  });
});

test('stars, collections, treasures, shopkeepers and the lantern speed the street up', () => {
  // A function, as the values are read before and after the changes. Dividing the fixed 6 seconds
  // by the cooking time gives the speed as a factor, 1.005 for a stall of level 1.
  const speeds = () => [
    6 / account.GetCookingTime(1001, 1),
    account.guesetInterval,
    account.cutFoodSpeed,
    account.washSpeed,
    account.transportSpeed,
    account.savePlateNum,
    account.dirtyPoolNum,
  ];
  expect(speeds().map((speed) => Number(speed.toFixed(3)))).toEqual([1.005, 10, 12, 10, 90.45, 2, 1]);

  for (const id of [1, 7, 8, 9, 10]) Object.assign(facility(id), { level: 100, starLv: 3 });
  account.map.payRecord.isDenglongGet = true;
  account.cutfoodTimeReduce = 1500;
  joinAccount({ game: { ...alone.game, gameSpeed: 2, skillList: [4] } });
  // The times noted below are those before the doubled game speed: 60 / 17 / 2 = 1.765, 8.04 / 2 /
  // 2 = 2.01 and 7.03 x 0.65 / 2 = 2.285.
  expect(speeds().map((speed) => Number(speed.toFixed(3)))).toEqual([
    // (1 + 1.8 + 0.005 + 0.25) x 2
    6.11,
    // 6 + 6 + 5 guests a minute
    1.765,
    // 8.04 s, half of the time saved
    2.01,
    // 7.03 s less 35 percent
    2.285,
    // 90 x (1 + 0.5 + 2.4) x 2
    702, 11, 13,
  ]);
});

describe('Cooking', () => {
  // Recipe 1001 takes one of the foods 2 (price 4) and 4.
  beforeEach(() => {
    account.shortFoodMetarialList.length = 0;
    // Enough for one dish, so the second try runs short of food 4.
    stock(4).num = 1;
  });

  test('takes the materials, or names one that is short and takes nothing', () => {
    expect(account.judgeIsMaterialEnoughAndConsume(1001)).toBe(0);
    expect([stock(2).num, stock(4).num]).toEqual([14, 0]);
    expect(account.judgeIsMaterialEnoughAndConsume(1001)).toBe(4);
    // Food 2 was there but stays at 14: nothing is taken until every material is found.
    expect([stock(2).num, account.shortFoodMetarialList]).toEqual([14, [4]]);
    expect(device.events).toContain(GameEvent.RefreshFoodPoorTips);

    // While this time runs, the dish is cooked although food 4 is still missing.
    account.usr.unlimitFoodTime = 5;
    expect(account.judgeIsMaterialEnoughAndConsume(1001)).toBe(0);
    expect(stock(2).num).toBe(14);
  });

  test('a shopkeeper may buy the materials for the pan, or make them needless', () => {
    account.copper = 100;
    work(1);
    expect(account.judgeIsMaterialEnoughAndConsume(1001)).toBe(0);
    expect(stock(2).num).toBe(15);
    expect(account.copper).toBeLessThan(100);

    // Without copper nothing can be bought, so an untouched stock must come from the other skill.
    // Its chance succeeds at 0.2 and fails at 0.9, where the materials are used as usual.
    account.copper = 0;
    work(8);
    setRandomSource(() => 0.2);
    expect(account.judgeIsMaterialEnoughAndConsume(1001)).toBe(0);
    expect(stock(2).num).toBe(15);
    setRandomSource(() => 0.9);
    account.judgeIsMaterialEnoughAndConsume(1001);
    expect(stock(2).num).toBe(14);
  });
});

test('restock offers start with what is short', () => {
  // Replaces whatever the list holds, in place, with food 5 alone.
  account.shortFoodMetarialList.splice(0, 99, 5);
  byId(account.map.menus, 1003)!.isUnlock = false;
  account.RefreshRestockData();
  const offers = account.GetRestockData();
  expect(offers).toHaveLength(6);
  expect(offers.slice(0, 2).map(({ id }) => id)).toEqual([5, 5]);
  expect(offers.every(({ num }) => [6, 8, 10].includes(num))).toBe(true);
  expect(neighbours.game.marketColdTime).toBe(90);
});

test('a working shopkeeper buys what has run out, if room and copper allow it', () => {
  const offer = (id: number, num: number) => new RestockFoodInfo(id, num);
  account.map.restockFoodList = [offer(1, 6), offer(2, 6), offer(3, 10)];
  // Enough for the six of food 1, which cost 30 together, with 1 left over.
  account.copper = 31;
  account.judgeAutoGetMetarial();
  expect(account.copper).toBe(31);
  // 55 of 60 places are taken.
  work();
  // Six more would make 61, one too many for the icebox, so nothing is bought until it grows.
  account.judgeAutoGetMetarial();
  expect(stock(1).num).toBe(0);
  account.usr.iceboxUpNum = 15;
  account.judgeAutoGetMetarial();
  // Food 2 is passed over because 15 are in stock. Food 3 has run out, but the 1 copper left can't
  // pay for it.
  expect([stock(1).num, stock(2).num, stock(3).num, account.copper]).toEqual([6, 15, 0, 1]);
  expect(account.map.restockFoodList.map(({ isConsume }) => isConsume)).toEqual([true, false, false]);
});

test('a market keeps its best results', () => {
  account.RefreshMarketInfo(1, 9, MarketLevel.High, 90);
  account.RefreshMarketInfo(1, 4, MarketLevel.Normal, 100);
  // A result without a discount must not wipe out the one that was kept.
  account.RefreshMarketInfo(1, 4, MarketLevel.Normal);
  expect(account.map.markets[0]).toMatchObject({ maxScore: 9, marketLevel: 2, discount: 90 });
});

test('the heart box takes no more than it holds', () => {
  const room = 20;
  account.heartNum = 5;
  account.heartNum = 9999;
  // The exact size is left open; the box must hold at least 20 and must cut 9999 down.
  expect(account.heartNum).toBeGreaterThanOrEqual(room);
  expect(account.heartNum).toBeLessThan(9999);
});

test('a decoration style opens when all open facilities have its stars', () => {
  const open = account.map.facilites.filter(({ id, state }) => state && id < 12);
  // All but the first get their star, so one facility still holds the style back.
  for (const { id } of open.slice(1)) account.StallUpgradeStar(id);
  expect(account.map.saveDecorate).toEqual({ unlockList: [1], nowId: 1 });
  account.StallUpgradeStar(open[0].id);
  expect(account.map.saveDecorate).toEqual({ unlockList: [1, 2], nowId: 2 });
});
