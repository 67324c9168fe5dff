/*
 * Builds the ornaments as strings of SVG drawing, once, when the module loads; emblem() then only
 * places a finished one. Pieces are joined from back to front, so eyes, veins and centres come
 * after the shape they lie on. Repeated parts are drawn once and turned about 0, 0: the sun's four
 * lines run through the middle and give eight rays at steps of 45 degrees, and the flower's five
 * petals stand 72 degrees apart.
 */
import { star } from '../icons/money';
import { circle, cord, ellipse, line, palette, place, shape } from '../kit/ink';

/** Small ornaments that make one piece of gear differ from the next; around 0, 0, some 20 points wide. */
export const emblems = {
  leaf: shape('M-9 5 Q-7 -8 9 -8 Q9 6 -9 5z', '#8cc65e', 2.2) + line('M-7 4 L5 -5', 1.6, '#4f8a3c'),
  moon: shape('M3 -10 Q-9 -8 -9 1 Q-8 10 4 10 Q-2 6 -2 0 Q-2 -6 3 -10z', '#ffe7a0', 2.2),
  sun:
    [0, 45, 90, 135].map((turn) => place(line('M0 -10 V10', 3, '#f0a63a'), 0, 0, 1, turn)).join('') +
    circle(0, 0, 6, '#ffd34f', 2.2),
  star: star('#ffd34f', 10),
  heart: shape('M0 9 Q-11 1 -9 -5 Q-5 -10 0 -4 Q5 -10 9 -5 Q11 1 0 9z', '#f2626d', 2.2),
  flower:
    [0, 72, 144, 216, 288].map((turn) => place(circle(0, -6, 4, '#f9a9b8', 1.8), 0, 0, 1, turn)).join('') +
    circle(0, 0, 3, '#ffe08a', 1.5),
  flame:
    shape('M0 -11 Q3 -5 7 -1 Q11 8 0 10 Q-11 8 -7 -1 Q-5 0 -4 -2 Q-4 -7 0 -11z', '#f7803a', 2.2) +
    shape('M0 0 Q6 7 0 8 Q-6 7 0 0z', '#ffe08a', 0),
  wave: cord('M-10 3 Q-6 -4 0 3 Q6 10 10 2', 6, 2.8, '#a8e0f0'),
  cloud: shape('M-7 7 Q-13 3 -8 -2 Q-5 -9 2 -7 Q10 -8 10 0 Q12 7 5 7z', '#fffaf0', 2.2),
  snow: [0, 60, 120]
    .map((turn) => place(line('M0 -9 V9 M-3 -7 L0 -4 L3 -7', 2.2, '#e4f6ff'), 0, 0, 1, turn))
    .join(''),
  bolt: shape('M3 -11 L-7 2 H-1 L-3 11 L7 -3 H1z', '#ffd34f', 2.2),
  coin: circle(0, 0, 8.5, '#ffc53a', 2.2) + shape('M-3 -3 H3 V3 H-3z', '#b9773f', 1.6),
  bird:
    shape('M-10 -2 Q-2 -10 2 -2 Q8 -8 11 -6 Q8 4 0 6 Q-8 6 -10 -2z', '#fffaf0', 2.2) +
    circle(6, -3, 1.2, palette.ink, 0),
  rabbit:
    ellipse(-3, -8, 2.6, 6, '#fffaf0', 1.8) +
    ellipse(3, -8, 2.6, 6, '#fffaf0', 1.8) +
    circle(0, 2, 7, '#fffaf0', 2) +
    circle(-2.5, 1, 1.2, palette.ink, 0) +
    circle(2.5, 1, 1.2, palette.ink, 0),
  peach:
    shape('M0 9 Q-12 4 -8 -4 Q-4 -9 0 -5 Q4 -9 8 -4 Q12 4 0 9z', '#f9a0a0', 2.2) +
    line('M0 -5 Q-3 1 -1 6', 1.8, '#d9627a') +
    shape('M0 -6 Q4 -13 9 -10 Q7 -5 0 -6z', '#8cc65e', 1.6),
  skull:
    shape('M-8 -1 Q-8 -10 0 -10 Q8 -10 8 -1 Q8 4 4 4 V9 H-4 V4 Q-8 4 -8 -1z', '#fffaf0', 2.2) +
    circle(-3, -1, 2.2, palette.ink, 0) +
    circle(3, -1, 2.2, palette.ink, 0),
  trigrams: line('M-8 -6 H8 M-8 0 H-2 M2 0 H8 M-8 6 H8', 3, '#fff0cf'),
  gourd: circle(0, -5, 4.5, '#f0b04a', 2) + circle(0, 4, 7, '#f0b04a', 2) + line('M0 -10 v-3', 2),
  lotus:
    shape('M0 -10 Q6 -4 4 6 H-4 Q-6 -4 0 -10z', '#f9c0cc', 2) +
    shape('M-12 -2 Q-3 0 -2 7 Q-11 7 -12 -2z M12 -2 Q3 0 2 7 Q11 7 12 -2z', '#f9a9b8', 2),
  crack: line('M-9 -8 L-2 -2 L-6 6 M-2 -2 L7 -6 M-2 -2 L4 9', 2.2, '#e4f6ff'),
  none: '',
};

/**
 * Taken from the keys above, so a new ornament can be named by gear at once and a misspelt name
 * fails the type check.
 */
export type Emblem = keyof typeof emblems;

/**
 * Moves and sizes the ornament about its own middle: some 20 points wide, it comes to about 22 at
 * scale 1.1.
 */
export function emblem(name: Emblem, x: number, y: number, scale = 1): string {
  return place(emblems[name], x, y, scale);
}
