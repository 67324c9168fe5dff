/*
 * Holds the cooks' trades, each with its pictures and the looped movements that show them, and
 * besides these a nap and the showing of the best dish. A movement names a picture per slot, and
 * the trade's tools hold the drawing under that slot and name, so both sides have to agree. Most
 * trades pass through atWork, which lays the common sway of body and head under their own arms and
 * tools. Drawings count y downwards while bones count it upwards, so steam rises with a positive
 * y. Times are in the same unit as the loop's length, and movements end where they began so that
 * the loop closes.
 */
import type { AnimationData } from '../../../src/engine/scene/skeleton/SkeletonData';
import { circle, cord, ellipse, line, mix, place, rect, shade, shape } from '../../kit/ink';

import { animation, type Motion, type Moves, type Shows, sway, swing } from './motion';
import type { Extras } from './person';
import { blinks } from './poses';

/** A trade: its tools, and how a cook moves while at it. */
export interface Trade {
  /**
   * First the slot, then the picture's name, as in work and wok. The type is taken from Extras, so
   * a trade's tools can be handed to person as they are.
   */
  tools: NonNullable<Extras['tools']>;
  cooking: Record<string, AnimationData>;
}

/**
 * Stands with its foot at 4 and its tip at -tall. The yellow core always reaches up to -4, so tall
 * must stay well above 4 or the core would stick out.
 */
const flame = (x: number, tall: number) =>
  shape(
    `M${x - 5} 4 Q${x - 7} -3 ${x - 1} ${-tall} Q${x} -4 ${x + 3} -6 Q${x + 7} 0 ${x + 5} 4z`,
    '#f5883a',
    2,
  ) + shape(`M${x - 2} 4 Q${x - 2.5} 0 ${x} -4 Q${x + 3} 0 ${x + 2} 4z`, '#ffe680', 0);
/**
 * The two pictures are opposites: the flames are 8, 13, 8 high in the first and 12, 7, 12 in the
 * second, and stand a little further to the right. Swapping them makes the fire lick.
 */
const fires = {
  fire1: place([-12, -3, 7].map((x, i) => flame(x, 8 + (i % 2) * 5)).join(''), 2, 11),
  fire2: place([-9, 1, 10].map((x, i) => flame(x, 12 - (i % 2) * 5)).join(''), 1, 11),
};
/**
 * Changes the picture every 0.12: a time of 1.2 gives ten keys, from fire1 at 0 to fire2 at 1.08,
 * and the loop then begins with fire1 again. Rounding is needed because a length is cut down to a
 * whole number, so a quotient a hair below 10 would lose a key.
 */
const flicker = (time: number): Shows =>
  Array.from({ length: Math.round(time / 0.12) }, (_, i) => [i * 0.12, i % 2 ? 'fire2' : 'fire1']);

/**
 * Shared by the trades that steam. The circles have no outline and are half clear, so the cloud is
 * denser where they overlap.
 */
const puffs = {
  puff: [
    [-8, 0, 5],
    [2, -6, 6.5],
    [10, 2, 4.5],
  ]
    .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" opacity=".62"/>`)
    .join(''),
};
/** Steam rises, grows and is gone; the next puff follows. */
const rising = (time: number, rounds = 1): Moves => {
  // How long one puff lives, its short pause included; 1.2 with two rounds gives 0.6.
  const each = time / rounds;
  // The moments at which a puff sets out, here 0 and 0.6.
  const starts = Array.from({ length: rounds }, (_, i) => i * each);
  // With puffs of 0.6, the first is largest at 0.3 and has shrunk to nothing at 0.582, 30 up. The
  // step holds it there until 0.6, where it jumps back to the start; the jump can't be seen
  // because the scale is 0 on both sides. The last key repeats the starting values at the end of
  // the loop.
  return {
    move: starts
      .flatMap((t): [number, number, number, 'out' | 'step'][] => [
        [t, 0, 0, 'out'],
        [t + each * 0.97, -5, 30, 'step'],
      ])
      .concat([[time, 0, 0, 'step']]),
    scale: starts
      .flatMap((t): [number, number, number, ('out' | 'in' | 'step')?][] => [
        [t, 0, 0, 'out'],
        [t + each * 0.5, 1.1, 1.1, 'in'],
        [t + each * 0.97, 0, 0, 'step'],
      ])
      .concat([[time, 0, 0]]),
  };
};

