/*
 * Holds three fiery scenes: a series of cuts, a falling oven and a rolling wheel. Cuts and oven
 * play once and send their attack events at the same times from which rings, flames and lightning
 * are reckoned. The wheel repeats, so its turning and bouncing must end where they began.
 */
import { lightning, ripple, slam, surge, thud, trail } from '../kit/blows';
import { type Actor, burst, type Scene } from '../kit/effect';
import type { Place } from '../kit/motion';

/** Pepper and fire: three cuts that set the ground alight, a red-hot oven, and a wheel of chillies. */

const CUTS = [0.14, 0.42, 0.72];

/**
 * Dividing by 57 turns degrees roughly into radians. The slash starts 50 back along its own
 * direction: at 10 degrees that is about 49 to the left and 9 down. It ends by thinning to height
 * 0.
 */
const cut = (at: number, turn: number, size: number): Actor => ({
  sprite: 'redSlash',
  from: at - 0.06,
  until: at + 0.16,
  moves: {
    move: [
      [at - 0.06, -Math.cos(turn / 57) * 50, 44 - Math.sin(turn / 57) * 50, 'out'],
      [at + 0.08, 0, 44],
    ],
    rotate: [[0, turn]],
    scale: [
      [at - 0.06, size * 0.2, size * 0.7, 'out'],
      [at + 0.02, size * 1.15, size],
      [at + 0.16, size * 1.25, 0],
    ],
  },
});

/**
 * Each cut lights a middle flame at once and two outer ones 0.05 later. They stand 62, 88 and then
 * 114 to the side, so the fire spreads from cut to cut.
 */
const burning: Scene = {
  time: 1.2,
  events: CUTS.map((at) => [at, 'attack']),
  actors: [
    ...CUTS.map((at, i) => ripple('redRing', at, 0.8 + i * 0.25)),
    ...CUTS.flatMap((at, i) =>
      [-1, 0, 1].map((side) =>
        surge('flame', 40, {
          from: at + 0.02 + Math.abs(side) * 0.05,
          until: at + 0.4,
          x: side * (62 + i * 26),
          y: side ? 4 - i * 6 : -30 - i * 12,
          size: 0.9 + i * 0.2,
        }),
      ),
    ),
    cut(CUTS[0]!, 10, 2),
    cut(CUTS[1]!, -52, 2),
    cut(CUTS[2]!, -18, 2.6),
    lightning(CUTS[2]!, 0, 40, 1.1),
    ...burst('chilli', { count: 7, reach: 140, from: CUTS[2]!, time: 0.45, y: 30, turn: 12 }),
  ],
};

const LANDS = 0.28;
/**
 * The fall takes 0.26, so LANDS should not be made smaller than that.
 */
const oven: Scene = {
  time: 0.9,
  events: [[LANDS, 'attack']],
  actors: [
    ...thud({ at: LANDS, ring: 'redRing', size: 0.85 }),
    surge('flame', 40, { from: LANDS + 0.04, until: 0.8, x: -58, size: 1.1 }),
    surge('flame', 40, { from: LANDS + 0.08, until: 0.84, x: 58, size: 1.1 }),
    slam('hotOven', { at: LANDS, until: 0.88, y: 62, height: 330, fall: 0.26, spin: 25 }),
    lightning(LANDS, 0, 10, 0.9),
    ...burst('ember', { count: 8, reach: 120, from: LANDS, time: 0.45, y: 20, spread: 180, size: 1.2 }),
  ],
};

const ROLL = 0.5;
/**
 * Five keys at quarters of the loop give the heights 2, 12, 2, 12, 2: two bounces that end at the
 * starting height.
 */
const wheel: Scene = {
  time: ROLL,
  actors: [
    ...trail('flame', { time: ROLL, count: 5, x: -40, y: -30, dx: -130, dy: 8, spread: 50, size: 0.9 }),
    ...trail('puff', { time: ROLL, count: 3, x: -20, y: -78, dx: -110, dy: 16, size: 0.7 }),
    {
      sprite: 'chilliWheel',
      moves: {
        rotate: [
          [0, 0, 'linear'],
          [ROLL, -360],
        ],
        move: [0, 0.25, 0.5, 0.75, 1].map((part, i): Place => [part * ROLL, 0, i % 2 ? 12 : 2]),
        scale: '0 0.95 0.95',
      },
    },
    ...trail('ember', {
      time: ROLL,
      count: 4,
      x: 10,
      y: 70,
      dx: -120,
      dy: 10,
      spread: 60,
      size: 1.1,
      turn: 70,
    }),
  ],
};

export const spice = { type3_4: burning, bullet4_4: oven, type6_4Fx: wheel };
