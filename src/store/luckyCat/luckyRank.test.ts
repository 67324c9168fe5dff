/*
 * Checks luckyRank on the CatRank table, mostly on both sides of a row's edge: 1017 still belongs
 * to the lower row, 1018 to the next.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadTables } from '../../tables/testing';
import { luckyRank } from './luckyRank';

beforeAll(() => loadTables('CatRank'));

test.each([
  [500, 4.9],
  [1017, 10],
  [1018, 12.2],
  [10_000, 35.3],
  [172_795, 90],
  [172_796, 93.9],
  [442_415, 100],
  [442_416, 100],
])('%i copper beats %d percent of the players', (earned, percent) => {
  expect(luckyRank(earned)).toBe(percent);
});
