/*
 * Holds the drawings that set the six stalls apart, plus small helpers for the crockery and food.
 * The stall's layers pick an entry by id and call its functions: sign for the board on the awning,
 * goods for the left of the counter, stores for the back wall. Each draws around its own origin
 * and is moved into place afterwards. Steamers, buns and jars take their base as y, so they rest
 * on a shelf or stack by adding up heights.
 */
import { circle, ellipse, line, mix, palette, place, rect, shade, shape, stroke } from '../kit/ink';

/** What each stall sells, in the order of their ids: its awning's colour and the sign that tells it without a word. */
export interface StallKind {
  awning: string;
  wall: string;
  /**
   * stallAwning scales this to 0.82 on a panel 56 by 32 and does not clip it, so the drawing
   * should stay within about 34 to each side of its origin and 19 above and below.
   */
  sign: () => string;
  /** What stands at the left end of the counter. */
  goods: () => string;
  /** What hangs or stands in the stall's back. */
  stores: () => string;
}

const { china } = palette;

function steam(x: number, y: number): string {
  return `<path d="M${x} ${y} q-5 -6 0 -11 q5 -5 0 -10 M${x + 10} ${y + 2} q-4 -5 0 -9 q4 -4 0 -8" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".75"/>`;
}

/**
 * Here y is the rim and the foot lies 15 below, so a bowl at -49 stands on the shelf at -34.
 */
function bowl(x: number, y: number, fill: string, band: string): string {
  return place(
    shape('M-15 0 h30 q-2 14 -10 15 h-10 q-8 -1 -10 -15z', china, 2.4) +
      line('M-12 6 q12 4 24 0', 2.6, band) +
      ellipse(0, 0, 15, 5, fill, 2.4),
    x,
    y,
  );
}

/**
 * The underside is at y and the height is 13, so baskets stack in steps of 13: with bases at 6 and
 * -7 they meet exactly.
 */
function steamer(x: number, y: number, w: number): string {
  return (
    rect(x - w / 2, y - 13, w, 13, 3, '#dba760', 2.4) +
    line(`M${x - w / 2 + 5} ${y - 6} h${w - 10}`, 2, '#a9713c') +
    line(`M${x - w / 4} ${y - 12} v11 M${x + w / 4} ${y - 12} v11`, 1.8, '#a9713c')
  );
}

function bun(x: number, y: number): string {
  return (
    shape(`M${x - 10} ${y} q-2 -15 10 -15 q12 0 10 15z`, '#fffaf0', 2.2) +
    line(`M${x - 3} ${y - 10} l3 -3 l3 3`, 1.6, '#c9a98a')
  );
}

/**
 * Pieces go up the stick in steps of 11, each 10 tall with a gap of 1: tops at -12, -23, -34. The
 * stick ends at -46, so four fit and a fifth would stand out above it.
 */
function skewer(x: number, y: number, turn: number, colours: string[]): string {
  const bits = colours.map((colour, i) => rect(-5, -12 - i * 11, 10, 10, 3, colour, 2)).join('');
  return place(line('M0 14 V-46', 3, '#b98449') + bits, x, y, 1, turn);
}

/**
 * The base is at y, and the lid rises 4 above the height h. The highlight is h - 14 long, so h
 * must be more than 14; the lowest jar here is 17.
 */
function jar(x: number, y: number, w: number, h: number, colour: string, lid = '#e8c58c'): string {
  return (
    rect(x - w / 2, y - h, w, h, 5, colour, 2.3) +
    `<path d="M${x - w / 2 + 4} ${y - h + 7} v${h - 14}" stroke="${mix(colour, 0.45)}" stroke-width="2.5" stroke-linecap="round"/>` +
    rect(x - w / 2 + 2, y - h - 4, w - 4, 6, 2, lid, 2)
  );
}

function board(y: number, w = 118): string {
  return rect(-w / 2, y, w, 5, 2, '#b87a4a', 2.2);
}

/**
 * The id is the place in this array counted from 1, so moving an entry renumbers the stalls, and
 * an id outside 1 to 6 finds no entry. wholeStall also ties its extra pot to id 1.
 */
