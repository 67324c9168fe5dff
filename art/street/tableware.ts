/*
 * Draws plates, bowls and a coin as strings of SVG around the point (0, 0). SVG paints later
 * shapes over earlier ones, so the pieces are joined from back to front and their order matters.
 * Both bowls start from `bowl` and lay their own marks on top.
 */
import { circle, cord, ellipse, line, palette, place, rect, shape } from '../kit/ink';

const CHINA = palette.china;

/** A plate of cut greens on its way to a stall. */
export function preparedPlate(): string {
  return (
    ellipse(0, 5, 19, 8, CHINA, 2.6) +
    line('M-14 7 q14 6 28 0', 2.4, '#5a8fc0') +
    place(shape('M-9 0 q1 -10 9 -9 q8 -1 9 9 q-9 4 -18 0z', '#8cc06a', 2.2), -3, 2) +
    circle(5, -1, 5, '#f0894a', 2) +
    circle(5, -1, 1.7, '#ffc98e', 0) +
    shape('M8 3 q4 -9 9 -6 q0 6 -9 6z', '#e8694c', 2) +
    line('M-8 -3 q3 -3 6 -2', 1.6, '#cfe8a8')
  );
}

function bowl(inside: string, band: string): string {
  // The opening follows the body and has the same half width, 17, at the same height, -3, so it
  // covers the straight upper edge and meets the walls.
  return (
    shape('M-17 -3 h34 q-1 16 -11 17 h-12 q-10 -1 -11 -17z', CHINA, 2.6) +
    line('M-14 4 q14 5 28 0', 3, band) +
    ellipse(0, -3, 17, 6, inside, 2.6) +
    `<path d="M-12 8 q2 4 5 5" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round"/>`
  );
}

export const cleanBowl = () => bowl('#fffdf5', '#5a8fc0') + line('M14 -17 v8 M10 -13 h8', 2, '#fff');

export function dirtyBowl(): string {
  // The two sticks reach x 23, so this bowl needs a wider picture than the clean one, whose
  // sparkle ends at 18.
  return (
    bowl('#b98a5c', '#5a8fc0') +
    ellipse(-3, -2, 9, 2.8, '#8f6440', 0) +
    circle(7, -4, 2, '#7fb35a', 0) +
    cord('M3 -4 L19 -17 M7 -3 L23 -14', 3, 1.2, '#d9a566') +
    `<path d="M-13 3 q2 6 4 1 M4 5 q1 4 3 0" fill="none" stroke="#8f6440" stroke-width="2.4" stroke-linecap="round"/>`
  );
}

/** A copper coin lying on the counter. */
export function coin(): string {
  // The same ellipse twice, 3 points apart: the darker one shows below as the coin's edge.
  return (
    ellipse(0, 2.5, 12, 8, '#a35f2b', 2.4) +
    ellipse(0, -0.5, 12, 8, '#e9a052', 2.4) +
    `<ellipse cx="0" cy="-0.5" rx="8.5" ry="5.2" fill="none" stroke="#c97a35" stroke-width="1.6"/>` +
    rect(-3, -2.8, 6, 4.6, 0.8, '#8f4f25', 0) +
    `<path d="M-8 -3.5 q3 -3 7 -3" fill="none" stroke="#ffe0a8" stroke-width="2" stroke-linecap="round"/>`
  );
}
