/*
 * Builds small pictures as strings of SVG markup: a function joins the pieces it gets from the kit
 * and returns the result, with no state kept between calls. The order of joining is the order of
 * painting, so a later piece covers an earlier one; many joints, cut edges and hidden ends rest on
 * this. Where a picture is tilted or mirrored, it is first drawn upright and then passed through
 * `place` as a whole. Coins, hearts and stars come from the money icons and are set in the same
 * way.
 */
import {
  circle,
  clip,
  cord,
  ellipse,
  INK,
  light,
  line,
  mix,
  palette,
  place,
  rect,
  shade,
  shape,
} from '../kit/ink';
import { coin, heart, star } from './money';

/** Signs of the restaurant's screens; drawn around 0, 0, about 96 by 96 points. */

const CREAM = palette.cream;

/**
 * The awning is joined last because its top at -14 has to lie over the roof's lower edge at -12.
 * The bowl reaches down to 22, but the counter that follows it starts at 18 and cuts off its foot.
 */
export function shop(): string {
  // The step between the starts equals the width of a stripe, 18, so neighbours meet without a
  // gap: -36 to -18, then -18 to 0, up to 36. Odd indexes are cream, here the stripes that start
  // at -18 and 18. Change the width and the list together.
  const stripes = [-36, -18, 0, 18]
    .map((x, i) =>
      shape(
        `M${x} -14 H${x + 18} V-6 Q${x + 18} 4 ${x + 9} 4 Q${x} 4 ${x} -6z`,
        i % 2 ? CREAM : '#f28b6c',
        2.5,
      ),
    )
    .join('');
  return (
    rect(-31, -12, 62, 48, 4, '#8a5b3e') +
    rect(-24, -2, 48, 22, 3, '#ffd887', 2.5) +
    shape('M-12 12 H12 Q11 22 4 22 H-4 Q-11 22 -12 12z', CREAM, 2.5) +
    rect(-38, 18, 76, 20, 5, palette.wood) +
    line('M-34 23 H34', 3, light(palette.wood)) +
    shape('M-30 -40 H30 L38 -12 H-38z', palette.red) +
    line('M-14 -38 L-19 -14 M0 -38 V-14 M14 -38 L19 -14', 2.5, shade(palette.red)) +
    stripes
  );
}

/**
 * The cover goes first and is larger than the pages, 44 against 38 to either side, so that a red
 * rim of 6 stays visible around them.
 */
export function recipes(): string {
  return (
    shape('M0 -22 Q-20 -38 -44 -30 V26 Q-20 18 0 34 Q20 18 44 26 V-30 Q20 -38 0 -22z', palette.red) +
    shape('M0 -26 Q-18 -38 -38 -32 V18 Q-18 12 0 26 Q18 12 38 18 V-32 Q18 -38 0 -26z', CREAM) +
    line('M0 -26 V26', 3) +
    shape('M-29 -12 H-9 Q-10 2 -16 2 H-22 Q-28 2 -29 -12z', palette.amber, 2.5) +
    line('M-23 -18 q-3 -3 0 -7 M-15 -18 q-3 -3 0 -7', 2.5) +
    line('M10 -18 L30 -22 M10 -7 L30 -11 M10 4 L24 1', 4, '#d8b184')
  );
}

/**
 * The goods come before the crate, since their lower ends are meant to vanish in it: the round red
 * one reaches down to -3 and the yellow one to -2, both behind the rail that spans -14 to -2.
 */
export function market(): string {
  return (
    shape('M-12 -12 Q-22 -44 -4 -36 Q0 -46 6 -36 Q20 -40 12 -12z', palette.leaf) +
    line('M-2 -32 V-14', 2.5, mix(palette.leaf, -0.35)) +
    circle(22, -16, 13, '#ef6351') +
    line('M22 -28 q2 -5 7 -6', 4, palette.leaf) +
    ellipse(-24, -13, 13, 11, '#f5d06a') +
    shape('M-40 -10 H40 L32 34 Q31 38 26 38 H-26 Q-31 38 -32 34z', palette.wood) +
    rect(-44, -14, 88, 12, 6, light(palette.wood)) +
    line('M-20 2 L-16 34 M0 2 V34 M20 2 L16 34 M-36 14 H36 M-34 25 H34', 2.5, mix(palette.wood, -0.3))
  );
}

/**
 * A crate is drawn in three steps: the filled box, the slanting board, and the same box again with
 * fill `none`. The last step puts the outline back over the ends of the board. The second box
 * starts at -1 where the first ends at 0, so their edges overlap.
 */
