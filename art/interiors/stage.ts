/*
 * Draws a stage 584 by 300 as one string of SVG, with no state between calls. Later pieces cover
 * earlier ones, so the order of the calls is the depth: sky and houses, boards, curtains, then
 * lamps and valance. The pieces run past the edges on purpose, and one rounded frame cuts them all
 * off at the end.
 */
import { clip, ellipse, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { glow, lantern } from '../street/lantern';

export const STAGE = { width: 584, height: 300 };

const { red, gold, wood } = palette;
const { width: W, height: H } = STAGE;
const FLOOR = 232;

/** Where the criers call: boards before the evening street, between two red curtains. */
export function criersStage(): string {
  const frame = `M4 22 Q4 4 22 4 H${W - 22} Q${W - 4} 4 ${W - 4} 22 V${H - 22} Q${W - 4} ${H - 4} ${W - 22} ${H - 4} H22 Q4 ${H - 4} 4 ${H - 22}z`;
  // The frame's line is drawn again outside the clip; inside it, the outer half of its 4 points
  // would be cut away.
  return clip(frame, evening() + boards() + curtains() + valance()) + shape(frame, 'none', 4);
}

function evening(): string {
  // Middle, ridge height and width at the eaves. The first roof spans x 36 to 156, and its wall
  // reaches down to y 282, so the boards, which start at 232, must be drawn later to hide its
  // foot.
  const roofs = [
    [96, 150, 120],
    [214, 128, 96],
    [330, 142, 130],
    [470, 124, 110],
  ] as const;
  return (
    `<rect width="${W}" height="${H}" fill="#f9c98f"/>` +
    `<path d="M0 0 H${W} V96 Q430 60 292 84 T0 92z" fill="#f2a583"/>` +
    ellipse(292, 150, 58, 58, '#ffe2a3', 0) +
    roofs
      .map(
        ([x, y, w]) =>
          `<path d="M${x - w / 2} ${y + 24} Q${x - w / 3} ${y + 18} ${x - w / 4} ${y} H${x + w / 4} Q${x + w / 3} ${y + 18} ${x + w / 2} ${y + 24}z" fill="#b5717a"/><rect x="${x - w / 2 + 14}" y="${y + 22}" width="${w - 28}" height="110" fill="#cf8f86"/>` +
          [-18, 14]
            .map(
              (dx) => `<rect x="${x + dx - 5}" y="${y + 40}" width="14" height="18" rx="2" fill="#ffe2a3"/>`,
            )
            .join(''),
      )
      .join('')
  );
}

function boards(): string {
  const planks = [90, 190, 292, 394, 494].map((x) => {
    // Seams spread from the middle towards the viewer: the one at 90 ends at about 57.7, the one
    // at 292 stays upright.
    const foot = W / 2 + (x - W / 2) * 1.16;
    return line(`M${x} ${FLOOR + 2} L${foot} ${H}`, 2.4, shade(wood));
  });
  return (
    rect(-10, FLOOR, W + 20, 80, 0, wood) +
    `<rect y="${FLOOR + 3}" width="${W}" height="9" fill="${light(wood)}"/>` +
    planks.join('')
  );
}

function curtains(): string {
  const half =
    shape(`M-10 0 H104 Q100 120 62 168 Q88 214 92 ${FLOOR + 26} H-10z`, red) +
    line('M28 30 Q30 110 12 158 M62 30 Q62 110 36 160', 3, shade(red)) +
    line(`M30 184 Q44 216 46 ${FLOOR + 20} M8 184 Q14 216 14 ${FLOOR + 20}`, 3, shade(red)) +
    shape('M-10 158 Q30 178 66 160 L68 174 Q30 194 -10 174z', gold, 2.6);
  // Mirrored about the stage's middle: x becomes 584 - x, so the edge at 104 comes back at 480.
  return half + place(half, W, 0, [-1, 1]);
}

function valance(): string {
  const scallops = Array.from({ length: 8 }, (_, i) => {
    const w = W / 8;
    const x = i * w;
    const colour = i % 2 ? '#fff0cf' : mix(red, 0.12);
    return shape(`M${x} -10 H${x + w} V30 Q${x + w} 58 ${x + w / 2} 58 Q${x} 58 ${x} 30z`, colour, 2.8);
  });
  const lamps = [150, W - 150].map(
    (x) => place(glow(70, '#ffd27a', 0.7, 'stage'), x, 104) + place(lantern(true), x, 46, 1),
  );
  // Lamps come first, so that the scallops hang over their tops; the beam comes last and hides the
  // scallops' upper edge.
  return lamps.join('') + scallops.join('') + rect(-10, -8, W + 20, 26, 0, wood);
}