export const stallKinds: StallKind[] = [
  {
    awning: '#e0604a',
    wall: '#9a6241',
    sign: () =>
      shape('M-15 -2 h30 q-3 14 -15 14 q-12 0 -15 -14z', '#5d6068', 2.4) +
      line('M15 -1 l11 -5', 4) +
      shape('M-6 -4 q-6 -8 2 -14 q0 5 4 6 q0 -5 3 -7 q8 8 2 15z', '#f2a23a', 2.2),
    goods: () =>
      shape('M-19 -8 h38 q-3 15 -19 15 q-16 0 -19 -15z', '#5d6068', 2.4) +
      ellipse(0, -8, 19, 6, '#7fb35a', 2.4) +
      circle(-6, -9, 3, '#e8694c', 0) +
      circle(6, -8, 3, '#f6c453', 0) +
      line('M19 -9 l12 -4', 4.5) +
      steam(-5, -18),
    stores: () =>
      board(-34) +
      jar(-46, -34, 16, 22, '#c8645a') +
      jar(-25, -34, 16, 17, '#e2b04f') +
      jar(-4, -34, 16, 22, '#6da08a') +
      place(circle(0, 10, 11, '#6b6e77', 2.3) + line('M0 0 v-9', 3.5), 32, -40) +
      place(line('M0 -14 v16', 3, '#b98449') + ellipse(0, 8, 6, 8, '#8d97a3', 2.2), 52, -40),
  },
  {
    awning: '#e9ab41',
    wall: '#a06a44',
    sign: () => steamer(0, 12, 34) + bun(-7, 0) + bun(8, 0),
    goods: () => steamer(0, 6, 40) + steamer(0, -7, 40) + bun(-9, -19) + bun(10, -19) + steam(-4, -36),
    stores: () =>
      board(-34) +
      steamer(-36, -34, 34) +
      steamer(-36, -47, 34) +
      bun(0, -34) +
      bun(18, -34) +
      jar(44, -34, 18, 20, '#e7a0a0'),
  },
  {
    awning: '#4f9a8b',
    wall: '#8c6346',
    sign: () =>
      ellipse(0, 5, 21, 8, china, 2.4) +
      circle(-8, 0, 7, '#a9d07a', 2.2) +
      circle(4, -2, 7, '#a9d07a', 2.2) +
      circle(-8, 0, 2.5, '#eaf5c9', 0) +
      circle(4, -2, 2.5, '#eaf5c9', 0) +
      shape('M10 2 q2 -10 10 -9 q0 8 -10 9z', '#5f9a4a', 2),
    goods: () =>
      ellipse(0, 0, 21, 7, china, 2.4) +
      [-9, 0, 9].map((x) => circle(x, -6, 6.5, '#b9dc86', 2) + circle(x, -6, 2, '#f2fadb', 0)).join('') +
      shape('M-4 -11 q2 -9 9 -10 q1 8 -9 10z', '#5f9a4a', 2),
    stores: () =>
      board(-34) +
      place(
        shape('M-9 0 q-7 -16 3 -24 q3 6 6 0 q10 8 3 24z', '#8cc06a', 2.2) +
          line('M-3 -4 q-2 -8 1 -13 M4 -4 q1 -6 0 -10', 1.8, '#5f9a4a'),
        -42,
        -34,
      ) +
      jar(-18, -34, 18, 22, '#79a9c4') +
      jar(5, -34, 18, 18, '#b5c96b') +
      place(line('M0 -16 v6', 2) + shape('M-5 -10 h10 l-4 24 h-2z', '#f0894a', 2.2), 32, -36) +
      place(line('M0 -16 v6', 2) + shape('M-5 -10 h10 l-4 24 h-2z', '#f0894a', 2.2), 47, -39),
  },
  {
    awning: '#6a86c4',
    wall: '#86573c',
    sign: () =>
      place(
        skewer(-9, 14, -24, ['#c9643f', '#f2c14e', '#c9643f']) +
          skewer(9, 14, 24, ['#8fb45a', '#c9643f', '#f2c14e']),
        0,
        2,
        0.66,
      ),
    // x serves both as position and as turn, so the outer skewers lean by 12 while the middle one
    // stays upright.
    goods: () =>
      rect(-22, -8, 44, 14, 3, '#5d6068', 2.4) +
      `<path d="M-18 -6 h36" stroke="#ff8a3c" stroke-width="4" stroke-linecap="round"/>` +
      [-12, 0, 12]
        .map((x) =>
          place(
            line('M0 8 V-22', 2.6, '#b98449') +
              rect(-4.5, -20, 9, 8, 3, '#b9593a', 2) +
              rect(-4.5, -11, 9, 8, 3, '#e9a84a', 2),
            x,
            -4,
            1,
            x,
          ),
        )
        .join('') +
      steam(-3, -29),
    // The upper piece has y 0, which counts as false and so gets the darker colour; the lower one
    // ends at -35, just above the shelf at -34.
    stores: () =>
      board(-34) +
      [-46, -33, -20]
        .map((x) =>
          place(
            line('M0 -12 v26', 2, '#b98449') +
              [0, 9].map((y) => rect(-5, y - 6, 10, 8, 3, y ? '#e9a84a' : '#b9593a', 2)).join(''),
            x,
            -46,
          ),
        )
        .join('') +
      jar(6, -34, 18, 22, '#b04a35') +
      jar(28, -34, 16, 17, '#e2b04f') +
      place(shape('M-3 -14 q8 4 3 18 q-8 -4 -3 -18z', '#d8402f', 2), 48, -38),
  },
  {
    awning: '#e58b45',
    wall: '#95603e',
    sign: () =>
      place(rect(-6, -20, 12, 38, 6, '#eeb04f', 2.4) + line('M0 -14 v26', 2, '#c07f2c'), -8, 0, 1, -18) +
      place(rect(-6, -20, 12, 38, 6, '#eeb04f', 2.4) + line('M0 -14 v26', 2, '#c07f2c'), 8, 0, 1, 18),
    // The container's upper band is drawn once more after the sticks, from -9 to -4, and hides
    // their lower ends so that they seem to stand inside.
    goods: () =>
      shape('M-20 -9 h40 l-5 15 h-30z', '#d9a566', 2.4) +
      [-11, 0, 11]
        .map((x) =>
          place(
            rect(-5, -24, 10, 28, 5, '#eeb04f', 2.2) + line('M0 -19 v16', 1.8, '#c07f2c'),
            x,
            -8,
            1,
            x * 1.2,
          ),
        )
        .join('') +
      shape('M-20 -9 h40 l-1.5 5 h-37z', '#c78d4c', 2.2),
    stores: () =>
      board(-34) +
      jar(-44, -34, 20, 24, '#efc35a') +
      jar(-20, -34, 18, 18, '#d97d5b') +
      place(circle(0, 6, 12, '#b9ab9c', 2.3) + line('M-8 2 l16 8 M-8 10 l16 -8 M0 -6 v-9', 2), 16, -40) +
      place(line('M0 -14 v22', 3, '#b98449') + ellipse(0, 10, 8, 4, '#8d97a3', 2.2), 44, -40),
  },
  {
    awning: '#9b6fa6',
    wall: '#875a48',
    sign: () =>
      shape('M-18 -4 h36 q0 17 -12 17 h-12 q-12 0 -12 -17z', '#c58156', 2.4) +
      ellipse(0, -4, 18, 5, '#f3cf88', 2.4) +
      line('M-18 -1 h-6 M18 -1 h6', 4) +
      steam(-5, -10),
    goods: () =>
      shape('M-21 -12 h42 q2 19 -12 19 h-18 q-14 0 -12 -19z', '#b9764d', 2.4) +
      `<path d="M-15 -6 q0 9 6 10" fill="none" stroke="#dba57c" stroke-width="3" stroke-linecap="round"/>` +
      ellipse(0, -12, 21, 6, '#f3cf88', 2.4) +
      circle(-6, -13, 3, '#7fb35a', 0) +
      circle(6, -12, 3, '#e8694c', 0) +
      steam(-4, -21),
    // The second bowl sits 8 above the first and is drawn later, so it overlaps the lower one's
    // filling and the two look stacked.
    stores: () =>
      board(-34) +
      bowl(-42, -49, shade('#fff4dd'), '#5a8fc0') +
      bowl(-42, -57, '#fff4dd', '#e0604a') +
      jar(-10, -34, 22, 25, '#a8764f') +
      jar(15, -34, 16, 18, '#7fb3a3') +
      place(
        `<path d="M0 -16 q-12 12 0 26 q12 -14 0 -26z" fill="#e9a84a" ${stroke(2.2)}/><path d="M-5 -8 h10" ${stroke(3, '#d8402f')}/>`,
        43,
        -39,
      ),
  },
];
