/*
 * Checks the rules of the challenge without any screen: the deal, the baskets, the automatic
 * player, the combo clock and the sharing out of foods. Boards are written as short texts, turned
 * into baskets, changed by the calls under test and read back as texts of the same form. A seeded
 * random source serves the whole run, so that a failing deal comes back the same way next time.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { seededChance, setRandomSource } from '../../engine/services/random';
import type { MergePointConfigData } from '../../tables/MergePointConfigData';
import { AutoPlay } from './AutoPlay';
import { Baskets } from './Baskets';
import { Combo } from './Combo';
import { arrange, deal } from './deal';
import { drawFoods } from './drawFoods';

beforeAll(() => setRandomSource(seededChance(7)));
afterAll(() => setRandomSource());

/** "11. 2.." is a layer of two baskets: two goods of kind 1 and one of kind 2. */
const board = (...layers: string[]) =>
  new Baskets(
    layers.map((layer) =>
      [...layer.replaceAll(' ', '')].map((letter) => (letter === '.' ? null : Number(letter))),
    ),
  );
/**
 * Puts a space after each three cells except at the end, so the cells of "11.2.." come out as "11.
 * 2..", the form that board reads.
 */
const text = (baskets: Baskets) =>
  baskets.kinds.map((cells) =>
    cells
      .map((kind) => kind ?? '.')
      .join('')
      .replace(/...(?=.)/g, '$& '),
  );

/**
 * Holds only the fields that deal reads, hence the cast. Three free cells take the room of one
 * basket's goods: 6 baskets give 5 triples, so 15 goods and 3 gaps fill the 18 cells of a layer.
 */
const markets = [
  { round: 3, baskets: 6, kinds: [1, 2, 3, 4] },
  { round: 4, baskets: 9, kinds: [1, 2, 3, 4, 5, 6, 7] },
  { round: 6, baskets: 9, kinds: [1, 2, 3, 4, 5, 6, 7, 8, 9] },
].map(
  ({ round, baskets, kinds }) =>
    ({
      round,
      spaceRound: '3',
      foodTypeList: kinds,
      layOutList: Array(baskets).fill(1),
    }) as unknown as MergePointConfigData,
);

describe('the deal', () => {
  it.each(markets)('can be cleared and has room in each layer: $round layers', (row) => {
    for (const cells of deal(row, false)) {
      expect(cells.filter((kind) => kind === null)).toHaveLength(3);
      for (const kind of row.foodTypeList) expect(cells.filter((one) => one === kind).length % 3).toBe(0);
      // The middle of a basket is never empty.
      expect(cells.filter((kind, cell) => cell % 3 === 1 && kind === null)).toEqual([]);
    }
  });

  // The deal starts with 1 1 1 2 2 2. The first two cells take a 1 each, the third takes a gap,
  // and the second basket begins with the last 1.
  it('shows a new player two of a kind beside the third', () => {
    expect(deal(markets[0], true)[0].slice(0, 4)).toEqual([1, 1, null, 1]);
  });

  // Two goods for three baskets: the middles of the first two get them, and the third finds the
  // pool empty and stays null.
  it('puts few goods into the middle slots of the first baskets', () => {
    expect(arrange([null, 5, null, null, null, 5, null, null, null])).toEqual([
      null,
      5,
      null,
      null,
      5,
      null,
      null,
      null,
      null,
    ]);
  });
});

