/*
 * Checks that randomWeight picks the discounts of the GameShop table in proportion to their
 * weights, using evenly spaced chances in place of random ones.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { setRandomSource } from '../engine/services/random';
import { GameShopConfigData } from '../tables/GameShopConfigData';
import { loadTables } from '../tables/testing';
import { randomWeight } from './randomWeight';

beforeAll(() => loadTables('GameShop'));
afterEach(() => setRandomSource());

/** How often each discount of an offer comes, over an even spread of chance. */
function discounts(offerId: number, draws: number): number[] {
  const { discountList } = GameShopConfigData.getDataById(offerId)!;
  const counts = discountList.map(() => 0);
  for (let i = 0; i < draws; i++) {
    setRandomSource(() => (i + 0.5) / draws);
    counts[randomWeight(discountList)]++;
  }
  return counts;
}

test("the black market's discounts come as often as they are meant to", () => {
  // Five draws are 0.1, 0.3, 0.5, 0.7 and 0.9, so a count of 2 means two chances in five.
  expect(discounts(1, 5)).toEqual([1, 1, 2, 1]);
  expect(discounts(101, 7)).toEqual([2, 1, 2, 2]);
});
