/*
 * Builds the standing gestures as animation data: slot changes swap pictures, bone tracks move
 * joints. The first argument of each animation is its length in seconds, and the helpers inside it
 * get the same number, because their last key falls there and has to meet the first. Except in
 * fall, the bone tracks written out here end at the value they begin with, so a repeat shows no
 * jump. In text tracks single spaces part the numbers: a doubled space would be read as an extra 0
 * and shift the rest.
 */
import { animation, sway, swing } from './motion';
import { blinks, calm, sign } from './poses';

export const idle = animation(3.2, { slots: { eyes: blinks(1.3, 2.7) }, bones: calm(3.2, 2) });

/**
 * The entries after calm replace its whole entry for the same bone, they do not merge with it. The
 * face rests at x -3.5, so a move of 7 brings it to 3.5, the other side of the middle, as if the
 * head had turned.
 */
export const idle2 = animation(3.6, {
  slots: { eyes: blinks(0.9, 1.9, 3) },
  bones: {
    ...calm(3.6, 2),
    body: {
      rotate: '0 0, 0.6 2, 1.6 2, 2.2 -2, 3.1 -2, 3.6 0',
    },
    head: {
      rotate: '0 0, 0.7 5, 1.6 5, 2.3 -5, 3.1 -5, 3.6 0',
    },
    face: {
      move: '0 0 0, 0.6 -3 0, 1.6 -3 0, 2.2 7 1, 3.1 7 1, 3.6 0 0',
    },
  },
});

/**
 * Rounds have to be whole numbers so that a swing ends where it began. The tapping leg has four in
 * 1.6 seconds, so it turns round every 0.2 seconds.
 */
export const fret = animation(1.6, {
  slots: {
    eyes: [
      [0, 'angry'],
      [1.1, 'tight'],
      [1.3, 'angry'],
    ],
    mouth: 'flat',
    mark: 'dots',
  },
  bones: {
    body: { scale: sway(1.6, [1, 1], [1.02, 0.97], { rounds: 2 }) },
    legL: { rotate: swing(1.6, 0, -22, { rounds: 4 }) },
    head: { rotate: swing(1.6, -3, 4, { rounds: 2 }) },
    face: { move: sway(1.6, [-2, -1], [3, -1]) },
    armL: { rotate: swing(1.6, -30, -36, { rounds: 2 }) },
    armR: { rotate: swing(1.6, 30, 36, { rounds: 2 }) },
    mark: sign(1.6),
  },
});

/**
 * A null at 0 empties the right hand, which otherwise shows the person's own thing. A track with
 * one key, such as '0 50', holds that value throughout.
 */
export const think = animation(2.4, {
  slots: { eyes: 'up', mouth: 'flat', mark: 'dots', thing: [[0, null]] },
  bones: {
    ...calm(2.4),
    head: { rotate: swing(2.4, -7, -4) },
    armR: { rotate: swing(2.4, 190, 196), move: '0 4 -14' },
    armL: { rotate: '0 50', move: '0 2 0' },
    mark: sign(2.4),
  },
});

/**
 * Turns add up from body to arm to hand, so the hand turns back against the arm: 7 - 58 + 54 is 3
 * at 0.4, and 7 - 52 + 48 is 3 at 1.4. That keeps the present nearly level; change both tracks
 * together.
 */
export const gift = animation(1.8, {
  slots: { eyes: blinks(1.2), mouth: 'laugh', mark: 'heart', thing: [[0, null]], thingL: 'present' },
  bones: {
    body: {
      rotate: '0 0, 0.4 7, 1.4 7, 1.8 0',
    },
    head: {
      rotate: '0 0, 0.45 -3, 1.4 -3, 1.8 0',
    },
    armL: {
      rotate: '0 0, 0.4 -58, 1.4 -52, 1.8 0',
    },
    armR: {
      rotate: '0 0, 0.4 -118, 1.4 -112, 1.8 0',
    },
    handL: {
      rotate: '0 0, 0.4 54, 1.4 48, 1.8 0',
      move: '0 -2 4',
    },
    mark: sign(1.8),
  },
});

/**
 * The left hand's -38 cancels the arm's 38, which leaves the book to tilt only with the body.
 */
export const read = animation(2.6, {
  slots: {
    eyes: [
      [0, 'open'],
      [1.1, 'blink'],
      [1.22, 'open'],
    ],
    mouth: 'small',
    thingL: 'book',
  },
  bones: {
    ...calm(2.6),
    head: { rotate: swing(2.6, 5, 7) },
    face: { move: sway(2.6, [-2, -3.5], [2, -3.5], { rounds: 2 }) },
    armL: { rotate: '0 38', move: '0 2 6' },
    armR: { rotate: '0 -36', move: '0 -2 6' },
    handL: { rotate: '0 -38' },
  },
});

