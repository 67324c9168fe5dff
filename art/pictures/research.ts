/*
 * Draws the two layers of the study view: the kitchen behind and the table in front, both 656
 * wide. Each small part is drawn around its own origin, and kitchen() places it on the wall. Later
 * strings cover earlier ones, so the order of the parts is the order of depth.
 */
import { circle, cord, ellipse, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

const [width, height] = [656, 420];

export function pictures(): Picture[] {
  const game = (name: string, w: number, h: number, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/MenuStudyView/${name}`,
    width: w,
    height: h,
    svg,
  });
  return [game('kitchen', width, height, kitchen()), game('table', width, 150, table())];
}

/** Where recipes are tried out: a wall of jars, herbs over the stove and a window on the evening. */
function kitchen(): string {
  const wall = '#e9c48e';
  let planks = '';
  // Lines fall at 82, 164 and so on up to 574. The next would be 656, which is the width itself,
  // so seven lines make eight equal planks.
  for (let x = 82; x < width; x += 82) planks += line(`M${x} 8 V300`, 2.5, mix(wall, -0.12));
  // The lower wood begins at 296 and hides the ends of the plank lines at 300. Along the cord, i %
  // 3 is 0 for the first and the last place, so herbs hang outside and garlic inside.
  return (
    rect(3, 3, width - 6, height - 6, 26, wall) +
    planks +
    rect(6, 296, width - 12, 118, 22, shade(palette.wood), 0) +
    line(`M8 296 H${width - 8}`, 3) +
    place(eveningWindow(), width / 2, 118) +
    shelf(96, 112, [palette.red, palette.jade, palette.amber]) +
    shelf(96, 214, [palette.blue, palette.cream, palette.leaf]) +
    shelf(560, 112, [palette.amber, palette.purple, palette.jade]) +
    shelf(560, 214, [palette.cream, palette.red, palette.blue]) +
    cord('M200 22 H456', 10, 4, palette.darkWood) +
    [222, 246, 414, 438].map((x, i) => place(i % 3 ? garlic() : herbs(), x, 26)).join('')
  );
}

function eveningWindow(): string {
  // The frame is a larger dark disc under the sky. The bars come last so that they cross sun and
  // hills.
  return (
    circle(0, 8, 84, palette.darkWood, 4) +
    circle(0, 8, 72, '#f7b267') +
    circle(22, -10, 20, '#fff0b8', 0) +
    `<path d="M-70 26 Q-40 2 -12 24 T44 18 T71 22 A72 72 0 0 1 -70 26z" fill="#b96b62"/>` +
    line('M0 -62 V78 M-70 8 H70', 5, palette.darkWood)
  );
}

/**
 * x and y give the middle of the board's top edge. The jars stand on it at -46, 0 and 46, so i - 1
 * centres a row of exactly three.
 */
function shelf(x: number, y: number, jars: readonly string[]): string {
  return place(
    jars.map((colour, i) => place(jar(colour, i), (i - 1) * 46, 0)).join('') +
      rect(-76, 0, 152, 13, 5, palette.wood) +
      line('M-60 13 v12 M60 13 v12', 4),
    x,
    y,
  );
}

function jar(colour: string, i: number): string {
  // There are heights for the indexes 0 to 2 only, so a shelf must not get a fourth jar.
  const h = [46, 38, 52][i];
  // The jar grows upward from 0 with negative y, which lets jars of different heights share one
  // base. With h = 46 the label runs from -27 to -14.
  return (
    rect(-17, -h, 34, h, 9, colour) +
    rect(-11, -h + 8, 6, h - 18, 3, light(colour), 0) +
    rect(-13, -h + h / 2 - 4, 26, 13, 3, palette.cream, 2) +
    ellipse(0, -h, 14, 5, shade(colour))
  );
}

function herbs(): string {
  // The leaves turn around 0,0, close to their upper tip, so they fan out from the point where
  // they hang.
  return [-14, 0, 14]
    .map((turn) => place(shape('M0 4 Q-11 26 0 50 Q11 26 0 4z', palette.leaf, 2.5), 0, 0, 1, turn))
    .join('');
}

function garlic(): string {
  // Each bulb reaches from y - 8 to y + 11: 2 to 21, then 20 to 39, then 38 to 57. The overlap of
  // 1 makes them hang together.
  return [10, 28, 46]
    .map((y) => shape(`M0 ${y - 8} Q-13 ${y + 4} 0 ${y + 11} Q13 ${y + 4} 0 ${y - 8}z`, palette.china, 2.5))
    .join('');
}

/** Stands before the one who cooks. */
function table(): string {
  const wood = palette.wood;
  // The top is painted after the front and reaches down to 47, so it covers the front's upper edge
  // and the starts of the grooves at 46.
  return (
    rect(18, 30, width - 36, 117, 14, palette.darkWood) +
    [140, 262, 384, 506].map((x) => line(`M${x} 46 V144`, 3, shade(palette.darkWood))).join('') +
    rect(4, 3, width - 8, 44, 16, wood) +
    rect(16, 8, width - 32, 10, 5, light(wood), 0)
  );
}
