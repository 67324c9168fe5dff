/*
 * Moods as animations: the slots choose eyes, mouth and often a sign beside the head, and the
 * bones move to match. Steady motion comes from swing and sway, where a lag lets head, hat or back
 * parts trail behind the body. One-time gestures are written as strings of keys, a time followed
 * by its values, and come back to their first values at the end. Unlike in the face drawings, y
 * points up here. A length is repeated in the calls inside an animation, so changing it means
 * changing those and the written times too.
 */
import { animation, type Moves, sway, swing } from './motion';
import { handsAtCheeks, sign, upright } from './poses';

/**
 * Two hops, the second 0.6 seconds after the first. The feet stay down until 0.18, while the body
 * is already dipping and pushing off, and land at 0.54, just before the body is back at 0.6.
 */
const leaps: Moves = {
  move: '0 0 0, 0.18 0 0 out, 0.36 0 10 in, 0.54 0 0, 0.78 0 0 out, 0.96 0 10 in, 1.14 0 0',
};

/**
 * The body squashes to 0.88 of its height in the dip at 0.12 and stretches to 1.09 on the way up
 * at 0.25. The shadow on the ground makes two rounds, one for each hop.
 */
export const happy = animation(1.2, {
  slots: { eyes: 'happy', mouth: 'laugh' },
  bones: {
    body: {
      move: '0 0 0, 0.12 0 -3 out, 0.36 0 13 in, 0.6 0 0, 0.72 0 -3 out, 0.96 0 13 in, 1.2 0 0',
      scale:
        '0 1.02 0.97, 0.12 1.09 0.88, 0.25 0.94 1.09, 0.42 0.98 1.02, 0.6 1.02 0.97, 0.72 1.09 0.88, 0.85 0.94 1.09, 1.02 0.98 1.02, 1.2 1.02 0.97',
    },
    legL: leaps,
    legR: leaps,
    ground: { scale: sway(1.2, [1, 1], [0.82, 0.82], { rounds: 2 }) },
    head: { rotate: swing(1.2, -5, 5, { lag: 0.1 }) },
    behind: {
      rotate: swing(1.2, -6, 6, { lag: 0.25 }),
      move: sway(1.2, [0, -1], [0, 3], { rounds: 2, lag: 0.2 }),
    },
    hat: { move: sway(1.2, [0, 0], [0, 3], { rounds: 2, lag: 0.15 }) },
    armL: { rotate: swing(1.2, -82, -108, { rounds: 4 }), move: '0 -3 1' },
    armR: { rotate: swing(1.2, 82, 108, { rounds: 4 }), move: '0 3 1' },
    handR: upright,
  },
});

/**
 * The null from time 0 empties the hand, which is needed at the cheek. behind swings against the
 * body, 5 to -5 while the body goes -5 to 5.
 */
export const happy2 = animation(1.6, {
  slots: { eyes: 'star', mouth: 'laugh', mark: 'heart', thing: [[0, null]] },
  bones: {
    body: { rotate: swing(1.6, -5, 5), scale: sway(1.6, [1.02, 0.97], [0.98, 1.03], { rounds: 2 }) },
    head: { rotate: swing(1.6, -4, 4, { lag: 0.12 }) },
    behind: { rotate: swing(1.6, 5, -5, { lag: 0.25 }) },
    ...handsAtCheeks(1.6),
    mark: sign(1.6),
  },
});

/**
 * Equal keys at 0.75 or 0.8 and at 1.05 hold the slump before everything rises again by 1.3.
 */
export const down = animation(1.3, {
  slots: { eyes: 'sad', mouth: 'frown', mark: 'sweat' },
  bones: {
    body: {
      scale: '0 1 1, 0.35 0.98 1.04, 0.75 1.05 0.9, 1.05 1.05 0.9, 1.3 1 1',
      rotate: '0 0, 0.7 4, 1.05 4, 1.3 0',
    },
    head: {
      rotate: '0 0, 0.3 -3, 0.8 8, 1.05 8, 1.3 0',
      move: '0 0 0, 0.8 -2 -3, 1.05 -2 -3, 1.3 0 0',
    },
    face: {
      move: '0 0 0, 0.8 -1 -4, 1.05 -1 -4, 1.3 0 0',
    },
    armL: {
      rotate: '0 0, 0.4 -10, 0.8 16, 1.3 0',
    },
    armR: {
      rotate: '0 0, 0.4 10, 0.8 -16, 1.3 0',
    },
    mark: sign(1.3),
  },
});

