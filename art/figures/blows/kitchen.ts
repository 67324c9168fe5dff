/*
 * Holds three scenes: a burst of knives, a pot that boils over, and a wave of soup that repeats.
 * The first two play once and shrink their main sprites to nothing near the end, while the wave
 * has to end as it began. Only the pot scene sends an event, at the moment when its lid flies.
 */
import { circling, lightning, thud, trail } from '../kit/blows';
import { type Actor, burst, pop, type Scene } from '../kit/effect';
import { sway, swing } from '../kit/motion';

/** The first three heroes: knives all round, and a pot that boils over into a wave of soup. */

const knifeBurst: Scene = {
  time: 0.9,
  actors: [
    ...thud({ at: 0, size: 1.2 }),
    lightning(0, 0, 36, 1.1),
    pop('redFlash', { from: 0.04, until: 0.32, size: 1.5, y: 36, spin: 30 }),
    ...Array.from({ length: 7 }, (_, i): Actor => {
      // They fly out over the ground, stick there and sink away.
      const angle = (i / 7) * Math.PI * 2 + 0.3;
      // An ellipse, wider than high, so the knives seem to land on flat ground. The first, at
      // angle 0.3, comes down about 122 to the right and 18 up, before the 18 that is added to its
      // last place.
      const [x, y] = [Math.cos(angle) * 128, Math.sin(angle) * 62];
      // Knives on the right lean one way, those on the left the other, and later ones lean more.
      // Each makes one full turn until 0.24, then quivers by 12 and -4 degrees before it rests.
      const turn = x > 0 ? -14 - i * 3 : 14 + i * 3;
      return {
        sprite: 'cleaver',
        until: 0.9,
        moves: {
          move: [
            [0, x * 0.1, 50, 'out'],
            [0.12, x * 0.7, y * 0.7 + 74, 'in'],
            [0.24, x, y + 18],
          ],
          rotate: [
            [0, turn + 540, 'linear'],
            [0.24, turn + 180],
            [0.3, turn + 192],
            [0.38, turn + 176],
            [0.46, turn + 180],
          ],
          scale: '0 0.4 0.4 out, 0.1 0.95 0.95, 0.24 0.8 0.8, 0.72 0.8 0.8 in, 0.88 0 0',
        },
      };
    }).sort((a, b) => height(b) - height(a)),
    ...burst('star', { count: 7, reach: 120, from: 0.05, time: 0.5, y: 40, turn: 12 }),
  ],
};

/**
 * Gives the y of the last place, where a knife ends up; the list needs at least one place. Sorting
 * by it puts the highest landing first and the lowest last.
 */
function height({ moves }: Actor): number {
  return Array.isArray(moves.move) ? moves.move.at(-1)![2] : 0;
}

/** The lid holds, holds, and flies: then the wave sets off. */
const POP = 0.5;
/**
 * Lid, bursts, lightning and event hang on POP, but the pot's rotation has 0.5 written out and
 * must be changed along with it. POP also has to stay after 0.44, the last key before the lid
 * flies.
 */
const boilOver: Scene = {
  time: 1.1,
  events: [[POP, 'attack']],
  actors: [
    pop('glow', { from: 0.1, until: POP + 0.3, size: 1.3, y: 50 }),
    {
      sprite: 'lid',
      moves: {
        move: `0 0 92, 0.2 0 96, 0.26 0 90, 0.32 0 99, 0.38 0 90, 0.44 0 84, ${POP} 0 96 out, 0.74 -56 250, 1.05 -96 40`,
        rotate: `0 0, 0.2 4, 0.26 -5, 0.32 6, 0.38 -5, 0.44 0, ${POP} 0 linear, 1.05 420`,
        scale: '0 0.2 0.2 out, 0.12 1.5 1.5, 0.92 1.4 1.4 in, 1.08 0 0',
      },
    },
    {
      sprite: 'potBody',
      moves: {
        move: '0 0 44',
        scale: `0 0.2 0.2 out, 0.12 1.6 1.6, 0.3 1.5 1.6, 0.44 1.85 1.22 in, ${POP} 1.3 1.9 out, 0.62 1.65 1.5, 0.72 1.5 1.6, 0.9 1.5 1.6 in, 1.1 0 0`,
        rotate: '0 0, 0.2 2, 0.26 -3, 0.32 3, 0.38 -3, 0.44 0, 0.5 -9, 0.66 0',
      },
    },
    ...burst('puff', { count: 6, reach: 130, from: POP, time: 0.5, y: 90, turn: 10, spread: 150, size: 1 }),
    ...burst('dumpling', {
      count: 3,
      reach: 130,
      from: POP,
      time: 0.55,
      y: 96,
      turn: 10,
      spread: 80,
      lift: -40,
    }),
    ...burst('scallion', {
      count: 6,
      reach: 160,
      from: POP,
      time: 0.55,
      y: 96,
      turn: 5,
      spread: 130,
      lift: -30,
    }),
    lightning(POP, 10, 100, 0.7),
  ],
};

const LOOP = 0.6;
/**
 * Each swimmer has size 0 at both ends of its path, so its jump back to the start is not seen. The
 * full turn of -360 likewise closes the loop without a jerk.
 */
const soup: Scene = {
  time: LOOP,
  actors: [
    ...trail('puff', { time: LOOP, count: 5, x: -60, y: -44, dx: -110, dy: 14, spread: 34, size: 0.9 }),
    {
      sprite: 'soupWave',
      moves: {
        move: sway(LOOP, [0, 4], [0, 16]),
        scale: sway(LOOP, [1.06, 0.96], [0.97, 1.06], { lag: 0.12 }),
        rotate: swing(LOOP, -2, 3, { lag: 0.3 }),
      },
    },
    // What swims in the soup is thrown up the back of the wave and falls over its crest.
    ...[0, 0.33, 0.66].map(
      (lag, i): Actor => ({
        sprite: i === 1 ? 'chilli' : 'dumpling',
        moves: {
          move: circling(LOOP, lag, [
            [0, -70, -30],
            [0.35, -18, 62],
            [0.6, 34, 92],
            [1, 96, 8],
          ]),
          scale: circling(LOOP, lag, [
            [0, 0, 0],
            [0.25, 0.95, 0.95],
            [0.85, 0.95, 0.95],
            [1, 0, 0],
          ]),
          rotate: [
            [0, 0, 'linear'],
            [LOOP, -360],
          ],
        },
      }),
    ),
    ...trail('scallion', { time: LOOP, count: 4, x: 60, y: 70, dx: 60, dy: -70, spread: 40 }),
  ],
};

export const kitchen = { ellipticFx: knifeBurst, type6_1FxStart: boilOver, type6Fx: soup };
