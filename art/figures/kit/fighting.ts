/*
 * Fighting animations in two tables, one for heroes with a blade and one for players of the
 * zither, with keys that name the kind of attack. The blade strikes are written out key by key,
 * while the zither's come from chord, which derives a whole strike from a length and a force. A
 * strike winds up, speeds into the blow and settles again. Its "attack" event is a separate number
 * in the blade strikes, so it has to be moved along with the keys of the blow: cut sends it at
 * 0.26, when the body has swung to 13 degrees. The two idle animations send no event.
 */
import type { AnimationData } from '../../../src/engine/scene/skeleton/SkeletonData';
import { animation, type Moves, type Shows, sway, swing } from './motion';

/*
 * How heroes strike. The event "attack" tells when the blow lands; the arm on the right swings over the head.
 */

const steady: Record<string, Moves> = {
  behind: { rotate: swing(0.6, -4, 4, { lag: 0.2 }) },
  back: { rotate: swing(0.6, -2, 2, { lag: 0.15 }) },
};

/** Knees bent, weapon ready. */
const guard = animation(1.2, {
  slots: {
    eyes: [
      [0, 'angry'],
      [0.8, 'blink'],
      [0.9, 'angry'],
    ],
  },
  bones: {
    body: { scale: sway(1.2, [1.02, 0.96], [0.99, 1.01], { rounds: 2 }), rotate: '0 3' },
    head: { rotate: swing(1.2, -3, -1, { rounds: 2, lag: 0.1 }) },
    behind: { rotate: swing(1.2, -4, 4) },
    back: { rotate: swing(1.2, -2, 2, { lag: 0.1 }) },
    legL: { move: '0 -5 0' },
    legR: { move: '0 3 0' },
    armL: { rotate: swing(1.2, -40, -34, { rounds: 2 }) },
    handR: { rotate: '0 -66' },
    armR: { rotate: swing(1.2, 34, 42, { rounds: 2 }) },
  },
});

/** A quick cut from above. */
export const cut = animation(0.6, {
  slots: {
    eyes: 'angry',
    mouth: [
      [0, 'grit'],
      [0.2, 'wail'],
      [0.42, 'smile'],
    ],
  },
  bones: {
    ...steady,
    body: {
      rotate: '0 0, 0.16 -9 in, 0.26 13, 0.6 0',
      move: '0 0 0, 0.16 3 0 in, 0.26 -7 0, 0.6 0 0',
      scale: '0 1 1, 0.16 1.04 0.95, 0.26 0.96 1.05, 0.6 1 1',
    },
    head: {
      rotate: '0 0, 0.28 -8, 0.6 0',
    },
    legL: {
      move: '0 0 0, 0.18 0 0 in, 0.26 -9 0, 0.45 -9 0, 0.6 0 0',
    },
    handR: {
      rotate: '0 0, 0.16 -78, 0.27 -125, 0.4 -117, 0.6 0',
    },
    armR: {
      rotate: '0 0, 0.16 128 in, 0.27 245, 0.4 262, 0.6 360',
    },
    armL: {
      rotate: '0 0, 0.16 -30, 0.27 40, 0.6 0',
    },
  },
  events: [[0.26, 'attack']],
});

/** A throw that turns the whole body. */
const fling = animation(0.7, {
  slots: {
    eyes: [
      [0, 'angry'],
      [0.35, 'happy'],
    ],
    mouth: [
      [0, 'flat'],
      [0.28, 'laugh'],
    ],
  },
  bones: {
    ...steady,
    body: {
      rotate: '0 0, 0.22 -14 in, 0.34 15, 0.7 0',
      scale: '0 1 1, 0.22 1.06 0.92, 0.34 0.95 1.06, 0.7 1 1',
    },
    head: {
      rotate: '0 0, 0.22 8, 0.36 -9, 0.7 0',
    },
    armR: {
      rotate: '0 0, 0.22 150 in, 0.34 222, 0.5 232, 0.7 360',
    },
    handR: {
      rotate: '0 0, 0.22 -90, 0.34 -92, 0.5 -80, 0.7 0',
    },
    armL: {
      rotate: '0 0, 0.22 -82, 0.36 10, 0.7 0',
    },
  },
  events: [[0.34, 'attack']],
});

