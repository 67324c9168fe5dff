/*
 * Turns a kind of hair and a colour into SVG around the head's middle, with y down. The two
 * functions are independent, so any back goes with any front. The caller has to keep them apart:
 * the back is painted before the face, the front after it. Both switches name every kind and have
 * no default, so under strict null checks a new kind without a case doesn't compile.
 */
import { circle, ellipse, light, line, mix, palette, place, shape } from '../kit/ink';

/**
 * Hair comes in two layers: one behind the head and body, one over the forehead.
 * The head is round 0, 0, 56 points wide and 52 high.
 */
export type BackHair =
  'none' | 'long' | 'wavy' | 'buns' | 'topknot' | 'braids' | 'ponytail' | 'loops' | 'tuft';
export type FrontHair = 'swept' | 'fringe' | 'parted' | 'spiky' | 'high' | 'bald';

/**
 * `ribbon` colours the ties of buns, topknot, braids, ponytail and loops; the other kinds ignore
 * it.
 */
export function backHair(kind: BackHair, hair: string, ribbon: string): string {
  switch (kind) {
    case 'none':
      return '';
    case 'long':
      return (
        shape('M-28 -4 Q-36 30 -25 42 Q-12 46 0 42 Q12 46 25 42 Q36 30 28 -4z', hair) +
        line('M-21 18 V34 M21 18 V34', 2.5, mix(hair, -0.3))
      );
    case 'wavy':
      return shape(
        'M-28 -8 Q-40 4 -33 14 Q-40 26 -30 32 Q-30 42 -18 40 H18 Q30 42 30 32 Q40 26 33 14 Q40 4 28 -8z',
        hair,
      );
    case 'buns':
      return [-23, 23].map((x) => circle(x, -25, 10, hair) + line(`M${x - 5} -19 h10`, 4, ribbon)).join('');
    case 'topknot':
      return circle(0, -35, 10, hair) + line('M-7 -27 H7', 5, ribbon);
    // Drawn once for the right side and flipped across x 0 for the left. The three beads shrink
    // downwards, with half widths of 7, 6.3 and 5.6, and the tie and tip follow below.
    case 'braids':
      return [-1, 1]
        .map((side) =>
          place(
            [8, 18, 28].map((y, i) => ellipse(28 + i, y, 7 - i * 0.7, 6.5, hair, 2.6)).join('') +
              line('M27 35 H34', 5, ribbon) +
              shape('M27 38 L30 47 L34 38z', hair, 2.4),
            0,
            0,
            [side, 1],
          ),
        )
        .join('');
    case 'ponytail':
      return (
        shape('M6 -28 Q34 -44 44 -18 Q50 6 38 26 Q38 4 28 -8 Q18 -18 6 -18z', hair) +
        line('M9 -30 L14 -19', 5.5, ribbon)
      );
    // The same path twice: ink 13 wide, then hair 7.5 wide on top, which leaves an outline of 2.75
    // on either side. Change both paths together.
    case 'loops':
      return [-1, 1]
        .map((side) =>
          place(
            line('M12 -24 Q14 -44 27 -38 Q38 -30 25 -18', 13) +
              line('M12 -24 Q14 -44 27 -38 Q38 -30 25 -18', 7.5, hair) +
              circle(14, -25, 3.5, ribbon, 2),
            0,
            0,
            [side, 1],
          ),
        )
        .join('');
    // Starts at y -24, below the crown at -27, so the face painted later covers its root.
    case 'tuft':
      return shape('M-6 -24 Q-12 -42 4 -42 Q0 -36 8 -36 Q14 -32 6 -24z', hair);
  }
}

export function frontHair(kind: FrontHair, hair: string): string {
  // The highlight fits the smooth styles. Spiky hair has a shorter one of its own, and a bald head
  // leaves it out.
  const gleam = line('M-17 -18 Q-9 -24 2 -25', 4, light(hair));
  switch (kind) {
    case 'swept':
      return (
        shape('M-29 1 Q-32 -31 0 -31 Q32 -31 29 1 Q25 -11 17 -14 Q8 -8 -7 -11 Q-23 -12 -29 1z', hair) + gleam
      );
    case 'fringe':
      return (
        shape(
          'M-29 6 Q-33 -31 0 -31 Q33 -31 29 6 Q24 2 24 -8 L14 -6 L12 -10 L2 -6 L-2 -10 L-12 -6 L-15 -9 L-24 -7 Q-24 2 -29 6z',
          hair,
        ) + gleam
      );
    case 'parted':
      return (
        shape(
          'M-29 8 Q-34 -31 0 -31 Q34 -31 29 8 Q25 0 23 -7 Q9 -6 0 -19 Q-9 -6 -23 -7 Q-25 0 -29 8z',
          hair,
        ) + gleam
      );
    case 'spiky':
      return (
        shape(
          'M-30 2 L-33 -14 L-24 -16 L-26 -30 L-13 -27 L-6 -38 L4 -29 L17 -35 L18 -24 L32 -22 L27 -12 L31 2 Q26 -8 18 -8 L10 -14 L4 -7 L-8 -13 L-14 -6 Q-24 -8 -30 2z',
          hair,
        ) + line('M-16 -19 Q-10 -23 -2 -23', 4, light(hair))
      );
    case 'high':
      return (
        shape('M-29 -1 Q-30 -31 0 -31 Q30 -31 29 -1 Q24 -14 13 -18 Q0 -23 -13 -18 Q-24 -14 -29 -1z', hair) +
        gleam
      );
    // Uses no hair colour: just a sheen and three small dots on the forehead.
    case 'bald':
      return (
        line('M-13 -20 Q-6 -24 2 -24', 4, mix(palette.skin, 0.6)) +
        ['-5', '0', '5'].map((x) => circle(Number(x), -17, 1.6, mix(palette.skin, -0.4), 0)).join('')
      );
  }
}