export function warehouse(): string {
  return (
    rect(-42, -2, 42, 38, 5, palette.wood) +
    line('M-38 34 L-4 2', 7, light(palette.wood)) +
    rect(-42, -2, 42, 38, 5, 'none') +
    rect(-1, -2, 42, 38, 5, '#d9a066') +
    line('M3 34 L37 2', 7, light(palette.wood)) +
    rect(-1, -2, 42, 38, 5, 'none') +
    shape('M-18 -4 Q-26 -24 -10 -30 L-14 -40 H14 L10 -30 Q26 -24 18 -4z', '#e9d5ab') +
    line('M-11 -30 H11', 4, palette.red)
  );
}

/**
 * The red part is laid over the white band and sags in the middle: its upper edge runs from 12
 * through 16 (halfway between 12 and the control point 20) back to 12. What stays white is the
 * strip above it.
 */
export function chef(): string {
  return (
    shape(
      'M-28 0 Q-48 -8 -40 -26 Q-32 -40 -17 -34 Q-8 -48 8 -42 Q20 -46 27 -34 Q44 -34 42 -16 Q40 -2 28 0z',
      '#fffaf0',
    ) +
    shape('M-28 0 Q-40 -4 -42 -14 Q-20 -4 0 -6 Q24 -4 42 -14 Q40 -2 28 0z', '#ecdcc4', 0) +
    shape('M-28 -2 H28 V34 Q0 42 -28 34z', '#fffaf0') +
    shape('M-28 12 Q0 20 28 12 V34 Q0 42 -28 34z', palette.red) +
    line('M-12 -14 V2 M12 -14 V2 M0 -16 V4', 2.5, '#d6bd9d')
  );
}

/** A round smiling face under black hair. */
export function guest(): string {
  // Ears and bun precede the face, which hides their inner parts; the ears are centred at 36, just
  // on the edge of the face. Both eyes use the same relative curve, 10 wide and drawn to the
  // right. To mirror the left one, from -20 to -10, the right one therefore starts at 10 and not
  // at 20.
  return (
    circle(-36, 2, 7, palette.skin) +
    circle(36, 2, 7, palette.skin) +
    circle(0, -36, 11, palette.hair) +
    ellipse(0, 2, 36, 34, palette.skin) +
    shape('M-38 2 Q-42 -34 0 -35 Q42 -34 38 2 Q32 -14 20 -17 Q6 -8 -14 -13 Q-30 -10 -38 2z', palette.hair) +
    line('M-20 6 q5 -8 10 0 M10 6 q5 -8 10 0', 4) +
    shape('M-7 15 q7 11 14 0z', '#c5443a', 2.5) +
    ellipse(-24, 16, 6, 4, palette.blush, 0) +
    ellipse(24, 16, 6, 4, palette.blush, 0) +
    line('M-22 -24 Q-12 -30 0 -30', 4, light(palette.hair))
  );
}

export function adventure(): string {
  // Handle and blade meet at 14. The gold guard comes last because it spans 9 to 17 and covers
  // that joint.
  const knife =
    rect(-6, 14, 12, 28, 5, palette.wood) +
    shape('M-9 14 V-34 Q-8 -44 4 -40 Q16 -34 16 -18 V14z', '#dfe6ec') +
    line('M10 -24 V8', 3, '#ffffff') +
    rect(-12, 9, 30, 8, 3, palette.gold, 2.5);
  const spatula =
    rect(-5, -6, 10, 48, 5, palette.red) +
    shape('M-16 -40 Q0 -46 16 -40 L12 -8 H-12z', '#aeb9c4') +
    line('M-6 -32 V-16 M6 -32 V-16', 3.5);
  // Both tools stand upright until here. Turns of 42 and -42 cross them at 84 degrees, and the
  // knife, joined second, lies on top.
  return place(spatula, 2, 0, 0.98, 42) + place(knife, -2, 0, 0.98, -42);
}

/**
 * The rows at -14 and 3 get a tick and a line one unit lower; the row at 18 stands outside the
 * loop and has a line without a tick. A tick for y = 3 runs from (-20, 3) down to (-15, 8) and up
 * to (-6, -2).
 */
