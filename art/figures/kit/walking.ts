/*
 * Makes looping animations for moving on foot: walk treads in turns and hop jumps with both feet.
 * Both tie the feet to the speed, so that a standing foot slides back exactly as far as the figure
 * advances. Tracks begin and end on the same values, which lets the loop repeat without a jump.
 * The other bones follow the body a little late, through the lag given to sway and swing.
 */
import type { AnimationData } from '../../../src/engine/scene/skeleton/SkeletonData';
import { animation, type Moves, type Place, type Shows, sway, swing, type Turn } from './motion';

/**
 * What tells one walker from another. The speed must be above 0, because the length of the loop is
 * divided by it.
 */
interface Gait {
  /** Points per second at which the feet stay where they tread. */
  speed: number;
  /** How far a foot goes to either side. */
  stride?: number;
  /** How much the body rises. */
  bounce?: number;
  /**
   * How far the arms turn to either side of rest; both get the same swing.
   */
  arms?: number;
  /**
   * Tilts the body for the whole walk. The head subtracts the same amount and so stays level.
   */
  lean?: number;
  /**
   * Added after the open eyes, so an eyes track given here replaces them.
   */
  slots?: Record<string, Shows>;
  /**
   * Replaces a bone's tracks as a whole: a body given here with a rotate alone loses the usual
   * move and scale.
   */
  bones?: Record<string, Moves>;
}

/** Walks to the left. A foot on the ground goes back as fast as the walker goes on, so it never slides. */
export function walk(gait: Gait): AnimationData {
  const { speed, stride = 10, bounce = 3, arms = 20, lean = 0, slots, bones } = gait;
  // In half the time a foot goes back by twice the stride, hence four strides to a loop. At speed
  // 80 and stride 10 this is 0.5: the foot covers 20 in 0.25, which is 80 again.
  const time = (4 * stride) / speed;
  return animation(time, {
    slots: { eyes: [[0, 'open']], ...slots },
    bones: {
      legL: step(time, stride, 0),
      legR: step(time, stride, 0.5),
      body: {
        move: sway(time, [0, 0], [0, bounce], { rounds: 2 }),
        rotate: swing(time, lean - 2.6, lean + 2.6, { lag: 0.06 }),
        scale: sway(time, [1.03, 0.965], [0.985, 1.02], { rounds: 2, lag: 0.06 }),
      },
      head: {
        rotate: swing(time, 2.2 - lean, -2.2 - lean, { lag: 0.16 }),
        move: sway(time, [0, 0], [0, 1], { rounds: 2, lag: 0.14 }),
      },
      behind: { rotate: swing(time, -3.5, 3.5, { lag: 0.3 }) },
      hat: { rotate: swing(time, -1.6, 1.6, { lag: 0.3 }) },
      back: {
        rotate: swing(time, -2.2, 2.2, { lag: 0.22 }),
        move: sway(time, [0, 0], [0, 1.4], { rounds: 2, lag: 0.2 }),
      },
      armL: { rotate: swing(time, arms, -arms, { lag: 0.04 }) },
      armR: { rotate: swing(time, arms, -arms, { lag: 0.04 }) },
      ...bones,
    },
  });
}

/** On the ground from front to back, then through the air to the front again. */
function step(time: number, stride: number, lag: number): Moves {
  const half = time / 2;
  // A stride of 10 lifts the foot by 5.5; from about 11 on the lift stays at 6.
  const lift = Math.min(6, stride * 0.55);
  if (lag === 0) {
    return {
      move: [
        [0, -stride, 0, 'linear'],
        [half, stride, 0, 'in'],
        [half * 1.45, 0, lift, 'out'],
        [time, -stride, 0],
      ],
      rotate: [
        [0, 0, 'linear'],
        [half * 0.85, 0],
        [half * 1.25, 24],
        [half * 1.75, -14],
        [time, 0],
      ],
    };
  }
  // The same round begun half a loop later: through the air first, then on the ground from half to
  // the end. A lag other than 0 leads here, whatever its size. The loop is cut in the middle of a
  // turn of the foot, so the 12 degrees stand at both ends. The ground part has to stay linear, as
  // the walker's speed is even.
  return {
    move: [
      [0, stride, 0, 'in'],
      [half * 0.45, 0, lift, 'out'],
      [half, -stride, 0, 'linear'],
      [time, stride, 0],
    ],
    rotate: [
      [0, 12, 'out'],
      [half * 0.25, 24],
      [half * 0.75, -14],
      [half, 0, 'linear'],
      [half * 1.85, 0, 'in'],
      [time, 12],
    ],
  };
}

/** Hops with both feet at once, arms held out. */
export function hop(speed: number, slots?: Record<string, Shows>): AnimationData {
  const time = 0.62;
  // The feet stand for 34 hundredths of the loop, about 0.21. At speed 100 the reach is then about
  // 10.5 to either side.
  const ground = time * 0.34;
  // What the ground goes back under the feet while they stand.
  const reach = (speed * ground) / 2;
  // Turns a share of the flight into a time: 0 is the take-off, 1 the landing, and leap(0.5) is
  // about 0.415.
  const leap = (t: number) => ground + (time - ground) * t;
  const foot: Moves = {
    move: [
      [0, -reach, 0, 'linear'],
      [ground, reach, 0, 'out'],
      [leap(0.5), 0, 13, 'in'],
      [time, -reach, 0],
    ],
    rotate: [
      [0, 0],
      [ground, 0],
      [leap(0.25), 16],
      [leap(0.8), -8],
      [time, 0],
    ],
  };
  // Offsets from the held-out position. The arms add them to -62 and -128 below, so both dip and
  // rise together.
  const arms: Turn[] = [
    [0, 0],
    [ground, -7],
    [leap(0.5), 6],
    [time, 0],
  ];
  // The body sinks by 3.5 while the feet stand and tops out at 15 in mid-flight, when the feet are
  // at 13.
  const rise: Place[] = [
    [0, 0, 0, 'out'],
    [ground * 0.5, 0, -3.5, 'in'],
    [ground, 0, 0, 'out'],
    [leap(0.5), 0, 15, 'in'],
    [time, 0, 0],
  ];
  // The ground bone shrinks to 0.78 at the same moment as the feet and body are highest. Shift
  // leap(0.5) in one track and the others have to follow.
  return animation(time, {
    slots,
    bones: {
      legL: foot,
      legR: foot,
      ground: {
        scale: [
          [0, 1, 1],
          [ground, 1, 1],
          [leap(0.5), 0.78, 0.78],
          [time, 1, 1],
        ],
      },
      body: {
        move: rise,
        scale: [
          [0, 1, 1],
          [ground * 0.5, 1.08, 0.9],
          [ground, 0.97, 1.05],
          [leap(0.5), 0.97, 1.03],
          [time, 1, 1],
        ],
      },
      head: {
        rotate: [
          [0, 2],
          [ground, -2],
          [leap(0.5), 3],
          [time, 2],
        ],
      },
      behind: { rotate: swing(time, -4, 4, { lag: 0.2 }) },
      hat: {
        move: [
          [0, 0, 0],
          [ground * 0.6, 0, -1],
          [leap(0.55), 0, 3],
          [time, 0, 0],
        ],
      },
      armL: { rotate: arms.map(([t, v]) => [t, v - 62]) },
      armR: { rotate: arms.map(([t, v]) => [t, v - 128]) },
    },
  });
}
