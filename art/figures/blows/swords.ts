/*
 * Holds the sword scenes, from a single stab to a rain of eight blades. The short blows share the
 * monster's place X, Y and send no event, since their end is the hit; the rain sends one attack
 * per beat. A thrust is built by one helper from its time and angle, and falling swords come from
 * slam. The last scene repeats, while the others play once.
 */
import { lightning, ripple, slam, thud, trail } from '../kit/blows';
import { type Actor, burst, pop, type Scene } from '../kit/effect';
import { type Place, sway, type Turn } from '../kit/motion';

/**
 * Swords that come by themselves. The blow lands when the motion ends, and the monster stands 50 to the right of the
 * figure and 20 above it; so each is short, and its weight lies near its end.
 */
const [X, Y] = [50, 58];

/** Flies through the monster at an angle, from afar to beyond. */
function thrust(at: number, angle: number, size = 0.9): Actor {
  // The direction of flight as a vector of length 1, from degrees. Distances along the path are
  // multiplied by it, so the sword moves the way it points.
  const [dx, dy] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  // Appears 190 before the target, draws back to 206, strikes at the given time and fades 46
  // beyond. With angle -24 it starts near -124, 135, at the upper left. A time below 0.2 would put
  // the first keys before the scene's start.
  return {
    sprite: 'sword',
    from: Math.max(0, at - 0.2),
    until: at + 0.14,
    moves: {
      move: [
        [at - 0.2, X - dx * 190, Y - dy * 190],
        [at - 0.1, X - dx * 206, Y - dy * 206, 'in'],
        [at, X + dx * 20, Y + dy * 20, 'out'],
        [at + 0.14, X + dx * 46, Y + dy * 46],
      ],
      rotate: [[0, angle]],
      scale: [
        [at - 0.2, 0, 0, 'out'],
        [at - 0.12, size, size, 'in'],
        [at, size * 1.25, size * 0.8],
        [at + 0.06, size, size, 'in'],
        [at + 0.14, 0, 0],
      ],
    },
  };
}

/**
 * The thrust is gone at 0.26 + 0.14 = 0.4, exactly the scene's end.
 */
const stab: Scene = {
  time: 0.4,
  actors: [thrust(0.26, -24), { ...pop('blueSlash', { from: 0.24, until: 0.4, x: X, y: Y, size: 0.9 }) }],
};

/**
 * The angles -48 and 228 mirror each other: one sword comes from the upper left, the other from
 * the upper right.
 */
const cross: Scene = {
  time: 0.62,
  actors: [
    thrust(0.24, -48, 1),
    thrust(0.44, 228, 1),
    pop('blueSlash', { from: 0.22, until: 0.4, x: X, y: Y, size: 1.2, spin: 10 }),
    pop('blueSlash', { from: 0.42, until: 0.62, x: X, y: Y, size: 1.5, spin: 90 }),
    lightning(0.44, X, Y, 0.9),
  ],
};

/** One great sword comes down and stays in the ground: nobody leaves that place soon. */
const nailed: Scene = {
  time: 0.62,
  actors: [
    ...thud({ at: 0.3, x: X, y: 18, ring: 'blueRing', size: 0.7 }).map(endBy(0.6)),
    slam('sword', { at: 0.3, until: 0.6, x: X, y: 96, height: 320, turn: -90, size: 1.15 }),
    lightning(0.3, X, 24, 0.8),
    ...burst('ice', { count: 6, reach: 90, from: 0.3, time: 0.3, x: X, y: 20, size: 0.5, spread: 180 }),
  ],
};

/** The moon itself cuts. */
const moonlight: Scene = {
  time: 0.72,
  actors: [
    pop('glow', { until: 0.5, x: X, y: Y + 20, size: 1.5 }),
    {
      sprite: 'crescent',
      until: 0.7,
      moves: {
        move: [
          [0, X - 70, Y + 70, 'out'],
          [0.34, X - 96, Y + 96, 'in'],
          [0.48, X + 20, Y - 8, 'out'],
          [0.7, X + 40, Y - 24],
        ],
        rotate: '0 -160, 0.34 -40 in, 0.48 70, 0.7 90',
        scale: '0 0.1 0.1 out, 0.3 0.9 0.9 in, 0.48 1.7 1.5, 0.58 1.6 1.2 in, 0.7 0 0',
      },
    },
    lightning(0.48, X, Y, 1.1),
    ...burst('spark', { count: 8, reach: 110, from: 0.48, time: 0.22, x: X, y: Y, size: 1.2 }),
  ],
};

/**
 * Each beat takes two of the places below, so four beats need eight; a ninth place would find no
 * time.
 */
