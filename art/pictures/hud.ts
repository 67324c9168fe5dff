/*
 * Draws the fixed parts of the home screen: the awning above, the counter below, the plate under
 * feature icons and the ring of a lesson. Roof and counter share one width, and their outlined
 * bodies run 4 units past the sides so that the side strokes fall outside the picture.
 */
import { circle, line, mix, palette, shade, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

const width = 750;

export function pictures(): Picture[] {
  return [
    { bundle: 'home', path: 'texture/hud/roof', width, height: 130, svg: roof() },
    { bundle: 'home', path: 'texture/hud/counter', width, height: 190, svg: counter() },
    { bundle: 'home', path: 'texture/hud/feature', width: 84, height: 84, svg: feature() },
    { bundle: 'home', path: 'texture/hud/ring', width: 80, height: 80, slice: [34, 34, 34, 34], svg: ring() },
  ];
}

/** The beam of a stall with its short awning: the counters hang on it. */
function roof(): string {
  // The width must be a multiple of this: 750 / 50 gives 15 flaps, an odd number, so both ends are
  // red. The path below repeats it as 25, 48 and 50, which have to change along with it.
  const flap = 50;
  const flaps = Array.from({ length: width / flap }, (_, i) => {
    const colour = i % 2 ? palette.cream : palette.red;
    const x = i * flap;
    return (
      shape(`M${x} 90 V108 Q${x} 127 ${x + 25} 127 Q${x + 50} 127 ${x + 50} 108 V90z`, colour) +
      shape(`M${x + 2} 90 H${x + 48} V101 H${x + 2}z`, shade(colour), 0)
    );
  });
  // The flaps come first because the beam, reaching down to y = 96, hides their upper edges at 90.
  return (
    flaps.join('') +
    shape(`M-4 -4 H754 V96 H-4z`, palette.darkWood) +
    shape(`M0 0 H750 V34 H0z`, mix(palette.darkWood, 0.08), 0) +
    line(
      'M0 34 H210 M262 34 H520 M560 34 H750 M0 66 H90 M130 66 H400 M452 66 H750',
      2,
      mix(palette.darkWood, -0.18),
    ) +
    shape('M0 86 H750 V94.5 H0z', palette.gold, 0) +
    line('M0 85 H750', 2.5)
  );
}

/** The counter of a stall, seen from the front: the navigation stands on it. */
function counter(): string {
  const wood = palette.darkWood;
  // The body and the board on it reuse this curve, so their upper edges coincide. Its middle lies
  // at y = 22, halfway to the control point.
  const top = 'M-4 40 Q375 4 754 40';
  const seams = [95, 235, 375, 515, 655].map((x) => line(`M${x} 66 V190`, 2.5, mix(wood, -0.2)));
  const studs = [22, 728].map((x) => circle(x, 84, 6, palette.gold, 2.5));
  return (
    shape(`${top} V194 H-4z`, wood) +
    shape('M0 150 H750 V190 H0z', mix(wood, -0.14), 0) +
    seams.join('') +
    shape(`${top} V66 Q375 30 -4 66z`, '#e6b072') +
    shape('M0 54 Q375 18 750 54 V64.5 Q375 28.5 0 64.5z', palette.wood, 0) +
    studs.join('')
  );
}

/** What the features' icons lie on. */
function feature(): string {
  return (
    circle(42, 42, 39, mix(palette.cream, -0.12), 3) +
    `<ellipse cx="42" cy="39" rx="37" ry="36" fill="#fff8e8"/>` +
    `<circle cx="42" cy="40" r="31" fill="${palette.paper}"/>`
  );
}

/** Around what a lesson points at. */
function ring(): string {
  const frame = (colour: string, thickness: number) =>
    `<rect x="7" y="7" width="66" height="66" rx="26" fill="none" stroke="${colour}" stroke-width="${thickness}"/>`;
  // The gold stroke leaves 2.5 units of ink on each side. The corners end at 7 + 26 = 33, within
  // the slice of 34.
  return frame(palette.ink, 12) + frame(palette.gold, 7);
}