/** Whirls round, the weapon held out. */
export const whirl = animation(0.8, {
  slots: { eyes: 'angry', mouth: 'grit' },
  bones: {
    ...steady,
    root: {
      scale: '0 1 1 in, 0.2 0.2 1 linear, 0.26 -0.6 1, 0.34 -1 1, 0.44 -0.2 1 linear, 0.5 0.6 1 out, 0.6 1 1',
    },
    body: {
      move: '0 0 0, 0.3 0 9, 0.6 0 0',
      scale: '0 1.05 0.93, 0.3 0.97 1.04, 0.62 1.05 0.94, 0.8 1.05 0.93',
    },
    legL: {
      move: '0 0 0, 0.3 0 6, 0.6 0 0',
    },
    legR: {
      move: '0 0 0, 0.3 0 6, 0.6 0 0',
    },
    handR: {
      rotate: '0 0, 0.15 -142, 0.55 -142, 0.8 0',
    },
    armR: {
      rotate: '0 0, 0.15 82, 0.55 82, 0.8 0',
    },
    armL: {
      rotate: '0 0, 0.15 -82, 0.55 -82, 0.8 0',
    },
  },
  events: [[0.4, 'attack']],
});

/** Leaps up and comes down with all weight: everyone around feels it. */
export const slam = animation(1, {
  slots: {
    eyes: [
      [0, 'angry'],
      [0.55, 'tight'],
      [0.8, 'angry'],
    ],
    mouth: 'wail',
  },
  bones: {
    ...steady,
    body: {
      move: '0 0 0, 0.16 0 -4 out, 0.42 0 42 in, 0.58 0 -3, 0.8 0 0',
      scale: '0 1 1, 0.16 1.1 0.86, 0.3 0.92 1.1, 0.5 0.95 1.06, 0.59 1.16 0.8, 0.75 0.98 1.04, 1 1 1',
    },
    legL: {
      move: '0 0 0, 0.18 0 0 out, 0.42 -3 38 in, 0.57 -5 0, 1 0 0',
    },
    legR: {
      move: '0 0 0, 0.18 0 0 out, 0.42 3 38 in, 0.57 5 0, 1 0 0',
    },
    ground: {
      scale: '0 1 1, 0.42 0.6 0.6, 0.58 1.2 1.2, 1 1 1',
    },
    armL: {
      rotate: '0 0, 0.3 -118, 0.46 -124 in, 0.58 -30, 1 0',
    },
    handR: {
      rotate: '0 0, 0.3 -100, 0.46 -110, 0.58 -205, 1 -360',
    },
    armR: {
      rotate: '0 0, 0.3 118, 0.46 124 in, 0.58 30, 1 0',
    },
    hat: {
      move: '0 0 0, 0.5 0 3, 0.6 0 -2, 0.8 0 0',
    },
  },
  events: [[0.58, 'attack']],
});

/** Points straight ahead and lets fly along the whole lane. */
export const sweep = animation(0.9, {
  slots: {
    eyes: 'angry',
    mouth: [
      [0, 'flat'],
      [0.34, 'wail'],
      [0.7, 'smile'],
    ],
  },
  bones: {
    ...steady,
    body: {
      rotate: '0 0, 0.32 -10 in, 0.42 9, 0.7 9, 0.9 0',
      move: '0 0 0, 0.32 6 0 in, 0.42 -9 0, 0.7 -9 0, 0.9 0 0',
      scale: '0 1 1, 0.32 1.05 0.93, 0.42 1 1',
    },
    legL: {
      move: '0 0 0, 0.34 0 0 in, 0.42 -11 0, 0.7 -11 0, 0.9 0 0',
    },
    head: {
      rotate: '0 0, 0.32 6, 0.44 -6, 0.9 0',
    },
    armR: {
      rotate: '0 0, 0.32 70 in, 0.42 -118, 0.7 -114, 0.9 0',
    },
    handR: {
      rotate: '0 0, 0.32 -60, 0.42 -132, 0.7 -132, 0.9 0',
    },
    armL: {
      rotate: '0 0, 0.32 40, 0.42 -62, 0.7 -58, 0.9 0',
    },
  },
  events: [[0.44, 'attack']],
});

/**
 * Two rounds in 1.2 seconds give a pluck every 0.6 seconds per arm, and the lag keeps the right
 * hand from plucking together with the left. The inner angles, 18 and -18, and the arm offsets are
 * also where chord starts and ends, so the arms can pass from idling to a strike without a large
 * jump. Change them in both places.
 */
const plucking: Record<string, Moves> = {
  armL: { rotate: swing(1.2, 18, 34, { rounds: 2 }), move: '0 1 4' },
  armR: { rotate: swing(1.2, -18, -34, { rounds: 2, lag: 0.4 }), move: '0 -1 4' },
};

