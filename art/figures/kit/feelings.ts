import { animation, type Moves, type Shows, sway, swing } from './motion';

/** Eyes that close for a moment now and then. */
export const blinks = (...times: number[]): Shows => [
  [0, 'open'],
  ...times.flatMap((t): [number, string][] => [
    [t, 'blink'],
    [t + 0.12, 'open'],
  ]),
];

/** What a raised hand holds still points upwards. */
const upright: Moves = { rotate: [[0, -85]] };

/** The sleeve starts at the elbow, which points down. */
const handsAtCheeks = (time: number, rounds = 1): Record<string, Moves> => ({
  armL: { rotate: swing(time, -168, -174, { rounds }), move: [[0, -11, -12]] },
  armR: { rotate: swing(time, 168, 174, { rounds }), move: [[0, 11, -12]] },
});

/** Breathing, from which all quiet motions start. */
function calm(time: number, rounds = 1, depth = 1): Record<string, Moves> {
  return {
    body: { scale: sway(time, [1, 1], [1 + 0.012 * depth, 1 - 0.03 * depth], { rounds }) },
    head: {
      rotate: swing(time, -1.2 * depth, 1.2 * depth),
      move: sway(time, [0, 0], [0, -0.9 * depth], { rounds, lag: 0.1 }),
    },
    behind: { rotate: swing(time, 1.5 * depth, -1.5 * depth, { lag: 0.2 }) },
    back: { rotate: swing(time, -0.8 * depth, 0.8 * depth, { lag: 0.12 }) },
    armL: { rotate: swing(time, -2 * depth, 2.5 * depth, { rounds, lag: 0.15 }) },
    armR: { rotate: swing(time, 2 * depth, -2.5 * depth, { rounds, lag: 0.15 }) },
  };
}

/** A sign that pops up beside the head and bobs there. */
const sign = (time: number): Moves => ({
  scale: [
    [0, 0.2, 0.2],
    [0.18, 1.25, 1.25],
    [0.3, 1, 1],
    [time - 0.12, 1, 1],
    [time, 0.2, 0.2],
  ],
  move: sway(time, [0, 0], [0, 4], { rounds: Math.max(1, Math.round(time / 0.8)) }),
});

export const idle = animation(3.2, { slots: { eyes: blinks(1.3, 2.7) }, bones: calm(3.2, 2) });

/** Looks about, shifting the weight. */
export const idle2 = animation(3.6, {
  slots: { eyes: blinks(0.9, 1.9, 3) },
  bones: {
    ...calm(3.6, 2),
    body: {
      rotate: [
        [0, 0],
        [0.6, 2],
        [1.6, 2],
        [2.2, -2],
        [3.1, -2],
        [3.6, 0],
      ],
    },
    head: {
      rotate: [
        [0, 0],
        [0.7, 5],
        [1.6, 5],
        [2.3, -5],
        [3.1, -5],
        [3.6, 0],
      ],
    },
    face: {
      move: [
        [0, 0, 0],
        [0.6, -3, 0],
        [1.6, -3, 0],
        [2.2, 7, 1],
        [3.1, 7, 1],
        [3.6, 0, 0],
      ],
    },
  },
});

/** Two jumps for joy, arms in the air. */
export const happy = animation(1.2, {
  slots: { eyes: 'happy', mouth: 'laugh' },
  bones: {
    body: jumps(1.2, 13),
    legL: lifted(1.2, 13),
    legR: lifted(1.2, 13),
    ground: { scale: sway(1.2, [1, 1], [0.82, 0.82], { rounds: 2 }) },
    head: { rotate: swing(1.2, -5, 5, { lag: 0.1 }) },
    behind: {
      rotate: swing(1.2, -6, 6, { lag: 0.25 }),
      move: sway(1.2, [0, -1], [0, 3], { rounds: 2, lag: 0.2 }),
    },
    hat: { move: sway(1.2, [0, 0], [0, 3], { rounds: 2, lag: 0.15 }) },
    armL: { rotate: swing(1.2, -82, -108, { rounds: 4 }), move: [[0, -3, 1]] },
    armR: { rotate: swing(1.2, 82, 108, { rounds: 4 }), move: [[0, 3, 1]] },
    handR: upright,
  },
});

