/*
 * Builds the battle banners, life bars and the pool of light under a drop as SVG strings. The keys
 * of a table of drawing functions become the file names, and the functions run only when
 * pictures() is called. Banners are drawn round 0, 0 and centred afterwards, while stretchable
 * bars are drawn from their top left corner.
 */
import { ice as icicle, slash } from '../icons/effects';
import { star } from '../icons/money';
import { circle, ellipse, light, line, mirrored, mix, place, rect, shade, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

/** What stands behind the words that fly up from a blow: each tells by shape and colour what has happened. */

/** A wide jagged star. */
function boom(colour: string, inner: string): string {
  // Twenty-six points make one full turn. Odd ones fall back to 0.76 of the radius, even ones
  // reach 1.06 or 0.94 in turn; with rx = 92 the first tip lies at 97.5. The count must stay even,
  // or two points of the same kind would meet at the seam.
  const jag = (rx: number, ry: number) =>
    `M${Array.from({ length: 26 }, (_, i) => {
      const reach = i % 2 ? 0.76 : i % 4 ? 0.94 : 1.06;
      const angle = (i * Math.PI) / 13;
      return `${(Math.cos(angle) * rx * reach).toFixed(1)} ${(Math.sin(angle) * ry * reach).toFixed(1)}`;
    }).join(' L')}z`;
  return shape(jag(92, 46), colour) + shape(jag(78, 36), inner, 0);
}

/**
 * The face ends at y = 19 and the darker base at 26, which leaves a rim of 7 units below as
 * thickness.
 */
const plate = (colour: string) =>
  rect(-66, -26, 132, 52, 24, shade(colour)) +
  rect(-64, -24, 128, 43, 21, colour, 0) +
  line('M-50 -14 H-18', 5, light(colour));

const shield = (colour: string) =>
  shape('M-62 -34 Q0 -46 62 -34 Q66 14 0 46 Q-66 14 -62 -34z', shade(colour)) +
  shape('M-53 -27 Q0 -37 53 -27 Q55 9 0 36 Q-55 9 -53 -27z', colour, 0) +
  line('M-43 -19 Q-42 -4 -32 6', 5, light(colour));

const plates: Record<string, () => string> = {
  baoji: () => boom('#d9402f', '#ff8a3a'),
  zhongji: () =>
    place(shape('M-34 -24 h68 l16 48 h-100z', '#6f5a6a'), 0, 14, [1.5, 0.8]) +
    shape('M-86 -12 Q-92 -34 -70 -34 H70 Q92 -34 86 -12 Q82 6 58 8 H-58 Q-82 6 -86 -12z', '#a98a74') +
    line('M-70 -24 H-20', 5, '#d9c0a6') +
    mirrored(line('M92 -38 l12 -10 M98 -18 h16 M92 4 l12 8', 6, '#ffcf4e')),
  gedang: () => shield('#6a9bd4'),
  // The plate shrinks to about 57 units on each side, so the arrow's tail at -88 and its heads at
  // 72 to 96 stay visible beyond it.
  fenlie: () => cordArrow() + place(plate('#4f9a8b'), 0, 0, [0.86, 0.96]),
  // The crack is drawn twice along the same path: the 5.5 wide yellow line leaves 2.75 of the
  // wider one as an outline on each side.
  noParry: () =>
    place(shield('#9aa9bb'), -6, 0, 1, -7) +
    line('M8 -42 L-6 -14 L12 2 L-4 40', 11) +
    line('M8 -42 L-6 -14 L12 2 L-4 40', 5.5, '#ffdf6b') +
    place(slash('#ff7a52'), 0, -4, [2, 1.2], 4),
  jiansu: () =>
    [-48, -18, 14, 46].map((x, i) => place(icicle(), x, 24, 0.42 + (i % 2) * 0.1)).join('') +
    plate('#7cc0de'),
  yunxuan: () =>
    `<ellipse rx="80" ry="30" fill="none" stroke="#fff0b8" stroke-width="6" transform="rotate(-6)"/>` +
    place(plate('#e59a2e'), 0, 0, [0.84, 0.9]) +
    place(star('#ffd34f', 15), -76, 6) +
    place(star('#ffd34f', 17), 74, -12) +
    place(star('#ffd34f', 12), -34, 32),
  // The flames come before the plate so that they rise from behind it. The test i % 3 is zero for
  // the first and the last, which makes the outer two smaller than the inner two.
  jisi: () =>
    [-58, -22, 22, 58]
      .map((x, i) =>
        place(shape('M0 -34 Q22 -6 14 14 H-14 Q-22 -6 0 -34z', '#8b5fc4'), x, -10, i % 3 ? 1.15 : 0.85),
      )
      .join('') +
    plate('#4a3560') +
    mirrored(circle(76, 4, 6, '#c9a6f2', 2.4)),
  tuizou: () =>
    shape('M-78 -22 H30 V-42 L90 0 L30 42 V22 H-78 Q-62 0 -78 -22z', '#7fb35a') +
    line('M-58 -12 H-10', 5, mix('#7fb35a', 0.5)) +
    line('M-96 -14 h-10 M-90 2 h-22 M-96 18 h-10', 5, '#ffffff'),
};

/** One arrow becomes two. */
function cordArrow(): string {
  const way = (end: string) => `M-88 0 H-30 Q10 0 30 ${end} H74`;
  const head = (y: number) => shape(`M72 ${y - 15} L96 ${y} L72 ${y + 15}z`, '#ffcf4e');
  // Both ways share one path per pass. Drawing them one after the other would lay the second
  // outline across the first yellow stem.
  return line(way('-32') + way('32'), 15) + line(way('-32') + way('32'), 8, '#ffcf4e') + head(-32) + head(32);
}

export function pictures(): Picture[] {
  // A slice also decides the origin: with one, the drawing already uses the picture's own box;
  // without one, it is moved to the centre. Giving a slice to a centred drawing would therefore
  // push it into the top left corner.
  const picture = (
    name: string,
    width: number,
    height: number,
    svg: string,
    slice?: Picture['slice'],
  ): Picture => ({
    bundle: 'maps',
    path: `texture/battle/${name}`,
    width,
    height,
    svg: slice ? svg : place(svg, width / 2, height / 2),
    slice,
    group: 'battle',
  });
  // The slice keeps 8 units at each end and 5 above and below, leaving 12 by 2 of the 28 by 12 bar
  // to stretch.
  const life = (name: string, colour: string) =>
    picture(
      name,
      28,
      12,
      rect(0, 0, 28, 12, 5, shade(colour), 0) +
        rect(0, 0, 28, 8.5, 4, colour, 0) +
        rect(5, 2, 18, 2, 1, mix(colour, 0.6), 0),
      [8, 5, 8, 5],
    );
  return [
    ...Object.entries(plates).map(([name, draw]) => picture(`banner_${name}`, 236, 112, draw())),
    picture(
      'life',
      36,
      20,
      rect(1.5, 1.5, 33, 17, 8.5, '#5a3626') + rect(4, 4, 28, 12, 6, '#8a5b45', 0),
      [12, 9, 12, 9],
    ),
    life('life_red', '#e8503e'),
    life('life_green', '#79c25a'),
    life('life_gold', '#f6b73a'),
    // A reward that lies on the ground waits in a pool of light.
    picture(
      'drop',
      120,
      64,
      `<ellipse rx="56" ry="28" fill="#ffe9a0" opacity=".45"/>` +
        `<ellipse rx="46" ry="21" fill="none" stroke="#fff8dc" stroke-width="4"/>` +
        ellipse(0, 0, 34, 14, '#fff3c4', 0),
    ),
  ];
}
