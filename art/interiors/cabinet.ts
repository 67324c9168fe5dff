/*
 * Draws the pieces of a treasure cabinet and the wall behind it as SVG markup without the
 * enclosing `svg` element. The exported sizes give the area that a drawing fills, counted from its
 * upper left corner. Simple pieces are drawn straight into that area, while the ornaments and the
 * carved top are built around an origin of their own and moved into it at the end. Later markup
 * covers earlier markup throughout.
 */
import { circle, cord, light, line, palette, place, rect, shade, shape } from '../kit/ink';

const { gold, wood, darkWood } = palette;

export const CABINET = { width: 200, height: 200 };
/**
 * The height is the sum of what `shelf()` writes out in numbers: 2 free, 24 of board, 18 of
 * shadow. A change here needs one there.
 */
export const SHELF = { width: 200, height: 44 };
export const ORNAMENTS = { width: 560, height: 170 };
export const CORNICE = { width: 716, height: 104 };
export const WALLPAPER = { width: 120, height: 120 };

/** Frame and back of the cabinet; its middle stretches to any size. */
export function cabinet(): string {
  // An inset of n on both sides takes 2n off the size: the panel at 26 is 200 - 52 = 148 wide and
  // ends at 174. The studs sit at 17, midway between the wood's edge at 8 and that panel. Between
  // 40 and 170 in both directions nothing varies, which is what lets the middle stretch.
  const { width: W, height: H } = CABINET;
  return (
    rect(3, 3, W - 6, H - 6, 16, darkWood, 5) +
    rect(8, 8, W - 16, H - 16, 12, wood, 0) +
    rect(12, 12, W - 24, 7, 3.5, light(wood), 0) +
    rect(26, 26, W - 52, H - 52, 8, '#5f3826', 4) +
    rect(30, 40, W - 60, H - 70, 4, '#744631', 0) +
    [17, W - 17]
      .flatMap((x) =>
        [17, H - 17].map((y) => circle(x, y, 6, gold, 2.4) + circle(x - 1.5, y - 2, 2, '#fff2c0', 0)),
      )
      .join('')
  );
}

/** A board across the cabinet, with the shadow that it throws. */
export function shelf(): string {
  // Ink runs along the upper and lower edges but not down the ends, so the board has no outline
  // where it meets the sides.
  const { width: W } = SHELF;
  return (
    `<rect x="0" y="26" width="${W}" height="18" fill="#4a2a1c" opacity=".45"/>` +
    `<rect x="0" y="2" width="${W}" height="24" fill="${wood}"/>` +
    `<rect x="0" y="2" width="${W}" height="8" fill="${light(wood)}"/>` +
    `<path d="M0 2 H${W} M0 26 H${W}" stroke="${palette.ink}" stroke-width="3"/>`
  );
}

