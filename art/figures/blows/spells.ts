import { lightning, thud, trail } from '../kit/blows';
import { type Actor, burst, pop, type Scene } from '../kit/effect';
import { sway, swing, type Turn } from '../kit/motion';

/** A bell falls from heaven upon the sign of the eight directions; talismans fly in a row like a paper dragon. */

const FALL = 0.4;
/** It comes down from the upper left, so its stars stay behind there. */
const falling: Scene = {
  time: FALL,
  actors: [
    ...trail('star', { time: FALL, count: 6, x: -30, y: 90, dx: -70, dy: 150, spread: 60, size: 1.1 }),
    { sprite: 'glow', moves: { move: '0 0 60', scale: sway(FALL, [1.3, 1.3], [1.5, 1.5]) } },
    {
      sprite: 'streak',
      moves: { move: '0 -52 158', rotate: '0 -65', scale: sway(FALL, [1.5, 2.6], [1.7, 2]) },
    },
    { sprite: 'bell', moves: { move: '0 0 60', rotate: swing(FALL, 16, 26), scale: '0 1.1 1.15' } },
  ],
};

const tolls: Turn[] = [0, 14, -12, 9, -6, 3, 0].map((turn, i) => [0.16 + i * 0.09, turn]);
const landed: Scene = {
  time: 1,
  actors: [
    ...thud({ at: 0, size: 1.15 }),
    pop('rays', { until: 0.8, y: 60, size: 1.7, spin: 60 }),
    {
      sprite: 'bell',
      until: 0.98,
      moves: {
        move: '0 0 60',
        rotate: [[0, 0], ...tolls],
        scale: '0 1.45 0.75 out, 0.1 1 1.2, 0.2 1.1 1.1, 0.78 1.1 1.1 in, 0.96 0 0',
      },
    },
    lightning(0, 0, 30, 1.3),
    // The toll is seen: rings of sound around the bell.
    ...[0.16, 0.34].map(
      (from): Actor => ({
        sprite: 'ring',
        from,
        until: from + 0.4,
        moves: {
          move: '0 0 60',
          scale: [
            [from, 0.4, 0.4, 'out'],
            [from + 0.34, 2, 2, 'in'],
            [from + 0.4, 0, 0],
          ],
        },
      }),
    ),
    ...burst('talisman', { count: 6, reach: 150, from: 0.02, time: 0.7, y: 60, size: 0.7, turn: 20 }),
  ],
};

const sign: Scene = {
  time: 1,
  actors: [
    {
      sprite: 'taiji',
      until: 0.98,
      moves: { scale: '0 0.2 0.2 out, 0.14 1.4 1.4, 0.24 1.25 1.25, 0.8 1.25 1.25 in, 0.98 0 0' },
    },
  ],
};

const LOOP = 0.8;
const paperDragon: Scene = {
  time: LOOP,
  actors: [
    ...trail('star', { time: LOOP, count: 5, x: -80, y: 10, dx: -70, spread: 80 }),
    ...[-100, -58, -16, 26, 68].map(
      (x, i): Actor => ({
        sprite: 'talisman',
        moves: {
          move: sway(LOOP, [x, -20], [x, 44], { lag: (5 - i) * 0.13 }),
          rotate: swing(LOOP, -84, -60, { lag: (5 - i) * 0.13 + 0.2 }),
          scale: [[0, 0.95 + i * 0.12, 0.95 + i * 0.12]],
        },
      }),
    ),
    {
      sprite: 'taiji',
      moves: {
        move: sway(LOOP, [112, -8], [112, 26]),
        // Turned to face the way it flies.
        rotate: [[0, 90]],
        scale: sway(LOOP, [0.62, 0.62], [0.7, 0.7], { rounds: 2 }),
      },
    },
  ],
};

export const spells = { type3_5Bottom: sign, type6_5Fx: paperDragon };
/** One figure with two motions: it falls as long as the game likes. */
export const fallingBell = { start: falling, end: landed };
