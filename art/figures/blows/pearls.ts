/*
 * Holds the water scenes: a leaping fish with a whirl as its counterpart, three diving fish, a
 * spring and a tide. The first, the divers and the spring play once and send an attack event with
 * each hit, and their splashes and lightning are timed from the same constant as the event. The
 * tide repeats and sends none.
 */
import { circling, lightning, ripple, surge, trail } from '../kit/blows';
import { type Actor, burst, type Scene } from '../kit/effect';
import { type Place, sway, swing } from '../kit/motion';

/** The fish obey their princess: one leaps, three dive, a spring shoots up, and the tide carries them all. */

const DIVE = 0.5;
/**
 * The fish turns from 80 degrees through 0 at the top to -88, so it goes in head first. DIVE must
 * stay later than 0.36, the last fixed key before the plunge.
 */
const leap: Scene = {
  time: 1.05,
  events: [[DIVE, 'attack']],
  actors: [
    surge('crown', 42, { from: DIVE, until: 1, y: -14, size: 1.5 }),
    ripple('blueRing', DIVE, 1.35),
    {
      sprite: 'koi',
      until: DIVE + 0.06,
      moves: {
        move: `0 -150 -10 out, 0.14 -110 130, 0.26 -40 196, 0.36 0 160 in, ${DIVE} 20 10`,
        rotate: `0 80, 0.14 58, 0.26 0, 0.36 -70, ${DIVE} -88`,
        scale: `0 0.3 0.3 out, 0.12 1.5 1.5, 0.3 1.7 1.7, ${DIVE} 1.9 1.4, ${DIVE + 0.06} 0 0`,
      },
    },
    lightning(DIVE, 0, 10, 1.2),
    ...burst('drop', { count: 10, reach: 170, from: DIVE, time: 0.5, y: 20, spread: 180, size: 1.3 }),
    ...burst('pearl', {
      count: 5,
      reach: 130,
      from: DIVE,
      time: 0.5,
      y: 30,
      turn: 20,
      spread: 140,
      size: 0.7,
    }),
  ],
};

const WHIRL = 0.55;
/**
 * Its scale ends at a written 0.53, which is WHIRL - 0.02; change both together.
 */
const whirl: Scene = {
  time: WHIRL,
  actors: [
    {
      sprite: 'whirl',
      until: WHIRL - 0.02,
      moves: { scale: '0 0.1 0.1 out, 0.12 1.4 1.4, 0.2 1.25 1.25, 0.38 1.3 1.3 in, 0.53 0 0' },
    },
  ],
};

/** Three fish from above, one hit each. The monster is 50 to the right and 150 below. */
const STRIKES = [0.22, 0.42, 0.62];
/**
 * A fish sets out 0.2 before its strike, so the second starts at 0.22, just as the first one hits.
 * A strike earlier than 0.2 would begin before the scene does.
 */
const divers: Scene = {
  time: 0.9,
  events: STRIKES.map((at) => [at, 'attack']),
  actors: STRIKES.flatMap((at, i): Actor[] => {
    // Start and angle are looked up by the strike's number, so a fourth strike needs a fourth
    // entry in both lists. The first fish starts at 50 - 130 = -80 and hits at 50 - 15.6 = 34.4;
    // the third falls straight down.
    const side = [-130, 130, 0][i]!;
    return [
      {
        sprite: 'koi',
        from: at - 0.2,
        until: at + 0.04,
        moves: {
          move: [
            [at - 0.2, 50 + side, 96, 'in'],
            [at, 50 + side * 0.12, -112],
          ],
          rotate: [[0, [-62, -118, -90][i]!]],
          scale: [
            [at - 0.2, 0.2, 0.2, 'out'],
            [at - 0.1, 1, 1],
            [at, 1.25, 0.85],
            [at + 0.04, 0, 0],
          ],
        },
      },
      surge('crown', 42, { from: at, until: at + 0.26, x: 50 + side * 0.16, y: -152, size: 0.7 + i * 0.12 }),
      lightning(at, 50, -116, 0.5 + i * 0.12),
    ];
  }),
};

/** From below; the monster stands 50 to the right and 50 above. */
const SPRING = 0.24;
/**
 * The geyser starts at 0.18, when the whirl has reached its full size, and the hit follows 0.06
 * later. The pearl is thrown from 60 to 276, bobs there and fades upward.
 */
const spring: Scene = {
  time: 0.9,
  events: [[SPRING, 'attack']],
  actors: [
    {
      sprite: 'whirl',
      until: 0.86,
      moves: { move: '0 50 46', scale: '0 0.1 0.1 out, 0.18 0.8 0.8, 0.7 0.75 0.75 in, 0.86 0 0' },
    },
    surge('geyser', 100, { from: SPRING - 0.06, until: 0.82, x: 50, y: 42, size: 1.05 }),
    {
      sprite: 'pearl',
      from: SPRING,
      until: 0.84,
      moves: {
        move: `${SPRING} 50 60 out, 0.44 50 276, 0.58 50 250, 0.72 50 262 in, 0.84 50 300`,
        scale: `${SPRING} 0.3 0.3, 0.36 1.5 1.5, 0.7 1.4 1.4 in, 0.84 0 0`,
      },
    },
    lightning(SPRING, 50, 80, 0.9),
    ...burst('bubble', {
      count: 6,
      reach: 120,
      from: SPRING,
      time: 0.5,
      x: 50,
      y: 70,
      size: 0.5,
      spread: 180,
    }),
  ],
};

const LOOP = 0.6;
/**
 * The first number is a share of the loop from 0 to 1, not a time in seconds.
 */
const surfer: Place[] = [
  [0, -80, -20],
  [0.35, -30, 70],
  [0.6, 34, 102],
  [0.85, 92, 50],
  [1, 108, -10],
];
/**
 * The fish's turns are passed to circling as places, with the angle as x and an unused 0 as y; the
 * map then drops that 0 to leave proper turns. The two fish are half a loop apart and have size 0
 * where their path starts anew.
 */
const tide: Scene = {
  time: LOOP,
  actors: [
    ...trail('bubble', { time: LOOP, count: 5, x: -60, y: -30, dx: -100, dy: 30, spread: 60, size: 0.5 }),
    {
      sprite: 'seaWave',
      moves: {
        move: sway(LOOP, [0, 4], [0, 16]),
        scale: sway(LOOP, [1.06, 0.96], [0.97, 1.06], { lag: 0.12 }),
        rotate: swing(LOOP, -2, 3, { lag: 0.3 }),
      },
    },
    ...[0, 0.5].map(
      (lag): Actor => ({
        sprite: 'koi',
        moves: {
          move: circling(LOOP, lag, surfer),
          rotate: circling(LOOP, lag, [
            [0, 64, 0],
            [0.4, 40, 0],
            [0.6, 0, 0],
            [1, -80, 0],
          ]).map(([t, turn, , ease]) => [t, turn, ease]),
          scale: circling(LOOP, lag, [
            [0, 0, 0],
            [0.2, 0.8, 0.8],
            [0.85, 0.8, 0.8],
            [1, 0, 0],
          ]),
        },
      }),
    ),
    ...trail('drop', { time: LOOP, count: 5, x: 70, y: 50, dx: 50, dy: -60, spread: 50 }),
  ],
};

export const pearls = {
  bullet10_3_Top: leap,
  bullet10_3_Bottom: whirl,
  bullet10_4: divers,
  bullet10_5: spring,
  bullet10_6: tide,
};