/**
 * Each dot is x, y and colour; later dots lie over earlier ones.
 */
const greens = (dots: [number, number, string][]) =>
  dots.map(([x, y, c]) => circle(x, y, 3.6, c, 2)).join('');

/**
 * The rim is painted last and has the bowl's own half width of 19, so it covers the straight upper
 * edge.
 */
const wok =
  cord('M-17 -4 L-27 -8', 7, 3.6, '#c98a52') +
  shape('M-19 -5 H19 Q15 10 0 10.500 Q-15 10 -19 -5z', '#5e6875', 2.8) +
  line('M-12 0 Q-8 6 -2 6.500', 2.4, '#9aa5b1') +
  ellipse(0, -5, 19, 3.6, '#79838f', 2.4);
/**
 * Drawn around the hand at 0, 0, with the scoop painted over the handle's end. The stir-fry and
 * the soup both use it, so a change shows in both.
 */
const ladle =
  cord('M3 -8 L-14 9', 5.6, 2.8, '#c9a37a') +
  shape('M-21 7 Q-14 4 -10 9 Q-12 17 -18 15 Q-22 12 -21 7z', '#9aa5b1', 2.2);

/**
 * The ellipse is the surface of what cooks inside, centred on -8. Callers add drops or greens
 * after it at about that height; a wider pot needs them moved as well.
 */
const pot = (side: string, inside: string) =>
  shape('M-20 -8 H20 L18 10 Q0 15 -18 10z', side, 2.8) +
  line('M-14 -2 L-13 6', 3, mix(side, 0.4)) +
  ellipse(0, -8, 20, 5, inside, 2.6) +
  shape('M-20 -5 q-7 0 -6 5 l6 0z M20 -5 q7 0 6 5 l-6 0z', shade(side), 2.4);

/** Both hands move in the rhythm of the work; head and body follow. */
function atWork(time: number, rounds: number, more: Motion): AnimationData {
  // What a trade gives wins, and it replaces a whole slot or bone instead of merging with it: a
  // trade that sets body must give both its scale and its rotation, or one is lost. Blinking eyes
  // are only the default. The body leans half as often as the hands work, but at least once: four
  // rounds give two leans, and one round still gives one, since half a lean would not end where it
  // began. Hat and back hair lag behind the head, so they seem to trail it.
  return animation(time, {
    slots: { eyes: blinks(time * 0.45), ...more.slots },
    bones: {
      body: {
        scale: sway(time, [1, 1], [1.02, 0.965], { rounds }),
        rotate: swing(time, -1.5, 1.5, { rounds: Math.max(1, rounds / 2) }),
      },
      head: {
        rotate: swing(time, 3, -2, { rounds, lag: 0.12 }),
        move: sway(time, [0, 0], [0, -1.2], { rounds, lag: 0.1 }),
      },
      hat: { rotate: swing(time, -2.5, 2.5, { rounds, lag: 0.25 }) },
      behind: { rotate: swing(time, -3, 3, { rounds, lag: 0.3 }) },
      ...more.bones,
    },
  });
}

/**
 * The toss depends on shared moments. The wok tips one way until 0.22 and jerks back at 0.4, the
 * greens leave it at 0.3, are highest at 0.62 and land at 0.9 after one full turn, and the wok
 * dips under them at 0.82. Since 360 degrees looks like 0, the restart does not show. Shift one of
 * these tracks and the others must follow.
 */
