/*
 * Builds key lists for motions that figures share: blinking, raised hands, quiet breathing and a
 * sign that pops up. The times given to blinks must rise by more than 0.12, or its keys would run
 * out of order. Most lists are made by sway and swing over the whole time.
 */
import { type Moves, type Shows, sway, swing } from './motion';

/* What many motions have in common. */

export const blinks = (...times: number[]): Shows => [
  [0, 'open'],
  ...times.flatMap((t): [number, string][] => [
    [t, 'blink'],
    [t + 0.12, 'open'],
  ]),
];

export const upright: Moves = { rotate: '0 -85' };

export const handsAtCheeks = (time: number, rounds = 1): Record<string, Moves> => ({
  armL: { rotate: swing(time, -168, -174, { rounds }), move: '0 -11 -12' },
  armR: { rotate: swing(time, 168, 174, { rounds }), move: '0 11 -12' },
});

/**
 * One depth scales the whole pose, so 0 holds it still. The head's turn, behind and back take no
 * rounds.
 */
export function calm(time: number, rounds = 1, depth = 1): Record<string, Moves> {
  return {
    body: { scale: sway(time, [1, 1], [1 + 0.012 * depth, 1 - 0.03 * depth], { rounds }) },
    head: {
      rotate: swing(time, -1.2 * depth, 1.2 * depth),
      move: sway(time, [0, 0], [0, -0.9 * depth], { rounds, lag: 0.1 }),
    },
    behind: { rotate: swing(time, 1.5 * depth, -1.5 * depth, { lag: 0.2 }) },
    back: { rotate: swing(time, -0.8 * depth, 0.8 * depth, { lag: 0.12 }) },
    armL: { rotate: swing(time, -2 * depth, 2.5 * depth, { rounds, lag: 0.15 }) },
    armR: { rotate: swing(time, 2 * depth, -2.5 * depth, { rounds, lag: 0.15 }) },
  };
}

/**
 * The closing keys need a time above 0.42, so that time - 0.12 comes after 0.3. A time of 2.4 bobs
 * for 3 rounds; very short ones still get 1.
 */
export const sign = (time: number): Moves => ({
  scale: [
    [0, 0.2, 0.2],
    [0.18, 1.25, 1.25],
    [0.3, 1, 1],
    [time - 0.12, 1, 1],
    [time, 0.2, 0.2],
  ],
  move: sway(time, [0, 0], [0, 4], { rounds: Math.max(1, Math.round(time / 0.8)) }),
});
