/*
 * Draws the scenery of three battlefields as SVG strings and lists them as pictures. Each place
 * has a function for its ground and one for its view, which join fragments from the ink helpers;
 * what comes later in a string is painted over what comes before, so the order of the parts is
 * their depth. The table fields pairs these functions with the sky's colours, and pictures() calls
 * them and gives each place a ground, a view and a sky.
 */
import { circle, clip, cord, ellipse, light, line, mix, place, rect, shade, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { house } from './house';
import { glow, lantern } from './lantern';
import { tree } from './scenery';
import { SKY_SIZE, sky } from './sky';

/*
 * The places outside the street where the master fights: a meadow before the town, the mine, and the giant pot's yard.
 * Each is a ground 480 high, with the three lanes on it, and a view 440 high that stands on the ground's upper edge.
 */

const W = 750;
/**
 * The hills and lower slopes close their paths with a literal V480, so a new height has to be
 * written there too.
 */
const GROUND = 480;
/**
 * As with the ground, the view's paths repeat this height as a literal V440.
 */
const VIEW = 440;
/** The heights of the lanes from the ground's top. */
const LANES = [60, 162, 260];

/**
 * Each place is the foot of a tuft; three blades rise from it, 12 to 15 high.
 */
const tufts = (colour: string, places: [number, number][]) =>
  places
    .map(([x, y]) => line(`M${x} ${y} q-2 -9 -8 -12 M${x} ${y} v-15 M${x} ${y} q2 -9 8 -12`, 3, colour))
    .join('');

/**
 * Each lane is a band about 34 high around its height in LANES: the first, at 60, runs from 45 to
 * 79 at its left end. The bands reach 10 past both sides of the picture, which keeps their ends
 * out of sight, and i * 3 flattens the upper edge a little more from lane to lane.
 */
function lanes(colour: string): string {
  return LANES.map(
    (y, i) =>
      `<path d="M-10 ${y - 15} Q190 ${y - 23 + i * 3} 380 ${y - 16} T760 ${y - 18} V${y + 17} Q560 ${y + 25} 370 ${y + 17} T-10 ${y + 19}z" fill="${colour}"/>`,
  ).join('');
}

function meadowGround(): string {
  const grass = '#b9cb78';
  const flowers: [number, number, string][] = [
    [52, 112, '#f7a9b4'],
    [214, 216, '#fff6e6'],
    [402, 114, '#f6c453'],
    [598, 214, '#f7a9b4'],
    [692, 112, '#fff6e6'],
    [120, 330, '#f6c453'],
    [520, 346, '#f7a9b4'],
    [330, 400, '#fff6e6'],
  ];
  // Tufts, flowers and stones have their feet near 112 or 216, in the gaps between the lanes, or
  // below 320, past the last lane. Anything moved closer to a lane would be painted over it. A
  // flower is one petal set down five times, 72 degrees apart, under a round middle.
  return (
    `<rect width="${W}" height="${GROUND}" fill="${grass}"/>` +
    `<path d="M0 300 Q200 280 400 304 T750 296 V480 H0z" fill="${mix(grass, -0.08)}"/>` +
    lanes('#e9d59c') +
    tufts('#8fa851', [
      [90, 118],
      [300, 112],
      [480, 218],
      [650, 118],
      [40, 222],
      [240, 340],
      [430, 350],
      [610, 330],
      [700, 400],
      [70, 410],
    ]) +
    flowers
      .map(
        ([x, y, colour]) =>
          [0, 72, 144, 216, 288]
            .map((turn) => place(circle(0, -4.5, 3.4, colour, 0), x, y, 1, turn))
            .join('') + circle(x, y, 2.6, '#e9a036', 0),
      )
      .join('') +
    [
      [350, 212],
      [560, 108],
      [180, 402],
    ]
      .map(([x, y]) => shape(`M${x} ${y} q-2 -14 12 -15 q15 -1 16 15z`, '#cdbfae', 2.6))
      .join('')
  );
}

/**
 * Goes from far to near: two ranges of hills, the town, the meadow, then trees and a lantern at
 * the lower edge. The houses are set down at 382, while the meadow painted after them begins near
 * 361 to 366 there and covers their lowest strip. Above the hills nothing is painted, which leaves
 * room for the sky.
 */
function meadowView(): string {
  // Position and scale of each house. The index also picks the roof colour and gives the middle
  // house its second storey, so another house needs another roof.
  const town = [
    [120, 0.62],
    [215, 0.5],
    [292, 0.6],
  ] as const;
  return (
    '<path d="M0 210 C80 110 150 100 240 170 S380 200 470 110 S640 60 750 150 V440 H0z" fill="#b9a7b8"/>' +
    '<path d="M0 290 C110 210 210 230 310 280 S520 270 600 220 S700 210 750 250 V440 H0z" fill="#a9ae92"/>' +
    town
      .map(([x, scale], i) =>
        place(
          house({
            width: 150,
            storeys: i === 1 ? [70, 60] : [78],
            wall: '#f0d9b0',
            roof: ['#8a6f86', '#9b5f58', '#6f8f8a'][i]!,
            timber: '#9a6b55',
            bays: ['www', 'w'],
          }),
          x,
          382,
          scale,
        ),
      )
      .join('') +
    '<path d="M0 372 Q190 346 390 378 T750 362 V440 H0z" fill="#b4c474"/>' +
    place(tree('#a9c26a'), 36, 436, 1.15) +
    place(tree(), 704, 434, 1.25) +
    place(tree('#c3cf74'), 596, 424, 0.85) +
    place(stoneLantern(), 426, 436)
  );
}

/**
 * Built upwards from its foot at the origin. The glow comes before the lamp box, so that it shines
 * around the box and not over it.
 */
function stoneLantern(): string {
  return (
    rect(-16, -10, 32, 12, 3, '#b9ae9f') +
    rect(-6, -38, 12, 29, 2, '#c9beae') +
    place(glow(46, '#ffc766', 0.7, 'stone'), 0, -52) +
    rect(-14, -64, 28, 26, 3, '#c9beae') +
    rect(-7, -59, 14, 15, 2, '#ffd87c', 2.2) +
    shape('M-28 -62 q14 -6 18 -20 h20 q4 14 18 20z', '#a99e90') +
    circle(0, -86, 5, '#c9beae', 2.6)
  );
}

function mineGround(): string {
  const rock = '#a98a74';
  // Sixteen sleepers, 50 apart, span the whole width; the rails lie over them. Each rail is drawn
  // twice, and the wider first line stays visible as a rim around the pale one. With y = 372 the
  // rails run at 364 and 381, below the last lane.
  const rail = (y: number) =>
    Array.from({ length: 16 }, (_, i) => rect(i * 50 + 6, y - 12, 13, 26, 2, '#8a5f42', 2)).join('') +
    line(`M-5 ${y - 8} H755 M-5 ${y + 9} H755`, 6) +
    line(`M-5 ${y - 8.6} H755 M-5 ${y + 8.4} H755`, 2.4, '#c9d0d8');
  return (
    `<rect width="${W}" height="${GROUND}" fill="${rock}"/>` +
    `<path d="M0 306 Q180 288 380 310 T750 300 V480 H0z" fill="${mix(rock, -0.12)}"/>` +
    lanes('#bd9f86') +
    rail(372) +
    [
      [80, 112],
      [300, 214],
      [470, 110],
      [640, 212],
      [700, 318],
    ]
      .map(([x, y], i) => place(i % 2 ? crystal('#8fd0d6') : pebbles(), x!, y!, 0.8))
      .join('')
  );
}

/**
 * A constant may stand below mineGround, which uses it, because nothing is drawn until pictures()
 * is called.
 */
const pebbles = () =>
  shape('M-18 4 q0 -14 14 -14 q12 0 13 14z', '#c4a893', 2.4) +
  shape('M6 4 q1 -9 9 -9 q9 0 9 9z', '#b0937e', 2.4);

function crystal(colour: string): string {
  // The width w is half the shard's width, and the shoulders sit at 0.7 of its height: the middle
  // shard is 18 wide and 46 high, with shoulders at 32.2. The second shape darkens the right half.
  const shard = (x: number, h: number, w: number, turn: number) =>
    place(
      shape(`M${-w} 0 L${-w} ${-h * 0.7} L0 ${-h} L${w} ${-h * 0.7} L${w} 0z`, colour, 2.6) +
        shape(`M0 0 V${-h + 3} L${w - 2} ${-h * 0.68} V0z`, shade(colour), 0) +
        line(`M${-w + 4} -5 V${-h * 0.62}`, 2.4, '#f2ffff'),
      x,
      4,
      1,
      turn,
    );
  // The two leaning shards come first, so the upright one stands in front of them.
  return shard(-13, 30, 7, -20) + shard(13, 26, 7, 22) + shard(0, 46, 9, 0);
}

function mineView(): string {
  const beam = '#a9713c';
  // Takes the frame's middle and its outer width. For 375 and 380 the posts cover 185 to 209 and
  // 541 to 565, and the beam sticks out 18 on either side. The braces start at the posts' inner
  // edges. The posts end at 444, just past the view's lower edge.
  const frame = (x: number, w: number) =>
    rect(x - w / 2, 120, 24, 324, 3, beam) +
    rect(x + w / 2 - 24, 120, 24, 324, 3, beam) +
    rect(x - w / 2 - 18, 98, w + 36, 28, 4, light(beam)) +
    cord(
      `M${x - w / 2 + 24} 176 L${x - w / 2 + 70} 126 M${x + w / 2 - 24} 176 L${x + w / 2 - 70} 126`,
      12,
      6,
      beam,
    );
  // The wall fills the whole view, so no sky shows through in the mine. The lanterns are placed at
  // 126, the lower edge of the beam (98 + 28), and would come loose from it if the frame moved
  // alone.
  return (
    `<rect width="${W}" height="${VIEW}" fill="#7d5f5a"/>` +
    '<path d="M0 0 H750 V90 q-30 40 -60 4 q-24 50 -70 12 q-40 60 -96 10 q-40 36 -80 0 q-50 52 -104 6 q-40 46 -92 0 q-40 52 -96 6 q-40 30 -80 -2 q-40 40 -72 -6z" fill="#5f4648"/>' +
    '<path d="M190 440 V250 Q200 110 375 104 Q550 110 560 250 V440z" fill="#4a383f"/>' +
    place(glow(170, '#ffb65c', 0.5, 'deep'), 375, 330) +
    frame(375, 380) +
    place(crystal('#8fd0d6'), 90, 430, 2.1) +
    place(crystal('#c9a0dc'), 668, 432, 1.9) +
    place(crystal('#f4c04e'), 612, 434, 1.1) +
    [250, 500]
      .map(
        (x) => place(glow(90, '#ffc766', 0.6, 'lamp'), x, 168) + place(lantern(true, '#f0a23c'), x, 126, 1.1),
      )
      .join('') +
    place(cart(), 372, 436)
  );
}

/**
 * The crystals are drawn before the tub, whose rim at -62 hides their feet at about -53: they look
 * piled inside it.
 */
function cart(): string {
  return (
    [-34, -12, 12, 34]
      .map((x, i) => place(crystal(['#f4c04e', '#8fd0d6', '#f4c04e', '#c9a0dc'][i]!), x, -56, 0.7))
      .join('') +
    shape('M-62 -62 H62 L50 -14 H-50z', '#8d97a3') +
    line('M-52 -52 H52', 3, '#c9d0d8') +
    [-30, 30].map((x) => circle(x, -9, 12, '#5d6068') + circle(x, -9, 4, '#c9d0d8', 2)).join('')
  );
}

function potGround(): string {
  const tile = '#e2b78f';
  let joints = '';
  // Rows are 62 high and start at 8. Upright joints are 125 apart and begin at 0 in odd rows and
  // 62 in even ones, about half a tile, so they are staggered like bricks. The last row runs past
  // the lower edge, where the picture ends.
  for (let row = 0; row < 8; row++) {
    joints += `M0 ${row * 62 + 8} H${W} `;
    for (let x = row % 2 ? 0 : 62; x < W; x += 125) joints += `M${x} ${row * 62 + 8} v62 `;
  }
  // The lanes are translucent here, so the joints stay visible through them.
  return (
    `<rect width="${W}" height="${GROUND}" fill="${tile}"/><path d="${joints}" fill="none" stroke="#cb9b74" stroke-width="2.5"/>` +
    `<g opacity=".7">${lanes('#f0cfa8')}</g>` +
    tufts('#a9a05c', [
      [40, 116],
      [690, 214],
      [330, 330],
    ])
  );
}

function potView(): string {
  const clay = '#b9593f';
  // Used twice: as the pot's shape and as the clip that keeps its shadow and shine inside the
  // outline.
  const body = 'M185 196 H565 Q610 330 500 400 H250 Q140 330 185 196z';
  // Stands on 436. At scale 1.2 the tip reaches about 342, but the pot is painted later and its
  // bottom is at 400, so the flames seem to burn beneath it.
  const flame = (x: number, scale: number) =>
    place(
      shape('M-26 0 q-14 -30 6 -52 q2 14 12 18 q-4 -28 12 -44 q0 24 16 36 q18 18 4 42z', '#f2803a') +
        shape('M-12 0 q-8 -18 6 -30 q4 14 14 12 q8 8 2 18z', '#ffd36e', 0),
      x,
      436,
      scale,
    );
  return (
    '<path d="M0 250 Q190 190 375 236 T750 220 V440 H0z" fill="#c9a08f"/>' +
    place(house({ width: 190, storeys: [116], wall: '#f3d6aa', roof: '#7d6a94', bays: ['wo'] }), 48, 438) +
    place(house({ width: 190, storeys: [116], wall: '#f7e3bd', roof: '#4f8a86', bays: ['ow'] }), 706, 438) +
    place(glow(230, '#ffb04e', 0.75, 'fire'), 375, 410) +
    [250, 500]
      .map((x) => rect(x - 24, 380, 48, 60, 5, '#a99e90') + line(`M${x - 20} 404 H${x + 20}`, 2.6, '#7d7468'))
      .join('') +
    flame(322, 0.95) +
    flame(375, 1.2) +
    flame(430, 0.95) +
    shape(body, clay) +
    clip(
      body,
      `<path d="M470 190 h160 v230 h-200 q80 -90 40 -230z" fill="${shade(clay)}"/><path d="M214 236 q-8 70 40 122" fill="none" stroke="${light(clay)}" stroke-width="12" stroke-linecap="round"/>`,
    ) +
    line('M196 262 Q375 300 556 262', 9, '#f4c04e') +
    circle(375, 322, 33, '#fff4dd') +
    shape('M357 318 h36 q-3 18 -12 19 h-12 q-9 -1 -12 -19z', '#e0604a', 2.4) +
    line('M368 309 q-4 -4 0 -8 M382 309 q-4 -4 0 -8', 2.6, clay) +
    ellipse(375, 190, 206, 36, mix(clay, 0.14)) +
    ellipse(375, 188, 180, 25, '#f6cf7f') +
    [
      [290, 184, '#e8694c'],
      [340, 196, '#7fb35a'],
      [412, 180, '#f9f4e7'],
      [462, 192, '#e8694c'],
      [376, 188, '#f0a23c'],
    ]
      .map(([x, y, colour]) => circle(x as number, y as number, 9, colour as string, 2.4))
      .join('') +
    cord('M170 214 q-34 0 -30 34 q4 22 32 18 M580 214 q34 0 30 34 q-4 22 -32 18', 15, 8.5, mix(clay, 0.14)) +
    '<path d="M280 150 q-26 -30 0 -56 q26 -26 0 -56 M380 140 q-26 -30 0 -56 q26 -26 0 -60 M474 150 q-26 -30 0 -56 q22 -24 2 -50" fill="none" stroke="#fff" stroke-width="13" stroke-linecap="round" opacity=".55"/>'
  );
}

/**
 * The keys become part of the texture paths, so renaming one renames its pictures. The mine's
 * three sky colours are all that of the ceiling in mineView.
 */
const fields: Record<string, [ground: () => string, view: () => string, sky: [string, string, string]]> = {
  meadow: [meadowGround, meadowView, ['#8fb3cf', '#d9c9cf', '#ffe3b4']],
  mine: [mineGround, mineView, ['#5f4648', '#5f4648', '#5f4648']],
  giantPot: [potGround, potView, ['#a694b8', '#e9b7a4', '#ffdca4']],
};

export function pictures(): Picture[] {
  return Object.entries(fields).flatMap(([name, [ground, view, colours]]) => {
    // The name and the part are joined without a separator, as in
    // texture/battlefield/meadowGround.
    const part = (what: string, width: number, height: number, svg: string): Picture => ({
      bundle: 'maps',
      path: `texture/battlefield/${name}${what}`,
      width,
      height,
      svg,
      group: name,
    });
    return [
      part('Ground', W, GROUND, ground()),
      part('View', W, VIEW, view()),
      part('Sky', SKY_SIZE.width, SKY_SIZE.height, sky(colours)),
    ];
  });
}
