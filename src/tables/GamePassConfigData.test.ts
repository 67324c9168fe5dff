/*
 * Checks that an extra box asked for too early is not remembered as missing, and that a found one
 * is parsed once and shared.
 */
import { expect, test } from 'vitest';
import { GamePassConfigData } from './GamePassConfigData';
import { loadTables } from './testing';

test('the extra box is looked for until the table is there, then kept', () => {
  expect(GamePassConfigData.getExraReward()).toBeUndefined();
  loadTables('GamePass');
  const box = GamePassConfigData.getExraReward();
  expect(box).toMatchObject({ exp: 500, count: 10, reward: { type: 27, rewardId: 0, rewardNum: 2 } });
  expect(GamePassConfigData.getExraReward()).toBe(box);
});
