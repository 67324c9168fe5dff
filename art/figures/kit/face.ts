/*
 * Builds faces and signs as strings of SVG markup, kept in tables by name. An entry is a function
 * without arguments, so its markup is made when somebody calls it, and animations refer to entries
 * by key, as in eyes: 'happy'. Parts are joined with +, and later parts paint over earlier ones,
 * so highlights, tongues and teeth must follow the shape they lie on.
 */
import { circle, cord, ellipse, INK, line, mix, shape } from '../../kit/ink';

/*
 * Eyes and mouths, shared by everybody on an atlas sheet. All are drawn around the middle of the face, y down.
 */

const eyeX = 10.5;
/**
 * Calls the drawing for side -1, then for side 1. Only what is multiplied by side is mirrored; a
 * plain offset shifts both eyes the same way.
 */
const both = (eye: (side: number) => string) => eye(-1) + eye(1);
const white = (x: number, y: number, r: number) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff"/>`;

/**
 * The brown patch scales with ry and stays inside: at 5.8 it reaches 4.7 below the middle. The two
 * highlights keep their size and place, so a much smaller ball would push them over its rim.
 */
function ball(x: number, y: number, rx = 4.3, ry = 5.8): string {
  return (
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#43241a"/>` +
    `<ellipse cx="${x}" cy="${y + ry * 0.45}" rx="${rx * 0.62}" ry="${ry * 0.36}" fill="#9a5f3c"/>` +
    white(x - 1.2, y - 2.2, 1.9) +
    white(x + 1.6, y + 1.7, 0.9)
  );
}

/** Two short strokes at the outer corner. */
const lash = (side: number) =>
  line(`M${side * 13.5} -3.5 l${side * 3.4} -1.8 M${side * 14.2} -0.6 l${side * 3} -0.4`, 1.9);

/**
 * With y down, a positive tilt lowers the outer end and lifts the inner one: sad gives -6.7
 * outside and -10.3 inside. A negative tilt does the opposite, as in angry.
 */
const brow = (side: number, y: number, tilt: number) =>
  line(`M${side * 15} ${y + tilt} L${side * 7} ${y - tilt}`, 2.2, mix(INK, 0.1));

export const eyes: Record<string, () => string> = {
  open: () => both((s) => ball(s * eyeX, 0)),
  girl: () => both((s) => ball(s * eyeX, 0) + lash(s)),
  blink: () => both((s) => line(`M${s * eyeX - 4.5} 1 q4.5 3 9 0`, 2.8)),
  happy: () => both((s) => line(`M${s * eyeX - 4.8} 2 q4.8 -7.5 9.6 0`, 3.1)),
  asleep: () => both((s) => line(`M${s * eyeX - 4.8} 0 q4.8 5 9.6 0`, 2.8)),
  tight: () => both((s) => line(`M${s * (eyeX + 4)} -4 L${s * (eyeX - 3.5)} 0 L${s * (eyeX + 4)} 4`, 3)),
  sad: () => both((s) => ball(s * eyeX, 1.5, 4.2, 5) + brow(s, -8.5, 1.8)),
  angry: () => both((s) => ball(s * eyeX, 1, 4.2, 4.8) + brow(s, -6, -2.4)),
  wide: () => both((s) => circle(s * eyeX, 0, 6.6, '#fff', 2.4) + circle(s * eyeX, 0, 2, INK, 0)),
  // The 1.5 is not multiplied by the side, so both eyes look the same way instead of apart.
  up: () => both((s) => ball(s * eyeX + 1.5, -2.4, 4, 5) + brow(s, -11, 0.6)),
  star: () =>
    both(
      (s) =>
        ball(s * eyeX, 0, 5.4, 6.8) +
        `<path d="M${s * eyeX} -5 l1.5 3.5 3.5 1.5 -3.5 1.5 -1.5 3.5 -1.5 -3.5 -3.5 -1.5 3.5 -1.5z" fill="#ffe680"/>`,
    ),
  /** Of those that hunger has turned. */
  wild: () =>
    both(
      (s) =>
        shape(`M${s * 16} -6 Q${s * 14} 6 ${s * 9} 5 Q${s * 4} 4 ${s * 5} -1z`, '#ffe05c', 2.4) +
        circle(s * 10, 0.6, 1.8, '#8f2c1f', 0),
    ),
  dizzy: () =>
    both((s) => line(`M${s * eyeX} 0 q1.6 -2 2.8 0 q.6 3.6 -3 3.8 q-4.6 -.4 -4.4 -4.4 q1 -5 6 -4.6`, 1.9)),
};

const red = '#c5443a';
const tongue = '#f08b80';

