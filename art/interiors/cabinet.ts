import { circle, cord, light, line, palette, place, rect, shade, shape } from '../kit/ink';

const { gold, wood, darkWood } = palette;

export const CABINET = { width: 200, height: 200 };
export const SHELF = { width: 200, height: 44 };
export const CORNICE = { width: 716, height: 104 };
export const WALLPAPER = { width: 120, height: 120 };

/** Frame and back of the cabinet; its middle stretches to any size. */
export function cabinet(): string {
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
  const { width: W } = SHELF;
  return (
    `<rect x="0" y="26" width="${W}" height="18" fill="#4a2a1c" opacity=".45"/>` +
    `<rect x="0" y="2" width="${W}" height="24" fill="${wood}"/>` +
    `<rect x="0" y="2" width="${W}" height="8" fill="${light(wood)}"/>` +
    `<path d="M0 2 H${W} M0 26 H${W}" stroke="${palette.ink}" stroke-width="3"/>`
  );
}

/** The carved top, with room for the title between its clouds. */
export function cornice(): string {
  const middle = CORNICE.width / 2;
  const half =
    shape(`M0 -44 H200 Q236 -44 262 -20 Q300 -16 330 -34 Q352 -38 354 -18 Q350 14 318 18 H0z`, wood) +
    shape(`M0 2 H330 Q324 15 312 16 H0z`, shade(wood), 0) +
    line('M0 -36 H196 Q230 -34 254 -14', 4, light(wood)) +
    line('M246 2 q0 -14 14 -14 q14 2 10 13 q-9 6 -13 -3 M274 0 q14 -17 32 -5 q10 8 -1 13', 5, gold);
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
  return `<rect width="120" height="120" fill="#9c453b"/>${draw(42, 34)}${draw(84, 94)}`;
}
