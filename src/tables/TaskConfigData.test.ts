/*
 * Checks the stored Task table itself: that the look-up of main tasks filters by task type, and
 * that the steps of each achievement chain ask for more and more.
 */
import { beforeAll, expect, test } from 'vitest';
import { TaskConfigData } from './TaskConfigData';
import { loadTables } from './testing';

beforeAll(() => loadTables('Task'));

test('main tasks are found by id, tasks of other families are not', () => {
  const found = [1, 162, 163, 3001].map((id) => TaskConfigData.getMainTaskById(id)?._taskValues);
  expect(found).toEqual([[4, 0, 2], [12, 0, 200], undefined, undefined]);
});

test('within each chain of achievements the goal rises from step to step', () => {
  const goal = (id: number) => TaskConfigData.getDataById(id)!._taskValues;
  for (let chain = 41; chain <= 47; chain++) {
    for (let step = 2; step <= 10; step++) {
      // Ids are the chain times 100 plus the step, so chain 41 compares 4101 with 4102 first and
      // 4109 with 4110 last.
      const [before, after] = [goal(chain * 100 + step - 1), goal(chain * 100 + step)];
      expect(after[0]).toBe(before[0]);
      // The goal may stand in either of the two numbers, so their sums are compared.
      expect(after[1] + after[2], `${chain}, step ${step}`).toBeGreaterThan(before[1] + before[2]);
    }
  }
});
