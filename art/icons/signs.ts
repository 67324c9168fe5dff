/*
 * Draws the signs of the user interface as strings of SVG markup. Each function sums its pieces
 * from back to front, and later ones hide the ends and joints of earlier ones. Strokes that need a
 * dark edge go through one small helper, which adds 7 points to the coloured width and so leaves
 * 3.5 on each side. Signs drawn upright are tilted as a whole at the end, and some serve as parts
 * of others.
 */
import { circle, cord, ellipse, INK, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { star } from './money';

/** Signs that mean the same on every screen; drawn around 0, 0, about 96 by 96 points. */

const CREAM = palette.cream;
/** A thick line with its outline. */
const bar = (d: string, colour: string, width = 12) => cord(d, width + 7, width, colour);

export function settings(): string {
  // One tooth at the top is repeated eight times, 45 degrees apart. It reaches from 43 down to 23
  // points from the middle, so the disc of radius 31 drawn afterwards covers all the inner ends.
  const teeth = Array.from({ length: 8 }, (_, i) =>
    place(rect(-9, -43, 18, 20, 5, '#aeb9c4'), 0, 0, 1, i * 45),
  ).join('');
  return teeth + circle(0, 0, 31, '#aeb9c4') + circle(0, 0, 27.5, '#c4cdd6', 0) + circle(0, 0, 12, CREAM);
}

export function music(): string {
  // The stems come first; the beam and both heads cover their ends.
  return (
    line('M-16 26 V-28 L28 -36 V18', 12) +
    shape('M-16 -32 L28 -40 V-24 L-16 -16z', palette.jade) +
    ellipse(-26, 26, 14, 11, palette.jade) +
    ellipse(18, 18, 14, 11, palette.jade)
  );
}

export function sound(): string {
  return (
    shape('M-40 -13 H-24 L0 -34 V34 L-24 13 H-40z', palette.amber) +
    bar('M13 -13 Q21 0 13 13', palette.amber, 6) +
    bar('M27 -25 Q43 0 27 25', palette.amber, 6)
  );
}

export function language(): string {
  // The three lands are subpaths of a single path, so they share one fill and one outline width.
  return (
    circle(0, 0, 40, '#7cc3e0') +
    shape(
      'M-32 -22 Q-14 -30 -8 -16 Q-20 -8 -14 4 Q-26 10 -38 4 Q-39 -12 -32 -22z M4 -38 Q28 -34 36 -12 Q20 -6 14 -18 Q2 -22 4 -38z M0 12 Q18 6 30 18 Q18 36 2 38 Q-8 26 0 12z',
      palette.leaf,
      2.5,
    ) +
    line('M-24 -28 Q-16 -35 -6 -36', 4, '#e2f6ff')
  );
}

export function cloud(): string {
  return (
    shape(
      'M-24 26 Q-46 24 -42 4 Q-38 -10 -24 -10 Q-20 -34 4 -32 Q24 -30 26 -10 Q46 -6 42 12 Q38 26 24 26z',
      '#fffaf0',
    ) + bar('M0 14 V-8 M-10 0 L0 -10 L10 0', palette.jade, 6)
  );
}

export function lock(): string {
  // The shackle ends at y = -2, below the top of the body at -6, and is drawn first, so the body
  // hides its open ends.
  return (
    bar('M-17 -2 V-18 A17 17 0 0 1 17 -18 V-2', '#c9d2dc', 8) +
    rect(-31, -6, 62, 46, 11, palette.gold) +
    shape('M-31 22 H31 V29 Q31 40 20 40 H-20 Q-31 40 -31 29z', shade(palette.gold), 0) +
    circle(0, 12, 6, INK, 0) +
    line('M0 12 V25', 6) +
    line('M-23 4 V12', 5, '#fff2c0')
  );
}

export function tick(): string {
  return bar('M-28 4 L-8 24 L30 -20', '#6cc077', 15);
}

export function cross(): string {
  return bar('M-22 -22 L22 22 M22 -22 L-22 22', palette.red, 14);
}

export function plus(): string {
  // The face lies 4 points higher than the darker disc and is 2 smaller in radius. At the bottom
  // that leaves 34 against 40, a rim of 6 points that makes the button look thick. The sign is
  // centred on the face, at y = -2.
  return (
    circle(0, 2, 38, mix(palette.jade, -0.25)) +
    circle(0, -2, 36, '#5fb58f', 0) +
    bar('M0 -20 V16 M-18 -2 H18', CREAM, 9)
  );
}

export function minus(): string {
  // Uses the same two discs as the plus, so the pair lines up side by side; a change of size
  // belongs in both.
  return (
    circle(0, 2, 38, mix(palette.red, -0.25)) + circle(0, -2, 36, '#ee7a62', 0) + bar('M-18 -2 H18', CREAM, 9)
  );
}

export function info(): string {
  return circle(0, 0, 38, palette.blue) + line('M0 -2 V20', 11, CREAM) + circle(0, -19, 6.5, CREAM, 0);
}

export function video(): string {
  // The clapper and its stripes are tilted together by one place call, so the stripes stay on the
  // board.
  return (
    rect(-42, -22, 84, 58, 11, '#7d62b8') +
    rect(-33, -13, 66, 40, 6, '#f3ebff', 2.5) +
    shape('M-9 -7 L17 7 L-9 21z', palette.red) +
    place(
      rect(-42, -8, 84, 15, 4, CREAM) + shape('M-26 -7 H-10 L-18 6 H-34z M6 -7 H22 L14 6 H-2z', INK, 0),
      0,
      -31,
      1,
      -5,
    )
  );
}

export function lightning(): string {
  return shape('M8 -44 L-28 8 H-4 L-12 44 L28 -12 H4z', '#ffce3f', 4) + line('M2 -28 L-14 -2', 5, '#fff2b5');
}

export function arrowUp(colour = '#6cc077'): string {
  return (
    shape('M0 -38 L36 2 H17 V36 H-17 V2 H-36z', colour, 4) + line('M-2 -26 L-20 -6', 5, mix(colour, 0.6))
  );
}

export function arrowRight(): string {
  // A quarter turn carries the tip from 0 -38 to 38 0. The glint turns with it and ends up on the
  // upper side.
  return place(arrowUp(palette.amber), 0, 0, 1, 90);
}

export function home(): string {
  return (
    rect(-28, -4, 56, 42, 4, CREAM) +
    rect(-9, 12, 18, 26, 3, palette.wood) +
    shape('M-42 -2 Q-26 -8 -14 -34 H14 Q26 -8 42 -2 Q0 8 -42 -2z', palette.jade) +
    rect(-18, -40, 36, 9, 4, light(palette.jade))
  );
}

export function magnifier(): string {
  // The handle starts at 14 14, about 31 points from the lens centre, so it meets the rim and does
  // not show through the glass.
  return (
    bar('M14 14 L34 34', palette.wood, 10) +
    circle(-8, -8, 28, '#d8f0f2', 4) +
    circle(-8, -8, 28, 'none', 4) +
    line('M-24 -12 Q-21 -24 -9 -26', 5, '#ffffff')
  );
}

export function pencil(): string {
  // Drawn with the point straight down; the turn of 40 degrees then swings it to the lower left.
  // The pieces share the corners at y = 22 and -30, so they fit without gaps.
  return place(
    shape('M-10 -30 H10 V22 L0 42 L-10 22z', palette.amber) +
      shape('M-10 22 H10 L0 42z', palette.skin) +
      shape('M-3.500 35 H3.500 L0 42z', INK, 0) +
      line('M0 -24 V18', 3, shade(palette.amber)) +
      shape('M-10 -30 V-36 Q-10 -43 0 -43 Q10 -43 10 -36 V-30z', palette.pink),
    0,
    0,
    1,
    40,
  );
}

export function flag(): string {
  return (
    bar('M-26 42 V-40', palette.wood, 6) +
    shape('M-24 -38 Q-6 -46 8 -36 Q24 -28 38 -36 V0 Q24 8 8 0 Q-6 -8 -24 0z', palette.red) +
    place(star('#ffe08a', 12), 6, -18)
  );
}

export function trophy(): string {
  // The handles go first, so the cup covers the places where they join it.
  return (
    bar('M-24 -26 H-40 Q-40 -2 -20 2 M24 -26 H40 Q40 -2 20 2', palette.gold, 5) +
    shape('M-27 -38 H27 Q28 8 0 14 Q-28 8 -27 -38z', palette.gold) +
    line('M-17 -28 Q-17 -10 -10 -2', 5, '#fff2c0') +
    rect(-6, 13, 12, 12, 0, shade(palette.gold)) +
    rect(-23, 24, 46, 15, 5, palette.wood) +
    place(star(palette.red, 11), 3, -16)
  );
}

export function crown(): string {
  return (
    shape('M-38 -20 L-19 -2 L0 -32 L19 -2 L38 -20 L31 28 H-31z', palette.gold, 4) +
    shape('M-33 14 H33 L31 28 H-31z', palette.red) +
    circle(-38, -22, 6, palette.red) +
    circle(38, -22, 6, palette.red) +
    circle(0, -34, 7, palette.red)
  );
}

export function tower(): string {
  // Here w is half the width of the roof at its eaves, and the walls take 0.62 of it to each side.
  // With y = 20 and w = 38 the walls are about 47 wide, and the roof rises from y = 23 to 10.
  const floor = (y: number, w: number, colour: string) =>
    rect(-w * 0.62, y, w * 1.24, 20, 2, CREAM) +
    rect(-5, y + 7, 10, 10, 2, '#ffd887', 2) +
    shape(
      `M${-w} ${y + 3} Q${-w * 0.7} ${y} ${-w * 0.5} ${y - 10} H${w * 0.5} Q${w * 0.7} ${y} ${w} ${y + 3}z`,
      colour,
    );
  // The floors must be drawn from the bottom up. They are 23 points apart, so the walls of the
  // middle one end at y = 17 and cover the top of the roof below, which starts at 10.
  return (
    floor(20, 38, palette.jade) +
    floor(-3, 31, palette.red) +
    floor(-26, 24, palette.jade) +
    circle(0, -40, 5, palette.gold)
  );
}

export function pickaxe(): string {
  return place(
    rect(-5, -28, 10, 70, 5, palette.wood) +
      shape('M-42 -10 Q-32 -38 0 -40 Q32 -38 42 -10 Q24 -26 0 -26 Q-24 -26 -42 -10z', '#b8c3ce') +
      line('M-22 -30 Q-8 -35 8 -34', 3.5, '#f2f6fa') +
      rect(-10, -41, 20, 17, 4, palette.gold),
    0,
    0,
    1,
    32,
  );
}

export function giantPot(): string {
  // The brew is an oval laid over the pot's upper edge, slightly wider than the opening, and the
  // bubbles lie on top of it.
  return (
    shape('M-26 30 L-34 42 M26 30 L34 42', INK, 9) +
    shape('M-36 -10 Q-46 38 0 38 Q46 38 36 -10z', '#b9773f') +
    line('M-30 8 Q0 20 30 8', 5, palette.gold) +
    ellipse(0, -12, 40, 12, '#8ecb6a') +
    circle(-12, -14, 5, '#c9f0a8', 2) +
    circle(9, -10, 4, '#c9f0a8', 2) +
    line('M-14 -30 q-6 -7 0 -14 M6 -30 q-6 -7 0 -14', 5, '#fffaf0')
  );
}

export function sword(): string {
  // The blade points straight up here, and the turn of 40 degrees leans it to the right. The guard
  // is drawn after the blade and covers its lower end.
  return place(
    shape('M-8 14 V-30 L0 -44 L8 -30 V14z', '#dfe6ec') +
      line('M0 -34 V10', 2.5, '#a7b4c0') +
      rect(-20, 12, 40, 9, 4, palette.gold) +
      rect(-5, 20, 10, 18, 3, palette.red) +
      circle(0, 40, 6, palette.gold),
    0,
    0,
    1,
    40,
  );
}

export function shield(): string {
  // The two inner halves mirror each other and meet at x = 0, so both need the same change when
  // the outline is altered.
  return (
    shape('M0 -42 Q20 -32 36 -32 Q40 20 0 42 Q-40 20 -36 -32 Q-20 -32 0 -42z', palette.blue) +
    shape('M0 -30 Q14 -23 25 -22 Q28 14 0 30z', shade(palette.blue), 0) +
    shape('M0 -30 Q-14 -23 -25 -22 Q-28 14 0 30z', light(palette.blue), 0)
  );
}

export function boot(): string {
  return (
    shape('M-22 -38 H10 L8 2 Q34 4 38 22 V32 H-24 Q-28 0 -22 -38z', '#b9773f') +
    rect(-28, 28, 68, 11, 4, mix(palette.wood, -0.4)) +
    rect(-27, -42, 42, 13, 5, CREAM) +
    line('M-6 -14 H6 M-6 -3 H6', 3.5, palette.gold)
  );
}

/** The pointing finger of lessons; its tip is at the upper left. */
export function finger(): string {
  // The fingertip is at about 0 -44 before placing. Scale, turn and shift bring it to roughly -17
  // -32, so a change to any of these numbers moves the spot that the finger points at.
  return place(
    shape(
      'M-8 -40 Q0 -48 8 -40 V-8 Q20 -14 25 -4 Q36 -6 37 8 Q40 30 22 40 H-10 Q-22 34 -32 10 Q-32 -2 -20 2 L-8 12z',
      palette.skin,
      4,
    ) +
      line('M8 -8 V8 M25 -4 V9', 3) +
      shape('M-12 34 H26 V48 H-12z', palette.red, 4) +
      line('M-2 -36 V-14', 4, '#fff4ea'),
    4,
    2,
    0.92,
    -32,
  );
}

export function people(): string {
  // Shoulders, head and hair must come in this order: the head covers the collar, and the hair the
  // top of the head.
  const bust = (colour: string, hair: string) =>
    shape('M-22 34 Q-22 8 0 8 Q22 8 22 34z', colour) +
    circle(0, -6, 17, palette.skin) +
    shape('M-18 -6 Q-19 -25 0 -25 Q19 -25 18 -6 Q8 -16 -18 -6z', hair);
  // The two at the back are smaller and drawn first, so the one in front overlaps them both.
  return (
    place(bust(palette.jade, '#6b3d2a'), -20, -4, 0.86) +
    place(bust(palette.amber, '#8a8a92'), 21, -4, 0.86) +
    place(bust(palette.red, palette.hair), 0, 5)
  );
}

export function monthCard(): string {
  // The crown with its side beads is about 88 points wide. At 0.46 and x = -18 it spans about -38
  // to 2, which leaves room for the lines that start at 10.
  return place(
    rect(-43, -29, 86, 60, 10, '#8f7ae0') +
      shape('M-43 16 H43 V21 Q43 31 33 31 H-33 Q-43 31 -43 21z', '#6f5bc0', 0) +
      place(crown(), -18, -2, 0.46) +
      line('M10 -10 H30 M10 2 H24', 5, '#e6dcff'),
    0,
    0,
    1,
    -8,
  );
}
