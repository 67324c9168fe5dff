/*
 * Checks on the table files from disk that four accessor classes turn their text columns into
 * numbers, lists and rewards. The tables are put in place before the first look-up, since
 * getDataById finds nothing in a table that is not loaded.
 */
import { beforeAll, expect, test } from 'vitest';
import { GameShopConfigData } from './GameShopConfigData';
import { GiftConfigData } from './GiftConfigData';
import { TerritoryRewardConfigData } from './TerritoryRewardConfigData';
import { TerritoryRoleConfigData } from './TerritoryRoleConfigData';
import { loadTables } from './testing';

beforeAll(() => loadTables('GameShop', 'Gift', 'TerritoryReward', 'TerritoryRole'));

test('list columns come out as numbers', () => {
  expect(GameShopConfigData.getDataById(1)).toMatchObject({
    ranknumberList: [2, 4, 6, 8],
    discountList: [0.5, 1, 1.5, 2],
    perList: [0.5, 0.6, 0.7, 0.8],
  });
  expect(GiftConfigData.getDataById(301)!.rewardList).toEqual([13, 103, 1]);
  expect(TerritoryRewardConfigData.getDataById(16)).toMatchObject({
    timeLimitArray1: [1, 2],
    roleLimitArray1: [3, 5],
    reward: { type: 28, rewardId: 0, rewardNum: 3 },
  });
  // Both values come from the one typeValue text: its first number is the type, its third the
  // price.
  expect(TerritoryRoleConfigData.getDataById(3)).toMatchObject({ consumeType: 2, price: 50 });
});