const stirFry: Trade = {
  tools: {
    fire: fires,
    work: { wok },
    food: {
      greens: greens([
        [-8, 1, '#8cc06a'],
        [0, -4, '#e0604a'],
        [8, 0, '#f4c04e'],
        [2, 4, '#8cc06a'],
      ]),
    },
    thing: { ladle },
    steam: puffs,
  },
  cooking: {
    cooking: atWork(1.2, 1, {
      slots: {
        fire: flicker(1.2),
        work: 'wok',
        food: 'greens',
        thing: 'ladle',
        steam: 'puff',
        mouth: [
          [0, 'smile'],
          [0.4, 'laugh'],
          [0.95, 'smile'],
        ],
      },
      bones: {
        work: {
          rotate: '0 0, 0.22 9, 0.4 -13, 0.62 0, 1.2 0',
          move: '0 0 0, 0.22 0 -2 in, 0.4 -2 8, 0.66 0 0, 0.82 0 -2, 1.2 0 0',
        },
        food: {
          move: '0 0 0, 0.3 0 2 out, 0.62 -36 34 in, 0.9 0 0, 1.2 0 0',
          rotate: '0 0, 0.3 0 linear, 0.9 360',
          scale: '0 0.9 0.8, 0.6 1.3 1.3, 0.92 0.9 0.7, 1.2 0.9 0.8',
        },
        armL: {
          rotate: '0 -4, 0.22 2, 0.4 -26, 0.66 -4, 1.2 -4',
          move: '0 0 0, 0.4 -1 3, 0.66 0 0',
        },
        armR: {
          rotate: '0 -26, 0.28 26, 0.7 30, 0.95 -34, 1.08 -18, 1.2 -26',
        },
        steam: rising(1.2),
      },
    }),
  },
};

/**
 * The underside stays near 8 and only the top moves with h: for 20 and 15 it lies at -7. The shine
 * is placed by shares of w and h, so it keeps its spot on any size.
 */
const dough = (w: number, h: number) =>
  shape(`M${-w} 8 Q${-w - 3} ${8 - h} 0 ${8 - h} Q${w + 3} ${8 - h} ${w} 8 Q0 12 ${-w} 8z`, '#fff3dc', 2.6) +
  line(`M${-w * 0.5} ${9 - h * 0.75} q4 -2 8 -1`, 2.4, '#fff');
/**
 * The buns come after the basket and reach 1 below its upper edge, so they seem to sit in front of
 * the rim. They are 14 wide but only 11 apart, so each overlaps the one before.
 */
const steamer =
  rect(-20, -2, 40, 13, 3, '#dba760', 2.6) +
  line('M-19 4 h38', 2, '#a9713c') +
  [-11, 0, 11]
    .map(
      (x) =>
        shape(`M${x - 7} -1 q-1 -11 7 -11 q8 0 7 11z`, '#fffaf0', 2.3) +
        line(`M${x - 2} -8 l2 -2 l2 2`, 1.6, '#c9a98a'),
    )
    .join('');
/**
 * One work slot serves both movements, first with the dough, then with the steamer. The kneading
 * replaces the common body movement with a stronger one. The second is built without atWork, so it
 * has no blinking or common sway: the steamer springs up past its size at 0.18 and settles at
 * 0.48, while the eyes turn to stars at 0.35.
 */
const pastry: Trade = {
  tools: { work: { dough: dough(20, 15), steamer }, steam: puffs },
  cooking: {
    cooking1: atWork(0.9, 2, {
      slots: { work: 'dough' },
      bones: {
        body: { rotate: swing(0.9, -3, 4), scale: sway(0.9, [1.03, 0.95], [0.99, 1.02], { rounds: 2 }) },
        work: { scale: sway(0.9, [1.12, 0.82], [0.92, 1.15], { rounds: 2, lag: 0.05 }) },
        armL: { rotate: swing(0.9, 42, 26, { rounds: 2 }), move: sway(0.9, [3, -1], [1, 6], { rounds: 2 }) },
        armR: {
          rotate: swing(0.9, -42, -26, { rounds: 2, lag: 0.5 }),
          move: sway(0.9, [-3, -1], [-1, 6], { rounds: 2, lag: 0.5 }),
        },
      },
    }),
    /** The buns come out of the steam. */
    cooking2: animation(1.2, {
      slots: {
        eyes: [
          [0, 'open'],
          [0.35, 'star'],
        ],
        mouth: [
          [0, 'gape'],
          [0.4, 'laugh'],
        ],
        work: 'steamer',
        steam: 'puff',
      },
      bones: {
        work: {
          scale: '0 0.4 0.3, 0.18 1.15 1.2, 0.34 0.95 0.93, 0.48 1 1',
        },
        body: {
          scale: '0 1.05 0.92, 0.25 0.96 1.06, 0.5 1 1',
        },
        head: {
          rotate: '0 4, 0.3 -5, 0.8 0',
        },
        armL: {
          rotate: '0 30, 0.25 -70, 0.9 -56, 1.2 -40',
        },
        armR: {
          rotate: '0 -30, 0.25 70, 0.9 56, 1.2 40',
        },
        steam: rising(1.2, 2),
      },
    }),
  },
};