/** What stands on the shelf below the treasures: a vase with a twig of plum, books, a teapot, scrolls in a jar. */
export function ornaments(): string {
  // The things below stand on y = 0 and grow upwards into negative y, so they can share one
  // baseline later.
  const { blue, china, jade, red } = palette;
  const blossom = (x: number, y: number) => circle(x, y, 8, '#f7a8b8', 2.6) + circle(x, y, 2.4, gold, 0);
  // The twig starts at -84, below the vase's mouth at -88, and the vase is drawn after it to hide
  // that end.
  const vase =
    cord('M0 -84 Q-4 -118 -30 -142 M-2 -108 Q14 -122 34 -128', 7, 3, darkWood) +
    [
      [-30, -142],
      [-18, -122],
      [34, -128],
      [12, -118],
      [-2, -98],
    ]
      .map(([x, y]) => blossom(x, y))
      .join('') +
    shape('M-13 -88 H13 L9 -72 Q38 -52 32 -24 Q28 0 16 0 H-16 Q-28 0 -32 -24 Q-38 -52 -9 -72z', china) +
    line('M-32 -36 Q-16 -46 0 -36 T32 -36 M-30 -22 Q-15 -30 0 -22 T30 -22', 4, blue);
  // `y` is the upper edge and a book is 20 high, hence the steps of 20 in the stack. The pages end
  // 3 short of the right edge: for w = 120 the cover reaches 60 and the pages run from 40 to 57.
  const book = (y: number, w: number, colour: string) =>
    rect(-w / 2, y, w, 20, 5, colour) + rect(w / 2 - 20, y + 5, 17, 10, 2, china, 1.8);
  const books = book(-20, 120, red) + book(-40, 104, blue) + book(-60, 112, jade);
  const teapot =
    cord('M30 -34 Q58 -38 60 -58', 14, 8, '#b5694a') +
    cord('M-32 -48 Q-60 -48 -54 -24 Q-50 -14 -34 -16', 10, 4, '#b5694a') +
    shape('M-38 -34 Q-38 -64 0 -64 Q38 -64 38 -34 Q36 0 0 0 Q-36 0 -38 -34z', '#b5694a') +
    shape('M-24 -60 Q0 -78 24 -60 Q0 -52 -24 -60z', light('#b5694a')) +
    circle(0, -74, 6, gold, 2.6);
  // The jar follows the scrolls and hides their lower ends, which reach from its mouth at -58 down
  // to -34.
  const scrolls =
    [
      [-14, -12],
      [2, 3],
      [16, 14],
    ]
      .map(([x, turn]) =>
        place(rect(-8, -104, 16, 70, 6, '#f3dcb4') + rect(-9, -78, 18, 9, 2, red, 2), x, 0, 1, turn),
      )
      .join('') +
    shape('M-32 -58 H32 Q28 -28 26 0 H-26 Q-28 -28 -32 -58z', jade) +
    line('M-30 -44 H30', 4, gold);
  // The numbers are the x of the middle of a thing; the books, 120 wide at 204, take up 144 to
  // 264.
  const things: [string, number][] = [
    [vase, 70],
    [books, 204],
    [teapot, 352],
    [scrolls, 482],
  ];
  return things.map(([thing, x]) => place(thing, x, ORNAMENTS.height - 2)).join('');
}

/** The carved top, with room for the title between its clouds. */
export function cornice(): string {
  const middle = CORNICE.width / 2;
  // Holds the right half, from the middle outwards, and is used a second time mirrored. Closing
  // its paths draws an outline down x = 0, which the patches below cover.
  const half =
    shape(`M0 -44 H200 Q236 -44 262 -20 Q300 -16 330 -34 Q352 -38 354 -18 Q350 14 318 18 H0z`, wood) +
    shape(`M0 2 H330 Q324 15 312 16 H0z`, shade(wood), 0) +
    line('M0 -36 H196 Q230 -34 254 -14', 4, light(wood)) +
    line('M246 2 q0 -14 14 -14 q14 2 10 13 q-9 6 -13 -3 M274 0 q14 -17 32 -5 q10 8 -1 13', 5, gold);
  // The narrowing by 0.985 brings the rod's end points from 356 to about 350.7, inside the 358 on
  // either side of the middle.
  return place(
    half +
      place(half, 0, 0, [-1, 1]) +
      // Over the seam of both halves.
      `<rect x="-6" y="-42.5" width="12" height="45" fill="${wood}"/><rect x="-6" y="2" width="12" height="14" fill="${shade(wood)}"/>` +
      line('M-8 -36 H8', 4, light(wood)) +
      cord('M-356 26 H356', 20, 13, darkWood),
    middle,
    62,
    [0.985, 1],
  );
}

/** Clouds on red silk, repeated over the wall. */
export function wallpaper(): string {
  const cloud =
    'M-24 8 q-10 0 -8 -9 q3 -8 12 -5 q4 -12 16 -8 q10 4 7 13 q9 -4 13 3 q2 6 -6 6 z M-12 8 q-2 -8 6 -8 q6 1 4 6';
  const draw = (x: number, y: number) => place(line(cloud, 3, '#8d3a33'), x, y);
  // The clouds lie 60 apart in height, half the tile, so the rows stay evenly spaced when it
  // repeats. Both keep clear of the edges, where they would be cut.
  return `<rect width="120" height="120" fill="#9c453b"/>${draw(42, 34)}${draw(84, 94)}`;
}