describe('the baskets', () => {
  // Front goods come layer by layer, so the 5, which lies one layer back, follows the 2s although
  // its basket stands before theirs. The good that is moved is the 1; once it is gone, the first
  // basket's front is "3.4", which is no triple.
  it('offer the first layer that holds goods, and fill an empty basket from its back', () => {
    const baskets = board('1.. ... 222', '3.4 5.. 111', '666 7.. 333');
    expect([0, 1].map((basket) => baskets.frontLayer(basket))).toEqual([0, 1]);
    expect(baskets.frontGoods.map(({ kind }) => kind)).toEqual([1, 2, 2, 2, 5]);
    const [last] = baskets.frontGoods;
    baskets.move(last, baskets.landing(1)!);
    expect(text(baskets)).toEqual(['... ... 222', '3.4 51. 111', '666 7.. 333']);
    expect(baskets.takeTriple(2)).toHaveLength(3);
    expect(baskets.takeTriple(0)).toBeNull();
    expect(board('... 1..', '... ...').landing(0)).toEqual({ layer: 1, cell: 0 });
  });

  // Only the front layer of a basket counts. Two full fronts are stuck even with empty layers
  // behind them, and "212" becomes the front of its basket when the layer before it is empty.
  it('are stuck only when no front layer has room', () => {
    expect(board('121 212', '... ...').isStuck).toBe(true);
    expect(board('121 21.', '... 111').isStuck).toBe(false);
    expect(board('121 ...', '... 212').isStuck).toBe(true);
    expect(board('121 ...').isStuck).toBe(false);
  });
});

// Each row gives a board before and after a single move. Triples are not taken off here, so a
// completed "111" still stands in the result.
describe('the automatic player', () => {
  it.each([
    ['completes a pair', '2.. 11. 1..', '2.. 111 ...'],
    ['joins single goods', '1.. 23. 1..', '11. 23. ...'],
    ['parts a pair whose one half has friends', '12. 13. 145', '1.. 132 145'],
    ['takes the odd one out', '112 3..', '11. 32.'],
    ['gathers in an empty basket', '121 212 ...', '.21 212 1..'],
  ])('%s', (_, before, after) => {
    const baskets = board(before);
    const { good, ...place } = new AutoPlay(baskets).nextMove()!;
    baskets.move(good, place);
    expect(text(baskets)).toEqual([after]);
  });

  // The loop does what a caller has to do: mark the good as moved, move it, then clear triples in
  // each basket. As no good may come twice, the number of moves is bounded by the number of goods;
  // the last check makes sure that the player does not give up at once.
  it('never moves a good twice, and gives up in the end', () => {
    const baskets = new Baskets(deal(markets[1], false));
    const player = new AutoPlay(baskets);
    const moved = new Set<unknown>();
    for (let move = player.nextMove(); move; move = player.nextMove()) {
      expect(moved.has(move.good)).toBe(false);
      moved.add(move.good);
      move.good.isAutoMoved = true;
      baskets.move(move.good, move);
      for (let basket = 0; basket < baskets.count; basket++) baskets.takeTriple(basket);
    }
    expect(moved.size).toBeGreaterThan(5);
  });
});

// The fourth step is still alive after 4.1 seconds, and 0.2 more end it. The next add then counts
// from 1 again, while the longest chain stays at 4.
it('gives each step of a chain less time, and keeps the longest', () => {
  const combo = new Combo(0.1, 0.7);
  const steps = [5.3, 4.7, 4.1, 4.1].map((seconds) => {
    combo.add();
    return combo.pass(seconds);
  });
  expect([steps, combo.maxCombom]).toEqual([[false, false, false, false], 4]);
  expect(combo.pass(0.2)).toBe(true);
  combo.add();
  expect([combo.combomNum, combo.maxCombom]).toEqual([1, 4]);
});

// The counts are random, so fifty rounds are tried for one, two and four needed kinds. The sum
// must be 7 each time, with no kind twice.
it('shares all foods out, also when the kitchen needs few kinds', () => {
  for (let round = 0; round < 50; round++) {
    for (const needed of [[1], [1, 2], [1, 2, 3, 4]]) {
      const foods = drawFoods(needed, 7);
      expect(foods.reduce((sum, { rewardNum }) => sum + rewardNum, 0)).toBe(7);
      expect(new Set(foods.map(({ rewardId }) => rewardId)).size).toBe(foods.length);
      expect(foods.length).toBeLessThanOrEqual(3);
    }
  }
});