/**
 * The handle runs past 0, 0, where the hand holds it, and the blade covers its lower end.
 */
const cleaver =
  cord('M4 -5 L-2 2', 6.4, 3.4, '#a9633c') +
  shape('M-3 -2 L-21 6 L-17 17 L1 8z', '#dfe6ec', 2.4) +
  line('M-16 12 L-2 5.6', 1.6, '#9aa5b1');
/**
 * These belong to the board's picture and lie still; the chips that fly are a separate picture in
 * the food slot. At 5 apart and 6 wide they overlap slightly.
 */
const slices = [
  [-16, 3],
  [-11, 4],
  [-6, 3],
]
  .map(([x, y]) => ellipse(x!, y!, 3, 3.6, '#f2913c', 2))
  .join('');
/**
 * Four rounds in 0.96 make one chop every 0.24. Board and chips use the same number of rounds with
 * a small lag, so they answer the blade; change the rounds in all of them, or the chips fly out of
 * time. The cutter among the workers borrows this trade as well.
 */
const coldDishes: Trade = {
  tools: {
    work: {
      board:
        rect(-22, 4, 44, 8, 3, '#d9a05f', 2.6) +
        slices +
        shape('M-3 -1 Q10 -4 18 1 Q10 7 -3 7z', '#f2913c', 2.4) +
        shape('M17 1 l7 -5 l-1 5 l3 3 l-8 0z', '#7fb35a', 2),
    },
    food: {
      chips: [
        [-8, 2],
        [2, -5],
        [10, 1],
      ]
        .map(([x, y]) => ellipse(x!, y!, 2.6, 3, '#f2913c', 1.9))
        .join(''),
    },
    thing: { cleaver },
  },
  cooking: {
    cooking: atWork(0.96, 4, {
      slots: {
        work: 'board',
        food: 'chips',
        thing: 'cleaver',
        eyes: [
          [0, 'angry'],
          [0.6, 'open'],
        ],
      },
      bones: {
        armR: {
          rotate: swing(0.96, -16, 30, { rounds: 4 }),
          move: sway(0.96, [-4, 0], [-3, 4], { rounds: 4 }),
        },
        armL: { rotate: swing(0.96, 20, 16, { rounds: 4 }), move: '0 2 0' },
        work: { move: sway(0.96, [0, -0.8], [0, 0], { rounds: 4, lag: 0.1 }) },
        food: {
          move: sway(0.96, [-6, 4], [-9, 15], { rounds: 4, lag: 0.05 }),
          scale: sway(0.96, [0.5, 0.5], [1, 1], { rounds: 4, lag: 0.05 }),
        },
      },
    }),
  },
};

/**
 * Drawn upright around its own middle and only then turned and moved, so the pieces stay in line
 * on the stick at any angle.
 */
const skewer = (x: number, turn: number) =>
  place(
    line('M0 16 V-14', 3, '#b98449') +
      [-10, -1, 8].map((y, i) => rect(-4.5, y - 4, 9, 8, 3, i % 2 ? '#8cc06a' : '#b5633c', 2)).join(''),
    x,
    -3,
    1,
    turn,
  );
/**
 * Coals first, then the bar across them, and the skewers on top, turned by 78 degrees so that they
 * lie almost flat.
 */
const grill =
  shape('M-23 2 H23 L20 13 H-20z', '#5e6875', 2.6) +
  [-16, -8, 0, 8, 16].map((x) => circle(x, 3, 3, '#f5883a', 0)).join('') +
  line('M-24 1 H24', 3.4) +
  [-13, 0, 13].map((x) => skewer(x, 78)).join('');
/**
 * Held where the handle crosses the hand near 0, 0. Both ribs spread from one point at the leaf's
 * foot.
 */
