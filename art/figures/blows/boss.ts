/*
 * Builds two looping scenes of equal length, one with ground and flames, one with embers and
 * horns. Both take their time from TIME, so they stay in step.
 */
import { trail } from '../kit/blows';
import type { Actor, Scene } from '../kit/effect';
import { sway } from '../kit/motion';

/** Bosses stand in a ring of fire that burns behind them, and carry their sign over their heads. */
const TIME = 1.6;
/**
 * Width and height change against each other: at size 1 the flame goes from 1.1 by 0.85 to 0.92 by
 * 1.2.
 */
const flame = (x: number, y: number, size: number, lag: number): Actor => ({
  sprite: 'bossFire',
  moves: {
    move: [[0, x, y]],
    scale: sway(TIME, [size * 1.1, size * 0.85], [size * 0.92, size * 1.2], { rounds: 3, lag }),
  },
});

const under: Scene = {
  time: TIME,
  actors: [
    { sprite: 'bossGround', moves: { scale: sway(TIME, [1, 1], [1.1, 1.1]) } },
    flame(-56, 26, 0.8, 0.1),
    flame(56, 26, 0.8, 0.6),
    flame(-30, 40, 1.05, 0.4),
    flame(30, 40, 1.05, 0.9),
    flame(0, 50, 1.2, 0.2),
  ],
};

const over: Scene = {
  time: TIME,
  actors: [
    ...trail('ember', { time: TIME, count: 8, x: -30, y: 6, dx: 0, dy: 110, size: 0.9 }).map((actor, i) => ({
      ...actor,
      moves: { ...actor.moves, move: shiftAside(actor.moves.move, (i * 37) % 96) },
    })),
    {
      sprite: 'bossHorns',
      moves: { move: sway(TIME, [0, 128], [0, 136], { rounds: 2 }), scale: '0 0.8 0.8' },
    },
  ],
};

/**
 * Scatters the embers without chance: the first four move by -18, 19, 56 and -3. A move written as
 * a string passes unchanged.
 */
function shiftAside(move: Actor['moves']['move'], by: number): Actor['moves']['move'] {
  return Array.isArray(move) ? move.map(([t, x, y, ease]) => [t, x + by - 18, y, ease]) : move;
}

export const boss = { bossBuffDown: under, bossBuffUp: over };
