/*
 * Makes the clothes of a person, body, sleeve and foot, as SVG strings in the figure's own space.
 * robe picks the colours and the cut of the sleeves and passes its ornaments to dressed, which
 * clips them to the shared outline. The smaller makers are exported too, so other clothes can be
 * put together from the same parts, and strewn takes a mark such as flower gives for use as a
 * pattern.
 */
import { circle, clip, INK, line, mix, shade, shape } from '../../kit/ink';
import type { Clothes } from './Look';

interface Robe {
  /**
   * Also colours the sleeves, and the shoes in a tone mixed from it, unless those are given.
   */
  colour: string;
  trim: string;
  /**
   * Takes the trim's colour when left out.
   */
  sash?: string;
  shoe?: string;
  /** Drawn on the chest, between collar and sash, or over the whole robe. */
  pattern?: string;
  /** Wide sleeves hang, narrow ones fit the arm. */
  sleeves?: 'wide' | 'narrow';
  /**
   * A colour for the sleeves alone; their cut is chosen by sleeves.
   */
  sleeve?: string;
}

/**
 * Mirrored around x = 0, from the shoulders at -39 down to a hem at -5, which leaves room for the
 * feet standing on 0.
 */
const outline = 'M-12 -39 Q-22 -26 -24.5 -11 Q-12 -5 0 -5 Q12 -5 24.5 -11 Q22 -26 12 -39z';

/** A robe crossed over the chest, with a sash. */
export function robe({
  colour,
  trim,
  sash = trim,
  shoe = mix(colour, -0.55),
  pattern = '',
  sleeves = 'wide',
  sleeve = colour,
}: Robe): Clothes {
  // Order matters: the pattern lies over the shaded side but under hem, collar and sash. The
  // collar is drawn twice, 7.6 and then 5 wide, leaving a darker edge of 1.3 on both sides.
  // Strokes may run past the outline because dressed clips them.
  return {
    body: dressed(
      colour,
      `<path d="M6 -39 Q15 -24 13 -4 L28 -4 V-39z" fill="${shade(colour)}"/>` +
        pattern +
        line('M-25 -10.5 Q-12 -4.5 0 -4.5 Q12 -4.5 25 -10.5', 5, trim) +
        line('M-10 -41 L-3 -27 L10 -41', 7.6, shade(trim)) +
        line('M-10 -41 L-3 -27 L10 -41', 5, trim) +
        line('M-25 -21 Q0 -15 25 -21', 6.4, sash) +
        line('M-25 -17.6 Q0 -11.6 25 -17.6', 1.4, shade(sash)),
    ),
    sleeve: sleeves === 'wide' ? wideSleeve(sleeve, trim) : narrowSleeve(sleeve, trim),
    foot: foot(shoe),
  };
}

/** The shared body's outline, with everything inside it clipped. */
export function dressed(colour: string, inside: string): string {
  // The ink line comes last and unclipped; drawn earlier, its inner half would vanish under the
  // ornaments.
  return (
    shape(outline, colour, 0) +
    clip(outline, inside) +
    `<path d="${outline}" fill="none" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>`
  );
}

/**
 * Begins and ends at the same shoulder points as the narrow one, so either fits any body here; its
 * cuff is about 13 wide instead of 9.
 */
const wideSleeve = (colour: string, trim: string) =>
  shape('M-10 -38 Q-21 -33 -27 -18 Q-22 -12 -14.5 -13.5 Q-14 -23 -7 -30z', colour, 2.8) +
  line('M-25.6 -17.5 Q-21 -13.6 -16 -15', 3, trim);

export const narrowSleeve = (colour: string, trim: string) =>
  shape('M-10 -38 Q-20 -33 -25.5 -19 Q-22 -14.5 -17 -16 Q-14 -24 -7 -30z', colour, 2.8) +
  line('M-24 -19.4 Q-21 -16.4 -18 -17.4', 2.8, trim);

/**
 * The leg reaches down to -4 and the shoe, painted over it, starts at -7, so no gap shows. The toe
 * points left, the way the figure looks.
 */
export const foot = (shoe: string) =>
  shape('M-4 -12 h8 v8 h-8z', mix(shoe, 0.45), 2.5) +
  shape('M5 0 Q5.6 -6.5 3 -7 L-4 -7 Q-10 -5 -10 -1.6 Q-10 0 -8 0z', shoe, 2.5);

/** Small flowers or coins strewn over a robe. */
export const strewn = (mark: (x: number, y: number) => string) =>
  [
    [-15, -12],
    [-3, -9.5],
    [11, -11],
    [18, -27],
    [-14, -28],
  ]
    .map(([x, y]) => mark(x!, y!))
    .join('');

/**
 * Takes the colours first and returns the mark that strewn calls for each spot. The petals sit 2
 * from the centre with a radius of 1.6, so neighbours overlap into a closed ring.
 */
export const flower =
  (colour: string, heart = '#ffe680') =>
  (x: number, y: number) =>
    [0, 72, 144, 216, 288]
      .map(
        (turn) =>
          `<circle cx="${x + 2 * Math.cos((turn * Math.PI) / 180)}" cy="${y + 2 * Math.sin((turn * Math.PI) / 180)}" r="1.6" fill="${colour}"/>`,
      )
      .join('') + circle(x, y, 1.1, heart, 0);
