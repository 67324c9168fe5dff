/*
 * Pins down the edges of GameTool's chance and list helpers. Draws are replaced by fixed numbers,
 * so each random result can be worked out by hand.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { setRandomSource } from '../engine/services/random';
import { GameTool } from './GameTool';

/**
 * The largest double below 1, the top of what a source in the manner of Math.random can give.
 */
const highest = 1 - Number.EPSILON / 2;

afterEach(() => setRandomSource());

describe('chance', () => {
  // Fractional ends move inwards: 1.2 to 3.8 allows 2 and 3, and the highest draw gives floor(just
  // under 2) + 2 = 3.
  it.each([
    [0, 100, 0, 0],
    [0, 100, highest, 100],
    [1.2, 3.8, 0, 2],
    [1.2, 3.8, highest, 3],
  ])('a whole number from %d to %d at draw %d is %d', (min, max, draw, result) => {
    setRandomSource(() => draw);
    expect(GameTool.randInt(min, max)).toBe(result);
  });

  it('draws nothing where there is no choice', () => {
    // The source throws, so a needless draw fails the test. Crossed ends give the upper one, as 5
    // to 3 gives 3.
    setRandomSource(() => {
      throw new Error('drawn');
    });
    expect(GameTool.randInt(3, 3)).toBe(3);
    expect(GameTool.randInt(5, 3)).toBe(3);
    expect(GameTool.randInt(0, -1)).toBe(-1);
    expect(GameTool.randFloat(2, 2)).toBe(2);
    expect(GameTool.randArray([])).toBeNull();
  });

  // For 1, 2, 7 a draw of 0.35 is place 3.5; the running sums 1, 3, 10 first reach it at index 2.
  // A place right on a border belongs to the earlier entry, and a weight of 0 or less is passed
  // over, even at place 0.
  it.each([
    [[], 0.5, 0],
    [[0, 0], 0.5, 0],
    [[0, 3], 0, 1],
    [[1, 1], 0.5, 0],
    [[1, 1], 0.51, 1],
    [[5, -5, 5], highest, 0],
    [[1, 2, 7], 0.35, 2],
  ])('weights %j at draw %d give index %d', (weights, draw, index) => {
    setRandomSource(() => draw);
    expect(GameTool.randomWeigthList(weights)).toBe(index);
  });
});

describe('lists', () => {
  it.each([
    [0, 4, 'bcdea'],
    [4, 1, 'aebcd'],
    [4, 5, 'abcde'],
    [-1, 2, 'abcde'],
  ])('moves %d to %d', (from, to, result) => {
    // The target index counts after the removal: taking a out leaves bcde, and index 4 is then its
    // end.
    const list = [...'abcde'];
    GameTool.arrayMove(list, from, to);
    expect(list.join('')).toBe(result);
  });

  it('swaps only what is there', () => {
    const list = [1, 2, 3];
    GameTool.arraySwap(list, 0, 2);
    GameTool.arraySwap(list, 0, 3);
    expect(list).toEqual([3, 2, 1]);
  });

  it('adds once unless told otherwise, and deletes the first match', () => {
    const list = [1, 2];
    expect(GameTool.arrayAdd(list, 1)).toBe(false);
    expect(GameTool.arrayAdd(list, 1, true)).toBe(true);
    expect(GameTool.arrayDelete(list, 1)).toBe(true);
    expect(GameTool.arrayDelete(list, 9)).toBe(false);
    expect(list).toEqual([2, 1]);
  });
});

it('leaves the ends out of an exclusive range', () => {
  expect([1, 2, 3].map((value) => GameTool.inRange(1, 3, value))).toEqual([true, true, true]);
  expect([1, 2, 3].map((value) => GameTool.inRange(1, 3, value, false))).toEqual([false, true, false]);
});

it('rounds to two decimals as the double stands', () => {
  // 1.005 * 100 falls just short of 100.5 and rounds down; -12.5 rounds up to -12, as Math.round
  // takes halves towards positive infinity.
  expect([1.005, -0.125, 2.345].map(GameTool.dealNumFix2)).toEqual([1, -0.12, 2.35]);
});