export function tasks(): string {
  return (
    shape('M-28 -34 H32 V28 Q32 36 24 36 H-28z', CREAM) +
    shape(
      'M-36 -40 H26 Q34 -40 34 -32 Q34 -26 28 -26 H-36 Q-44 -26 -44 -33 Q-44 -40 -36 -40z',
      palette.wood,
    ) +
    shape('M-36 26 H24 Q20 40 28 40 H-36 Q-44 40 -44 33 Q-44 26 -36 26z', light(palette.wood)) +
    [-14, 3]
      .map((y) => line(`M-20 ${y} l5 5 l9 -10`, 6, palette.jade) + line(`M4 ${y + 1} H22`, 4, '#d8b184'))
      .join('') +
    line('M-20 18 H10', 4, '#d8b184')
  );
}

export function calendar(): string {
  return (
    rect(-38, -32, 76, 70, 11, CREAM) +
    shape('M-38 -10 V-21 Q-38 -32 -27 -32 H27 Q38 -32 38 -21 V-10z', palette.red) +
    line('M-20 -40 V-24 M20 -40 V-24', 10) +
    line('M-20 -40 V-25 M20 -40 V-25', 4, palette.gold) +
    cord('M-17 14 L-4 26 L20 -1', 14, 7, palette.jade)
  );
}

/**
 * Bubble and tail are one path, so no outline cuts across where the tail leaves the bubble.
 */
export function story(): string {
  return (
    shape(
      'M-26 -38 H26 Q42 -38 42 -22 V4 Q42 20 26 20 H4 L-18 40 L-14 20 H-26 Q-42 20 -42 4 V-22 Q-42 -38 -26 -38z',
      '#fffaf0',
    ) + place(heart(), 0, -8, 0.5)
  );
}

/**
 * Shadows and lid are derived from `box`, so a caller picks two colours and the rest follows. The
 * lid ends at -2 while the shadow strip under it runs on to 0, and those 2 units make the lid
 * stand out. The ribbon on the lid is a separate, slightly wider piece, since the lid covers the
 * one on the box.
 */
export function gift(box: string = palette.red, ribbon: string = palette.gold): string {
  return (
    rect(-34, -8, 68, 46, 6, box) +
    shape('M-34 24 H34 V32 Q34 38 28 38 H-28 Q-34 38 -34 32z', shade(box), 0) +
    shape('M-34 -8 H34 V0 H-34z', shade(box), 0) +
    rect(-8, -8, 16, 46, 0, ribbon, 2.5) +
    rect(-40, -20, 80, 18, 6, light(box)) +
    rect(-9, -20, 18, 18, 0, ribbon, 2.5) +
    shape('M0 -20 Q-34 -24 -30 -38 Q-18 -48 0 -20 Q18 -48 30 -38 Q34 -24 0 -20z', ribbon)
  );
}

/**
 * The handle's arc has radius 17 and spans 34, from -17 to 17, which makes it an exact half
 * circle. If its ends move, the radius has to follow. They reach down to -4, over the front of the
 * bag, whose top is at -14.
 */
export function store(): string {
  return (
    shape('M-34 -14 H34 L39 32 Q39 39 32 39 H-32 Q-39 39 -39 32z', palette.jade) +
    shape('M-37 20 H37 L38 32 Q38 38 32 38 H-32 Q-38 38 -38 32z', shade(palette.jade), 0) +
    cord('M-17 -4 V-20 A17 17 0 0 1 17 -20 V-4', 9, 4, palette.gold) +
    place(coin('#ffc53a'), 0, 14, 0.42)
  );
}

export function redEnvelope(): string {
  // The inner pieces share one upright grid, and the outer `place` tilts them together by 8. The
  // flap repeats the envelope's corner radius of 8 so that their edges coincide.
  return place(
    rect(-28, -42, 56, 84, 8, '#e84b35') +
      shape('M-28 -34 Q-28 -42 -20 -42 H20 Q28 -42 28 -34 V-16 Q0 6 -28 -16z', '#f4694f') +
      place(coin('#ffc53a'), 0, 0, 0.44) +
      line('M-18 30 H18', 4, palette.gold),
    0,
    0,
    1,
    8,
  );
}

/** The drum that calls people to a feast day. */
export function drum(): string {
  // The sticks come first, so that the drumskin lies over the lower part of their knobs. It also
  // hides the open upper edge of the red body. The middle stud has x = 0, which counts as false
  // and gives it y = 18 instead of 14; the row thus sags like the gold band.
  return (
    cord('M-42 -36 L-10 -18 M42 -36 L10 -18', 9, 4, '#e9b778') +
    circle(-10, -19, 5, palette.gold, 2.5) +
    circle(10, -19, 5, palette.gold, 2.5) +
    shape('M-36 -4 Q-46 18 -32 32 Q0 46 32 32 Q46 18 36 -4z', palette.red) +
    line('M-38 18 Q0 34 38 18', 4, palette.gold) +
    ellipse(0, -4, 36, 13, CREAM) +
    [-27, 0, 27].map((x) => circle(x, x ? 14 : 18, 3.5, palette.gold, 2)).join('')
  );
}

