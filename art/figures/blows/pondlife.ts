/*
 * Holds a frog's jump, the pond beneath it and a row of hopping frogs. The jump plays once and
 * sends three events, for showing, hitting and closing; pond and row repeat. Frogs in the row
 * share one arc, shifted in place and time.
 */
import { circling, lightning, ripple, surge, trail } from '../kit/blows';
import { type Actor, burst, type Scene } from '../kit/effect';
import { sway } from '../kit/motion';

/** Where a pond opens, the frog jumps in; later all his brothers come along the row. */

const SHOW = 0.12;
const LANDS = 0.46;
/**
 * Comes while the frog is still falling back: it leaves its highest point at 1.06 and is gone at
 * 1.32.
 */
const CLOSE = 1.2;
const TIME = 1.35;

/**
 * Landing squashes the frog to 1.95 by 0.8, after which it swings back in smaller steps. These
 * keys are counted from LANDS and the last ones from TIME, so moving either must keep them in
 * order.
 */
const jump: Scene = {
  time: TIME,
  events: [
    [SHOW, 'show'],
    [LANDS, 'attack'],
    [CLOSE, 'close'],
  ],
  actors: [
    ripple('ring', LANDS, 1.6, 0.34),
    surge('crown', 42, { from: LANDS, until: LANDS + 0.5, y: -12, size: 1.35 }),
    {
      sprite: 'frog',
      until: TIME - 0.02,
      moves: {
        move: `0 0 420 in, ${LANDS} 0 48, ${LANDS + 0.4} 0 58 out, ${LANDS + 0.6} 0 210 in, ${TIME - 0.03} 0 0`,
        scale: `0 0.95 1.35, ${LANDS - 0.02} 0.95 1.4 out, ${LANDS + 0.06} 1.95 0.8, ${LANDS + 0.18} 1.3 1.6, ${LANDS + 0.28} 1.5 1.4, ${LANDS + 0.38} 1.7 1.1 out, ${LANDS + 0.5} 1.2 1.6, ${TIME - 0.1} 0.9 0.9 in, ${TIME - 0.03} 0 0`,
      },
    },
    lightning(LANDS, 0, 0, 1.1),
    ...burst('drop', { count: 10, reach: 170, from: LANDS, time: 0.5, y: 10, spread: 180, size: 1.3 }),
    ...burst('leaf', {
      count: 5,
      reach: 130,
      from: LANDS,
      time: 0.6,
      y: 10,
      turn: 15,
      spread: 150,
      size: 1.1,
    }),
  ],
};

const POND = 1.2;
const pond: Scene = {
  time: POND,
  actors: [{ sprite: 'pond', moves: { scale: sway(POND, [1.28, 1.28], [1.36, 1.32], { rounds: 2 }) } }],
};

const HOP = 0.6;
const hopping: Scene = {
  time: HOP,
  actors: [
    ...trail('drop', { time: HOP, count: 6, x: -40, y: -40, dx: -110, dy: 20, spread: 60, size: 1 }),
    ...[0, 1, 2].map(
      (i): Actor => ({
        sprite: 'frog',
        moves: {
          move: hops(-84 + i * 80, i % 2 ? -34 : -10, i / 3),
          scale: sway(HOP, [0.78, 0.58], [0.62, 0.76], { rounds: 1, lag: i / 3 }),
          rotate: [[0, -8]],
        },
      }),
    ),
    ...trail('leaf', { time: HOP, count: 4, x: 80, y: 40, dx: -150, spread: 90, size: 0.9 }),
  ],
};

/**
 * Rises by 72 and drifts 8 to the right by half time, then goes back the same way. First and last
 * place are equal, which closes the loop.
 */
function hops(x: number, y: number, lag: number) {
  return circling(HOP, lag, [
    [0, x, y],
    [0.15, x + 3, y + 36],
    [0.32, x + 6, y + 62],
    [0.5, x + 8, y + 72],
    [0.68, x + 6, y + 62],
    [0.85, x + 3, y + 36],
    [1, x, y],
  ]);
}

export const pondlife = { type3_8: jump, type3_8Bottom: pond, type6_8Fx: hopping };
