import { circle, ellipse, INK, line, mix, place, rect, shade, shape } from '../../kit/ink';

/** Carried in the hand: the hand is at (0, 0) and the arm comes from the upper left. */
export const carried = {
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
    line('M0 4 L4 -9', 5, INK) +
    line('M0 4 L4 -9', 2.6, '#c98a52') +
    circle(8, -20, 12.5, colour, 2.6) +
    circle(8, -20, 9.5, mix(colour, 0.4), 0) +
    `<circle cx="5" cy="-21" r="2.4" fill="#ef6f78"/><circle cx="9" cy="-24" r="2" fill="#ef6f78"/><path d="M3 -14 q4 -1 7 -7" stroke="#4f9a8b" stroke-width="1.8" fill="none"/>`,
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
      .join('') +
    line('M-1 5 L4 -6', 6, INK) +
    line('M-1 5 L4 -6', 3.2, '#c98a52'),
  brush: () =>
    line('M-3 14 L9 -26', 6.4, INK) +
    line('M-3 14 L9 -26', 3.6, '#c98a52') +
    shape('M6 -25 L12.6 -23 Q14 -31 12.6 -38 Q5 -33 6 -25z', '#3d3540', 2.2),
  spear: () =>
    line('M-5 16 L14 -62', 6, INK) +
    line('M-5 16 L14 -62', 3.2, '#c0583f') +
    shape('M9.4 -58 L18.6 -56 L19 -76z', '#dfe6ec', 2.4) +
    shape('M8 -58 h12 l-1 8 l-4 -3 l-3 4 l-3 -4z', '#e0483a', 2),
  sword: (grip = '#5a6f8f') =>
    line('M-4 8 L1 -2', 6.4, INK) +
    line('M-4 8 L1 -2', 3.6, grip) +
    line('M-4 -6 L7 0', 5, INK) +
    line('M-4 -6 L7 0', 2.6, '#f4c04e') +
    shape('M0.4 -4.4 L17 -37 Q20 -34 18 -28 L5.6 -1.6z', '#dfe6ec', 2.4),
  lunch: () =>
    shape('M-7 5 q8 -4 16 0 q5 10 0 14 h-16 q-5 -5 0 -14z', '#e0604a', 2.6) +
    shape('M-2 4 l-5 -6 h5 l3 4 l3 -4 h5 l-5 6z', '#f6b25e', 2.2),
  stick: () => line('M2 16 L0 -34 q-1 -7 5 -9', 6.4, INK) + line('M2 16 L0 -34 q-1 -7 5 -9', 3.4, '#a9764a'),
  ingot: () =>
    shape('M-12 -2 q-2 -9 5 -7 q7 -8 14 0 q7 -2 5 7 q-3 9 -12 9 q-9 0 -12 -9z', '#f4c04e', 2.6) +
    line('M-7 -5 q7 5 14 0', 2.2, '#b9791e') +
    line('M-3 -10 q3 -2 5 -1', 2, '#fff3c0'),
  flute: () =>
    line('M-16 3 L22 -9', 7, INK) +
    line('M-16 3 L22 -9', 4, '#9cc26a') +
    [0, 6, 12].map((x) => `<circle cx="${x}" cy="${-2 - x * 0.31}" r="1.2" fill="${INK}"/>`).join(''),
};

/** Worn on the back: seen behind the head and the body. */
export const backs = {
  /** An open umbrella of oiled paper, leaning on the shoulder. */
  umbrella: (colour: string) =>
    line('M14 -20 L24 -86', 5.4, INK) +
    line('M14 -20 L24 -86', 3, '#c98a52') +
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
    line('M9 -78 h38', 6, INK) +
    line('M9 -78 h38', 3, '#eec476'),
  cape: (colour: string) =>
    shape('M-13 -38 Q-28 -22 -26 -5 Q-16 -9 -8 -4 Q4 -10 14 -3 Q24 -8 36 -4 Q34 -26 13 -38z', colour) +
    line('M20 -24 Q27 -14 27 -8', 2.2, shade(colour)),
  /** The tails of a swallow. */
  scarf: (colour: string) =>
    shape('M6 -40 Q30 -46 44 -30 L56 -32 L48 -21 L58 -12 L42 -14 Q26 -26 6 -32z', colour, 2.8) +
    line('M20 -36 q12 1 20 9', 2.2, shade(colour)),
  katana: () =>
    place(
      line('M0 0 L0 -44', 8, INK) +
        line('M0 0 L0 -44', 4.8, '#c0453a') +
        line('M0 -46 V-60', 7.4, INK) +
        line('M0 -46 V-60', 4.4, '#3d4a6b') +
        ellipse(0, -45, 6, 2.6, '#f4c04e', 2.2),
      -6,
      -14,
      1,
      52,
    ),
  sack: (colour: string) =>
    shape('M14 -56 Q40 -62 40 -38 Q38 -22 18 -26 Q8 -40 14 -56z', colour) +
    line('M12 -56 q8 -6 13 -1', 4, shade(colour)) +
    shape('M26 -44 h8 v8 h-8z', mix(colour, 0.35), 1.8),
  halo: () => circle(0, -66, 40, '#ffe9a8', 2.4) + circle(0, -66, 33, '#fff6d8', 0),
};

