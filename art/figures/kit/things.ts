/*
 * Draws what a figure holds or wears on its back, as functions that return SVG markup. Those that
 * take a colour use mix or shade to derive the lighter and darker parts from it, so one argument
 * recolours the whole thing. Later terms are painted over earlier ones, which is how handles hide
 * loose ends and rims cover what sticks out of them. Tilted things are mostly drawn upright first
 * and then turned and moved by place.
 */
import { circle, cord, ellipse, INK, line, mix, place, rect, shade, shape } from '../../kit/ink';

/** Carried in the hand: the hand is at (0, 0) and the arm comes from the upper left. */
export const carried = {
  // The three x values are the wires. They stay within the pale field, which spans -4 to 14, and
  // carry two beads apiece.
  abacus: () =>
    rect(-7, -2, 24, 18, 3, '#a9633c', 2.6) +
    rect(-4, 1, 18, 12, 1, '#fbe9c6', 0) +
    [0.5, 5, 9.5]
      .map(
        (x) => line(`M${x} 1 v12`, 1.4) + circle(x, 4, 1.8, '#e0604a', 0) + circle(x, 9.5, 1.8, '#e0604a', 0),
      )
      .join(''),
  /** A round silk fan. */
  silkFan: (colour: string) =>
    cord('M0 4 L4 -9', 5, 2.6, '#c98a52') +
    circle(8, -20, 12.5, colour, 2.6) +
    circle(8, -20, 9.5, mix(colour, 0.4), 0) +
    `<circle cx="5" cy="-21" r="2.4" fill="#ef6f78"/><circle cx="9" cy="-24" r="2" fill="#ef6f78"/><path d="M3 -14 q4 -1 7 -7" stroke="#4f9a8b" stroke-width="1.8" fill="none"/>`,
  // The feathers share one root at (3, -4). The added 20 tilts the whole fan, so the turns run
  // from -38 to 55 degrees. The handle is painted last to cover the spot where the quills meet.
  featherFan: () =>
    [-58, -35, -12, 12, 35]
      .map((turn) =>
        place(
          shape('M0 0 Q-7 -14 0 -30 Q7 -14 0 0z', '#fffaf0', 2.4) +
            line('M0 -4 V-20', 1.6, '#b9ab9c') +
            shape('M-3 -23 Q0 -33 3 -23 Q0 -20 -3 -23z', '#5a6f8f', 0),
          3,
          -4,
          1,
          turn + 20,
        ),
      )
      .join('') + cord('M-1 5 L4 -6', 6, 3.2, '#c98a52'),
  brush: () =>
    cord('M-3 14 L9 -26', 6.4, 3.6, '#c98a52') +
    shape('M6 -25 L12.6 -23 Q14 -31 12.6 -38 Q5 -33 6 -25z', '#3d3540', 2.2),
  // The shaft crosses y 0 at about x -1, so it runs through the hand. Keep that when moving either
  // end. The red tassel comes last and covers the joint below the point.
  spear: () =>
    cord('M-5 16 L14 -62', 6, 3.2, '#c0583f') +
    shape('M9.4 -58 L18.6 -56 L19 -76z', '#dfe6ec', 2.4) +
    shape('M8 -58 h12 l-1 8 l-4 -3 l-3 4 l-3 -4z', '#e0483a', 2),
  // The default grip is used when the colour is left out or undefined.
  sword: (grip = '#5a6f8f') =>
    cord('M-4 8 L1 -2', 6.4, 3.6, grip) +
    cord('M-4 -6 L7 0', 5, 2.6, '#f4c04e') +
    shape('M0.4 -4.4 L17 -37 Q20 -34 18 -28 L5.6 -1.6z', '#dfe6ec', 2.4),
  lunch: () =>
    shape('M-7 5 q8 -4 16 0 q5 10 0 14 h-16 q-5 -5 0 -14z', '#e0604a', 2.6) +
    shape('M-2 4 l-5 -6 h5 l3 4 l3 -4 h5 l-5 6z', '#f6b25e', 2.2),
  stick: () => cord('M2 16 L0 -34 q-1 -7 5 -9', 6.4, 3.4, '#a9764a'),
  // The lower line marks the hollow of the ingot and the short pale one is a gleam, so both have
  // to come after the body.
  ingot: () =>
    shape('M-12 -2 q-2 -9 5 -7 q7 -8 14 0 q7 -2 5 7 q-3 9 -12 9 q-9 0 -12 -9z', '#f4c04e', 2.6) +
    line('M-7 -5 q7 5 14 0', 2.2, '#b9791e') +
    line('M-3 -10 q3 -2 5 -1', 2, '#fff3c0'),
  // The holes must follow the slanted tube, which rises 12 over a length of 38, or about 0.31 for
  // each step in x. At x 12 that gives -2 - 3.72 = -5.72, close to the tube's middle line.
  flute: () =>
    cord('M-16 3 L22 -9', 7, 4, '#9cc26a') +
    [0, 6, 12].map((x) => `<circle cx="${x}" cy="${-2 - x * 0.31}" r="1.2" fill="${INK}"/>`).join(''),
};