/**
 * The head trembles only after the jump: a swing of 0.6 seconds is moved 0.4 later, so it fits
 * between the landing at 0.26 and the way back from 1 on. The feet land at 4 and 6, on either side
 * of the body at 5.
 */
export const shock = animation(1.2, {
  slots: { eyes: 'wide', mouth: 'gape', mark: 'shout' },
  bones: {
    body: {
      move: '0 0 0 out, 0.12 4 9 in, 0.26 5 0, 1 5 0, 1.2 0 0',
      scale: '0 1 1, 0.12 0.9 1.13, 0.28 1.08 0.9, 0.42 1 1, 1.2 1 1',
      rotate: '0 0, 0.15 -8, 0.5 -4, 1 -4, 1.2 0',
    },
    legL: {
      move: '0 0 0, 0.12 2 6, 0.26 4 0, 1 4 0, 1.2 0 0',
    },
    legR: {
      move: '0 0 0, 0.12 3 6, 0.26 6 0, 1 6 0, 1.2 0 0',
    },
    head: { move: swing(0.6, -0.8, 0.8, { rounds: 6 }).map(([t, x]) => [t + 0.4, x, 0]) },
    behind: {
      move: '0 0 0, 0.14 0 7, 0.3 0 0',
    },
    hat: {
      move: '0 0 0, 0.14 0 9, 0.32 0 0',
    },
    armL: {
      rotate: '0 0, 0.13 -88, 1 -76, 1.2 0',
    },
    armR: {
      rotate: '0 0, 0.13 88, 1 76, 1.2 0',
    },
    handR: {
      rotate: '0 0, 0.13 -80, 1 -70, 1.2 0',
    },
    mark: sign(1.2),
  },
});

/**
 * The single scale key keeps the body drawn in at 0.96 throughout, while six rounds in 0.8 seconds
 * make it shiver.
 */
export const cold = animation(0.8, {
  slots: { eyes: 'tight', mouth: 'grit', mark: 'sweat' },
  bones: {
    body: { move: sway(0.8, [-1.2, 0], [1.2, 0], { rounds: 6 }), scale: '0 0.96 0.96' },
    head: { move: sway(0.8, [1, -2], [-1, -2], { rounds: 6, lag: 0.3 }) },
    armL: { rotate: swing(0.8, 34, 38, { rounds: 4 }) },
    armR: { rotate: swing(0.8, -34, -38, { rounds: 4 }) },
  },
});

/**
 * With one round in one second, a lag of 0.5 puts the right leg half a round behind, so the feet
 * stamp in turn.
 */
export const anger = animation(1, {
  slots: { eyes: 'angry', mouth: 'wail', mark: 'rage' },
  bones: {
    body: {
      scale: sway(1, [1.05, 0.95], [0.98, 1.05], { rounds: 2 }),
      rotate: swing(1, -3, 3, { rounds: 2 }),
    },
    legL: { move: sway(1, [0, 0], [0, 6], { rounds: 1 }) },
    legR: { move: sway(1, [0, 0], [0, 6], { rounds: 1, lag: 0.5 }) },
    head: { rotate: swing(1, 4, -4, { rounds: 2, lag: 0.1 }) },
    behind: { rotate: swing(1, -4, 4, { rounds: 2, lag: 0.25 }) },
    armL: { rotate: swing(1, -78, -108, { rounds: 4 }), move: '0 -3 0' },
    armR: { rotate: swing(1, 78, 108, { rounds: 4, lag: 0.5 }), move: '0 3 0' },
    handR: upright,
    mark: sign(1),
  },
});

