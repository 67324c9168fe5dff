import { circle, cord, ellipse, line, mix, palette, rect, shade, shape } from '../kit/ink';

/** The larger parts of dishes: what a plate or bowl is filled with. Around 0, 0, some 60 points wide. */

const THIN = 2.4;

/** A dome of rice with its grains. */
export function rice(colour = '#fffaf0'): string {
  const grain = mix(colour, -0.28);
  return (
    shape('M-32 12 Q-32 -18 0 -20 Q32 -18 32 12 Q0 24 -32 12z', colour, THIN) +
    shape('M-31 10 Q0 18 31 10 Q26 19 0 19 Q-26 19 -31 10z', shade(colour), 0) +
    line('M-18 -4 l4 2 M-6 -12 l4 -1 M8 -8 l4 2 M18 0 l4 2 M-4 0 l4 2 M-20 7 l4 1 M8 8 l4 1', 2.4, grain)
  );
}

/** A swirl of noodles. */
export function noodles(colour = '#ffe39a'): string {
  const strand = mix(colour, -0.32);
  return (
    shape('M-30 6 Q-32 -12 -8 -14 Q22 -18 30 2 Q32 14 4 16 Q-26 18 -30 6z', colour, THIN) +
    line(
      'M-25 3 Q-22 -8 -4 -9 Q16 -10 22 1 M-19 9 Q-17 -2 -2 -3 Q11 -4 14 4 M-9 12 Q-8 4 2 4 Q7 5 7 10 M14 12 Q26 8 25 0',
      2.2,
      strand,
    )
  );
}

/** A loose heap of thin shreds. */
export function shreds(colour: string, second = mix(colour, 0.25)): string {
  const strips = [
    [-24, 8, -4, -2],
    [24, 9, 5, -4],
    [-18, -2, 8, 8],
    [19, -3, -8, 9],
    [-12, -9, 14, 0],
    [12, -11, -14, 1],
    [-4, -15, 4, 4],
    [-20, 12, 20, 11],
  ];
  return strips
    .map(([x, y, u, v], i) => {
      const d = `M${x} ${y} Q${(x + u) / 2 + 3} ${(y + v) / 2 - 6} ${u} ${v}`;
      return cord(d, 8, 4.4, i % 2 ? second : colour);
    })
    .join('');
}

/** A round flat bread; the filling peeps out at its edge. */
export function flatbread(crust = '#eabf74', filling?: string): string {
  return (
    ellipse(0, 8, 33, 15, shade(crust), THIN) +
    (filling ? ellipse(0, 4, 35, 15, filling, THIN) : '') +
    ellipse(0, -2, 33, 15, crust, THIN) +
    [
      [-14, -5],
      [2, 2],
      [14, -6],
      [-4, -9],
      [18, 2],
    ]
      .map(([x, y]) => ellipse(x, y, 4, 2.2, mix(crust, -0.3), 0))
      .join('') +
    line('M-22 -7 Q-14 -13 -4 -13', 3, mix(crust, 0.55))
  );
}

/** A long wrapped roll, cut at one end. */
export function roll(skin: string, inside: string[]): string {
  return (
    shape('M-22 -11 H26 Q34 0 26 11 H-22z', skin, THIN) +
    shape('M-22 4 H29 Q29 8 26 11 H-22z', shade(skin), 0) +
    line('M-6 -7 H18', 3, mix(skin, 0.6)) +
    ellipse(-22, 0, 8, 11, mix(skin, 0.35), THIN) +
    inside.map((colour, i) => ellipse(-22 + (i % 2 ? 2 : -2), -5 + i * 4.5, 3, 2.7, colour, 1)).join('')
  );
}

/** A round slice of something rolled up: a skin around a heart. */
export function pinwheel(skin: string, heart: string): string {
  return (
    ellipse(0, 3, 13, 11, shade(skin), THIN) +
    ellipse(0, 0, 13, 11, skin, THIN) +
    ellipse(0, 0, 7, 6, heart, 1.8) +
    line('M-8 -3 Q-6 -7 -1 -8', 2.2, mix(skin, 0.6))
  );
}

/** A golden stick of fried dough. */
export function cruller(): string {
  const gold = '#f0b04a';
  return (
    shape(
      'M-34 -6 Q-36 -12 -28 -11 H28 Q36 -12 35 -5 Q37 0 35 6 Q36 12 28 11 H-28 Q-36 12 -35 5 Q-37 0 -34 -6z',
      gold,
      THIN,
    ) +
    line('M-31 0 H31', 2.4, mix(gold, -0.4)) +
    line('M-24 -6 H-10 M2 -6 H20', 2.6, mix(gold, 0.6)) +
    line('M-16 6 h5 M10 6 h6', 2.2, mix(gold, -0.25))
  );
}