/** The lower half of a chest. */
const chestFront = (colour: string): string =>
  rect(-40, -4, 80, 40, 5, colour) +
  shape('M-40 22 H40 V31 Q40 36 35 36 H-35 Q-40 36 -40 31z', shade(colour), 0);

/** Nothing is left in it but a glimmer. */
export function openChest(colour: string = palette.wood): string {
  // The dark opening starts at -15 and covers the ends of the lid's straps, which reach to -10.
  // The front follows, its upper edge at -4 meeting the opening's near edge. The front's own
  // straps and the lock have to come after it.
  return (
    shape('M-38 -8 L-42 -30 Q-40 -44 -20 -44 H20 Q40 -44 42 -30 L38 -8z', shade(colour)) +
    shape('M-34 -10 L-37 -28 Q-35 -37 -20 -37 H20 Q35 -37 37 -28 L34 -10z', '#6d3a2c', 0) +
    cord('M-27 -42 L-25 -10 M27 -42 L25 -10', 8, 3.5, palette.gold) +
    shape('M-40 -4 L-33 -15 H33 L40 -4z', '#4a2820') +
    chestFront(colour) +
    cord('M-26 -2 V34 M26 -2 V34', 9, 4, palette.gold) +
    rect(-11, -6, 22, 17, 6, palette.gold) +
    circle(0, 2, 3.5, INK, 0)
  );
}

/**
 * Shares `chestFront` with the open chest, so swapping one picture for the other leaves the lower
 * half where it was. The straps run over lid and front in one piece and so follow both; the seam
 * at -5 crosses them, and the lock covers the seam.
 */
export function chest(colour: string = palette.wood): string {
  return (
    shape('M-40 -6 Q-40 -34 -16 -34 H16 Q40 -34 40 -6z', colour) +
    shape('M-36 -8 Q-34 -29 -16 -29 H16 Q34 -29 36 -8z', light(colour), 0) +
    chestFront(colour) +
    cord('M-26 -31 V34 M26 -31 V34', 9, 4, palette.gold) +
    line('M-38 -5 H38', 4) +
    rect(-11, -14, 22, 25, 7, palette.gold) +
    circle(0, -4, 3.5, INK, 0) +
    line('M0 -4 V3', 4)
  );
}

/**
 * The cap is drawn over the top of the head, which would otherwise show up to -17. Its lower edge
 * sags from -8 at the sides to -2 in the middle.
 */
export function keeper(): string {
  return (
    ellipse(0, 12, 33, 29, palette.skin) +
    shape('M-38 -8 Q-34 -40 0 -42 Q34 -40 38 -8 Q0 4 -38 -8z', '#4d5d86') +
    rect(-8, -22, 16, 16, 4, palette.jade, 2.5) +
    circle(0, -43, 5, palette.red, 2.5) +
    line('M-19 12 q5 -6 10 0 M9 12 q5 -6 10 0', 4) +
    shape('M0 20 Q-10 16 -18 26 Q-8 30 0 24 Q8 30 18 26 Q10 16 0 20z', palette.hair, 2) +
    ellipse(-23, 21, 5, 3.5, palette.blush, 0) +
    ellipse(23, 21, 5, 3.5, palette.blush, 0)
  );
}

/** The gong that calls guests in. */
export function gong(): string {
  // The strings end at -20, about one unit inside the plate's edge at x = 10, and the plate drawn
  // after them hides the ends. The discs share the centre (0, 4) and have to go from large to
  // small, 27, 18, 6, or the larger would cover the smaller.
  return (
    cord('M-36 40 V-38 H36 V40', 12, 6, palette.red) +
    line('M-14 -36 L-10 -20 M14 -36 L10 -20', 3) +
    circle(0, 4, 27, palette.gold) +
    circle(0, 4, 18, '#ffe08a', 2.5) +
    circle(0, 4, 6, palette.gold, 2.5) +
    cord('M16 16 L42 36', 9, 4, '#e9b778') +
    circle(16, 16, 8, palette.red)
  );
}

/**
 * The raised paw and the body come before the head, which overlaps both. The collar follows the
 * chin at 12 and sags to 16, where the bell hangs from it.
 */
