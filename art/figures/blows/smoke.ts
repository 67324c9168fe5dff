/*
 * Holds the fox's bite with the ground under it, the blow of her paw, and her run. Bite and paw
 * play once and send an attack at the moment to which their splash, lightning and main sprite are
 * timed. The run repeats, swaying between two poses with trails of smoke and fire.
 */
import { lightning, ripple, slam, surge, thud, trail } from '../kit/blows';
import { burst, type Scene } from '../kit/effect';
import { sway, swing } from '../kit/motion';

/** A fox made of smoke: she bites from below, strikes with her paw from above, and runs down the row. */

const BITE = 0.46;
/**
 * Before the snap the head grows narrow and tall, 1.2 by 1.45, and at BITE wide and flat, 2 by
 * 1.25.
 */
const bite: Scene = {
  time: 1,
  events: [[BITE, 'attack']],
  actors: [
    ripple('violetRing', BITE, 1.3),
    surge('foxFire', 42, { from: 0.06, until: 0.6, x: -108, y: 20, size: 0.9 }),
    surge('foxFire', 42, { from: 0.12, until: 0.66, x: 108, y: 20, size: 0.9 }),
    {
      sprite: 'foxHead',
      until: 0.98,
      moves: {
        // Rises, draws back, snaps.
        move: `0 0 20 out, 0.22 0 128, 0.38 0 150 in, ${BITE} 0 66 out, 0.56 0 76, 0.8 0 84, 0.98 0 140`,
        scale: `0 0.2 0.1 out, 0.22 1.3 1.3, 0.38 1.2 1.45 in, ${BITE} 2 1.25 out, 0.6 1.6 1.6, 0.78 1.6 1.6 in, 0.96 0 0`,
        rotate: `0 0, 0.38 -7 in, ${BITE} 5, 0.6 0`,
      },
    },
    lightning(BITE, 0, 20, 1.2),
    ...burst('smoke', { count: 8, reach: 150, from: BITE, time: 0.5, y: 20, size: 1 }),
  ],
};

/**
 * Draws together until 0.46 and then springs open. That number equals BITE but is written out, so
 * it must follow any change there.
 */
const ground: Scene = {
  time: 1,
  actors: [
    {
      sprite: 'foxGround',
      until: 0.98,
      moves: {
        scale: '0 0.1 0.1 out, 0.2 1.3 1.3, 0.46 1.1 1.1 out, 0.54 1.4 1.4, 0.8 1.25 1.25 in, 0.98 0 0',
      },
    },
  ],
};

/** Stands 50 to the left of the monster and 150 above it. */
const HIT = 0.3;
/**
 * Parts of the thud that have no end, or a later one, are cut at 0.8, the scene's length. The puff
 * at y 104 marks where the paw comes from: 200 above its resting place at -96.
 */
const paw: Scene = {
  time: 0.8,
  events: [[HIT, 'attack']],
  actors: [
    ...thud({ at: HIT, x: 50, y: -150, ring: 'violetRing', dust: 'smoke', size: 0.75 }).map((actor) => ({
      ...actor,
      until: Math.min(actor.until ?? 0.8, 0.8),
    })),
    slam('paw', { at: HIT, until: 0.74, x: 50, y: -96, height: 200, fall: 0.14, size: 1.35 }),
    {
      sprite: 'smoke',
      until: 0.2,
      moves: { move: '0 50 104', scale: '0 0.2 0.2 out, 0.14 1.7 1.5 in, 0.2 0 0' },
    },
    lightning(HIT, 50, -140, 0.85),
  ],
};

const RUN = 0.5;
/**
 * Position, tilt and stretch share the length RUN but have different lags, so they do not peak
 * together.
 */
const run: Scene = {
  time: RUN,
  actors: [
    ...trail('smoke', { time: RUN, count: 5, x: -50, y: -24, dx: -120, dy: 16, spread: 50, size: 0.9 }),
    {
      sprite: 'foxRun',
      moves: {
        move: sway(RUN, [0, -4], [8, 30]),
        rotate: swing(RUN, -9, 9, { lag: 0.25 }),
        scale: sway(RUN, [1.2, 1.08], [1.06, 1.2], { lag: 0.1 }),
      },
    },
    ...trail('foxFire', { time: RUN, count: 5, x: 20, y: -20, dx: -180, dy: 20, spread: 100, size: 0.7 }),
  ],
};

export const smoke = { type3_9Top: bite, type3_9Bottom: ground, bullet9_5: paw, type6_9Fx: run };
