/*
 * Covers the ways in which a reward gets its rarity: by amount, from the chef table, from a number
 * in the reward, or from the row of its type.
 */
import { beforeAll, expect, test } from 'vitest';
import { DropType } from '../core/enums/DropType';
import { RewardRankConfigData } from './RewardRankConfigData';
import { loadTables } from './testing';

beforeAll(() => loadTables('RewardRank', 'Chef'));

// Copper must exceed a threshold, not just reach it: 200 stays at 1, 201 gets 2. Gear halves its
// number and rounds a half up: 3 gives 2, 7 gives 4.
test.each([
  ['a little copper', DropType.copper, 0, 200, 1],
  ['more copper', DropType.copper, 0, 201, 2],
  ['a heap of copper', DropType.copper, 0, 5000, 3],
  ['a mountain of copper', DropType.copper, 0, 5001, 4],
  ['shards of a chef skin', DropType.chefShard, 103, 5, 4],
  ['a chef skin that no table knows', DropType.chefSkin, 9, 1, 1],
  ['a certain piece of gear', DropType.assignedEquip, 101, 3, 2],
  ['random gear for a slot', DropType.randomEquipByType, 7, 2, 4],
  ['a treasure, whose rarity stands elsewhere', DropType.treasure, 1401, 1, 1],
  ['silver', DropType.silver, 0, 9999, 2],
])('the rarity of %s', (_, type, rewardId, rewardNum, rarity) => {
  expect(RewardRankConfigData.getRankByReward({ type, rewardId, rewardNum, isDeal: true })).toBe(rarity);
});
