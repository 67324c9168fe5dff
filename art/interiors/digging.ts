/*
 * Paints two pictures that belong together: a tall night garden with a pit, and a chest half
 * covered by earth. `garden()` joins its layers from far to near, and the helpers return markup
 * already in the garden's coordinates, so their order in that sum is what decides which covers
 * which. `path` and `lamp` are constants and not hoisted functions, so `garden()` can't run before
 * the module has been evaluated.
 */
import { chest } from '../icons/street';
import { circle, ellipse, enlarge, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { glow, lantern } from '../street/lantern';
import { tree } from '../street/scenery';

/**
 * The sky, wall and ground write out widths and depths that fit this size, so a new size has to be
 * carried into them too.
 */
export const GARDEN = { width: 750, height: 1150 };
export const BURIED = { width: 352, height: 220 };
/** Where the ground begins. */
const EDGE = 470;
const grass = '#6f8f6a';
/**
 * Shared by the pit and the mound before the chest, which take lighter and darker tones from it,
 * so that the two pictures match.
 */
const earth = '#b07f55';

/** The old garden behind the inn by moonlight: somebody has begun to dig. */
export function garden(): string {
  // The ground has to follow the wall, whose lower edge lies behind it, and the spade has to
  // follow the pit, as its blade lies over the heap.
  return (
    sky() +
    wall() +
    ground() +
    path() +
    flowers() +
    place(tree('#e79aa8'), 108, EDGE + 34, 1.9) +
    lamp() +
    pit() +
    spade()
  );
}

/**
 * The remainder of the index varies the stars' radius: 2, 3, 4, then 2 again. The sky runs 20 past
 * `EDGE` so that no gap opens behind the wavy ground. The gradient is found by its id `night`,
 * which has to be unique in the document that holds the picture.
 */
function sky(): string {
  const stars = [
    [70, 60],
    [180, 120],
    [262, 42],
    [336, 150],
    [430, 66],
    [690, 190],
    [40, 210],
    [598, 40],
  ];
  return (
    `<linearGradient id="night" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#3f4377"/><stop offset=".6" stop-color="#7a6199"/><stop offset="1" stop-color="#c98d9b"/></linearGradient>` +
    `<rect width="750" height="${EDGE + 20}" fill="url(#night)"/>` +
    stars.map(([x, y], i) => circle(x!, y!, 2 + (i % 3), '#fff3cf', 0)).join('') +
    place(glow(126, '#ffeebb', 0.6, 'moon'), 560, 130) +
    circle(560, 130, 58, '#fff0c4', 0) +
    circle(540, 116, 9, '#f3dca2', 0) +
    circle(578, 146, 13, '#f3dca2', 0) +
    `<path d="M430 176 q10 -22 36 -14 q16 -24 44 -10 q30 -6 34 18 q14 2 12 12 H424 q-6 -6 6 -6z" fill="#a78bb3"/>`
  );
}

/**
 * Twenty tiles of 40 start at -20 and end at 780, past both sides of the picture, so the row has
 * no visible end.
 */
function wall(): string {
  const tiles = Array.from({ length: 20 }, (_, i) =>
    shape(`M${i * 40 - 20} 356 h40 v10 q-20 22 -40 0z`, i % 2 ? '#55617f' : '#606d8e', 2.6),
  );
  return (
    `<rect x="-10" y="366" width="770" height="120" fill="#d9bfae"/>` +
    `<rect x="-10" y="448" width="770" height="40" fill="#b9998d"/>` +
    line('M-10 448 H760', 3, '#8d6a62') +
    // A moon gate.
    circle(420, 446, 62, '#8d6a62') +
    circle(420, 446, 51, '#6b5a86', 2.6) +
    `<path d="M372 462 q20 -26 42 -8 q22 -24 52 4 v40 h-94z" fill="#57744f"/>` +
    shape('M-10 334 H760 V358 H-10z', '#4c5775') +
    tiles.join('')
  );
}

function ground(): string {
  const tufts = [
    [60, 640],
    [210, 560],
    [690, 600],
    [600, 780],
    [120, 820],
    [330, 850],
    [520, 540],
    [700, 850],
  ];
  // A tuft is three blades from one root, the outer two mirrored by the sign of x.
  return (
    `<path d="M0 ${EDGE} Q200 ${EDGE - 12} 390 ${EDGE + 2} T750 ${EDGE - 4} V1150 H0z" fill="${grass}"/>` +
    `<path d="M0 700 Q260 660 480 700 T750 690 V1150 H0z" fill="${mix(grass, -0.1)}"/>` +
    tufts
      .map(([x, y]) =>
        line(`M${x} ${y} q-3 -12 -11 -16 M${x} ${y} v-20 M${x} ${y} q3 -12 11 -16`, 4, '#93b07f'),
      )
      .join('')
  );
}

/** Stones that lead to the pit. */
const path = () =>
  [
    [398, 806, 50],
    [344, 876, 56],
    [408, 954, 62],
    [346, 1038, 68],
  ]
    .map(
      ([x, y, r]) =>
        ellipse(x, y, r, r * 0.42, '#a3a79a') + ellipse(x, y - 5, r - 7, r * 0.42 - 8, '#b9bcab', 0),
    )
    .join('');

/** Those of the night, which shine a little. */
function flowers(): string {
  // Five petals at steps of 72 degrees fill the circle. A petal is drawn 9 above the origin and
  // then turned around it; the centre comes last to cover where they meet.
  const petals = (colour: string) =>
    [0, 72, 144, 216, 288].map((turn) => place(ellipse(0, -9, 6.5, 9, colour, 2.4), 0, 0, 1, turn)).join('') +
    circle(0, 0, 5, palette.gold, 2);
  // The stems end 2 below the flowers' middles, for example (4, -18) under the flower at (4, -20).
  // Move a stem and its flower together.
  const clump = (colour: string) =>
    line('M0 40 Q-4 14 -28 2 M0 40 Q2 10 4 -18 M0 40 Q8 18 34 6', 5, '#4f7050') +
    shape('M0 42 Q-34 40 -44 22 Q-16 18 0 42 Q14 16 46 24 Q34 42 0 42z', '#5f8a5c', 2.6) +
    [
      [-28, 0, 0.9],
      [4, -20, 1.15],
      [34, 4, 0.9],
    ]
      .map(([x, y, size]) => place(petals(colour), x, y, size))
      .join('');
  const places: [number, number, string][] = [
    [84, 900, '#f7a8b8'],
    [664, 868, '#c9b3ee'],
    [206, 1010, '#fff4dd'],
    [566, 984, '#f7a8b8'],
    [60, 1084, '#c9b3ee'],
    [690, 1080, '#fff4dd'],
  ];
  return places.map(([x, y, colour]) => place(clump(colour), x, y, 1.15)).join('');
}

/**
 * The same line twice, 13 and then 7 wide, leaves a rim of 3 on either side of the post. The glow
 * goes before the lantern so as to lie behind it.
 */
const lamp = () =>
  line('M640 700 V470 H596', 13) +
  line('M640 700 V470 H596', 7, palette.wood) +
  place(glow(150, '#ffc766', 0.75, 'lamp'), 598, 520) +
  place(lantern(true), 598, 472, 1.35);

/** Earth around a hole. */
function pit(): string {
  // The hole is painted over the heap, and the clods over both.
  return (
    ellipse(375, 700, 216, 62, 'rgba(38,30,40,.25)', 0) +
    shape(
      'M176 700 Q210 640 290 640 Q330 612 384 620 Q470 616 500 648 Q560 656 576 704 Q520 758 376 758 Q224 758 176 700z',
      earth,
    ) +
    shape('M192 706 Q300 740 376 738 Q500 738 562 708 Q516 752 376 752 Q236 752 192 706z', shade(earth), 0) +
    ellipse(376, 684, 132, 40, '#5b3a2a') +
    [
      [268, 712, 6],
      [340, 716, 4],
      [470, 708, 7],
      [212, 704, 5],
    ]
      .map(([x, y, r]) => circle(x!, y!, r!, shade(earth), 0))
      .join('')
  );
}

/** The chest that looks out of the hole, with the earth before it. */
export function buriedChest(): string {
  // Enlarged 2.2 times, the chest's lower edge lies about 79 below its middle, near y = 187. The
  // mound is drawn after it and hides the foot. The x of 176 is half of the picture's width.
  return (
    place(enlarge(chest(), 2.2), 176, 108, 1, -7) +
    shape(
      'M36 170 Q70 142 118 170 Q160 154 202 174 Q250 148 310 172 Q320 208 176 212 Q36 210 36 170z',
      light(earth),
    )
  );
}

/**
 * The origin is where shaft and blade meet, so the tilt of -16 turns around that joint. The blade
 * starts at -8 and covers the shaft's end.
 */
function spade(): string {
  return place(
    rect(-7, -150, 14, 150, 6, palette.wood) +
      rect(-30, -164, 60, 18, 9, palette.wood) +
      shape('M-30 -8 H30 V34 Q26 62 0 74 Q-26 62 -30 34z', palette.steel) +
      line('M-18 2 V30 Q-16 42 -8 50', 5, '#dfe6ec'),
    196,
    690,
    1,
    -16,
  );
}