function jumps(time: number, height: number): Moves {
  const half = time / 2;
  const twice = <R extends [number, ...unknown[]]>(rows: R[]): R[] => [
    ...rows,
    ...rows.map((row) => [row[0] + half, ...row.slice(1)] as R),
  ];
  return {
    move: [
      ...twice<[number, number, number, ('in' | 'out')?]>([
        [0, 0, 0],
        [half * 0.2, 0, -3, 'out'],
        [half * 0.6, 0, height, 'in'],
      ]),
      [time, 0, 0],
    ],
    scale: [
      ...twice<[number, number, number]>([
        [0, 1.02, 0.97],
        [half * 0.2, 1.09, 0.88],
        [half * 0.42, 0.94, 1.09],
        [half * 0.7, 0.98, 1.02],
      ]),
      [time, 1.02, 0.97],
    ],
  };
}

/** Feet that leave the ground with the jumps. */
function lifted(time: number, height: number): Moves {
  const half = time / 2;
  return {
    move: [0, half]
      .flatMap((t): [number, number, number, ('in' | 'out')?][] => [
        [t, 0, 0],
        [t + half * 0.3, 0, 0, 'out'],
        [t + half * 0.6, 0, height * 0.75, 'in'],
        [t + half * 0.9, 0, 0],
      ])
      .concat([[time, 0, 0]]),
  };
}

/** Sways with delight, hands at the cheeks. */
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

/** Lets the head hang, sighs. */
export const down = animation(1.3, {
  slots: { eyes: 'sad', mouth: 'frown', mark: 'sweat' },
  bones: {
    body: {
      scale: [
        [0, 1, 1],
        [0.35, 0.98, 1.04],
        [0.75, 1.05, 0.9],
        [1.05, 1.05, 0.9],
        [1.3, 1, 1],
      ],
      rotate: [
        [0, 0],
        [0.7, 4],
        [1.05, 4],
        [1.3, 0],
      ],
    },
    head: {
      rotate: [
        [0, 0],
        [0.3, -3],
        [0.8, 8],
        [1.05, 8],
        [1.3, 0],
      ],
      move: [
        [0, 0, 0],
        [0.8, -2, -3],
        [1.05, -2, -3],
        [1.3, 0, 0],
      ],
    },
    face: {
      move: [
        [0, 0, 0],
        [0.8, -1, -4],
        [1.05, -1, -4],
        [1.3, 0, 0],
      ],
    },
    armL: {
      rotate: [
        [0, 0],
        [0.4, -10],
        [0.8, 16],
        [1.3, 0],
      ],
    },
    armR: {
      rotate: [
        [0, 0],
        [0.4, 10],
        [0.8, -16],
        [1.3, 0],
      ],
    },
    mark: sign(1.3),
  },
});

/** Waits and grows cross: taps a foot, arms akimbo. */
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

/** Hand at the chin, eyes to the sky. */
export const think = animation(2.4, {
  slots: { eyes: 'up', mouth: 'flat', mark: 'dots', thing: [[0, null]] },
  bones: {
    ...calm(2.4),
    head: { rotate: swing(2.4, -7, -4) },
    armR: { rotate: swing(2.4, 190, 196), move: [[0, 4, -14]] },
    armL: { rotate: [[0, 50]], move: [[0, 2, 0]] },
    mark: sign(2.4),
  },
});

/** Starts back, then trembles. */
export const shock = animation(1.2, {
  slots: { eyes: 'wide', mouth: 'gape', mark: 'shout' },
  bones: {
    body: {
      move: [
        [0, 0, 0, 'out'],
        [0.12, 4, 9, 'in'],
        [0.26, 5, 0],
        [1, 5, 0],
        [1.2, 0, 0],
      ],
      scale: [
        [0, 1, 1],
        [0.12, 0.9, 1.13],
        [0.28, 1.08, 0.9],
        [0.42, 1, 1],
        [1.2, 1, 1],
      ],
      rotate: [
        [0, 0],
        [0.15, -8],
        [0.5, -4],
        [1, -4],
        [1.2, 0],
      ],
    },
    legL: {
      move: [
        [0, 0, 0],
        [0.12, 2, 6],
        [0.26, 4, 0],
        [1, 4, 0],
        [1.2, 0, 0],
      ],
    },
    legR: {
      move: [
        [0, 0, 0],
        [0.12, 3, 6],
        [0.26, 6, 0],
        [1, 6, 0],
        [1.2, 0, 0],
      ],
    },
    head: { move: swing(0.6, -0.8, 0.8, { rounds: 6 }).map(([t, x]) => [t + 0.4, x, 0]) },
    behind: {
      move: [
        [0, 0, 0],
        [0.14, 0, 7],
        [0.3, 0, 0],
      ],
    },
    hat: {
      move: [
        [0, 0, 0],
        [0.14, 0, 9],
        [0.32, 0, 0],
      ],
    },
    armL: {
      rotate: [
        [0, 0],
        [0.13, -88],
        [1, -76],
        [1.2, 0],
      ],
    },
    armR: {
      rotate: [
        [0, 0],
        [0.13, 88],
        [1, 76],
        [1.2, 0],
      ],
    },
    handR: {
      rotate: [
        [0, 0],
        [0.13, -80],
        [1, -70],
        [1.2, 0],
      ],
    },
    mark: sign(1.2),
  },
});