/** A layered cake, cut in a block. */
export function cake(top: string, middle: string): string {
  return (
    shape('M-20 -4 L4 -14 L21 -6 V10 L-3 20 L-20 12z', shade(top), THIN) +
    shape('M-20 3 L-3 11 L21 1 V6 L-3 16 L-20 8z', middle, 0) +
    shape('M-20 -4 L4 -14 L21 -6 L-3 4z', top, THIN) +
    line('M-3 4 V20 M-20 3 L-3 11 L21 1 M-20 8 L-3 16 L21 6', 1.6, mix(middle, -0.4))
  );
}

/** A glazed block of pork with its layers, tied with a straw. */
export function pork(): string {
  return (
    shape('M-21 -8 L2 -17 L22 -8 V12 L0 22 L-21 12z', '#b4553a', THIN) +
    shape('M-21 -1 L0 8 L22 -1 V5 L0 14 L-21 5z', '#ffdcb8', 0) +
    shape('M-21 -8 L2 -17 L22 -8 L0 2z', '#c7482f', THIN) +
    line('M0 2 V22', 2) +
    line('M-10 -12 L11 -3 V17 M12 -13 L-10 -3 V17', 2.6, '#f4dc9c') +
    line('M-10 -8 L0 -12', 3, '#ffb08a')
  );
}

/** A trembling block of clear jelly with meat inside. */
export function aspic(): string {
  return (
    shape('M-14 -8 Q0 -14 14 -8 V8 Q0 14 -14 8z', '#ffd9b8', THIN) +
    shape('M-8 -1 Q0 -6 8 -2 Q8 6 0 6 Q-8 6 -8 -1z', '#d9705a', 0) +
    line('M-9 -7 Q-3 -10 4 -9', 2.4, '#fffaf0') +
    ellipse(4, 2, 2.4, 1.8, '#ffe8d2', 0)
  );
}

/** A fish scored into a crown of golden flowers, under red sauce. */
export function squirrelFish(): string {
  const gold = '#f0a840';
  const petals = [-22, -12, -2, 8, 18]
    .flatMap((x, i) => [
      [x, i % 2 ? -4 : -1],
      [x + 4, 9],
    ])
    .map(([x, y]) => shape(`M${x - 7} ${y + 5} L${x} ${y - 9} L${x + 7} ${y + 5}z`, gold, THIN))
    .join('');
  return (
    shape('M24 2 Q36 -8 40 -20 Q46 -8 40 4 Q46 10 42 18 Q32 16 24 8z', gold) +
    petals +
    shape('M-24 -12 Q-44 -12 -42 4 Q-36 16 -22 12z', gold) +
    circle(-32, -1, 3, '#3b2417', 0) +
    line('M-18 -2 Q-6 -8 4 -1 Q14 6 26 0', 7, '#dd4a30') +
    line('M-12 8 Q0 4 12 9', 5, '#dd4a30') +
    [-10, 4, 17].map((x) => circle(x, -5, 2.8, '#86c455', 1.4)).join('')
  );
}

/** A bread pocket, filled till it gapes. */
export function pocket(filling: string): string {
  const crust = '#f2cf8f';
  return (
    shape('M-32 6 Q-32 22 0 23 Q32 22 32 6z', shade(crust), THIN) +
    shape(
      'M-33 6 Q-36 -3 -24 -2 Q-16 -8 -8 -3 Q0 -9 8 -3 Q17 -8 24 -2 Q36 -3 33 6 Q0 14 -33 6z',
      filling,
      THIN,
    ) +
    line('M-26 3 q6 -5 11 0 M-2 4 q6 -6 11 0 M18 4 q5 -5 9 0', 3.5, '#7fc254') +
    shape('M-32 -2 Q-30 -24 0 -24 Q30 -24 32 -2 Q0 6 -32 -2z', crust, THIN) +
    ellipse(-8, -13, 8, 4, mix(crust, -0.25), 0) +
    ellipse(12, -10, 6, 3, mix(crust, -0.25), 0)
  );
}

/** A bundle wrapped in a big leaf and tied. */
export function leafParcel(open?: string): string {
  const leaf = '#74a85a';
  return (
    rect(-28, -15, 56, 34, 9, leaf, THIN) +
    shape('M-28 6 H28 V10 Q28 19 19 19 H-19 Q-28 19 -28 10z', shade(leaf), 0) +
    line('M-22 -12 L22 14 M22 -12 L-22 14', 2, mix(leaf, -0.3)) +
    line('M0 -15 V19 M-28 2 H28', 3.5, '#f3e0ab') +
    (open
      ? shape('M-18 -16 Q-14 -30 0 -28 Q16 -30 18 -16 Q0 -4 -18 -16z', '#fff3d8', THIN) +
        ellipse(0, -18, 9, 5, open, 1.8)
      : line('M0 2 q-10 -10 -10 -2 q2 4 10 2 q10 -10 10 -2 q-2 4 -10 2', 2.6, palette.red))
  );
}
