/*
 * Checks how milestones get their price from the store's list, from the Gift table or from
 * neither, and how their rewards are read.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { ActivityRewardConfigData } from './ActivityRewardConfigData';
import { loadTables } from './testing';

beforeAll(() => loadTables('ActivityReward', 'Gift'));
// The list is static and shared, so it must be emptied again between tests.
afterEach(() => {
  ActivityRewardConfigData.products = () => [];
});

const limit = (id: number) => ActivityRewardConfigData.getDataById(id)!.getRealLimitNum();

test('a top-up milestone follows the price that the store asks', () => {
  // Milestone 4 belongs to product 1400 + 4 - 1 = 1403.
  ActivityRewardConfigData.products = () => [{ id: '1403', price: '69.00' }];
  expect([limit(1), limit(4)]).toEqual([0, 69]);
});

test('a product that the store leaves out keeps its table price, and no milestone becomes free by mistake', () => {
  // These are products 1401, 1406 and 1407; the last has no price in either place.
  expect([limit(2), limit(7), limit(8)]).toEqual([1.29, 92.99, Number.POSITIVE_INFINITY]);
});

test('a milestone lists all its rewards, to be granted', () => {
  expect(ActivityRewardConfigData.getDataById(6)!.rewards).toEqual([
    { type: 14, rewardId: 7, rewardNum: 1, isDeal: true },
    { type: 2, rewardId: 0, rewardNum: 688, isDeal: true },
  ]);
});