export const probe = animation(2, {
  slots: {
    eyes: [
      [0, 'open'],
      [0.6, 'up'],
      [1.3, 'open'],
    ],
    mouth: 'small',
  },
  bones: {
    body: {
      rotate: '0 0, 0.5 12, 1.5 12, 2 0',
      move: '0 0 0, 0.5 -4 -1, 1.5 -4 -1, 2 0 0',
    },
    head: {
      rotate: '0 0, 0.6 8, 1 2, 1.4 8, 2 0',
    },
    armL: {
      rotate: '0 0, 0.5 -116, 1.5 -120, 2 0',
    },
  },
});

export const welcome = animation(2, {
  slots: {
    eyes: [
      [0, 'happy'],
      [1.7, 'open'],
    ],
    mouth: 'laugh',
  },
  bones: {
    body: {
      rotate: '0 0, 0.35 13, 0.7 13, 1 -2, 1.6 -2, 2 0',
      scale: '0 1 1, 0.4 1.02 0.95, 0.9 0.98 1.04, 1.2 1 1',
    },
    head: {
      rotate: '0 0, 0.4 6, 0.75 6, 1.05 -4, 1.6 -4, 2 0',
    },
    behind: {
      rotate: '0 0, 0.5 -5, 1.1 5, 1.5 0',
    },
    armL: {
      rotate: '0 0, 0.3 42, 0.75 42, 1.1 -84, 1.35 -74, 1.6 -84, 2 0',
    },
    armR: {
      rotate: '0 0, 0.3 -42, 0.75 -42, 1.1 0, 2 0',
    },
  },
});

/**
 * Ends lying down, so a repeat would snap upright. The ground shrinks to nothing by 0.2 because
 * the shadow hangs from the root and would tip over with it. The mark's 84 cancels the root's -84
 * and keeps the stars upright.
 */
export const fall = animation(0.9, {
  slots: { eyes: 'dizzy', mouth: 'gape', mark: 'stars', thing: [[0, null]] },
  bones: {
    root: {
      rotate: '0 0 in, 0.4 -84 out, 0.5 -76 in, 0.62 -84',
      move: '0 0 0, 0.2 6 8 in, 0.42 12 26, 0.9 12 26',
    },
    ground: {
      scale: '0 1 1, 0.2 0 0',
    },
    armL: {
      rotate: '0 0, 0.3 -110, 0.6 -60',
    },
    armR: {
      rotate: '0 0, 0.3 110, 0.6 60',
    },
    legL: {
      rotate: '0 0, 0.4 20, 0.6 0',
    },
    mark: {
      move: '0 -24 6',
      rotate: '0 0, 0.42 84',
    },
  },
});

export const offering = animation(1.4, {
  slots: {
    eyes: [
      [0, 'up'],
      [0.9, 'happy'],
    ],
    mouth: 'laugh',
    mark: 'glitter',
  },
  bones: {
    body: { scale: sway(1.4, [1.03, 0.95], [0.98, 1.04]) },
    head: { rotate: swing(1.4, 2, -5) },
    armR: {
      rotate: '0 66, 0.16 92 out, 0.4 78, 0.95 78 in, 1.1 58, 1.4 66',
      move: '0 3 0',
    },
    handR: {
      rotate: '0 -66',
      move: '0 0 0, 0.14 0 0 out, 0.55 33 -4 in, 0.98 0 0',
    },
    mark: { move: sway(1.4, [-2, 0], [4, 6]), scale: sway(1.4, [0.7, 0.7], [1.2, 1.2]) },
  },
});

/**
 * Arm and hand share their rounds and add up to -4 at both ends (-44 + 40, -32 + 28), so the bowl
 * sways only with the body.
 */
export const begging = animation(1.6, {
  slots: {
    eyes: [
      [0, 'sad'],
      [1.2, 'blink'],
      [1.32, 'sad'],
    ],
    mouth: 'small',
    thingL: 'bowl',
  },
  bones: {
    body: { rotate: swing(1.6, 4, 8), scale: sway(1.6, [1, 1], [1.02, 0.97], { rounds: 2 }) },
    head: { rotate: swing(1.6, 5, -5, { lag: 0.1 }) },
    armL: { rotate: swing(1.6, -44, -32, { rounds: 2 }) },
    handL: { rotate: swing(1.6, 40, 28, { rounds: 2 }), move: '0 -3 4' },
  },
});
