/*
 * Checks the rules for selling levels and stars on an account alone, with no screen in play. Each
 * test puts the first facility into a state, calls the rules with id 1 and then looks at the
 * copper and the record. beforeEach starts a new device and account, so no test sees what another
 * has bought.
 */
import { beforeEach, expect, test } from 'vitest';
import type { AccountModelComp } from '../../account/AccountModelComp';
import { type SaveFacilites, StateEnum } from '../../account/save/restaurant';
import { Device } from '../../account/testing/device';
import { UIID } from '../../core/UIID';
import { buyLevel, raiseStar, stepsOf } from './rules';

let device: Device;
let account: AccountModelComp;
let stall: SaveFacilites;
beforeEach(async () => {
  device = new Device();
  account = await device.start();
  stall = account.map.facilites[0];
});

const at = (level: number, starLv: number, shopLevel: number) => {
  Object.assign(stall, { level, starLv });
  account.usr.shopLevel = shopLevel;
};

// In the last row level 69 becomes 70, twenty past the star at 50; at 10 levels a step this
// completes the second step.
test.each([
  { level: 1, price: 8, paid: 0 },
  { level: 9, price: 17, paid: 1 },
  { level: 69, star: 1, shop: 2, price: 449, paid: 2 },
])('level $level is left for $price copper, and a step that it completes pays $paid', (sale) => {
  at(sale.level, sale.star ?? 0, sale.shop ?? 1);
  account.copper = sale.price - 1;
  expect(buyLevel(account, 1)).toBeNull();
  expect(device.opened.at(-1)).toEqual({ screen: UIID.AddMoneyView, argument: 1 });
  account.copper = sale.price;
  expect([buyLevel(account, 1), account.copper, stall.level]).toEqual([sale.paid, 0, sale.level + 1]);
});

test('no level is sold beyond what the shop allows, nor where a star is due', () => {
  account.copper = 1e12;
  // In turn: above the cap of shop level 2, at the threshold of the first star, and with the last
  // star reached. Copper is plentiful, so the refusal comes from nextRaise.
  for (const [level, star, shop] of [
    [71, 1, 2],
    [50, 0, 2],
    [200, 3, 7],
  ]) {
    at(level, star, shop);
    expect(buyLevel(account, 1)).toBeNull();
  }
  expect(account.copper).toBe(1e12);
});

test('a star is sold when it is due, begins its steps anew, and comes once', () => {
  at(100, 1, 7);
  account.copper = 39_999;
  expect([raiseStar(account, 1, false), stall.starLv]).toEqual([false, 1]);
  account.copper = 50_000;
  // The second call finds no star due and answers true without paying, so 40,000 is taken once.
  for (let tap = 0; tap < 2; tap++) expect(raiseStar(account, 1, false)).toBe(true);
  expect([account.copper, stall.starLv, stall.level]).toEqual([10_000, 2, 101]);
  // Level 101 is one past the star at 100, and steps are now 20 levels long: 1 / 20 = 0.05.
  expect(stepsOf(stall)).toEqual({ complete: 0, share: 0.05 });
});

test('the last level is noted as such', () => {
  at(199, 2, 7);
  account.copper = 1e12;
  buyLevel(account, 1);
  expect(stall.state).toBe(StateEnum.MaxLevel);
});
