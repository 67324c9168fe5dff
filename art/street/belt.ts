import { circle, INK, light, line, mix, place, rect, shade, shape } from '../kit/ink';

/** The track's outer width, and the side of the square plates that run in it. */
export const TRACK = 52;
export const PLATE = 30;

const STEEL = '#8d97a3';
const BED = '#4f5763';

/** A length of track that runs up and down; the same at every height. */
export function trackStraight(height: number): string {
  return (
    `<rect width="${TRACK}" height="${height}" fill="${INK}"/>` +
    `<rect x="3" width="${TRACK - 6}" height="${height}" fill="${STEEL}"/>` +
    `<rect x="4.5" width="2.5" height="${height}" fill="${light(STEEL)}"/>` +
    `<rect x="9" width="${TRACK - 18}" height="${height}" fill="${mix(BED, -0.35)}"/>` +
    `<rect x="11" width="${TRACK - 20}" height="${height}" fill="${BED}"/>`
  );
}

/** A bend that joins a track from below to one from the right. */
export function trackBend(): string {
  const outer = TRACK - 1.5;
  const bend = (inset: number) =>
    `M${inset} ${TRACK} V22 Q${inset} ${inset} 22 ${inset} H${TRACK} V${TRACK - inset} H${TRACK - inset} V${TRACK}z`;
  return (
    `<path d="${bend(0)}" fill="${INK}"/><path d="${bend(3)}" fill="${STEEL}"/>` +
    `<path d="M5.7 ${outer} V22 Q5.7 5.7 22 5.7 H${outer}" fill="none" stroke="${light(STEEL)}" stroke-width="2.5"/>` +
    `<path d="${bend(9)}" fill="${BED}"/>`
  );
}

/** Where a track ends: a rounded cap that opens downwards. */
export function trackEnd(): string {
  const cap = (inset: number) =>
    `M${inset} ${TRACK} V${TRACK / 2} A${TRACK / 2 - inset} ${TRACK / 2 - inset} 0 0 1 ${TRACK - inset} ${TRACK / 2} V${TRACK}z`;
  return (
    `<path d="${cap(0)}" fill="${INK}"/><path d="${cap(3)}" fill="${STEEL}"/><path d="${cap(9)}" fill="${BED}"/>` +
    circle(TRACK / 2, TRACK / 2 + 2, 6.5, '#d9a83e', 2.4) +
    circle(TRACK / 2 - 1.5, TRACK / 2 + 0.5, 1.6, '#fff0b8', 0)
  );
}

/** One running plate of the belt; square and centred, so that it needs no turning in the bends. */
export function beltPlate(look: number): string {
  const s = PLATE / 2 - 1.5;
  const base = (colour: string) =>
    rect(-s, -s, s * 2, s * 2, 5, colour, 2.4) +
    line(`M${-s + 5} ${-s + 3.5} H${s - 6}`, 2, light(colour)) +
    line(`M${-s + 5} ${s - 3} H${s - 5}`, 2.2, shade(colour));
  switch (look) {
    case 1:
      return base('#7c8794') + line('M-6 -2 H6 M-6 4 H6', 2.2, '#66707d');
    case 2:
      return (
        base('#c28a58') +
        [-1, 1].flatMap((x) => [-1, 1].map((y) => circle(x * 8, y * 7.5, 1.8, '#f4d28a', 0))).join('') +
        line('M-5 0 H5', 2, '#a06c40')
      );
    case 3:
      return (
        base('#c4473a') + shape('M0 -7 L7 0 L0 7 L-7 0z', '#f4c04e', 1.8) + circle(0, 0, 2, '#c4473a', 0)
      );
    default:
      return base('#a9bf5e') + place(shape('M-8 4 q2 -12 14 -11 q0 12 -14 11z', '#6f9a48', 1.8), 1, 0);
  }
}
