/*
 * Runs the simulation on the real tables with a fixed random seed and checks the minutes each shop
 * level takes.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { seededChance, setRandomSource } from '../../src/engine/services/random';
import { loadTables } from '../../src/tables/testing';
import { play } from './play';
import { tables } from './tables';

beforeAll(() => {
  setRandomSource(seededChance(5));
  loadTables(...tables);
});
afterAll(() => setRandomSource());

test('the first shop levels take minutes, each later one longer, and none is a dead end', () => {
  const minutes = [...play()].map((stage) => stage.minutes);
  expect(minutes).toHaveLength(6);
  expect(minutes[0]).toBeLessThan(30);
  expect(minutes[1]).toBeLessThan(90);
  // Sorts a copy, as sorting in place would make the comparison always succeed.
  expect(minutes).toEqual([...minutes].sort((a, b) => a - b));
}, 60_000);
