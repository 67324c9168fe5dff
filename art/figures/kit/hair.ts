import { circle, cord, ellipse, line, mix, shade, shape } from '../../kit/ink';

/*
 * Hair for the shared head: its middle is (0, -64), its radius 28. Fronts lie over the skin, backs behind the head.
 */

const gloss = (colour: string) =>
  line('M-17 -85 q8 -7.5 19 -7.5', 4, mix(colour, 0.28)) + line('M8 -91.5 l3 .7', 4, mix(colour, 0.28));

const cap = (fringe: string, colour: string) =>
  shape(`M-29.5 -61 Q-32 -97 0 -97 Q32 -97 29.5 -61 ${fringe}z`, colour) + gloss(colour);

export const fronts = {
  /** Combed to both sides. */
  parted: (c: string) => cap('Q26 -74 17 -78 Q4 -79 -6 -86 Q-12 -76 -21 -74 Q-27 -70 -29.5 -61', c),
  /** Straight across, as girls wear it. */
  bangs: (c: string) =>
    cap('Q27 -68 24 -74 Q10 -70 -1 -71 Q-14 -70 -23 -73 Q-27 -68 -29.5 -61', c) +
    line('M-11 -71 q-1 -6 1 -10 M4 -71 q1 -5 0 -9 M15 -72 q1 -5 -1 -9', 1.9, shade(c)),
  /** Swept over the brow, with a loose strand. */
  swept: (c: string) =>
    cap('Q27 -72 19 -77 Q8 -69 -9 -72 Q-18 -73 -22 -67 Q-27 -68 -29.5 -61', c) +
    line('M19 -77 Q10 -84 -2 -85', 1.9, shade(c)),
  /** All tied up: the whole brow shows. */
  drawnUp: (c: string) => cap('Q29 -72 20 -79 Q0 -91 -20 -79 Q-28 -72 -29.5 -61', c),
  /** In every direction. */
  wild: (c: string) =>
    shape(
      'M-30 -60 L-34 -76 L-28 -78 L-32 -92 L-21 -91 L-18 -103 L-8 -96 L2 -106 L8 -96 L20 -101 L20 -91 L32 -91 L28 -79 L34 -74 L30 -60 Q27 -70 22 -74 L14 -69 L8 -77 L-2 -69 L-8 -77 L-16 -69 L-22 -75 Q-27 -70 -30 -60z',
      c,
    ) + gloss(c),
  /** A single lock on a shaved head. */
  tuft: (c: string) =>
    shape('M-8 -90 Q-10 -101 3 -103 Q12 -98 8 -90 Q0 -86 -8 -90z', c) + line('M-6 -92 h12', 3.6, '#e0483a'),
};

export const behinds = {
  bun: (c: string, tie = '#d9483b') =>
    circle(2, -103, 10.5, c) +
    line('M-4 -107 q4 -3 9 -2', 2.8, mix(c, 0.28)) +
    cord('M-5 -95.5 h14', 5, 3, tie),
  buns: (c: string, tie = '#d9483b') =>
    [-1, 1]
      .map(
        (s) =>
          circle(s * 23, -91, 10.5, c) +
          line(`M${s * 23 - 4} -95 q4 -3 7 -1`, 2.6, mix(c, 0.28)) +
          cord(`M${s * 14} -93 l${s * 5} 8`, 5, 3, tie),
      )
      .join(''),
  /** Loops of hair high on both sides. */
  loops: (c: string, tie = '#f4c04e') =>
    [-1, 1]
      .map(
        (s) =>
          ellipse(s * 20, -99, 7.5, 11, 'none', 10.5) +
          `<ellipse cx="${s * 20}" cy="-99" rx="7.5" ry="11" fill="none" stroke="${c}" stroke-width="5"/>` +
          circle(s * 16, -90, 3.6, tie, 2),
      )
      .join(''),
  long: (c: string) =>
    shape('M-27 -72 Q-35 -40 -25 -20 Q-18 -14 -11 -22 L11 -22 Q18 -14 25 -20 Q35 -40 27 -72z', c) +
    line('M-19 -44 q-2 12 1 20 M19 -44 q2 12 -1 20', 2, shade(c)),
  /** A tail high at the back of the head: on the right, since all look to the left. */
  tail: (c: string, tie = '#d9483b') =>
    shape('M10 -95 Q34 -112 44 -86 Q50 -62 36 -46 Q38 -64 28 -76 Q20 -84 10 -84z', c) +
    line('M26 -97 q12 6 12 24', 2.4, mix(c, 0.28)) +
    cord('M15 -99 l6 13', 6, 3.6, tie),
  braids: (c: string, tie = '#d9483b') =>
    [-1, 1]
      .map(
        (s) =>
          [0, 1, 2].map((i) => ellipse(s * (29 + i), -52 + i * 9, 5.6, 6, c, 2.6)).join('') +
          circle(s * 32, -25, 3.4, tie, 2) +
          shape(`M${s * 29} -22 l${s * 1} 8 l${s * 3} -3 l${s * 2} 3 l${s * 1} -8z`, c, 2.2),
      )
      .join(''),
};
