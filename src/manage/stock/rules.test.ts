/*
 * Checks the price of a bill for three crews and what adverts add, on an account started anew
 * before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import type { AccountModelComp } from '../../account/AccountModelComp';
import { RestockFoodInfo } from '../../account/save/restaurant';
import { Device } from '../../account/testing/device';
import { Bill } from './Bill';
import { cookWithoutFood, endlessFoodLeft } from './endlessFood';

let account: AccountModelComp;
beforeEach(async () => {
  account = await new Device().start();
});

// 40 at 5 is 200, and the discount of 95 leaves 190. A keeper of level 1 takes off a further 1 %
// (188.1), one of level 5 takes off 3.4 % (183.54); at shop level 1 the keeper's level changes
// nothing.
test.each([
  { crew: 'before there is a crew', shopLevel: 1, level: 5, price: 190 },
  { crew: 'with a new crew', shopLevel: 7, level: 1, price: 188.1 },
  { crew: 'with a better crew', shopLevel: 7, level: 5, price: 183.54 },
])('a bill $crew comes to $price copper', ({ shopLevel, level, price }) => {
  Object.assign(account.usr, { shopLevel, mainTaskId: shopLevel === 1 ? 1 : 162, iceboxContentNum: 1000 });
  account.map.markets[0].discount = 95;
  account.map.saveKeeper.level = level;
  const bill = new Bill(account);
  // 40 at 5 copper.
  expect(bill.add(new RestockFoodInfo(6, 40))).toBe(true);
  // The percentages leave fractions that floating point can't hold exactly, so the price is
  // compared closely, not for equality.
  expect(bill.price).toBeCloseTo(price, 6);
});

test('each advert lets the kitchen cook without materials for five minutes more', () => {
  for (let advert = 0; advert < 2; advert++) cookWithoutFood(account.usr);
  // Two adverts of 5 minutes add 2 × 300 seconds, and 10 - 2 uses remain.
  expect([account.usr.unlimitFoodTime, endlessFoodLeft(account.usr)]).toEqual([600, 8]);
});
