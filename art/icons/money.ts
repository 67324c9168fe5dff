/*
 * Draws coins, ingots, cloth, silk and a few emblems as strings of SVG markup, from the back piece
 * to the front one. A picture usually takes one base colour and mixes its edge, shadow and
 * highlight from it, so another colour recolours the whole. The star and the heart also serve as
 * parts of other icons, which place and scale them, so their size and centre matter beyond this
 * module.
 */
import { circle, ellipse, line, mix, palette, place, shade, shape } from '../kit/ink';

/** Icons are drawn around 0, 0 and fill about 96 by 96 points. */

/** A round coin with a square hole, as thick as a biscuit. */
export function coin(colour = '#dd8f4a'): string {
  const dark = mix(colour, -0.35);
  // Two equal ellipses 7 points apart in height give the coin its thickness. The hole is a dark
  // square painted on the face, so whatever lies behind the coin does not show through it.
  return (
    ellipse(0, 5, 40, 39, dark) +
    ellipse(0, -2, 40, 39, colour) +
    ellipse(0, -2, 31, 30, shade(colour), 0) +
    ellipse(0, 0, 31, 28, mix(colour, 0.2), 0) +
    shape('M-10 -12 H10 V8 H-10z', dark) +
    line('M-31 -15 Q-25 -28 -12 -33', 5, mix(colour, 0.65)) +
    line('M0 -26 V-19 M0 15 V22 M-24 -2 H-17 M17 -2 H24', 4, dark)
  );
}

/** The boat-shaped ingot. */
export function ingot(colour: string): string {
  // The shadow, the raised top and the glints follow the curves of this first outline, so a change
  // to it affects all of them.
  return (
    shape('M-44 -12 Q-40 -18 -30 -12 Q0 4 30 -12 Q40 -18 44 -12 Q42 30 22 33 H-22 Q-42 30 -44 -12z', colour) +
    shape('M-41 2 Q0 24 41 2 Q38 29 22 31 H-22 Q-38 29 -41 2z', shade(colour), 0) +
    ellipse(0, -10, 25, 18, mix(colour, 0.22)) +
    ellipse(-7, -16, 9, 5, mix(colour, 0.75), 0) +
    line('M-34 2 Q-32 14 -26 20', 5, mix(colour, 0.65))
  );
}

export function silver(): string {
  return place(ingot('#c9d2dc'), 0, -2, 1.04);
}

export function goldIngot(): string {
  return (
    place(ingot('#ffc53a'), 0, -2, 1.04) +
    line('M32 -36 V-24 M26 -30 H38', 4, '#fff7d6') +
    line('M-36 -32 V-26 M-39 -29 H-33', 3, '#fff7d6')
  );
}

/** Folded lengths of plain cloth, tied with a ribbon. */
export function cloth(): string {
  // One length of cloth, 20 points high; every height in it is counted from y, so it can be drawn
  // at any level.
  const fold = (y: number, colour: string) =>
    shape(
      `M-30 ${y} H38 Q42 ${y} 42 ${y + 4} V${y + 16} Q42 ${y + 20} 38 ${y + 20} H-30 Q-42 ${y + 20} -42 ${y + 10} Q-42 ${y} -30 ${y}z`,
      colour,
    ) +
    line(`M-28 ${y + 10} H40`, 2.5, mix(colour, -0.35)) +
    line(`M-30 ${y + 4.5} H-8`, 3, mix(colour, 0.6));
  // The folds are 20 points apart, just their own height, so they touch. They are laid from the
  // bottom up, and the ribbon comes last to run across all three.
  return (
    fold(14, '#7fb5a6') +
    fold(-6, '#f0dfbe') +
    fold(-26, '#e5a283') +
    shape('M8 -27 H22 V35 H8z', palette.red, 2.5) +
    shape('M15 -28 Q-4 -46 -4 -34 Q-2 -26 15 -28 Q34 -46 34 -34 Q32 -26 15 -28z', palette.red, 2.5)
  );
}

/** A shining roll of silk with a loose end. */
export function silk(): string {
  const colour = '#c98be0';
  // The hanging end is drawn first in the darker shade, and the roll covers its upper part.
  return (
    shape(
      'M-30 -22 H26 Q38 -22 38 -8 V20 Q30 34 22 20 Q14 34 6 20 Q-2 34 -10 20 Q-18 34 -30 22z',
      shade(colour),
    ) +
    shape('M-30 -24 H30 Q40 -24 40 -10 Q40 4 30 4 H-30z', colour) +
    line('M-18 -14 H20', 5, mix(colour, 0.65)) +
    ellipse(-30, -10, 11, 15, mix(colour, 0.35)) +
    ellipse(-30, -10, 4, 6, '#8a5b3e', 2.5) +
    line('M-12 4 V18 M6 4 V18 M22 4 V17', 2.5, mix(colour, -0.35))
  );
}

export function star(colour: string, r = 40): string {
  // Ten points, 36 degrees apart, begin straight up because of the quarter turn taken off. Even
  // ones are tips at r, odd ones notches at 0.56 r: r = 40 gives 0.0 -40.0 first and notches 22.4
  // from the middle.
  const points = Array.from({ length: 10 }, (_, i) => {
    const angle = (i * Math.PI) / 5 - Math.PI / 2;
    const reach = i % 2 ? r * 0.56 : r;
    return `${(Math.cos(angle) * reach).toFixed(1)} ${(Math.sin(angle) * reach).toFixed(1)}`;
  });
  const outline = `M${points.join(' L')}z`;
  // Outline, inner star and glint are all fractions of r, so small stars keep their proportions:
  // the outline is 5 wide at r = 40 and 1 at r = 8.
  return (
    `<g stroke-linejoin="round">${shape(outline, mix(colour, -0.2), r / 8)}` +
    `<path d="${outline}" fill="${colour}" stroke="${colour}" stroke-width="${r / 7}" transform="translate(0 ${-r * 0.03}) scale(.82)"/></g>` +
    line(
      `M${-r * 0.42} ${-r * 0.12} L${-r * 0.14} ${-r * 0.22} L${-r * 0.02} ${-r * 0.5}`,
      r / 8,
      mix(colour, 0.65),
    )
  );
}

/** Adventure experience: a jade bead with a star in it. */
export function experience(): string {
  return (
    circle(0, 2, 39, mix(palette.jade, -0.3)) +
    circle(0, -2, 37, '#6bc4ad', 0) +
    circle(0, -2, 29, palette.jade, 0) +
    place(star('#ffe08a', 23), 0, -1) +
    line('M-28 -16 Q-23 -26 -13 -30', 5, '#d8fff2')
  );
}

export function heart(colour = '#f2626d'): string {
  const outline =
    'M0 38 Q-44 8 -41 -14 Q-37 -37 -16 -35 Q-4 -33 0 -21 Q4 -33 16 -35 Q37 -37 41 -14 Q44 8 0 38z';
  // The same path is laid down twice; the smaller copy moves up and to the left, which leaves a
  // broader shaded edge at the lower right.
  return (
    shape(outline, shade(colour)) +
    `<path d="${outline}" fill="${colour}" transform="translate(-1 -3) scale(.88)"/>` +
    ellipse(-20, -20, 9, 6, mix(colour, 0.65), 0)
  );
}
