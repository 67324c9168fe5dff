/*
 * Draws the things held in the hand and the companions or ornaments behind a hero, as functions
 * that return SVG markup. A held thing has the hand near 0, 0, so its grip passes close to that
 * point and usually ends a little below it. Heads of staffs are drawn upright and then turned to
 * the slope of the shaft. Later terms cover earlier ones, so shafts come before what is fixed to
 * them.
 */
import { circle, cord, ellipse, INK, line, place, rect, shape } from '../../kit/ink';

/** What heroes, keepers and criers hold. It points away from the hand, up and to the right. */
export const weapons = {
  ladle: () =>
    cord('M-5 9 L9 -26', 6.4, 3.4, '#c98a52') +
    shape('M2 -27 Q4 -42 16 -39 Q24 -33 18 -24 Q10 -19 2 -27z', '#9aa5b1', 2.6) +
    line('M9 -35 q5 -1 7 3', 2.2, '#dfe6ec'),
  // The frame is turned by 20 degrees because the shaft leans by that much: 21 across for 58 up.
  // Give the shaft another slope and the turn has to change with it.
  abacusStaff: () =>
    cord('M-7 16 L14 -42', 6.4, 3.4, '#7a4c33') +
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
  // The same fit as on the abacus staff: the shaft goes 16 across for 40 up, about 22 degrees.
  pestle: () =>
    cord('M-6 14 L10 -26', 6.4, 3.4, '#c98a52') +
    place(
      rect(-8, -12, 16, 24, 7, '#fff6e6', 2.6) + line('M-7 -4 h14 M-7 3 h14', 2.2, '#a9c4f0'),
      14,
      -34,
      1,
      22,
    ),
  spice: () =>
    cord('M-4 8 L1 -2', 7, 4, '#8a3b2c') +
    cord('M-5 -6 L8 0', 5.4, 2.8, '#f4c04e') +
    shape('M0 -4 L15 -44 L22 -36 L6 -1z', '#ffd9c9', 2.6) +
    line('M5 -7 L17 -38', 1.8, '#e0604a'),
  // The yellow slip lies on the blade and its red stroke on the slip, so these three keep their
  // order.
  peachSword: () =>
    cord('M-4 8 L1 -2', 7, 4, '#5a6f8f') +
    shape('M0 -4 L14 -46 Q22 -42 20 -34 L6 -1z', '#d9a05f', 2.6) +
    shape('M7 -32 l12 4 l-5 15 l-12 -4z', '#ffe680', 2.2) +
    line('M12 -26 l-3 9', 1.8, '#d9483b'),
  // The curved guard covers the top of the grip, and the blade is painted over the guard. The thin
  // white line is a gleam along the blade.
  jadeSword: () =>
    cord('M-4 8 L1 -2', 6.4, 3.6, '#6a86c4') +
    shape('M-8 -7 Q0 -10 9 1 Q1 1 -8 -7z', '#f4c04e', 2.2) +
    shape('M0 -4 L17 -54 L22 -50 L6 -2z', '#cdeef2', 2.4) +
    line('M4 -8 L18 -47', 1.5, '#fff'),
  reed: () =>
    cord('M-5 14 L12 -34', 6, 3.2, '#9cc26a') +
    shape('M12 -34 Q28 -48 34 -34 Q26 -24 12 -34z', '#7fb35a', 2.4) +
    line('M14 -34 L29 -36', 1.6, '#4e7d3a'),
  // The rows are x, y and radius of the smoke rings' discs, which grow as they rise from the bowl.
  pipe: () =>
    cord('M-9 6 L17 -20', 6, 3.2, '#7a4c33') +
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
  // The two rods are painted after the paper and overlap it by 2 at the top and at the bottom,
  // which hides its cut edges.
  scroll: () =>
    rect(-5, -22, 15, 26, 2, '#fff4dd', 2.4) +
    rect(-8, -26, 21, 6, 3, '#a9633c', 2.4) +
    rect(-8, 2, 21, 6, 3, '#a9633c', 2.4) +
    line('M-1 -16 h7 M-1 -11 h7 M-1 -6 h5', 1.6),
  // After the first point the star is made of relative steps, so changing M11 -41 moves it whole.
  // It covers the end of the stick at (8, -22).
  wand: () =>
    cord('M-6 12 L8 -22', 6, 3, '#8a5b3e') +
    shape(
      'M11 -41 l3.500 8 8.500 1 -6.500 5.500 2 8.500 -7.500 -4.500 -7.500 4.500 2 -8.500 -6.500 -5.500 8.500 -1z',
      '#ffd24a',
      2.2,
    ),
  // The pale flame has to stay inside the orange one, which in turn covers the tip of the shaft.
  fireSpear: () =>
    cord('M-6 16 L14 -48', 6.4, 3.6, '#f4c04e') +
    shape('M9 -45 Q6 -58 19 -70 Q18 -60 24 -56 Q25 -47 18 -43z', '#f5883a', 2.4) +
    shape('M14 -47 Q13 -54 18 -58 Q20 -50 18 -47z', '#ffe680', 0),
  bill: () =>
    shape('M-7 -20 L10 -24 L13 2 L-4 5z', '#fff4dd', 2.4) +
    line('M-2 -15 l8 -2 M-1 -10 l8 -2 M0 -5 l6 -1', 1.8, '#a33a26'),
  // The handle comes after the basket and before the fruit, so the fruit hides the handle's feet
  // and part of the rim.
  basket: () =>
    shape('M-13 0 H13 L9 15 H-9z', '#d9a05f', 2.6) +
    line('M-11 5 h22 M-10 10 h20', 1.8, '#a9713c') +
    `<path d="M-10 0 Q0 -20 10 0" fill="none" stroke="${INK}" stroke-width="3"/>` +
    circle(-6, -1, 4, '#e0604a', 2) +
    circle(2, -3, 4.4, '#8cc06a', 2) +
    circle(8, 0, 3.4, '#f4c04e', 2),
  // Drawn lying with its head to the right, then turned by 75 degrees. The notch of the tail at
  // (-9, 0) ends up near (0, 1), in the hand, and the head hangs down to about (7, 27).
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
  // The three discs share the centre (9, -19) and have to be moved together; the cord runs up to
  // them from the hand.
  gong: () =>
    line('M0 2 L4 -8', 4) +
    circle(9, -19, 14, '#f4c04e', 2.8) +
    circle(9, -19, 8, '#ffe08a', 2) +
    circle(9, -19, 2.4, '#b9791e', 0),
  // The cloth starts at the top of the pole and overlaps it, and the pale badge is painted on the
  // cloth.
  flag: () =>
    cord('M-5 14 L8 -46', 6, 3.2, '#c98a52') +
    shape('M7 -46 Q20 -54 40 -44 L33 -33 L37 -21 Q18 -30 3 -23z', '#4f9a8b', 2.6) +
    shape('M14 -36 h14 q-1 7 -5 7 h-4 q-4 0 -5 -7z', '#fff4dd', 1.8),
};
/** Companions and trains behind a hero. */
export const trains = {
  /** A giant frog that looks over the shoulder. */
  frog: () =>
    place(
      ellipse(-25, -3, 11, 9, '#6fae48') +
        ellipse(25, -3, 11, 9, '#6fae48') +
        shape('M-26 2 Q-38 -38 0 -42 Q38 -38 26 2 Q0 8 -26 2z', '#7fc254') +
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
        ellipse(0, -3, 14, 7, '#d9f0b8', 0) +
        ellipse(-11, 5, 8, 3.6, '#7fc254') +
        ellipse(11, 5, 8, 3.6, '#7fc254'),
      50,
      -8,
      0.98,
    ),
  // The added 14 tilts the whole bunch, giving turns of 6, 28 and 50 degrees about the common root
  // at (8, -14). The pale tips reuse the point at (0, -50) and must follow if the tails get
  // longer.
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
  // One path stroked twice: ink 9 wide under a colour 4.6 wide leaves an outline of 2.2 on either
  // side. The two paths must stay identical.
  ribbon: (colour: string) =>
    `<path d="M-24 -20 Q-46 -60 -26 -92 Q0 -118 30 -92 Q50 -62 34 -30 Q40 -12 52 -10" fill="none" stroke="${INK}" stroke-width="9" stroke-linecap="round"/><path d="M-24 -20 Q-46 -60 -26 -92 Q0 -118 30 -92 Q50 -62 34 -30 Q40 -12 52 -10" fill="none" stroke="${colour}" stroke-width="4.6" stroke-linecap="round"/>`,
  // The spots are placed so that they stay inside the disc of 38 round (10, -74).
  moon: () =>
    circle(10, -74, 38, '#fff0b8', 2.6) +
    circle(-4, -92, 5, '#ffe08a', 0) +
    circle(34, -62, 6, '#ffe08a', 0) +
    circle(26, -96, 3.4, '#ffe08a', 0),
  // The gold collar is slightly wider than the sheath and is painted over its upper end. After the
  // turn of 38 degrees the mouth lies at about (40, -66), up and to the right.
  sheath: (colour: string) =>
    place(rect(-4.5, -44, 9, 50, 3, colour, 2.6) + rect(-5.5, -46, 11, 6, 2, '#f4c04e', 2.2), 12, -30, 1, 38),
};