/** What heroes fight with. The blade points away from the hand, up and to the right. */
export const weapons = {
  ladle: () =>
    line('M-5 9 L9 -26', 6.4, INK) +
    line('M-5 9 L9 -26', 3.4, '#c98a52') +
    shape('M2 -27 Q4 -42 16 -39 Q24 -33 18 -24 Q10 -19 2 -27z', '#9aa5b1', 2.6) +
    line('M9 -35 q5 -1 7 3', 2.2, '#dfe6ec'),
  abacusStaff: () =>
    line('M-7 16 L14 -42', 6.4, INK) +
    line('M-7 16 L14 -42', 3.4, '#7a4c33') +
    place(
      rect(-9, -13, 18, 26, 3, '#f4c04e', 2.6) +
        [-6, 0, 6]
          .map(
            (y) => line(`M-7 ${y} h14`, 1.4) + circle(-3, y, 2, '#e0604a', 0) + circle(3, y, 2, '#e0604a', 0),
          )
          .join(''),
      16,
      -46,
      1,
      20,
    ),
  pestle: () =>
    line('M-6 14 L10 -26', 6.4, INK) +
    line('M-6 14 L10 -26', 3.4, '#c98a52') +
    place(
      rect(-8, -12, 16, 24, 7, '#fff6e6', 2.6) + line('M-7 -4 h14 M-7 3 h14', 2.2, '#a9c4f0'),
      14,
      -34,
      1,
      22,
    ),
  spice: () =>
    line('M-4 8 L1 -2', 7, INK) +
    line('M-4 8 L1 -2', 4, '#8a3b2c') +
    line('M-5 -6 L8 0', 5.4, INK) +
    line('M-5 -6 L8 0', 2.8, '#f4c04e') +
    shape('M0 -4 L15 -44 L22 -36 L6 -1z', '#ffd9c9', 2.6) +
    line('M5 -7 L17 -38', 1.8, '#e0604a'),
  peachSword: () =>
    line('M-4 8 L1 -2', 7, INK) +
    line('M-4 8 L1 -2', 4, '#5a6f8f') +
    shape('M0 -4 L14 -46 Q22 -42 20 -34 L6 -1z', '#d9a05f', 2.6) +
    shape('M7 -32 l12 4 l-5 15 l-12 -4z', '#ffe680', 2.2) +
    line('M12 -26 l-3 9', 1.8, '#d9483b'),
  jadeSword: () =>
    line('M-4 8 L1 -2', 6.4, INK) +
    line('M-4 8 L1 -2', 3.6, '#6a86c4') +
    shape('M-8 -7 Q0 -10 9 1 Q1 1 -8 -7z', '#f4c04e', 2.2) +
    shape('M0 -4 L17 -54 L22 -50 L6 -2z', '#cdeef2', 2.4) +
    line('M4 -8 L18 -47', 1.5, '#fff'),
  reed: () =>
    line('M-5 14 L12 -34', 6, INK) +
    line('M-5 14 L12 -34', 3.2, '#9cc26a') +
    shape('M12 -34 Q28 -48 34 -34 Q26 -24 12 -34z', '#7fb35a', 2.4) +
    line('M14 -34 L29 -36', 1.6, '#4e7d3a'),
  pipe: () =>
    line('M-9 6 L17 -20', 6, INK) +
    line('M-9 6 L17 -20', 3.2, '#7a4c33') +
    shape('M13 -20 L22 -14 L27 -22 L18 -28z', '#f4c04e', 2.4) +
    [
      [26, -31, 4.6],
      [33, -39, 6],
    ]
      .map(([x, y, r]) => circle(x!, y!, r!, '#d8d4f4', 1.8))
      .join(''),
  pearl: () =>
    shape('M-11 -3 Q0 9 11 -3 Q8 11 0 11 Q-8 11 -11 -3z', '#f9a9b8', 2.4) +
    circle(0, -7, 8, '#f2fbff', 2.4) +
    line('M-3 -10 q2 -2 4 -1', 2, '#fff') +
    circle(0, -7, 11.5, 'none', 0),
  scroll: () =>
    rect(-5, -22, 15, 26, 2, '#fff4dd', 2.4) +
    rect(-8, -26, 21, 6, 3, '#a9633c', 2.4) +
    rect(-8, 2, 21, 6, 3, '#a9633c', 2.4) +
    line('M-1 -16 h7 M-1 -11 h7 M-1 -6 h5', 1.6),
  wand: () =>
    line('M-6 12 L8 -22', 6, INK) +
    line('M-6 12 L8 -22', 3, '#8a5b3e') +
    shape(
      'M11 -41 l3.500 8 8.500 1 -6.500 5.500 2 8.500 -7.500 -4.500 -7.500 4.500 2 -8.500 -6.500 -5.500 8.500 -1z',
      '#ffd24a',
      2.2,
    ),
  fireSpear: () =>
    line('M-6 16 L14 -48', 6.4, INK) +
    line('M-6 16 L14 -48', 3.6, '#f4c04e') +
    shape('M9 -45 Q6 -58 19 -70 Q18 -60 24 -56 Q25 -47 18 -43z', '#f5883a', 2.4) +
    shape('M14 -47 Q13 -54 18 -58 Q20 -50 18 -47z', '#ffe680', 0),
  bill: () =>
    shape('M-7 -20 L10 -24 L13 2 L-4 5z', '#fff4dd', 2.4) +
    line('M-2 -15 l8 -2 M-1 -10 l8 -2 M0 -5 l6 -1', 1.8, '#a33a26'),
  basket: () =>
    shape('M-13 0 H13 L9 15 H-9z', '#d9a05f', 2.6) +
    line('M-11 5 h22 M-10 10 h20', 1.8, '#a9713c') +
    `<path d="M-10 0 Q0 -20 10 0" fill="none" stroke="${INK}" stroke-width="3"/>` +
    circle(-6, -1, 4, '#e0604a', 2) +
    circle(2, -3, 4.4, '#8cc06a', 2) +
    circle(8, 0, 3.4, '#f4c04e', 2),
  fish: () =>
    place(
      shape('M-3 -4 Q10 -14 18 0 Q10 14 -3 4 L-12 9 L-9 0 L-12 -9z', '#7fb8d9', 2.4) +
        circle(11, -3, 1.8, INK, 0) +
        line('M4 -4 q3 4 0 8', 1.8),
      2,
      10,
      1,
      75,
    ),
};
/** Companions and trains behind a hero. */
export const trains = {
  /** A giant frog that looks over the shoulder. */
  frog: () =>
    place(
      shape('M-30 0 Q-34 -38 0 -42 Q34 -38 30 0z', '#7fc254') +
        [-15, 15]
          .map(
            (x) =>
              circle(x, -44, 9, '#7fc254') +
              circle(x, -45, 5.5, '#fffaf0', 2) +
              circle(x - 1, -45, 2.4, INK, 0),
          )
          .join('') +
        line('M-18 -24 Q0 -12 18 -24', 2.8) +
        ellipse(-21, -22, 4, 2.6, '#ff9a86', 0) +
        ellipse(21, -22, 4, 2.6, '#ff9a86', 0) +
        shape('M-14 0 Q0 -12 14 0z', '#d9f0b8', 0),
      50,
      -8,
      0.98,
    ),
  tails: (colour: string) =>
    [-8, 14, 36]
      .map((turn) =>
        place(
          shape('M0 0 Q-14 -22 0 -50 Q16 -24 0 0z', colour, 2.8) +
            shape('M-5 -35 Q-3 -45 0 -50 Q5 -42 6 -35 Q0 -30 -5 -35z', '#fffaf0', 0),
          8,
          -14,
          1,
          turn + 14,
        ),
      )
      .join(''),
  ribbon: (colour: string) =>
    `<path d="M-24 -20 Q-46 -60 -26 -92 Q0 -118 30 -92 Q50 -62 34 -30 Q40 -12 52 -10" fill="none" stroke="${INK}" stroke-width="9" stroke-linecap="round"/><path d="M-24 -20 Q-46 -60 -26 -92 Q0 -118 30 -92 Q50 -62 34 -30 Q40 -12 52 -10" fill="none" stroke="${colour}" stroke-width="4.6" stroke-linecap="round"/>`,
  moon: () =>
    circle(10, -74, 38, '#fff0b8', 2.6) +
    circle(-4, -92, 5, '#ffe08a', 0) +
    circle(34, -62, 6, '#ffe08a', 0) +
    circle(26, -96, 3.4, '#ffe08a', 0),
  sheath: (colour: string) =>
    place(rect(-4.5, -44, 9, 50, 3, colour, 2.6) + rect(-5.5, -46, 11, 6, 2, '#f4c04e', 2.2), 12, -30, 1, 38),
};
