/*
 * Draws the kitchen corner, its stretchable wall and the hanging rail as SVG strings and hands
 * them out as three pictures of the game bundle. Each helper returns markup, and joining the
 * strings sets the depth: in the kitchen the bricks lie lowest, then the glow, the two shelves and
 * the stove. Shelves and hanging things are drawn round their own origin and moved into position
 * by place.
 */
import {
  circle,
  cord,
  ellipse,
  light,
  line,
  mirrored,
  mix,
  palette,
  place,
  rect,
  shade,
  shape,
} from '../kit/ink';
import type { Picture } from '../kit/Picture';

const { wood, darkWood, red, jade, gold, cream } = palette;
const width = 470;
const height = 330;
/** Where the stove's top lies. */
const top = 214;

/** The corner of the kitchen in which the pot of the adventure stands; its wall grows with the screen. */
export function pictures(): Picture[] {
  const picture = (name: string, w: number, h: number, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/adventureViewMain/${name}`,
    width: w,
    height: h,
    svg,
  });
  // The wall's corners, 3 + 34 = 37 units deep, fit inside the 42 kept on each side, so only the
  // middle 12 units stretch.
  return [
    { ...picture('wall', 96, 96, wall()), slice: [42, 42, 42, 42] },
    picture('kitchen', width, height, bricks() + glow() + shelf(74, 96) + shelf(396, 96) + stove()),
    picture('rail', 400, 112, rail()),
  ];
}

const wall = () => rect(3, 3, 90, 90, 34, '#e8bd85', 4) + rect(9, 9, 78, 78, 28, '#f0cb98', 0);

/** A few show through the plaster. */
function bricks(): string {
  const places = [
    [30, 34],
    [82, 34],
    [398, 20],
    [136, 128],
    [28, 150],
    [54, 176],
    [330, 150],
    [392, 160],
    [366, 186],
  ];
  return places.map(([x, y]) => rect(x, y, 46, 20, 6, '#e6b981', 0)).join('');
}

/**
 * Two half-clear ellipses overlap, about 158 by 112 and 117 by 83, which makes the centre
 * brighter. The colour string closes its own quote to add an opacity attribute, so ellipse has to
 * write it unchanged between double quotes.
 */
const glow = () =>
  [1, 0.74]
    .map((size) => ellipse(width / 2, 132, 158 * size, 112 * size, '#fff1c4" opacity=".5', 0))
    .join('');

/** What hangs above the stove where the wall is high enough. */
function rail(): string {
  const steel = '#9aa5b1';
  // Things hang from y = 0 and are later moved down by 14, onto the rail's line. The pan ends at
  // 62 + 23 = 85, so at 99 of the rail's 112.
  const hook = (y: number) => line(`M0 0 V${y}`, 3);
  const ladle =
    hook(14) + cord('M0 16 V58', 9, 4, wood) + shape('M-17 58 H17 Q17 80 0 80 Q-17 80 -17 58z', steel);
  const pan =
    hook(12) +
    cord('M0 14 V42', 11, 6, darkWood) +
    circle(0, 62, 23, '#59616e') +
    circle(0, 62, 15, '#77808d', 0);
  const sieve =
    hook(14) +
    cord('M0 16 V46', 9, 4, wood) +
    circle(0, 62, 19, '#f0d9a8') +
    line('M-12 55 H12 M-15 63 H15 M-11 71 H11 M-6 48 V76 M6 48 V76', 1.8, '#b98a4e');
  const chillies =
    hook(10) +
    [0, 1, 2]
      .map((row) => mirrored(place(shape('M0 0 Q14 4 12 26 Q2 18 0 0z', red, 2.6), 0, 14 + row * 15, 1, -24)))
      .join('') +
    circle(0, 13, 5, '#7fb35a', 2.4);
  const garlic =
    hook(8) +
    [0, 1, 2].map((row) => ellipse(row % 2 ? 7 : -7, 24 + row * 17, 12, 11, cream, 2.6)).join('') +
    circle(0, 12, 5, '#d9c08c', 2.4);
  const things: [string, number][] = [
    [garlic, 46],
    [ladle, 112],
    [pan, 180],
    [sieve, 246],
    [chillies, 306],
    [ladle, 358],
  ];
  return (
    cord('M14 14 H386', 12, 6, wood) +
    things.map(([thing, x]) => place(thing, x, 14)).join('') +
    [14, 386].map((x) => circle(x, 14, 8, gold, 2.8)).join('')
  );
}

function shelf(x: number, y: number): string {
  // Jars stand on y = 0 and grow upwards, so the board can start at 0 and a shelf's y is the
  // height of its board.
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
  // Odd rows shift their upright seams by 28, nearly half of the 62 between seams: row 0 starts at
  // x = 60, row 1 at 32, row 2 at 60 again.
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
  // The slab follows the bricks because it hides the body's upper edge at 224, and the middle
  // flame follows the side ones to stand in front. At size 1.05 it rises about 57 from y = 316,
  // staying below the mouth's crown at 250.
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