const RAIN = [0.28, 0.54, 0.8, 1.06];
const places = [
  [-74, 10],
  [58, 34],
  [-20, -38],
  [96, -14],
  [-112, -16],
  [6, 42],
  [56, -40],
  [-6, 0],
] as const;
/**
 * The first sword of a pair lands 0.02 before its beat and the second 0.03 after it. The last
 * place gets the great sword, at 1.06 + 0.03 = 1.09, together with the strongest lightning. It is
 * marked before the sorting, which puts the highest places first and changes the order.
 */
const rain: Scene = {
  time: 1.4,
  events: RAIN.map((at) => [at, 'attack']),
  actors: [
    ...RAIN.map((at, i) => ripple('blueRing', at, 0.7 + i * 0.2, 0.34)),
    ...places
      .map(([x, y], i) => ({
        x,
        y,
        at: RAIN[i >> 1]! + (i % 2) * 0.05 - 0.02,
        last: i === places.length - 1,
      }))
      .sort((a, b) => b.y - a.y)
      .map(({ x, y, at, last }) =>
        slam('sword', {
          at,
          until: 1.38,
          x,
          y: y + (last ? 110 : 62),
          height: 330,
          turn: -90,
          size: last ? 1.35 : 0.72,
        }),
      ),
    lightning(RAIN[3]! + 0.03, 0, 20, 1.2),
    ...RAIN.slice(0, 3).map((at, i) => lightning(at, places[i * 2]![0], places[i * 2]![1] + 10, 0.45)),
  ],
};

const ARRAY = 1.4;
/**
 * As long as the rain of swords, 1.4, so ground and swords can end together.
 */
const array: Scene = {
  time: ARRAY,
  actors: [
    {
      sprite: 'swordArray',
      until: ARRAY - 0.02,
      moves: {
        scale: `0 0.1 0.1 out, 0.16 1.35 1.35, 0.26 1.2 1.2, ${ARRAY - 0.2} 1.2 1.2 in, ${ARRAY - 0.02} 0 0`,
      },
    },
  ],
};

/** Rises, gathers light, and points the way: then its three sisters fly. */
const BLADE = 0.8;
/**
 * Its last keys are written as 0.8 and have to change with BLADE. The sword stands almost upright
 * until 0.5, then swings level by 0.66, when the lightning comes.
 */
const blade: Scene = {
  time: BLADE,
  actors: [
    pop('rays', { from: 0.1, until: BLADE, y: 40, size: 1.5, spin: 70 }),
    {
      sprite: 'sword',
      until: BLADE,
      moves: {
        move: '0 0 -20 out, 0.3 0 110, 0.5 0 124 in, 0.66 30 30, 0.8 60 30',
        rotate: '0 90, 0.5 104 in, 0.66 -4, 0.72 0',
        scale: '0 0.3 0.3 out, 0.26 1.5 1.5, 0.5 1.55 1.55 in, 0.66 1.9 1.3, 0.74 1.6 1.6 in, 0.8 0 0',
      },
    },
    ...burst('ice', { count: 6, reach: -110, from: 0.08, time: 0.4, y: 90, size: 0.5 }),
    lightning(0.66, 70, 30, 1),
  ],
};

const FLY = 0.4;
/**
 * The side also multiplies the width, so one of the two slashes is mirrored by a negative scale.
 */
const flying: Scene = {
  time: FLY,
  actors: [
    ...trail('streak', { time: FLY, count: 5, x: 20, y: 40, dx: -190, spread: 70, size: 1.1 }),
    ...[-1, 1].map(
      (side): Actor => ({
        sprite: 'blueSlash',
        moves: {
          move: '0 66 40',
          rotate: [[0, side > 0 ? -50 : -120]],
          scale: sway(FLY, [0.7 * side, 0.8], [0.85 * side, 0.9], { rounds: 2 }),
        },
      }),
    ),
    {
      sprite: 'sword',
      moves: {
        move: sway(FLY, [0, 38], [0, 44], { rounds: 2 }),
        rotate: [[0, 0]] as Turn[],
        scale: sway(FLY, [1.15, 1], [1.2, 0.92], { rounds: 2 }) as Place[],
      },
    },
  ],
};

/** Nothing outlasts the motion, whose end is the blow. */
function endBy(time: number) {
  // An actor without an end gets this one, a later end is cut, and an earlier end stays: with 0.6,
  // an end of 0.9 becomes 0.6 and 0.4 remains.
  return (actor: Actor): Actor => ({ ...actor, until: Math.min(actor.until ?? time, time) });
}

export const swords = {
  bullet7: stab,
  bullet7_2: cross,
  bullet7_4: nailed,
  bullet7_5: moonlight,
  type3_7: rain,
  type3_7Bottom: array,
  type6_7Fx1: blade,
  type6_7Fx2: flying,
};