export const mouths: Record<string, () => string> = {
  smile: () => line('M-4.6 0 q4.6 4.4 9.2 0', 2.5),
  laugh: () =>
    shape('M-6.5 -1 q6.5 -2 13 0 q-1 9 -6.5 9 q-5.5 0 -6.5 -9z', red, 2.3) +
    ellipse(0, 5, 3.2, 1.9, tongue, 0),
  small: () => ellipse(0, 2, 2.4, 3, red, 2.2),
  flat: () => line('M-3.8 1.5 h7.6', 2.5),
  frown: () => line('M-4.6 3.5 q4.6 -4.6 9.2 0', 2.5),
  // The cheek bulges at x -9 here and at 9 in chewRight, so switching between the two moves the
  // food from side to side.
  chewLeft: () => line('M-4.4 1 q2 2.6 4.4 1 q2.2 -1 3.6 .4', 2.5) + ellipse(-9, 1, 5, 4.4, '#ff9a86', 0),
  chewRight: () =>
    line('M-3.6 2.4 q1.6 -1.4 3.6 -.4 q2.4 1.6 4.4 -1', 2.5) + ellipse(9, 1, 5, 4.4, '#ff9a86', 0),
  wail: () => shape('M-7.5 8 q0 -9.5 7.5 -9.5 q7.5 0 7.5 9.5 q-7.5 -3.4 -15 0z', red, 2.3),
  gape: () => ellipse(0, 3.5, 4.4, 5.6, red, 2.3) + ellipse(0, 6.4, 2.6, 1.7, tongue, 0),
  grit: () => shape('M-7 -0.5 h14 v5.5 h-14z', '#fff', 2.3) + line('M-2.4 0 v5 M2.4 0 v5', 1.5),
  yum: () =>
    line('M-4.6 0 q4.6 4.4 9.2 0', 2.5) +
    shape('M1 2.2 q4.6 -.6 4.6 -2 q1.6 5.6 -1.6 5.6 q-2.8 0 -3 -3.6z', tongue, 1.8),
  fangs: () =>
    shape('M-7 -1 q7 2.4 14 0 q-1.6 7.5 -7 7.5 q-5.4 0 -7 -7.5z', '#8f2c1f', 2.3) +
    `<path d="M-5 0 l1.5 3.8 1.7 -3.2z M5 0 l-1.5 3.8 -1.7 -3.2z" fill="#fff"/>`,
};

/** Signs beside the head, readable from afar. Drawn around their own middle. */
export const marks: Record<string, () => string> = {
  sweat: () => shape('M0 -8 q7 9 0 12 q-7 -3 0 -12z', '#9fd8ee', 2.2) + white(-1.3, 0, 1.2),
  // The same path twice: the wide pale stroke leaves a rim of 1.1 on either side of the red one. A
  // change to the path has to be made in both.
  rage: () =>
    line('M-7 -2 q5 0 5 -6 M3 -8 q0 5 6 5 M9 3 q-6 0 -6 6 M-3 9 q0 -6 -5 -6', 5.4, '#fff4dd') +
    line('M-7 -2 q5 0 5 -6 M3 -8 q0 5 6 5 M9 3 q-6 0 -6 6 M-3 9 q0 -6 -5 -6', 3.2, '#e0483a'),
  shout: () => shape('M-3.5 -12 h7 l-1.6 13 h-3.8z', '#f0b32e', 2.2) + circle(0, 6, 2.8, '#f0b32e', 2.2),
  dots: () => [-8, 0, 8].map((x) => circle(x, 0, 2.8, '#fff4dd', 2)).join(''),
  note: () =>
    line('M-3 6 V-8 L7 -10 V4', 6.4, '#fff4dd') +
    line('M-3 6 V-8 L7 -10 V4', 2.8, '#4f9a8b') +
    ellipse(-5.5, 6.5, 3.6, 2.8, '#4f9a8b', 0) +
    ellipse(4.5, 4.5, 3.6, 2.8, '#4f9a8b', 0),
  heart: () =>
    shape('M0 8 C-14 -2 -7 -11 0 -4.5 C7 -11 14 -2 0 8z', '#ef6f78', 2.2) +
    line('M-5 -3.6 q1 -2 2.6 -1.6', 1.8, '#fff'),
  sleep: () =>
    line('M-9 0 h7 l-7 8 h7', 5.6, '#fff4dd') +
    line('M-9 0 h7 l-7 8 h7', 2.8, '#6a86c4') +
    line('M2 -11 h6 l-6 7 h6', 5, '#fff4dd') +
    line('M2 -11 h6 l-6 7 h6', 2.4, '#6a86c4'),
  tears: () => cord('M-13 0 q-5 7 -8 6 M13 0 q5 7 8 6', 6.4, 3.6, '#9fd8ee'),
  glitter: () =>
    shape('M0 -9 l2.4 6.6 6.6 2.4 -6.6 2.4 -2.4 6.6 -2.4 -6.6 -6.6 -2.4 6.6 -2.4z', '#ffe680', 2) +
    circle(10, -9, 1.9, '#ffe680', 1.6),
  // i % 2 is 1 for the middle star alone, which therefore sits 4 lower than its neighbours.
  stars: () =>
    [-17, 0, 17]
      .map((x, i) =>
        shape(
          `M${x} ${-6 + (i % 2) * 4} l1.8 3.6 4 .5 -3 2.7 .8 4 -3.6 -2 -3.6 2 .8 -4 -3 -2.7 4 -.5z`,
          '#ffd24a',
          1.8,
        ),
      )
      .join(''),
};
