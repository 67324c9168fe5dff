/*
 * Keyframes for three ways of eating, each a set of pictures to show (slots) and of bone movements
 * (bones) passed to animation. Two of them hold the bowl still with bowlHeld and let picking drive
 * the right arm, while eat2 keys both arms itself because the bowl goes up to the mouth. bowlHeld
 * and picking are constants and must stand above the animations that spread them. bites is a
 * function declaration, so eat can call it while the module loads although it stands further down.
 */
import { animation, type Moves, sway, swing } from './motion';

/**
 * One key at time 0 holds the pose throughout. The hand turns back the 22 degrees that the arm
 * turns. eat2 starts from these same numbers and returns to them at 1.7, so change both together.
 */
const bowlHeld: Record<string, Moves> = {
  armL: { rotate: '0 22', move: '0 1 1' },
  handL: { rotate: '0 -22', move: '0 2 5' },
};

/** The chopsticks go to and fro between bowl and mouth. */
const picking = (time: number, rounds: number): Record<string, Moves> => ({
  armR: { rotate: swing(time, 30, 84, { rounds }), move: '0 -12 -1' },
  handR: { rotate: swing(time, 36, -62, { rounds }) },
});

/** From the bowl to the mouth, three bites. */
export const eat = animation(2.4, {
  slots: {
    eyes: [
      [0, 'open'],
      [0.32, 'happy'],
      [0.72, 'open'],
      [1.12, 'happy'],
      [1.52, 'open'],
      [1.92, 'happy'],
    ],
    mouth: bites([0.24, 1.04, 1.84]),
    thing: 'chopsticks',
    thingL: 'bowl',
  },
  bones: {
    ...bowlHeld,
    body: { scale: sway(2.4, [1.01, 0.98], [0.99, 1.02], { rounds: 3, lag: 0.1 }) },
    ...picking(2.4, 3),
    head: {
      rotate: swing(2.4, 4, -1.5, { rounds: 3, lag: 0.1 }),
      move: sway(2.4, [0, -2], [0, 0.5], { rounds: 3, lag: 0.1 }),
    },
    behind: { rotate: swing(2.4, -2, 2, { rounds: 3, lag: 0.3 }) },
    face: { scale: sway(2.4, [1, 1], [1.02, 0.97], { rounds: 12 }) },
  },
});

/**
 * A bite takes 0.7 seconds in steps of 0.14, so times must ascend and lie at least that far apart:
 * 0.24 ends at 0.94, before 1.04 begins. The limit of 1.8 belongs to the 2.4 seconds of eat: the
 * bite at 1.84 would place its next keys at 2.4 and 2.54, so it stops chewing at 2.26.
 */
function bites(times: number[]): [number, string][] {
  return [
    [0, 'small'],
    ...times.flatMap((t): [number, string][] => [
      [t, 'gape'],
      [t + 0.14, 'chewLeft'],
      [t + 0.28, 'chewRight'],
      [t + 0.42, 'chewLeft'],
      ...(t < 1.8
        ? ([
            [t + 0.56, 'chewRight'],
            [t + 0.7, 'small'],
          ] as [number, string][])
        : []),
    ]),
  ];
}

/** Lifts the bowl and slurps it empty, then breathes out. How it tasted shows afterwards. */
export const eat2 = animation(2.4, {
  slots: {
    eyes: [
      [0, 'open'],
      [0.3, 'asleep'],
      [1.6, 'open'],
    ],
    mouth: [
      [0, 'gape'],
      [0.4, 'small'],
      [1.5, 'gape'],
      [1.9, 'small'],
    ],
    thing: [[0, null]],
    thingL: 'bowl',
  },
  bones: {
    body: {
      rotate: '0 0, 0.4 -5, 1.4 -6, 1.65 3, 2.4 0',
      scale: '0 1 1, 0.5 0.98 1.03, 1.4 0.98 1.03, 1.6 1.06 0.92, 1.85 0.98 1.03, 2.4 1 1',
    },
    head: {
      rotate: '0 0, 0.4 -7, 1.4 -9, 1.65 4, 2.4 0',
      move: sway(2.4, [0, 0], [0, 1.2], { rounds: 8 }),
    },
    armL: {
      rotate: '0 22, 0.4 -188, 1.45 -192, 1.7 22',
      move: '0 1 1, 0.4 -9 -12, 1.45 -9 -11, 1.7 1 1',
    },
    handL: {
      rotate: '0 -22, 0.4 156, 1.45 150, 1.7 -22',
      move: '0 2 5, 0.4 2 5, 1.45 2 5, 1.7 2 5',
    },
    armR: {
      rotate: '0 0, 0.4 196, 1.45 200, 1.7 0',
      move: '0 0 0, 0.4 3 -12, 1.45 3 -11, 1.7 0 0',
    },
    behind: {
      rotate: '0 0, 0.6 5, 1.5 5, 1.8 -5, 2.4 0',
    },
  },
});

/** Eats with both hands at once and looks for more. */
export const greedy = animation(1.2, {
  slots: {
    eyes: 'star',
    mouth: [
      [0, 'gape'],
      [0.15, 'chewLeft'],
      [0.3, 'chewRight'],
      [0.45, 'chewLeft'],
      [0.6, 'gape'],
      [0.75, 'chewRight'],
      [0.9, 'chewLeft'],
      [1.05, 'chewRight'],
    ],
    thing: 'chopsticks',
    thingL: 'bowl',
  },
  bones: {
    ...bowlHeld,
    body: { scale: sway(1.2, [1.03, 0.95], [0.98, 1.03], { rounds: 4 }) },
    head: { move: sway(1.2, [0, -3], [0, 0], { rounds: 4 }) },
    ...picking(1.2, 4),
  },
});