export function luckyCat(): string {
  return (
    shape('M24 4 Q40 -4 36 -28 Q34 -36 26 -32 Q20 -22 20 -6z', '#fffaf0') +
    shape('M-26 40 Q-34 8 -14 4 H14 Q34 8 26 40z', '#fffaf0') +
    shape(
      'M-30 -12 L-32 -40 L-12 -31 Q0 -35 12 -31 L30 -40 L30 -12 Q30 12 0 12 Q-30 12 -30 -12z',
      '#fffaf0',
    ) +
    shape('M-27 -30 L-28 -35 L-20 -31z M26 -30 L27 -35 L19 -31z', palette.pink, 0) +
    line('M-17 -12 q5 -7 10 0 M7 -12 q5 -7 10 0', 3.5) +
    line('M-5 -3 Q-2 2 0 -3 Q2 2 5 -3', 3) +
    ellipse(-21, -4, 4.5, 3, palette.blush, 0) +
    ellipse(21, -4, 4.5, 3, palette.blush, 0) +
    line('M-17 12 Q0 20 17 12', 7, palette.red) +
    circle(0, 17, 5.5, palette.gold, 2.5) +
    place(coin('#ffc53a'), -2, 31, 0.28)
  );
}

/** A potted plum branch: how the street is decorated. */
export function decoration(): string {
  // Three blossoms sit just past the tips of the twigs, the fourth along the left one; moving a
  // twig means moving its blossom. The pot comes last, as its rim from 6 to 16 hides the foot of
  // the branch at 12.
  return (
    cord('M0 12 Q-4 -10 10 -24 M2 -4 Q-14 -12 -20 -26 M4 -12 Q22 -8 30 -14', 8, 3, '#a06a45') +
    [
      [10, -30],
      [-22, -30],
      [32, -16],
      [-8, -12],
    ]
      .map(([x, y]) => circle(x, y, 9, '#f79aa6', 2.5) + circle(x, y, 3, '#ffe08a', 0))
      .join('') +
    shape('M-26 10 H26 L20 36 Q19 40 14 40 H-14 Q-19 40 -20 36z', palette.blue) +
    rect(-30, 6, 60, 10, 5, light(palette.blue))
  );
}

/**
 * The handle ends at 4 and the bristles start at 2; the red band from 0 to 9 is drawn over both to
 * hide the joint.
 */
export function broom(): string {
  return place(
    rect(-4, -46, 8, 50, 4, palette.wood) +
      shape('M-12 2 H12 L24 40 Q0 46 -24 40z', '#f0c86a') +
      line('M-6 14 L-11 38 M0 14 V40 M6 14 L11 38', 2.5, '#b98838') +
      rect(-13, 0, 26, 9, 4, palette.red),
    0,
    0,
    1,
    28,
  );
}

/**
 * What floats in the soup is clipped to an ellipse of 40 by 11, 2 units inside the surface of 42
 * by 13, so it can't cross the rim if moved. The clip path needs two half arcs, because an arc
 * that ends where it starts draws nothing.
 */
export function bowl(): string {
  return (
    line('M-14 -22 q-6 -7 0 -15 M0 -24 q-6 -7 0 -15 M14 -22 q-6 -7 0 -15', 5, '#fffaf0') +
    shape('M-42 -4 H42 Q39 30 18 34 H-18 Q-39 30 -42 -4z', palette.china) +
    line('M-37 12 Q0 26 37 12', 6, palette.blue) +
    ellipse(0, -4, 42, 13, palette.amber) +
    clip(
      'M-40 -4 a40 11 0 1 0 80 0 a40 11 0 1 0 -80 0',
      ellipse(-12, -2, 14, 7, '#ffe9b0', 2) + circle(16, -6, 5, palette.leaf, 2),
    )
  );
}

/**
 * Thumb down is the same hand flipped top to bottom with the scale [1, -1]. A half turn would also
 * bring the cuff from the left to the right. The cuff is amber for up and grey for down.
 */
export function thumb(up: boolean): string {
  const colour = up ? palette.amber : '#8d97a3';
  const hand =
    shape('M-12 -4 L0 -36 Q14 -40 13 -24 L10 -10 H28 Q40 -8 37 4 L31 28 Q29 34 20 34 H-12z', palette.skin) +
    line('M22 2 H36 M20 13 H34 M18 24 H31', 2.5) +
    rect(-36, -8, 26, 46, 6, colour);
  return up ? hand : place(hand, 0, 0, [1, -1]);
}

export function medalStar(): string {
  return place(star('#ffcf4a', 42), 0, 2);
}