/** Shivers, arms wrapped round the body. */
export const cold = animation(0.8, {
  slots: { eyes: 'tight', mouth: 'grit', mark: 'sweat' },
  bones: {
    body: { move: sway(0.8, [-1.2, 0], [1.2, 0], { rounds: 6 }), scale: [[0, 0.96, 0.96]] },
    head: { move: sway(0.8, [1, -2], [-1, -2], { rounds: 6, lag: 0.3 }) },
    armL: { rotate: swing(0.8, 34, 38, { rounds: 4 }) },
    armR: { rotate: swing(0.8, -34, -38, { rounds: 4 }) },
  },
});

/** Stamps and shakes both fists. */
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
    armL: { rotate: swing(1, -78, -108, { rounds: 4 }), move: [[0, -3, 0]] },
    armR: { rotate: swing(1, 78, 108, { rounds: 4, lag: 0.5 }), move: [[0, 3, 0]] },
    handR: upright,
    mark: sign(1),
  },
});

/** Nobody comes out of this dry. */
export const cry = animation(1.2, {
  slots: { eyes: 'tight', mouth: 'wail', mark: 'tears', thing: [[0, null]] },
  bones: {
    body: { scale: sway(1.2, [1.02, 0.96], [0.99, 1.02], { rounds: 3 }) },
    head: { rotate: swing(1.2, -6, 6), move: sway(1.2, [0, 0], [0, -1.6], { rounds: 3 }) },
    behind: { rotate: swing(1.2, 4, -4, { lag: 0.2 }) },
    ...handsAtCheeks(1.2, 3),
    // The tears run over the cheeks, not beside the head.
    mark: { move: [[0, -27.5, -49]], scale: sway(1.2, [0.9, 0.8], [1.15, 1.25], { rounds: 3 }) },
  },
});

/** Cowers with big eyes. */
export const fear = animation(1.2, {
  slots: { eyes: 'wide', mouth: 'grit', mark: 'sweat' },
  bones: {
    body: {
      scale: [
        [0, 1, 1],
        [0.2, 1.04, 0.9],
        [1, 1.04, 0.9],
        [1.2, 1, 1],
      ],
      move: [
        [0, 0, 0],
        ...swing(0.9, -1, 1, { rounds: 9 }).map(([t, x]): [number, number, number] => [t + 0.15, x, 0]),
        [1.2, 0, 0],
      ],
    },
    head: {
      move: [
        [0, 0, 0],
        [0.2, 0, -3],
        [1, 0, -3],
        [1.2, 0, 0],
      ],
    },
    armL: {
      rotate: [
        [0, 0],
        [0.2, 46],
        [1, 46],
        [1.2, 0],
      ],
      move: [
        [0, 0, 0],
        [0.2, 3, 3],
        [1, 3, 3],
        [1.2, 0, 0],
      ],
    },
    armR: {
      rotate: [
        [0, 0],
        [0.2, -46],
        [1, -46],
        [1.2, 0],
      ],
      move: [
        [0, 0, 0],
        [0.2, -3, 3],
        [1, -3, 3],
        [1.2, 0, 0],
      ],
    },
    mark: sign(1.2),
  },
});

/** Leans in, all eyes. */
export const expectation = animation(1.4, {
  slots: { eyes: 'star', mouth: 'yum', mark: 'glitter' },
  bones: {
    body: { rotate: swing(1.4, 3, 7), scale: sway(1.4, [1, 1], [0.98, 1.04], { rounds: 2 }) },
    head: { rotate: swing(1.4, -3, 3, { lag: 0.1 }) },
    armL: { rotate: swing(1.4, 40, 46, { rounds: 2 }), move: [[0, 2, 4]] },
    armR: { rotate: swing(1.4, -40, -46, { rounds: 2 }), move: [[0, -2, 4]] },
    mark: sign(1.4),
  },
});

/** Holds something out with both hands. */
export const gift = animation(1.8, {
  slots: { eyes: blinks(1.2), mouth: 'laugh', mark: 'heart', thing: [[0, null]], thingL: 'present' },
  bones: {
    body: {
      rotate: [
        [0, 0],
        [0.4, 7],
        [1.4, 7],
        [1.8, 0],
      ],
    },
    head: {
      rotate: [
        [0, 0],
        [0.45, -3],
        [1.4, -3],
        [1.8, 0],
      ],
    },
    armL: {
      rotate: [
        [0, 0],
        [0.4, -58],
        [1.4, -52],
        [1.8, 0],
      ],
    },
    armR: {
      rotate: [
        [0, 0],
        [0.4, -118],
        [1.4, -112],
        [1.8, 0],
      ],
    },
    handL: {
      rotate: [
        [0, 0],
        [0.4, 54],
        [1.4, 48],
        [1.8, 0],
      ],
      move: [[0, -2, 4]],
    },
    mark: sign(1.8),
  },
});

