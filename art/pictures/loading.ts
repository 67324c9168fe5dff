/*
 * Draws the title and two scrolls as three pictures of equal size, so that they can be laid on
 * each other without any offset. Everything is laid out on a field of 600 by 400 and scaled once
 * at the end.
 */
import { circle, cord, ellipse, INK, line, mix, palette, place, shape } from '../kit/ink';
import { lettering } from '../kit/lettering';
import type { Picture } from '../kit/Picture';

/** The name of the game, and below it a scroll in the player's language; all three lie on each other. */
export function pictures(): Picture[] {
  // The scale of 0.88 turns 600 by 400 into 528 by 352; the three numbers have to change together.
  const picture = (name: string, svg: string): Picture => ({
    bundle: 'resources',
    path: `texture/loading/${name}`,
    width: 528,
    height: 352,
    svg: place(svg, 0, 0, 0.88),
  });
  return [
    picture('title', title()),
    picture('logo', place(scroll('珂味街', 12), 300, 330)),
    picture('logo2', place(scroll('Street of Flavours', 0), 300, 330)),
  ];
}

/** Each letter with its place on the line and its own small tilt. */
const LETTERS: [string, number, number][] = [
  ['C', 62, -7],
  ['o', 141, 4],
  ['r', 207, -3],
  ['v', 268, 4],
  ['a', 342, -3],
  ['n', 417, 3],
  ['e', 492, -4],
  ['l', 549, 5],
];

function title(): string {
  const letters = (fill: string, outline: number, ink: string, drop: number) =>
    LETTERS.map(([letter, x, turn]) => {
      // The sine lifts the line into a shallow arch: C at x = 62 rises about 6 units, v at 268
      // almost the full 18.
      const y = 268 - Math.sin((x / 600) * Math.PI) * 18;
      const style = { size: 132, fill, outline, ink };
      return place(lettering(letter, 0, 0, style), x, y + drop, 1, turn);
    }).join('');
  // Four passes over the same places build the depth, lowest first: a wide dark outline, red set 5
  // down, yellow with its red outline, then cream 2 up without one. Another order would bury the
  // lighter faces.
  return (
    place(bowl(), 300, 112, 1.2) +
    letters(INK, 13, INK, 6) +
    letters('#c8402f', 7, '#c8402f', 5) +
    letters('#ffe08a', 7, '#e8593f', 0) +
    letters('#fff4dd', 0, INK, -2)
  );
}

function scroll(text: string, spacing: number): string {
  const tail = shape('M-150 -20 H-218 L-200 4 L-218 30 H-140z', mix(palette.jade, -0.25));
  // Spacing also picks the lettering: above zero it gives size 40, at zero size 32 set slightly
  // higher. Half the spacing is added to x, 6 for a spacing of 12, to balance the gap after the
  // last letter. The tails come first so that the band covers their inner ends.
  return (
    tail +
    `<g transform="scale(-1 1)">${tail}</g>` +
    shape('M-176 -34 Q0 -18 176 -34 V20 Q0 38 -176 20z', palette.jade, 4) +
    line('M-166 -27 Q0 -11 166 -27 M-166 14 Q0 31 166 14', 2.5, palette.gold) +
    lettering(text, spacing / 2, spacing ? 17 : 14, {
      size: spacing ? 40 : 32,
      fill: '#fff4dd',
      outline: 3,
      spacing,
    })
  );
}

function bowl(): string {
  const noodles = [-38, -22, -6, 10, 26]
    .map((x) => line(`M${x} -2 q8 -16 18 -2`, 6, '#ffdf8a') + line(`M${x} -2 q8 -16 18 -2`, 1.5, '#d9973a'))
    .join('');
  const steam = [-26, 0, 26]
    .map((x) => line(`M${x} -34 q-12 -12 0 -24 q10 -10 2 -22`, 7, '#fffaf0'))
    .join('');
  // Steam and sticks lie behind the bowl; noodles, egg and leaves must follow the soup's ellipse
  // or it would cover them.
  return (
    `<g opacity=".9">${steam}</g>` +
    cord('M30 -8 L92 -66 M42 -4 L104 -56', 9, 4, '#c8553d') +
    shape('M-70 0 H70 Q66 46 34 54 H-34 Q-66 46 -70 0z', palette.china, 4) +
    line('M-62 18 Q0 38 62 18', 7, palette.red) +
    ellipse(0, 0, 70, 17, '#e9a24a', 4) +
    noodles +
    ellipse(-34, -3, 15, 9, '#fffaf0', 2.5) +
    ellipse(-34, -3, 7, 4.5, '#f7a82e', 0) +
    circle(46, -3, 4, palette.leaf, 2) +
    circle(38, 3, 4, palette.leaf, 2)
  );
}
