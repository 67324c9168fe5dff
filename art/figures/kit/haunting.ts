import { animation, type Shows, sway, swing } from './motion';
import { walk } from './walking';

/* Hungry guests on the adventure field: the event "changeSkin" makes them themselves again. */

const emptyHands: Record<string, Shows> = { thing: [[0, null]] };

const reaching = (time: number) => ({
  armL: { rotate: swing(time, -66, -54, { rounds: 2 }) },
  armR: { rotate: swing(time, -132, -118, { rounds: 2, lag: 0.3 }) },
});

/** Half speed for those who wander about, full speed in the lanes: 40 points a second lie between. */
export const shuffle = walk({
  speed: 40,
  stride: 7,
  bounce: 2,
  lean: 5,
  slots: emptyHands,
  bones: reaching(0.7),
});

/** Swaying, the head lolling. */
export const lurch = walk({
  speed: 40,
  stride: 9,
  bounce: 4,
  lean: 2,
  slots: emptyHands,
  bones: {
    head: { rotate: swing(0.9, -9, 9, { lag: 0.2 }) },
    armL: { rotate: swing(0.9, -90, -20) },
    armR: { rotate: swing(0.9, 90, 20, { lag: 0.5 }) },
  },
});

/** Draws back, lunges and snaps; one strike a round. */
export const attack = animation(1.2, {
  slots: {
    mouth: [
      [0, 'smile'],
      [0.3, 'wail'],
      [0.55, 'smile'],
    ],
    thing: [[0, null]],
  },
  bones: {
    body: {
      rotate: '0 0, 0.3 -13 in, 0.42 16, 0.6 12, 1.2 0',
      move: '0 0 0, 0.3 6 -1 in, 0.42 -10 3, 0.6 -8 0, 1.2 0 0',
      scale: '0 1 1, 0.3 1.06 0.92, 0.42 0.95 1.07, 0.6 1 1',
    },
    head: {
      rotate: '0 0, 0.3 6, 0.44 -10, 0.8 0',
    },
    behind: {
      rotate: '0 0, 0.45 -9, 0.7 6, 1.1 0',
    },
    legL: {
      move: '0 0 0, 0.34 0 0 in, 0.42 -11 0, 0.8 -11 0, 1 -4 4, 1.2 0 0',
    },
    legR: {
      move: '0 0 0, 0.34 0 0 in, 0.42 -3 0, 0.9 -3 0, 1.2 0 0',
    },
    armL: {
      rotate: '0 0, 0.3 -105 in, 0.44 -28, 0.7 -40, 1.2 0',
    },
    armR: {
      rotate: '0 0, 0.3 105 in, 0.44 -96, 0.7 -80, 1.2 0',
    },
  },
  events: [[0.43, 'attack']],
});

/** The last blow spins them round; hunger leaves, and they beam. */
export const die = animation(1.3, {
  slots: {
    eyes: [
      [0, 'dizzy'],
      [0.5, 'happy'],
    ],
    mouth: [
      [0, 'gape'],
      [0.5, 'laugh'],
    ],
    mark: [
      [0, 'stars'],
      [0.5, 'heart'],
    ],
    thing: [[0, null]],
  },
  bones: {
    root: {
      scale: '0 1 1, 0.16 -1 1, 0.32 1 1, 0.42 -1 1, 0.5 1 1',
    },
    body: {
      move: '0 0 0 out, 0.25 0 14 in, 0.5 0 0, 0.62 0 -3 out, 0.8 0 9 in, 0.96 0 0',
      scale: '0 1 1, 0.25 0.94 1.08, 0.54 1.12 0.86, 0.8 0.96 1.06, 1 1.04 0.96, 1.3 1 1',
    },
    legL: {
      move: '0 0 0, 0.25 0 10 in, 0.5 0 0',
    },
    legR: {
      move: '0 0 0, 0.25 0 10 in, 0.5 0 0',
    },
    armL: {
      rotate: '0 0, 0.2 -95, 0.5 -20, 0.8 -100, 1.05 -90, 1.3 0',
    },
    armR: {
      rotate: '0 0, 0.2 95, 0.5 20, 0.8 100, 1.05 90, 1.3 0',
    },
    mark: { scale: sway(1.3, [0.9, 0.9], [1.15, 1.15], { rounds: 2 }) },
  },
  events: [[0.48, 'changeSkin']],
});