/** Bends over a page. */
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
    armL: { rotate: [[0, 38]], move: [[0, 2, 6]] },
    armR: { rotate: [[0, -36]], move: [[0, -2, 6]] },
    handL: { rotate: [[0, -38]] },
  },
});

/** Creeps up and peers round a corner. */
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
      rotate: [
        [0, 0],
        [0.5, 12],
        [1.5, 12],
        [2, 0],
      ],
      move: [
        [0, 0, 0],
        [0.5, -4, -1],
        [1.5, -4, -1],
        [2, 0, 0],
      ],
    },
    head: {
      rotate: [
        [0, 0],
        [0.6, 8],
        [1, 2],
        [1.4, 8],
        [2, 0],
      ],
    },
    armL: {
      rotate: [
        [0, 0],
        [0.5, -116],
        [1.5, -120],
        [2, 0],
      ],
    },
  },
});

/** Feels ill and shows it. */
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

/** Unsteady, with stars around the head. */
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

/** A deep bow with joined hands, then an arm that shows the way in. */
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
      rotate: [
        [0, 0],
        [0.35, 13],
        [0.7, 13],
        [1, -2],
        [1.6, -2],
        [2, 0],
      ],
      scale: [
        [0, 1, 1],
        [0.4, 1.02, 0.95],
        [0.9, 0.98, 1.04],
        [1.2, 1, 1],
      ],
    },
    head: {
      rotate: [
        [0, 0],
        [0.4, 6],
        [0.75, 6],
        [1.05, -4],
        [1.6, -4],
        [2, 0],
      ],
    },
    behind: {
      rotate: [
        [0, 0],
        [0.5, -5],
        [1.1, 5],
        [1.5, 0],
      ],
    },
    armL: {
      rotate: [
        [0, 0],
        [0.3, 42],
        [0.75, 42],
        [1.1, -84],
        [1.35, -74],
        [1.6, -84],
        [2, 0],
      ],
    },
    armR: {
      rotate: [
        [0, 0],
        [0.3, -42],
        [0.75, -42],
        [1.1, 0],
        [2, 0],
      ],
    },
  },
});

/** Topples over and stays down for a moment. */
export const fall = animation(0.9, {
  slots: { eyes: 'dizzy', mouth: 'gape', mark: 'stars', thing: [[0, null]] },
  bones: {
    root: {
      rotate: [
        [0, 0, 'in'],
        [0.4, -84, 'out'],
        [0.5, -76, 'in'],
        [0.62, -84],
      ],
      move: [
        [0, 0, 0],
        [0.2, 6, 8, 'in'],
        [0.42, 12, 26],
        [0.9, 12, 26],
      ],
    },
    ground: {
      scale: [
        [0, 1, 1],
        [0.2, 0, 0],
      ],
    },
    armL: {
      rotate: [
        [0, 0],
        [0.3, -110],
        [0.6, -60],
      ],
    },
    armR: {
      rotate: [
        [0, 0],
        [0.3, 110],
        [0.6, 60],
      ],
    },
    legL: {
      rotate: [
        [0, 0],
        [0.4, 20],
        [0.6, 0],
      ],
    },
    mark: {
      move: [[0, -24, 6]],
      rotate: [
        [0, 0],
        [0.42, 84],
      ],
    },
  },
});

/** Tosses something precious up and catches it. */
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
      rotate: [
        [0, 66],
        [0.16, 92, 'out'],
        [0.4, 78],
        [0.95, 78, 'in'],
        [1.1, 58],
        [1.4, 66],
      ],
      move: [[0, 3, 0]],
    },
    handR: {
      rotate: [[0, -66]],
      move: [
        [0, 0, 0],
        [0.14, 0, 0, 'out'],
        [0.55, 33, -4, 'in'],
        [0.98, 0, 0],
      ],
    },
    mark: { move: sway(1.4, [-2, 0], [4, 6]), scale: sway(1.4, [0.7, 0.7], [1.2, 1.2]) },
  },
});

/** Holds out a bowl and looks as hungry as can be. */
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
    handL: { rotate: swing(1.6, 40, 28, { rounds: 2 }), move: [[0, -3, 4]] },
  },
});
