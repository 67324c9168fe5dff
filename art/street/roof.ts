/*
 * Turns a few measurements into the SVG markup of one roof, with y counting down, so the ridge
 * lies at -height. The outline's side curve is worked out first, and the loop repeats it, squeezed
 * towards the middle, for the tile ridges. The pieces are joined from back to front: plain fill,
 * tiles, shading, outline, and last the ornaments.
 */
import { circle, INK, light, line, mix, rect, shade, shape, stroke } from '../kit/ink';

export interface RoofOptions {
  /** Width of the ridge and from tip to tip of the eaves. */
  ridge: number;
  eaves: number;
  height: number;
  colour: string;
  /** How far the tips curl up. */
  lift?: number;
  ornament?: string;
}

/** A tiled roof with upturned tips, seen from the front; its origin is the middle of the eaves. */
export function roof({ ridge, eaves, height, colour, lift = 14, ornament }: RoofOptions): string {
  const r = ridge / 2;
  const e = eaves / 2;
  const side = (sign: number) => `${sign * (r + (e - r) * 0.35)} ${-height * 0.3}`;
  const outline = `M${-r} ${-height} Q${side(-1)} ${-e} ${-lift} Q${-e + 16} 2 ${-e + 44} 3 L${e - 44} 3 Q${e - 16} 2 ${e} ${-lift} Q${side(1)} ${r} ${-height}Z`;
  // At least four divisions, each about 22 wide; the loop starts at 1, so eaves of 200 give 9
  // divisions and 8 ridges.
  const count = Math.max(4, Math.round(eaves / 22));
  let tiles = '';
  let ends = '';
  for (let i = 1; i < count; i++) {
    const t = (i / count) * 2 - 1;
    // Flat over the inner three quarters, then a square curve up to -lift at the tips: t = -0.9
    // with a lift of 14 gives -14 times 0.36, about -5.
    const bottom = -lift * Math.max(0, (Math.abs(t) - 0.75) * 4) ** 2;
    const d = `M${t * r} ${-height} Q${t * (r + (e - r) * 0.35)} ${-height * 0.3} ${t * e} ${bottom}`;
    tiles +=
      line(d, 5, shade(colour)) +
      `<path d="${d}" fill="none" stroke="${mix(colour, 0.16)}" stroke-width="1.6" transform="translate(-3 0)"/>`;
    ends += circle(t * e, bottom + 2, 4.6, mix(colour, 0.2), 2.2);
  }
  const knob = (sign: number) =>
    `<path d="M${sign * (r - 4)} ${-height - 2} q${sign * 14} -2 ${sign * 15} -17 q${sign * 9} 12 ${sign * 1} 24z" fill="${ornament ?? shade(colour)}" ${stroke(2.6)}/>`;
  return (
    shape(outline, colour, 0) +
    tiles +
    `<path d="M${-e + 8} ${-lift + 4} Q${-e + 30} -7 ${-e + 52} -7 L${e - 52} -7 Q${e - 30} -7 ${e - 8} ${-lift + 4}" fill="none" stroke="${INK}" stroke-width="5" opacity=".16"/>` +
    `<path d="${outline}" fill="none" ${stroke()}/>` +
    ends +
    knob(-1) +
    knob(1) +
    rect(-r - 2, -height - 7, ridge + 4, 10, 4, ornament ?? shade(colour)) +
    line(`M${-r + 5} ${-height - 4} H${r * 0.4}`, 2.2, light(ornament ?? colour))
  );
}
