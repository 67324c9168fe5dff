/*
 * Draws the pieces of a narrow stream that are stacked to any length. Every variant in canals
 * starts from the same water() and adds its fish or leaves on top, away from the upper and lower
 * edges, so the variants can follow each other in any order.
 */
import { circle, clip, INK, line, place, rect, shape } from '../kit/ink';

/** The little stream between the belts: 34 wide; each length joins the next above and below it. */
export const CANAL = { width: 34, height: 120 };

function water(): string {
  const { width, height } = CANAL;
  let stones = '';
  // One mark on each bank every 30. The height of 120 is a multiple of that, so the spacing goes
  // on unbroken into the next length: 96 on the left is followed by 126.
  for (let y = 0; y < height; y += 30)
    stones += line(`M2 ${y + 6} h5 M${width - 7} ${y + 20} h5`, 2, '#a3917f');
  return (
    `<rect width="${width}" height="${height}" fill="#cdbba3"/>` +
    stones +
    `<rect x="7.5" width="${width - 15}" height="${height}" fill="${INK}"/>` +
    `<rect x="9.5" width="${width - 19}" height="${height}" fill="#6fb9bd"/>` +
    `<rect x="9.5" width="4" height="${height}" fill="#4c979f"/>` +
    line('M17 18 q3 -3 6 0 M15 62 q3 -3 6 0 M18 104 q3 -3 5 0', 2, '#bfe8e2')
  );
}

function koi(x: number, y: number, turn: number, colour: string): string {
  return place(
    shape('M0 -9 q5 6 1.5 14 l3 6 l-4.5 -2 l-4.5 2 l3 -6 q-3.5 -8 1.5 -14z', '#fff6e6', 1.8) +
      circle(0, -2, 2.2, colour, 0) +
      circle(0.6, 3, 1.5, colour, 0),
    x,
    y,
    1,
    turn,
  );
}

/**
 * The point is the middle of the leaf, from which the notch opens upwards.
 */
function lily(x: number, y: number): string {
  return shape(`M${x} ${y} l4 -5 a6.5 6.5 0 1 1 -8 0z`, '#7fb35a', 1.8);
}

export const canals: Record<'canal' | 'canalKoi' | 'canalLotus', () => string> = {
  canal: water,
  // Turns of 14 and 186 degrees make the two fish swim in nearly opposite directions.
  canalKoi: () => water() + koi(16, 40, 14, '#e8694c') + koi(19, 82, 186, '#f0a23c'),
  canalLotus: () =>
    water() +
    lily(15, 38) +
    lily(20, 88) +
    place(
      shape('M-6 2 q-2 -7 3 -8 q1 -3 3 -4 q2 1 3 4 q5 1 3 8z', '#f7a9b4', 1.8) +
        line('M-2 2 q-1 -5 2 -9 q3 4 2 9', 1.4, '#d9707f'),
      18,
      76,
    ),
};

/** The stream's upper end: the lion's mouth of a small fountain; turned over it is the grating at its lower end. */
export function canalEnd(): string {
  // The clip ends the water at 29, level with the stone's lower edge.
  return (
    rect(1.5, 3, 31, 26, 8, '#cdbba3', 2.8) +
    clip('M5 12 h24 v17 h-24z', '<rect x="8" y="14" width="18" height="16" fill="#4c979f"/>') +
    line('M9 13 h16', 4) +
    line('M12 20 v7 M17 20 v8 M22 20 v7', 2.4, '#d3f2ee')
  );
}