/** Plays to herself, the zither floating before her. */
export const play = animation(1.2, {
  slots: { eyes: [[0, 'asleep']], work: 'zither' },
  bones: {
    ...plucking,
    body: { move: sway(1.2, [0, 0], [0, 2]), scale: sway(1.2, [1, 1], [1.01, 0.985], { rounds: 2 }) },
    head: { rotate: swing(1.2, -4, 4) },
    behind: { rotate: swing(1.2, 3, -3, { lag: 0.2 }) },
    back: { rotate: swing(1.2, -3, 3, { lag: 0.1 }) },
    work: { move: sway(1.2, [0, 8], [0, 11], { lag: 0.1 }), rotate: swing(1.2, -1.5, 1.5) },
  },
});

/** One chord that hurts; louder ones take more arm. */
function chord(time: number, force: number, slots?: Record<string, Shows>): AnimationData {
  // The blow falls at 45 percent of the length, and the other moments are multiples of it, so a
  // strike of any positive length keeps its keys in order. For 0.6 seconds the wind-up peaks at
  // 0.216, the blow lands at 0.27 and the last swing back is at 0.405. A factor above about 2.2
  // would land behind the end.
  const hit = time * 0.45;
  // Force enlarges the wind-up, not where the arms and body land: the left arm draws back to -28
  // degrees at 0.7 and to -64 at 1.6, but strikes to 40 both times. The zither is pushed further
  // too, 14.4 to the side at 1.6. The note is hidden until the blow, so its first keys only
  // prepare its place and size. The given slots come last and replace a whole track: with mouth
  // 'wail' the smile is gone from the start. All but the note return to their first values at the
  // end.
  return animation(time, {
    slots: {
      eyes: [
        [0, 'asleep'],
        [hit * 0.6, 'angry'],
      ],
      mouth: [
        [0, 'smile'],
        [hit, 'small'],
      ],
      work: 'zither',
      mark: [
        [0, null],
        [hit, 'note'],
      ],
      ...slots,
    },
    bones: {
      body: {
        move: [
          [0, 0, 0],
          [hit * 0.8, 0, 4 * force, 'in'],
          [hit, 0, 0],
          [time, 0, 0],
        ],
        rotate: [
          [0, 0],
          [hit * 0.8, -6 * force, 'in'],
          [hit, 6],
          [time, 0],
        ],
      },
      head: {
        rotate: [
          [0, 0],
          [hit, -6],
          [time, 0],
        ],
      },
      behind: {
        rotate: [
          [0, 0],
          [hit, -8 * force],
          [hit * 1.5, 5],
          [time, 0],
        ],
      },
      back: {
        rotate: [
          [0, 0],
          [hit, 7 * force],
          [hit * 1.5, -4],
          [time, 0],
        ],
      },
      work: {
        move: [
          [0, 0, 8],
          [hit, -4, 8 - force],
          [hit * 1.2, -9 * force, 13],
          [time, 0, 8],
        ],
        rotate: [
          [0, 0],
          [hit * 1.2, 5 * force],
          [time, 0],
        ],
      },
      armL: {
        rotate: [
          [0, 18],
          [hit * 0.8, -40 * force, 'in'],
          [hit, 40],
          [time, 18],
        ],
        move: '0 1 4',
      },
      armR: {
        rotate: [
          [0, -18],
          [hit * 0.8, 60 * force, 'in'],
          [hit, -40],
          [time, -18],
        ],
        move: '0 -1 4',
      },
      mark: {
        scale: [
          [0, 0.3, 0.3],
          [hit, 0.4, 0.4],
          [hit * 1.4, 1.4, 1.4],
          [time, 0.9, 0.9],
        ],
        move: [
          [0, 0, 0],
          [hit, -20, -16],
          [time, -40, 12],
        ],
      },
    },
    events: [[hit, 'attack']],
  });
}

/**
 * att3 and att4 share one animation, so a change to whirl shows in both. In cut and fling the
 * right arm ends at 360 degrees, not 0: the pose is the same, but the arm carries on round in the
 * direction of the blow instead of turning back.
 */
export const blade: Record<string, AnimationData> = {
  fight_idle: guard,
  att1: cut,
  att2: fling,
  att3: whirl,
  att4: whirl,
  aoe: slam,
  rectangle1: sweep,
};

/**
 * The chords are as long as the blade strikes under the same keys, from 0.6 seconds for att1 to 1
 * for aoe, but their blows land at other moments: aoe at 0.45 here and at 0.58 with the blade.
 * Whoever needs the moment of the blow should therefore take it from the event, not from the key.
 * The force rises from 0.7 to 1.6, so the attack on everyone around has the widest wind-up, and it
 * alone replaces the mouth.
 */
export const zither: Record<string, AnimationData> = {
  fight_idle: play,
  att1: chord(0.6, 0.7),
  att2: chord(0.7, 1),
  att3: chord(0.8, 1.2),
  aoe: chord(1, 1.6, { mouth: 'wail' }),
  rectangle1: chord(0.9, 1.3),
};
