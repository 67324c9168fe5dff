/*
 * Draws headgear as strings of SVG pieces, looked up by name in one table whose keys also make up
 * the type Headwear. Each entry takes a single colour and derives its darker and lighter tones
 * from it, while jewels and other accents keep fixed colours. Pieces are joined from back to
 * front, so their order decides what covers what. The origin differs from that of hats.ts, where
 * the top of the head is at -97, so drawings cannot be exchanged as they are.
 */
import { star } from '../../icons/money';
import {
  circle,
  ellipse,
  INK,
  light,
  line,
  mirrored,
  mix,
  palette,
  place,
  rect,
  shade,
  shape,
} from '../../kit/ink';

/** What people wear on their heads; the crown of the head is at 0, -28. */
export type Headwear = keyof typeof headwear;

const { gold, red, jade } = palette;

/**
 * The check with satisfies at the end keeps the exact names; a Record annotation would widen
 * Headwear to any string.
 */
export const headwear = {
  scholar: (cloth: string) =>
    mirrored(shape('M16 -28 Q34 -38 44 -28 Q36 -20 18 -22z', shade(cloth))) +
    shape('M-24 -13 L-21 -46 H21 L24 -13 Q0 -22 -24 -13z', cloth) +
    shape('M-23 -24 Q0 -32 23 -24 L24 -13 Q0 -22 -24 -13z', light(cloth)) +
    rect(-5, -32, 10, 10, 3, jade, 2.2),
  cap: (cloth: string) =>
    shape('M-29 -9 Q-29 -40 0 -40 Q29 -40 29 -9 Q0 -20 -29 -9z', cloth) +
    line('M-14 -36 Q-18 -24 -17 -14 M14 -36 Q18 -24 17 -14', 2.2, mix(cloth, -0.3)) +
    circle(0, -41, 4.5, red, 2.4) +
    rect(-5, -26, 10, 9, 3, jade, 2.2),
  // The feather's foot at y -33 meets the top of the jewel, which is -27 - 6.
  turban: (cloth: string) =>
    shape('M-31 -8 Q-38 -30 -18 -40 Q0 -50 18 -40 Q38 -30 31 -8 Q0 -24 -31 -8z', cloth) +
    line('M-27 -14 Q-8 -36 14 -40 M27 -14 Q10 -30 -14 -38', 3, mix(cloth, -0.25)) +
    circle(0, -27, 6, '#e0604a', 2.4) +
    shape('M0 -33 Q-4 -52 8 -54 Q8 -42 4 -33z', '#fffaf0', 2.4),
  crown: (metal: string) =>
    shape('M-15 -22 L-19 -42 L-8 -34 L0 -47 L8 -34 L19 -42 L15 -22 Q0 -28 -15 -22z', metal) +
    circle(0, -31, 4, red, 2),
  // The petals are turned round (0, 0) first, and only then is the whole flower moved to the side
  // of the head.
  flower: (colour: string) =>
    place(
      [0, 72, 144, 216, 288].map((turn) => place(ellipse(0, -7, 5, 6, colour, 2.2), 0, 0, 1, turn)).join('') +
        circle(0, 0, 4, '#ffe08a', 2),
      19,
      -22,
    ),
  // The brim follows the cone to hide its lower edge.
  wizard: (cloth: string) =>
    shape('M-20 -22 L8 -66 Q16 -62 14 -52 L22 -20z', cloth) +
    ellipse(0, -18, 38, 9, cloth) +
    line('M-19 -25 Q0 -20 21 -25', 5, gold) +
    place(star('#ffe08a', 7), 4, -40),
  lotusCrown: (metal: string) =>
    mirrored(shape('M2 -28 Q6 -44 20 -42 Q20 -30 10 -26z', metal, 2.5)) +
    shape('M0 -52 Q10 -40 5 -26 H-5 Q-10 -40 0 -52z', light(metal), 2.5) +
    line('M-22 -30 L22 -30', 3.5, INK),
  // The ear is drawn upright at the origin, so its tilt of 12 turns it about its root before it is
  // moved out.
  rabbitEars: (colour: string) =>
    mirrored(
      place(ellipse(0, -18, 8, 20, colour) + ellipse(0, -17, 3.5, 12, palette.pink, 0), 14, -24, 1, 12),
    ),
  foxEars: (colour: string) =>
    mirrored(shape('M9 -26 L28 -50 L30 -14z', colour) + shape('M17 -29 L25 -40 L26 -22z', '#fffaf0', 0)),
  catEars: (colour: string) =>
    mirrored(shape('M8 -26 L26 -42 L29 -13z', colour) + shape('M16 -28 L23 -34 L25 -21z', palette.pink, 0)),
  horns: (colour: string) =>
    mirrored(shape('M10 -26 Q12 -40 28 -48 Q24 -40 28 -36 Q20 -32 20 -20z', colour)) +
    circle(0, -24, 4.5, red, 2.2),
  // The star stays outside the mirroring because it sits in the middle and is needed once.
  fins: (colour: string) =>
    mirrored(
      shape('M26 -14 L46 -24 L42 -10 L48 2 L30 4z', colour) +
        line('M31 -8 L42 -15 M32 -2 L42 0', 2.2, mix(colour, -0.3)),
    ) + place(star('#fff0b8', 8), 0, -27),
  ribbon: (cloth: string) =>
    shape('M0 -32 Q-24 -50 -26 -34 Q-24 -24 0 -30 Q24 -24 26 -34 Q24 -50 0 -32z', cloth) +
    circle(0, -32, 5, light(cloth), 2.4),
  hairpin: (metal: string) =>
    line('M-22 -34 L20 -26', 4, metal) +
    circle(-23, -34, 5, red, 2.2) +
    line('M20 -26 V-14', 2.5, metal) +
    circle(20, -12, 3, jade, 2),
  // The inner flame stays yellow whatever the colour, and has no outline.
  fire: (colour: string) =>
    shape(
      'M-18 -24 Q-26 -42 -12 -44 Q-12 -36 -7 -38 Q-8 -56 6 -60 Q4 -48 12 -46 Q20 -50 18 -56 Q30 -40 18 -24 Q0 -34 -18 -24z',
      colour,
    ) + shape('M-7 -28 Q-8 -40 3 -45 Q4 -38 9 -37 Q11 -30 8 -27z', '#ffe08a', 0),
} satisfies Record<string, (colour: string) => string>;
