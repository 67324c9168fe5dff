import { circle, ellipse, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

const { wood, darkWood, red, jade, gold, cream } = palette;
const width = 470;
const height = 330;
/** Where the stove's top lies. */
const top = 214;

/** The corner of the kitchen in which the pot of the adventure stands. */
export function pictures(): Picture[] {
  return [
    {
      bundle: 'game',
      path: 'texture/adventureViewMain/kitchen',
      width,
      height,
      svg: niche() + shelf(74, 96) + shelf(396, 96) + stove(),
    },
  ];
}

function niche(): string {
  const tiles = [64, 108, 152, 196].map((y, row) =>
    Array.from({ length: 9 }, (_, i) => `M${20 + i * 56 + (row % 2) * 28} ${y - 44} v44`).join(''),
  );
  return (
    rect(3, 3, width - 6, height - 6, 34, '#e8bd85', 4) +
    rect(9, 9, width - 18, height - 18, 28, '#f0cb98', 0) +
    `<g opacity=".5">${line(`${tiles.join('')}M10 64 H460 M10 108 H460 M10 152 H460 M10 196 H460`, 2, '#d9a870')}</g>` +
    `<ellipse cx="${width / 2}" cy="140" rx="150" ry="110" fill="#fff1c4" opacity=".75"/>`
  );
}

function shelf(x: number, y: number): string {
  const jar = (dx: number, colour: string, h: number) =>
    rect(dx - 11, -h, 22, h, 6, colour, 2.6) + rect(dx - 9, -h - 7, 18, 9, 3, darkWood, 2.4);
  return place(
    jar(-26, jade, 30) + jar(0, '#f3dcb4', 38) + jar(26, red, 26) + rect(-48, 0, 96, 11, 4, wood),
    x,
    y,
  );
}

function stove(): string {
  const brick = '#cf7d5a';
  const rows = [248, 274, 300].map(
    (y, row) =>
      `M34 ${y} H436 ${[0, 1, 2, 3, 4, 5, 6].map((i) => `M${60 + i * 62 - (row % 2) * 28} ${y - 24} v24`).join('')}`,
  );
  const mouth = `M${width / 2 - 62} 318 V288 Q${width / 2 - 62} 250 ${width / 2} 250 Q${width / 2 + 62} 250 ${width / 2 + 62} 288 V318z`;
  const flame = (x: number, size: number) =>
    place(
      shape('M-20 0 Q-26 -26 -6 -46 Q-2 -32 6 -34 Q4 -46 10 -54 Q30 -24 18 0z', '#f58a3c', 2.6) +
        shape('M-9 0 Q-12 -14 0 -26 Q12 -14 9 0z', '#ffe07a', 0),
      x,
      316,
      size,
    );
  return (
    shape(`M26 318 V${top + 10} H444 V318z`, brick) +
    line(rows.join(''), 2.4, mix(brick, -0.2)) +
    shape(mouth, '#4a2c20', 3.5) +
    flame(width / 2 - 26, 0.8) +
    flame(width / 2 + 27, 0.8) +
    flame(width / 2, 1.05) +
    rect(14, top, width - 28, 22, 9, '#e7d3b4') +
    rect(18, top + 12, width - 36, 7, 4, shade('#e7d3b4'), 0) +
    line(`M26 ${top + 6} H200`, 3, light(cream)) +
    ellipse(width / 2, top + 3, 74, 8, '#59616e') +
    circle(52, 262, 7, gold, 2.4) +
    circle(418, 262, 7, gold, 2.4)
  );
}
