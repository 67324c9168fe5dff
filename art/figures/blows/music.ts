/*
 * Builds a scene of four chords, a pulsing ground and a repeating stream of notes and arcs. In the
 * first, the list of chord times drives events, rings, notes, flashes and the dips of the zither
 * together, so that a change there moves them all.
 */
import { ripple, trail } from '../kit/blows';
import { type Actor, burst, type Scene } from '../kit/effect';
import { type Place, sway, swing } from '../kit/motion';

/** A zither in the air: four chords, each a ring of sound, each wider than the one before. */

const CHORDS = [0.2, 0.5, 0.8, 1.1];
/**
 * Leaves the zither time to recover: its last dip ends at 1.1 + 0.2 = 1.3, and it starts to shrink
 * at 1.34. Chords must also lie more than 0.2 apart, or the keys of its dips would overlap.
 */
const TIME = 1.5;

const chords: Scene = {
  time: TIME,
  events: CHORDS.map((at) => [at, 'attack']),
  actors: [
    ...CHORDS.map((at, i) => ripple('violetRing', at, 0.85 + i * 0.17, 0.42)),
    ...CHORDS.flatMap((at, i) =>
      burst('note', {
        count: 4,
        reach: 100 + i * 18,
        from: at,
        time: 0.42,
        y: 46,
        size: 0.7,
        turn: 20 + i * 45,
      }),
    ),
    ...CHORDS.map(
      (at): Actor => ({
        sprite: 'impact',
        from: at,
        until: at + 0.1,
        moves: { move: '0 0 118', scale: `${at} 0.3 0.2, ${at + 0.05} 0.8 0.5, ${at + 0.1} 0.2 0.1` },
      }),
    ),
    {
      sprite: 'zither',
      until: TIME - 0.02,
      moves: {
        move: [
          [0, 0, 170, 'out'],
          [0.14, 0, 126],
          // Each chord pushes it down.
          ...CHORDS.flatMap((at): Place[] => [
            [at, 0, 126, 'out'],
            [at + 0.06, 0, 106],
            [at + 0.2, 0, 126],
          ]),
        ],
        rotate: swing(TIME, -5, 5, { rounds: 2 }),
        scale: `0 0.2 0.2 out, 0.12 1 1, ${TIME - 0.16} 1 1 in, ${TIME - 0.02} 0 0`,
      },
    },
  ],
};

const BEAT = 0.6;
const ground: Scene = {
  time: BEAT,
  actors: [
    { sprite: 'soundGround', moves: { scale: sway(BEAT, [1.12, 1.12], [1.26, 1.26], { rounds: 2 }) } },
  ],
};

const LOOP = 0.6;
/**
 * The arcs stand 46 apart, from -78 to 60, and grow to the right. Their lags rise by 0.2, so the
 * swelling runs through them one after another.
 */
const sound: Scene = {
  time: LOOP,
  actors: [
    ...trail('note', { time: LOOP, count: 5, x: -30, dx: -120, dy: 24, spread: 110, size: 0.7 }),
    ...[0, 1, 2, 3].map(
      (i): Actor => ({
        sprite: 'soundArc',
        moves: {
          move: sway(LOOP, [-78 + i * 46, 0], [-68 + i * 46, 0], { rounds: 2, lag: i * 0.2 }),
          scale: sway(LOOP, [0.5 + i * 0.17, 0.42 + i * 0.17], [0.5 + i * 0.17, 0.58 + i * 0.2], {
            rounds: 2,
            lag: i * 0.2,
          }),
        },
      }),
    ),
  ],
};

export const music = { type3_6: chords, type3_6Bottom: ground, type6_6Fx: sound };
