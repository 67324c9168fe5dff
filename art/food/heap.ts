import { place } from '../kit/ink';

type Spot = [x: number, y: number, turn: number];

/** Back to front, so that nearer pieces cover those behind them. */
const HEAPS: Record<number, Spot[]> = {
  3: [
    [0, -4, 0],
    [-15, 10, -12],
    [15, 10, 12],
  ],
  4: [
    [-12, -4, -14],
    [13, -4, 16],
    [-17, 12, 10],
    [16, 13, -12],
  ],
  5: [
    [0, -10, 4],
    [-20, 3, -18],
    [20, 3, 18],
    [-11, 15, 8],
    [12, 15, -10],
  ],
  7: [
    [-9, -13, -16],
    [11, -13, 18],
    [-24, 1, 22],
    [0, -1, -6],
    [24, 1, -20],
    [-13, 14, 12],
    [13, 14, -12],
  ],
  9: [
    [0, -19, 8],
    [-15, -9, -22],
    [15, -9, 20],
    [-28, 4, 16],
    [-8, 2, -10],
    [12, 3, 14],
    [29, 4, -18],
    [-16, 16, -8],
    [13, 17, 10],
  ],
};

/** Piles up `count` pieces, taking the kinds in turn. */
export function heap(count: 3 | 4 | 5 | 7 | 9, kinds: string[], scale = 1): string {
  return HEAPS[count].map(([x, y, turn], i) => place(kinds[i % kinds.length], x, y, scale, turn)).join('');
}

/** Lays small things at these places: x, y, x, y... */
export function sprinkle(kinds: string[], ...at: number[]): string {
  const spots = Array.from({ length: at.length / 2 }, (_, i) => [at[i * 2], at[i * 2 + 1]]);
  return spots.map(([x, y], i) => place(kinds[i % kinds.length], x, y, 1, ((i * 67) % 90) - 45)).join('');
}