export const cry = animation(1.2, {
  slots: { eyes: 'tight', mouth: 'wail', mark: 'tears', thing: [[0, null]] },
  bones: {
    body: { scale: sway(1.2, [1.02, 0.96], [0.99, 1.02], { rounds: 3 }) },
    head: { rotate: swing(1.2, -6, 6), move: sway(1.2, [0, 0], [0, -1.6], { rounds: 3 }) },
    behind: { rotate: swing(1.2, 4, -4, { lag: 0.2 }) },
    ...handsAtCheeks(1.2, 3),
    // The tears run over the cheeks, not beside the head.
    mark: { move: '0 -27.5 -49', scale: sway(1.2, [0.9, 0.8], [1.15, 1.25], { rounds: 3 }) },
  },
});

/**
 * The trembling lasts 0.9 seconds and starts at 0.15, so it is over at 1.05, between the resting
 * keys at 0 and 1.2. A longer swing would run past the last key and break the order of times.
 */
export const fear = animation(1.2, {
  slots: { eyes: 'wide', mouth: 'grit', mark: 'sweat' },
  bones: {
    body: {
      scale: '0 1 1, 0.2 1.04 0.9, 1 1.04 0.9, 1.2 1 1',
      move: [
        [0, 0, 0],
        ...swing(0.9, -1, 1, { rounds: 9 }).map(([t, x]): [number, number, number] => [t + 0.15, x, 0]),
        [1.2, 0, 0],
      ],
    },
    head: {
      move: '0 0 0, 0.2 0 -3, 1 0 -3, 1.2 0 0',
    },
    armL: {
      rotate: '0 0, 0.2 46, 1 46, 1.2 0',
      move: '0 0 0, 0.2 3 3, 1 3 3, 1.2 0 0',
    },
    armR: {
      rotate: '0 0, 0.2 -46, 1 -46, 1.2 0',
      move: '0 0 0, 0.2 -3 3, 1 -3 3, 1.2 0 0',
    },
    mark: sign(1.2),
  },
});

/**
 * The body sways between 3 and 7 degrees, so it leans to one side throughout.
 */
export const expectation = animation(1.4, {
  slots: { eyes: 'star', mouth: 'yum', mark: 'glitter' },
  bones: {
    body: { rotate: swing(1.4, 3, 7), scale: sway(1.4, [1, 1], [0.98, 1.04], { rounds: 2 }) },
    head: { rotate: swing(1.4, -3, 3, { lag: 0.1 }) },
    armL: { rotate: swing(1.4, 40, 46, { rounds: 2 }), move: '0 2 4' },
    armR: { rotate: swing(1.4, -40, -46, { rounds: 2 }), move: '0 -2 4' },
    mark: sign(1.4),
  },
});

export const bad = animation(1.6, {
  slots: { eyes: 'dizzy', mouth: 'frown', mark: 'sweat' },
  bones: {
    body: { rotate: swing(1.6, -6, 6), scale: sway(1.6, [1.02, 0.96], [1, 1], { rounds: 2 }) },
    head: { rotate: swing(1.6, -5, 5, { lag: 0.15 }) },
    behind: { rotate: swing(1.6, 4, -4, { lag: 0.3 }) },
    armL: { rotate: swing(1.6, 44, 50, { rounds: 2 }) },
    armR: { rotate: swing(1.6, -44, -50, { rounds: 2 }) },
    mark: sign(1.6),
  },
});

/**
 * The arms swing over nearly the same range, not mirrored, so both are thrown to the same side.
 * The stars circle on a path of their own instead of using sign.
 */
export const dizziness = animation(1.2, {
  slots: { eyes: 'dizzy', mouth: 'gape', mark: 'stars' },
  bones: {
    body: { rotate: swing(1.2, -7, 7) },
    head: { rotate: swing(1.2, -8, 8, { lag: 0.12 }) },
    behind: { rotate: swing(1.2, 5, -5, { lag: 0.3 }) },
    armL: { rotate: swing(1.2, -10, 12, { lag: 0.2 }) },
    armR: { rotate: swing(1.2, -12, 10, { lag: 0.2 }) },
    mark: { move: sway(1.2, [-32, 4], [-16, 4]) },
  },
});