const leafFan =
  cord('M0 5 L-3 -4', 5.6, 2.8, '#c98a52') +
  shape('M-3 -3 Q-20 -2 -19 -17 Q-10 -26 1 -18 Q5 -10 -3 -3z', '#e6c27a', 2.4) +
  line('M-4 -5 L-13 -18 M-4 -5 L-6 -20', 1.6, '#b98449');
/**
 * The fanning arm swings four times in 1.2 while the body bobs twice and the other arm moves once,
 * so the fan looks hurried and the cook calm.
 */
const barbecue: Trade = {
  tools: { fire: fires, work: { grill }, thing: { leafFan }, steam: puffs },
  cooking: {
    cooking: atWork(1.2, 2, {
      slots: {
        fire: flicker(1.2),
        work: 'grill',
        thing: 'leafFan',
        steam: 'puff',
        eyes: [
          [0, 'open'],
          [0.7, 'happy'],
        ],
      },
      bones: {
        armR: { rotate: swing(1.2, -20, 14, { rounds: 4 }), move: '0 -4 6' },
        armL: { rotate: swing(1.2, 16, 30, { rounds: 1 }), move: '0 0 3' },
        steam: rising(1.2, 2),
      },
    }),
  },
};

/**
 * The fried balls are painted last and dip below the rim at 5, so they lie in front of it; the
 * middle one sits 2 higher.
 */
const strainer =
  cord('M4 -7 L-9 6', 5.6, 2.8, '#c98a52') +
  shape('M-24 5 H-4 Q-6 15 -14 15 Q-22 15 -24 5z', '#c9b08a', 2.4) +
  line('M-19 7 L-16 13 M-14 7 V14 M-9 7 L-12 13', 1.4) +
  [-19, -13, -8].map((x, i) => circle(x, 3 - (i % 2) * 2, 3.6, '#eeb04a', 2)).join('');
/**
 * The strainer arm swings over by 0.6, shakes between 22 and 32 until 1.08, and is back at -22 at
 * 1.44, the value it started with. The mouth changes to yum at 0.7, during the shaking.
 */
const deepFry: Trade = {
  tools: {
    fire: fires,
    work: {
      oil:
        pot('#b5633c', '#f6cf6a') +
        [
          [-10, -8],
          [-1, -9.5],
          [8, -7.5],
        ]
          .map(([x, y]) => circle(x!, y!, 1.9, '#fff3c0', 1.2))
          .join(''),
    },
    thing: { strainer },
    steam: puffs,
  },
  cooking: {
    cooking: atWork(1.44, 2, {
      slots: {
        fire: flicker(1.44),
        work: 'oil',
        thing: 'strainer',
        steam: 'puff',
        mouth: [
          [0, 'smile'],
          [0.7, 'yum'],
          [1.2, 'smile'],
        ],
      },
      bones: {
        armR: {
          rotate: '0 -22, 0.3 -26, 0.6 30, 0.72 22, 0.84 32, 0.96 22, 1.08 30, 1.44 -22',
          move: '0 -3 1, 0.6 -1 7, 1.08 -1 7, 1.44 -3 1',
        },
        armL: { rotate: swing(1.44, -30, -18) },
        work: { scale: sway(1.44, [1, 1], [1.02, 0.97], { rounds: 4 }) },
        steam: rising(1.44, 2),
      },
    }),
  },
};

/**
 * Two stirs of 0.9 each. The hand turns back as far as the arm swings: -30 with 22 and -2 with -6
 * both add up to -8, which keeps the ladle at a steady slant. Change one range and the other has
 * to change with it.
 */
