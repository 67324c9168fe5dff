/*
 * Draws the item pictures as strings of SVG markup, without any state: equal arguments give equal
 * text. Each picture joins pieces from the drawing kit from back to front, so moving a piece in
 * the sum changes what it covers. Tilted items are drawn upright first, and an outer place call
 * then turns the whole. Stars and the heart are borrowed from the money icons and shrunk to fit,
 * and some shades are derived from one base colour.
 */
import { circle, cord, ellipse, INK, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { heart, star } from './money';

/** Things that the player collects and uses; drawn around 0, 0, about 96 by 96 points. */

/** The black pot that holds adventure equipment. */
export function pot(): string {
  const iron = '#59616e';
  // The handles come first so that the body hides their inner ends, and the lid comes after the
  // body to cover its upper edge.
  return (
    cord('M-33 -6 Q-47 -8 -44 6 M33 -6 Q47 -8 44 6', 9, 4, palette.amber) +
    shape('M-36 -10 H36 Q40 32 14 36 H-14 Q-40 32 -36 -10z', iron) +
    shape('M-34 12 Q0 30 34 12 Q30 31 14 33.5 H-14 Q-30 31 -34 12z', shade(iron), 0) +
    shape('M-40 -10 Q-34 -28 0 -30 Q34 -28 40 -10 Q0 0 -40 -10z', light(iron)) +
    circle(0, -33, 7, palette.red) +
    line('M-26 2 Q-26 14 -20 20', 5, mix(iron, 0.6))
  );
}

/** A cloth bundle, knotted at the top. */
export function bundle(): string {
  // Ears, body, lower shadow and creases all derive from this one colour; only the knot and the
  // star have their own.
  const colour = '#6fa8c9';
  return (
    shape('M-6 -20 Q-30 -44 -32 -26 Q-28 -14 -8 -14z M6 -20 Q30 -44 32 -26 Q28 -14 8 -14z', light(colour)) +
    shape('M0 -20 Q44 -10 41 18 Q38 36 0 36 Q-38 36 -41 18 Q-44 -10 0 -20z', colour) +
    shape('M-40 16 Q0 34 40 16 Q38 34 0 34 Q-38 34 -40 16z', shade(colour), 0) +
    ellipse(0, -18, 10, 8, palette.amber) +
    line('M-8 -8 Q-22 2 -24 16 M8 -8 Q20 0 24 12', 2.5, mix(colour, -0.35)) +
    place(star('#fff0b8', 9), 2, 12)
  );
}

/** A ticket with two arrows that chase each other. */
export function refreshTicket(): string {
  // The curves at x = 34 bite a notch into either end between y = -8 and 8. The arrows are a
  // full-size icon in themselves, hence the scale of 0.42.
  return place(
    shape('M-44 -24 H44 V-8 Q34 -8 34 0 Q34 8 44 8 V24 H-44 V8 Q-34 8 -34 0 Q-34 -8 -44 -8z', '#ffe3a0') +
      shape('M-42 14 H42 V22 H-42z', '#eebf66', 0) +
      refreshArrows(palette.jade, 0.42),
    0,
    0,
    1,
    -10,
  );
}

export function refreshArrows(colour: string, scale = 1): string {
  // Both ends lie about 32 points from 0, 0, so the arc is part of a circle around the middle.
  // Half a turn about that middle therefore puts the second arrow on the same circle.
  const half = 'M-32 -6 A32 32 0 0 1 22 -23';
  const head = shape('M12 -36 L36 -18 L8 -8z', colour, 0);
  // The ink version is the same arrow made fatter: 20 against 12 leaves a rim of 4 on each side of
  // the arc, and the head gets a stroke of 9 for a similar rim.
  const arrow = (ink: boolean) =>
    line(half, ink ? 20 : 12, ink ? INK : colour) +
    (ink
      ? `<path d="M12 -36 L36 -18 L8 -8z" fill="${INK}" stroke="${INK}" stroke-width="9" stroke-linejoin="round"/>`
      : head);
  const both = (ink: boolean) => arrow(ink) + place(arrow(ink), 0, 0, 1, 180);
  // Both dark versions go down before either coloured one. Drawn arrow by arrow, the rim of the
  // second could cut into the colour of the first.
  return place(both(true) + both(false), 0, 0, scale);
}

/** The researchers' secret book: a bound volume with a bowl on its cover. */
export function recipeBook(): string {
  // The paper reaches down to y = 36 and the cover only to 24, so a strip of pages shows at the
  // foot. The darker spine repeats the cover's left corners and must move with them.
  const cover = '#4c7fb3';
  return place(
    shape('M-30 -36 H30 Q35 -36 35 -31 V36 H-30z', '#fff4dd') +
      line('M-26 31 H33 M-26 26 H33', 2, '#d8b98a') +
      shape('M-32 -38 H27 Q32 -38 32 -33 V24 H-32z', cover) +
      shape('M-32 -38 H-20 V24 H-32z', shade(cover)) +
      line('M-26 -28 h-6 M-26 -14 h-6 M-26 0 h-6 M-26 14 h-6', 3, '#fff4dd') +
      rect(-12, -28, 36, 42, 4, '#fff0cf', 2.5) +
      shape('M-5 -6 H17 Q16 6 9 7 H3 Q-4 6 -5 -6z', palette.red, 2.5) +
      line('M2 -13 q-3 -3 0 -7 M10 -13 q-3 -3 0 -7', 2.5),
    0,
    0,
    1,
    -7,
  );
}

/** Market stamina: a steaming bun. */
export function bun(): string {
  return (
    line('M-14 -30 q-6 -6 0 -13 M2 -32 q-6 -6 0 -13 M18 -30 q-6 -6 0 -13', 5, '#fffaf0') +
    shape('M0 -24 Q42 -18 42 14 Q42 32 0 32 Q-42 32 -42 14 Q-42 -18 0 -24z', '#fff6e6') +
    shape('M-41 12 Q0 26 41 12 Q42 30 0 30 Q-42 30 -41 12z', '#ecd5b8', 0) +
    line('M0 -21 Q-14 -12 -18 0 M0 -21 Q-2 -8 0 2 M0 -21 Q12 -12 17 -1', 2.5, '#c79f78') +
    ellipse(0, -21, 6, 3.5, '#ecd5b8', 2) +
    ellipse(-24, 12, 6, 4, palette.blush, 0) +
    ellipse(24, 12, 6, 4, palette.blush, 0)
  );
}

/** Shuffles the goods of the procurement challenge: a fan. */
export function shuffleFan(): string {
  // A blade is drawn upright from just below its own 0, 0. It turns about that point, which place
  // then moves to 0, 20, where the pin sits.
  const blade = (turn: number, colour: string) =>
    place(shape('M0 4 L-11 -38 Q0 -46 11 -38z', colour, 2.5), 0, 20, 1, turn);
  // Seven blades stand 22 degrees apart, from -66 to 66. An odd number makes the two outermost
  // match in colour. The pin is drawn after them to cover the point where they meet.
  return (
    [-66, -44, -22, 0, 22, 44, 66].map((turn, i) => blade(turn, i % 2 ? '#fff4dd' : '#f28b6c')).join('') +
    circle(0, 20, 6, palette.gold) +
    line('M0 26 q6 7 0 14', 4, palette.red)
  );
}

/** Brings equal goods together by itself. */
export function magnet(): string {
  // The limbs run along x = -22 and 22 with a coloured width of 19, so the left one spans -31.5 to
  // -12.5. The pale pole plates use exactly these edges; a change of width has to reach both.
  return place(
    cord('M-22 26 V-4 A22 22 0 0 1 22 -4 V26', 25, 19, palette.red) +
      `<path d="M-31.500 18 h19 v17 h-19z M12.500 18 h19 v17 h-19z" fill="#eef1f4"/>` +
      line('M-32 18 h20 M12 18 h20', 3) +
      line('M-27 -6 A26 26 0 0 1 -12 -28', 4, '#ffb4a0'),
    0,
    4,
    0.98,
    14,
  );
}

/** Stops the time: an hourglass. */
export function hourglass(): string {
  // The wooden caps come after the glass and sand, because they must cover the ends of the glass
  // at y = -32 and 32.
  return (
    shape('M-24 -32 H24 Q24 -10 6 0 Q24 10 24 32 H-24 Q-24 10 -6 0 Q-24 -10 -24 -32z', '#d8f0f2') +
    shape('M-17 -16 H17 Q12 -5 0 2 Q-12 -5 -17 -16z', palette.amber, 0) +
    shape('M-21 30 Q-18 16 0 13 Q18 16 21 30z', palette.amber, 0) +
    line('M0 2 V14', 3, palette.amber) +
    rect(-31, -42, 62, 11, 5, palette.wood) +
    rect(-31, 31, 62, 11, 5, palette.wood) +
    line('M-18 -24 Q-16 -14 -10 -9', 4, '#ffffff')
  );
}

export function clock(): string {
  // Feet and bells are drawn before the case, which hides their inner parts. Case, dial and hands
  // share the centre 0, 2, and the four marks lie 21 to 23 points from it.
  return (
    shape('M-30 26 L-36 40 M30 26 L36 40', palette.wood, 8) +
    circle(-24, -32, 11, palette.amber) +
    circle(24, -32, 11, palette.amber) +
    circle(0, 2, 36, palette.red) +
    circle(0, 2, 27, '#fff8e8', 2.5) +
    line('M0 2 V-15 M0 2 L13 9', 5) +
    line('M0 -21 v2 M0 23 v2 M-22 2 h2 M21 2 h2', 3, '#b98d62') +
    line('M-29 -10 Q-25 -20 -17 -25', 4, '#ffb4a0')
  );
}

export function hammer(): string {
  // The handle comes first, so the head covers its top. The red faces go last, over both ends of
  // the head.
  return place(
    rect(-6, -12, 12, 54, 5, palette.wood) +
      line('M-2 0 V34', 3, light(palette.wood)) +
      rect(-34, -38, 68, 34, 9, palette.gold) +
      shape('M-32 -16 H32 V-13 Q32 -6 25 -6 H-25 Q-32 -6 -32 -13z', shade(palette.gold), 0) +
      rect(-40, -35, 15, 28, 6, palette.red) +
      rect(25, -35, 15, 28, 6, palette.red) +
      line('M-16 -30 H10', 4, '#fff2c0'),
    -11,
    6,
    1,
    32,
  );
}

/** The shimmer that treasures give off, caught in a gourd-shaped flame. */
export function treasureGlow(): string {
  return (
    shape(
      'M0 -44 Q8 -26 24 -18 Q44 -4 36 16 Q30 38 0 38 Q-30 38 -36 16 Q-42 -4 -22 -16 Q-18 -8 -12 -10 Q-14 -28 0 -44z',
      '#8f7ae0',
    ) +
    shape(
      'M2 -16 Q8 -6 17 2 Q26 14 18 24 Q12 32 0 32 Q-14 32 -19 22 Q-24 10 -12 2 Q-2 -4 2 -16z',
      '#c5b6ff',
      0,
    ) +
    place(star('#fff3c4', 12), 0, 17) +
    line('M30 -34 v10 M25 -29 h10', 4, '#fff3c4')
  );
}

/** The treasure hunter's dusting brush. */
export function brush(): string {
  // The bristles begin at y = 9 and the gold collar ends at 10; this overlap of one point leaves
  // no gap between them.
  return place(
    rect(-6, -46, 12, 44, 6, palette.wood) +
      circle(0, -38, 2.5, INK, 0) +
      shape('M-15 -6 H15 L18 10 H-18z', palette.gold) +
      shape('M-18 9 H18 Q26 28 20 44 Q12 36 8 46 Q2 37 -4 46 Q-10 36 -19 43 Q-25 28 -18 9z', '#fff0d2') +
      line('M-9 16 Q-12 26 -10 34 M1 16 V36 M10 16 Q13 26 11 35', 2.5, '#d2a878'),
    0,
    0,
    1,
    38,
  );
}

export function abacus(): string {
  // The numbers in beads are heights on the rod. A bead is 10 points high, so beads on one side of
  // the bar need at least that distance, as 12 and 22 have.
  const rod = (x: number, beads: number[]) =>
    line(`M${x} -24 V28`, 3) + beads.map((y) => ellipse(x, y, 7.5, 5, palette.red, 2.5)).join('');
  // The bar at y = -6 divides each rod, with one bead above it and two below.
  return place(
    rect(-43, -32, 86, 68, 9, palette.wood) +
      rect(-34, -23, 68, 50, 4, '#fff0cf') +
      rod(-23, [-16, 2, 13]) +
      rod(-8, [-16, 12, 22]) +
      rod(8, [-12, 2, 22]) +
      rod(23, [-16, 13, 23]) +
      line('M-34 -6 H34', 5) +
      line('M-37 -27 H0', 3, light(palette.wood)),
    0,
    0,
    1,
    -8,
  );
}

/** Experience of the season's pass: a ribboned medal. */
export function passMedal(): string {
  // The two ribbons cross, and the disc drawn after them hides their lower ends. Disc, inner ring
  // and star share the centre 0, 14.
  return (
    shape('M-26 -42 H-4 L10 0 H-10z', palette.blue) +
    shape('M26 -42 H4 L-10 0 H10z', light(palette.blue)) +
    circle(0, 14, 28, palette.gold) +
    circle(0, 14, 20, '#ffe08a', 2.5) +
    place(star(palette.red, 14), 0, 14)
  );
}

export function lantern(): string {
  return (
    `<circle r="46" fill="#ffd97a" opacity=".4"/>` +
    line('M0 -46 V-28', 4) +
    ellipse(0, 0, 32, 26, '#e84b35') +
    ellipse(0, 0, 14, 25, '#f7785a', 0) +
    line('M-15 -23 Q-24 0 -15 23 M15 -23 Q24 0 15 23', 2.5, '#b5301f') +
    rect(-14, -32, 28, 8, 3, palette.gold) +
    rect(-14, 24, 28, 8, 3, palette.gold) +
    line('M-6 33 V42 M0 33 V47 M6 33 V42', 3.5, palette.gold)
  );
}

export function questionMark(): string {
  // Hook and dot are each drawn dark and then smaller in gold. Widths 22 and 13 leave a rim of
  // 4.5, and so do radii 11 and 6.5. The two hook paths must stay identical, or the rim becomes
  // uneven.
  return (
    line('M-16 -18 Q-14 -35 3 -34 Q20 -31 18 -15 Q15 -4 2 3 V12', 22) +
    circle(2, 31, 11, INK, 0) +
    line('M-16 -18 Q-14 -35 3 -34 Q20 -31 18 -15 Q15 -4 2 3 V12', 13, palette.gold) +
    circle(2, 31, 6.5, palette.gold, 0) +
    line('M-14 -24 Q-9 -33 2 -33', 4, '#fff2c0')
  );
}

export function mineTicket(): string {
  // The line at x = 20 cuts off a stub that ends at 42, and the star stands in its middle at 31.
  return place(
    rect(-42, -24, 84, 48, 8, '#f0c27a') +
      line('M20 -20 V20', 3) +
      cord('M-26 12 L-4 -10', 8, 4, palette.wood) +
      cord('M-18 -14 Q2 -16 4 8', 9, 4, '#c9d2dc') +
      place(star('#ffffff', 8), 31, 0),
    0,
    0,
    1,
    -8,
  );
}

export function ladder(): string {
  // Rails and rungs first go down together in the wide dark line. With the colours laid over them
  // afterwards, no dark outline crosses a joint.
  return place(
    line('M-18 42 V-42 M18 42 V-42 M-18 -26 H18 M-18 -6 H18 M-18 14 H18 M-18 34 H18', 12) +
      line('M-18 42 V-42 M18 42 V-42', 6, palette.wood) +
      line('M-14 -26 H14 M-14 -6 H14 M-14 14 H14 M-14 34 H14', 6, '#e9b778'),
    0,
    0,
    0.96,
    14,
  );
}

/** A challenge, in a sealed letter. */
export function challengeLetter(): string {
  // The heart is about 82 points wide, so 0.15 brings it to roughly 12, inside a seal 26 across.
  return place(
    rect(-42, -28, 84, 58, 7, '#fff0cf') +
      line('M-40 -25 L0 8 L40 -25', 3) +
      line('M-40 28 L-14 2 M40 28 L14 2', 2.5, '#d3ac7b') +
      circle(0, 8, 13, palette.red) +
      place(heart('#ffd0c4'), 0, 8, 0.15),
    0,
    0,
    1,
    -6,
  );
}
