/*
 * Draws a market stall in two strings of SVG, so that a seller can be put between them. Both are
 * made from one entry of the same table, which gives colours, goods and an optional view through
 * the back wall. Goods are ids looked up in what `materials()` returns, and they are drawn before
 * the shelf or basket that holds them. The numbers in the drawing are written for 640 by 340, so a
 * change of `stage` alone doesn't resize it. The woven band is shared with other baskets.
 */
import { materials } from '../food/materials';
import { circle, clip, ellipse, INK, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { lantern } from '../street/lantern';

/** Where a seller stands: the stall's back behind, its awning and counter before them. */
export const stage = { width: 640, height: 340 };

interface Market {
  awning: string;
  wall: string;
  wood: string;
  /** Materials on the shelves and on the counter. */
  shelves: number[];
  counter: number[];
  /**
   * Called anew for each back; what it returns lies over the wall's glow and under the shelves.
   */
  view: () => string;
}

/**
 * The table's top edge; the baskets are placed from it too, so both move together.
 */
const counterTop = 262;

/**
 * The views are named here before they are written below. That works because function declarations
 * are hoisted; as `const` arrows they would throw when the module loads.
 */
export const markets: readonly Market[] = [
  {
    awning: palette.red,
    wall: '#9a6240',
    wood: palette.wood,
    shelves: [2, 4, 3, 6],
    counter: [2, 5],
    view: () => '',
  },
  {
    awning: palette.jade,
    wall: '#7f6a58',
    wood: '#b98a5c',
    shelves: [8, 10, 8, 7],
    counter: [8, 6],
    view: harbour,
  },
  {
    awning: palette.purple,
    wall: '#8c4b46',
    wood: '#b5743f',
    shelves: [1, 9, 11, 7],
    counter: [11, 9],
    view: palaceScreen,
  },
];

/**
 * Shelves hold two goods each: the first two ids go to the left one at 92, the next two to the
 * right one at 548. The dark band comes last, so that the awning's shadow falls on wall, view and
 * goods alike.
 */
export function stageBack({ wall, wood, shelves, view }: Market): string {
  const planks = [80, 160, 240, 320, 400, 480, 560]
    .map((x) => line(`M${x} 60 V300`, 2, shade(wall)))
    .join('');
  return (
    rect(0, 40, 640, 300, 0, wall, 0) +
    planks +
    '<radialGradient id="evening"><stop offset="0" stop-color="#ffe2a0" stop-opacity=".8"/><stop offset="1" stop-color="#ffe2a0" stop-opacity="0"/></radialGradient>' +
    '<ellipse cx="320" cy="170" rx="250" ry="160" fill="url(#evening)"/>' +
    view() +
    [92, 548].map((x, side) => shelf(x, wood, shelves.slice(side * 2, side * 2 + 2))).join('') +
    `<path d="M0 60 H640 V122 H0z" fill="${INK}" opacity=".25"/>`
  );
}

/**
 * `x` is the shelf's middle. Two goods stand 36 to either side of it: for 92 they are at 56 and
 * 128. The board is drawn after them and covers whatever hangs below its upper edge.
 */
function shelf(x: number, wood: string, goods: number[]): string {
  const all = materials();
  return (
    goods.map((id, i) => place(all[id], x - 36 + i * 72, 182, 0.68)).join('') +
    rect(x - 80, 212, 160, 13, 4, wood) +
    line(`M${x - 72} 216 H${x + 60}`, 2, light(wood))
  );
}

/**
 * The baskets must come before the table: they reach down to y 270 and the table top starts at
 * 262, so it hides their feet and they seem to stand behind its edge.
 */
export function stageFront({ awning, wood, counter }: Market): string {
  return (
    crates(counter) +
    table(wood) +
    cloth(awning) +
    [52, 588].map((x) => place(lantern(true), x, 118, 0.8)).join('')
  );
}

function table(wood: string): string {
  const seams = [90, 205, 320, 435, 550].map((x) => line(`M${x} 290 V340`, 2.5, shade(wood))).join('');
  return (
    rect(-6, 280, 652, 70, 0, mix(wood, -0.12)) +
    seams +
    rect(-6, counterTop, 652, 24, 0, light(wood)) +
    line(`M8 ${counterTop + 8} H400 M430 ${counterTop + 8} H500`, 3, mix(wood, 0.6))
  );
}

/**
 * Each basket shows one material three times: two at the sides, then the middle one 12 points
 * higher and over both, then the woven front over all three. There are only two places, 102 and
 * 538; a third id would land on the second basket.
 */
function crates(goods: number[]): string {
  const all = materials();
  return goods
    .map((id, i) =>
      place(
        [-1, 1, 0].map((n) => place(all[id], n * 34, n ? -34 : -46, 0.72)).join('') +
          woven(-72, -30, 144, 44),
        i ? 538 : 102,
        counterTop - 6,
      ),
    )
    .join('');
}

/** A woven band, as baskets have. */
export function woven(x: number, y: number, w: number, h: number, straw = '#dca866'): string {
  // The band narrows by 10 points on either side towards its rounded foot.
  const d = `M${x} ${y} H${x + w} L${x + w - 10} ${y + h - 8} Q${x + w - 12} ${y + h} ${x + w - 22} ${y + h} H${x + 22} Q${x + 12} ${y + h} ${x + 10} ${y + h - 8}z`;
  // Strips are about 22 wide, fitted to a whole number: a width of 144 gives 7 in a row, 228 gives
  // 10. A band so narrow that this rounds to 0 would have no weave.
  const steps = Math.round(w / 22);
  const weave = Array.from({ length: steps * 3 }, (_, i) => {
    const [column, row] = [i % steps, Math.floor(i / steps)];
    // The middle row is shifted by half a strip, as in brickwork. Its last strip sticks out on the
    // right, and the clip cuts it off.
    const at = x + ((column + (row % 2 ? 0.5 : 0)) * w) / steps;
    const top = y + 4 + (row * (h - 4)) / 3;
    return `<rect x="${at + 2}" y="${top}" width="${w / steps - 4}" height="${(h - 10) / 3}" rx="4" fill="${row % 2 ? light(straw) : mix(straw, 0.16)}"/>`;
  });
  // The outline is drawn after the clip, which would otherwise halve it. The rim comes last and
  // covers the band's upper edge.
  return (
    clip(d, `<path d="${d}" fill="${shade(straw)}"/>${weave.join('')}`) +
    `<path d="${d}" fill="none" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>` +
    rect(x - 5, y - 7, w + 10, 13, 6.5, mix(straw, 0.1))
  );
}

function cloth(colour: string): string {
  const flap = 64;
  const cream = '#fff3dc';
  // Ten flaps of 64 fill the width of 640. Each rounded hem starts at y 84 and the flat cloth
  // reaches to 88, so the cloth hides the hem's upper line.
  const flaps = Array.from({ length: 10 }, (_, i) => {
    const fill = i % 2 ? cream : colour;
    const x = i * flap;
    return (
      shape(`M${x} 84 V104 Q${x} 124 ${x + 32} 124 Q${x + 64} 124 ${x + 64} 104 V84z`, shade(fill)) +
      rect(x, 0, flap, 88, 0, fill, 0)
    );
  });
  return (
    flaps.join('') +
    `<path d="M0 66 H640 V88 H0z" fill="${INK}" opacity=".1"/><path d="M0 14 H640" stroke="#fff" stroke-width="9" opacity=".3"/>` +
    line('M0 88 H640', 3)
  );
}

/** Masts and water behind the second market. */
function harbour(): string {
  const sail = (x: number, colour: string) =>
    line(`M${x} 246 V120`, 6) +
    shape(`M${x + 5} 130 Q${x + 62} 150 ${x + 54} 214 H${x + 5}z`, colour, 2.6) +
    line(`M${x + 5} 158 H${x + 50} M${x + 5} 186 H${x + 55}`, 2, shade(colour));
  // The clip lies just inside the frame, so the scene never paints over the frame's line. Water
  // comes after the sails and hides the masts' feet, which go down to 246 while the waves begin
  // near 236.
  return (
    rect(188, 104, 264, 170, 10, '#9fc6cf') +
    clip(
      'M190 106 H450 V272 H190z',
      circle(390, 168, 26, '#ffd88a', 0) +
        sail(232, '#f0c48a') +
        sail(340, '#e88b70') +
        '<path d="M180 236 Q210 224 240 236 T300 236 T360 236 T420 236 T480 236 V280 H180z" fill="#5f9fae"/>',
    )
  );
}

/** The third market's folding screen, red with a golden moon. */
function palaceScreen(): string {
  // Four panels of 65 from x 190 to 450, centred on 320 like the moon before them.
  const panels = [0, 1, 2, 3]
    .map((i) => rect(190 + i * 65, 108, 65, 170, 4, i % 2 ? '#c04a42' : '#b1423c'))
    .join('');
  return (
    panels +
    circle(320, 176, 46, palette.gold, 3) +
    [-1, 1].map((side) => ellipse(320 + side * 60, 212, 34, 11, '#e8c06a', 2)).join('') +
    line('M200 118 H440 M200 268 H440', 4, palette.gold)
  );
}