const soup: Trade = {
  tools: {
    fire: fires,
    work: {
      soup:
        pot('#79838f', '#f1c98a') +
        ellipse(-7, -8, 4, 1.8, '#8cc06a', 0) +
        ellipse(6, -7, 4, 1.8, '#e0604a', 0),
    },
    thing: { ladle },
    steam: puffs,
  },
  cooking: {
    cooking: atWork(1.8, 2, {
      slots: {
        fire: flicker(1.8),
        work: 'soup',
        thing: 'ladle',
        steam: 'puff',
        eyes: [
          [0, 'open'],
          [0.9, 'happy'],
          [1.5, 'open'],
        ],
        mouth: [
          [0, 'smile'],
          [0.9, 'yum'],
        ],
      },
      bones: {
        armR: {
          rotate: swing(1.8, -30, -2, { rounds: 2 }),
          move: sway(1.8, [-4, 6], [-2, 8], { rounds: 2, lag: 0.25 }),
        },
        handR: { rotate: swing(1.8, 22, -6, { rounds: 2 }) },
        armL: { rotate: swing(1.8, 12, 18, { rounds: 2 }), move: '0 0 2' },
        steam: rising(1.8, 2),
      },
    }),
  },
};

/** In the order of the stalls' ids. */
export const trades: Trade[] = [stirFry, pastry, coldDishes, barbecue, deepFry, soup];

/** Nods off over the counter. */
export const doze = animation(3, {
  slots: { eyes: 'asleep', mouth: 'small', mark: 'sleep' },
  bones: {
    body: { rotate: '0 5', scale: sway(3, [1.02, 0.93], [0.99, 0.97]) },
    head: {
      rotate: '0 10, 1.7 19, 2 6 out, 2.3 11, 3 10',
      move: '0 -2 -4, 1.7 -3 -7, 2 -2 -3, 3 -2 -4',
    },
    hat: {
      rotate: '0 0, 1.8 5, 2.1 -4, 2.6 0',
    },
    mark: {
      move: '0 -4 -14 linear, 2.8 8 10, 3 -4 -14',
      scale: '0 0.2 0.2 out, 1.4 1.05 1.05, 2.8 0.2 0.2',
    },
    armL: { rotate: '0 30', move: '0 2 3' },
    armR: { rotate: '0 -30', move: '0 -2 3' },
  },
});

/** Beams to the sides and downwards: the face above stays clear. */
const rays = (turn: number) =>
  place(
    [70, 100, 130, 160, 190, 220, 250, 280]
      .map((angle) => place(shape('M-3.5 -20 L0 -35 L3.5 -20z', '#ffe680', 2), 0, 0, 1, angle + turn))
      .join(''),
    0,
    -11,
    [1.2, 0.9],
  );

/**
 * Goes with triumph, which shows these pictures by name; the rays borrow the slot that otherwise
 * holds the fire. The two sets are 12 degrees apart and swap every 0.14 from 0.28 on, so the beams
 * seem to twinkle. The seventh starts at 1.12 and is taken away at 1.26, having stood as long as
 * the others.
 */
export const triumphTools: Trade['tools'] = {
  fire: { rays1: rays(0), rays2: rays(12) },
  food: {
    feast:
      ellipse(0, 5, 19, 6, '#f9f4e7', 2.6) +
      shape('M-13 4 Q-13 -9 0 -9 Q13 -9 13 4 Q0 8 -13 4z', '#f0b860', 2.4) +
      circle(-5, -3, 2.6, '#e0604a', 1.8) +
      circle(4, -5, 2.6, '#8cc06a', 1.8) +
      circle(7, 1, 2.4, '#e0604a', 1.8),
  },
};

/** The best dish of the day, held out for all to see. */
export const triumph = animation(1.5, {
  slots: {
    food: 'feast',
    fire: [
      [0, null],
      ...Array.from({ length: 7 }, (_, i): [number, string] => [0.28 + i * 0.14, i % 2 ? 'rays2' : 'rays1']),
      [1.26, null],
    ],
  },
  bones: {
    food: {
      move: '0 0 -6, 0.28 0 12, 0.42 0 5, 0.8 0 8, 1.2 0 5, 1.5 0 -6',
      scale: '0 0.3 0.3, 0.28 1.3 1.3, 0.42 1.1 1.1, 1.25 1.1 1.1, 1.5 0.3 0.3',
    },
    armL: {
      rotate: '0 0, 0.28 -16, 1.25 -10, 1.5 0',
      move: '0 0 0, 0.28 0 6, 1.25 0 3, 1.5 0 0',
    },
    armR: {
      rotate: '0 0, 0.28 16, 1.25 10, 1.5 0',
      move: '0 0 0, 0.28 0 6, 1.25 0 3, 1.5 0 0',
    },
  },
});