/** Worn on the back: seen behind the head and the body. */
export const backs = {
  /** An open umbrella of oiled paper, leaning on the shoulder. */
  umbrella: (colour: string) =>
    cord('M14 -20 L24 -86', 5.4, 3, '#c98a52') +
    place(
      circle(0, 0, 38, colour) +
        circle(0, 0, 29, mix(colour, 0.3), 0) +
        circle(0, 0, 15, colour, 0) +
        Array.from({ length: 12 }, (_, i) =>
          place(line('M0 0 V-37', 1.7, shade(colour)), 0, 0, 1, i * 30),
        ).join('') +
        circle(0, 0, 4, '#c98a52', 2.2),
      23,
      -82,
      [1, 0.96],
      12,
    ),
  /** A lute slung over the back, its neck above the shoulder. */
  lute: () =>
    place(
      rect(-3.4, -62, 6.8, 40, 2, '#8a5b3e', 2.6) +
        [-57, -50, -43].map((y) => line(`M-8 ${y} h16`, 3)).join('') +
        shape('M0 -30 Q16 -22 19 2 Q17 20 0 21 Q-17 20 -19 2 Q-16 -22 0 -30z', '#d99a5b') +
        line('M-2.4 -30 V10 M2.4 -30 V10', 1.3) +
        line('M-7 11 h14', 2.6),
      17,
      -36,
      1,
      38,
    ),
  // The leaves and the red fruit are painted before the basket, whose front hides their lower
  // ends; the leaf at y -88 reaches down to about -76, just below the rim at -78. The rim closes
  // the drawing, over the weave.
  basket: () =>
    [
      [16, -88, -12],
      [28, -92, 8],
      [39, -85, 26],
    ]
      .map(([x, y, turn]) =>
        place(
          shape('M0 12 Q-8 2 0 -12 Q8 2 0 12z', '#7fb35a', 2.4) + line('M0 8 V-5', 1.5, '#4e7d3a'),
          x!,
          y!,
          1,
          turn,
        ),
      )
      .join('') +
    circle(33, -80, 4.6, '#e0604a', 2.2) +
    shape('M10 -78 h36 l-5 46 h-26z', '#d9a05f') +
    line('M12 -68 h32 M13 -57 h30 M14 -46 h28', 2.2, '#a9713c') +
    cord('M9 -78 h38', 6, 3, '#eec476'),
  // The hem is scalloped and reaches further out on the right, where the fold line is drawn in a
  // shade of the same colour.
  cape: (colour: string) =>
    shape('M-13 -38 Q-28 -22 -26 -5 Q-16 -9 -8 -4 Q4 -10 14 -3 Q24 -8 36 -4 Q34 -26 13 -38z', colour) +
    line('M20 -24 Q27 -14 27 -8', 2.2, shade(colour)),
  /** The tails of a swallow. */
  scarf: (colour: string) =>
    shape('M6 -40 Q30 -46 44 -30 L56 -32 L48 -21 L58 -12 L42 -14 Q26 -26 6 -32z', colour, 2.8) +
    line('M20 -36 q12 1 20 9', 2.2, shade(colour)),
  // Drawn upright, with the sheath from 0 to -44, the guard at -45 and the grip up to -60. Turned
  // by 52 degrees and moved to (-6, -14), the end of the grip comes out at about (41, -51), above
  // the shoulder.
  katana: () =>
    place(
      cord('M0 0 L0 -44', 8, 4.8, '#c0453a') +
        cord('M0 -46 V-60', 7.4, 4.4, '#3d4a6b') +
        ellipse(0, -45, 6, 2.6, '#f4c04e', 2.2),
      -6,
      -14,
      1,
      52,
    ),
  // The tie goes over the neck of the sack, and the patch is a lighter mix of the same colour.
  sack: (colour: string) =>
    shape('M14 -56 Q40 -62 40 -38 Q38 -22 18 -26 Q8 -40 14 -56z', colour) +
    line('M12 -56 q8 -6 13 -1', 4, shade(colour)) +
    shape('M26 -44 h8 v8 h-8z', mix(colour, 0.35), 1.8),
  // Two discs with one centre: 33 on top of 40 leaves a rim of 7. Both are filled, so this has to
  // stay behind the head.
  halo: () => circle(0, -66, 40, '#ffe9a8', 2.4) + circle(0, -66, 33, '#fff6d8', 0),
};
