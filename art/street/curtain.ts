/*
 * Draws the curtain of a scene change as SVG text: a strip of cloth, a hem with golden scallops
 * and tassels, and a round badge. Cloth and hem take their red ground from the same fold routine,
 * so their stripes line up when one continues the other. pictures() wraps these two in records
 * with path and size, while badge() returns bare drawing for its caller to place.
 */
import { circle, INK, light, line, place, rect, shade, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

const RED = '#c8402f';
const GOLD = '#f4c04e';
const WIDTH = 760;
const FOLDS = 10;

/** Vertical folds, the same at every height, so that the cloth can be stretched. */
function folds(height: number): string {
  const w = WIDTH / FOLDS;
  let drawing = `<rect width="${WIDTH}" height="${height}" fill="${RED}"/>`;
  for (let i = 0; i < FOLDS; i++) {
    drawing +=
      `<rect x="${i * w}" width="${w * 0.24}" height="${height}" fill="#96261f"/>` +
      `<rect x="${i * w + w * 0.24}" width="${w * 0.16}" height="${height}" fill="#ae3227"/>` +
      `<rect x="${i * w + w * 0.66}" width="${w * 0.13}" height="${height}" fill="#dd5a43"/>`;
  }
  return drawing;
}

function hem(): string {
  const w = WIDTH / FOLDS;
  let tassels = '';
  let knots = '';
  for (let i = 0; i < FOLDS; i++) {
    const x = (i + 0.5) * w;
    tassels += place(
      line('M0 0 v10', 3, shade(GOLD)) +
        shape('M-10 12 q10 -8 20 0 l3 30 q-13 6 -26 0z', GOLD, 2.6) +
        line('M-4 18 l-1 22 M4 18 l1 22', 2, shade(GOLD)) +
        rect(-9, 8, 18, 8, 4, '#e9a036', 2.4),
      x,
      70,
    );
    knots += place(
      `<path d="M0 -12 L12 0 L0 12 L-12 0z M-6 0 L0 -6 L6 0 L0 6z" fill="none" stroke="#a93428" stroke-width="3.5" stroke-linejoin="round"/>`,
      x,
      42,
    );
  }
  // The outline goes along the top, down the right side and back left in ten scallops of 76, hence
  // the negative widths. A control point 18 lower makes a scallop sag by 9, to y = 75, so the gold
  // hides the upper ends of the tassel cords, which start at y = 70 and are drawn before it.
  let edge = `M0 16 H${WIDTH} V66 `;
  for (let i = 0; i < FOLDS; i++) edge += `q${-w / 2} 18 ${-w} 0 `;
  return `${folds(62)}${tassels}${shape(`${edge}z`, GOLD)}${line(`M0 23 H${WIDTH}`, 2.5, light(GOLD))}${line(`M0 61 H${WIDTH}`, 2.5, shade(GOLD))}${knots}`;
}

/** The round badge in the middle of the curtain; the figure of the scene change stands on it. */
export function badge(): string {
  // A petal is drawn straight above the origin and then turned about (150, 150); 12 steps of 30
  // degrees close the ring. The petals reach 116 + 28 = 144 from the centre, and the disc of
  // radius 122 covers their inner parts.
  const petals = Array.from({ length: 12 }, (_, i) =>
    place(circle(0, -116, 28, GOLD), 150, 150, 1, i * 30),
  ).join('');
  return (
    petals +
    circle(150, 150, 122, GOLD) +
    circle(150, 150, 106, '#fff4dd') +
    `<circle cx="150" cy="150" r="95" fill="none" stroke="${RED}" stroke-width="4" stroke-dasharray="1 14" stroke-linecap="round"/>` +
    `<ellipse cx="150" cy="213" rx="52" ry="7" fill="${INK}" opacity=".16"/>`
  );
}

/** The cloth that covers the screen while the scene behind it changes. */
export function pictures(): Picture[] {
  const part = (name: string, width: number, height: number, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/curtain/${name}`,
    width,
    height,
    svg,
    group: 'curtain',
  });
  return [part('cloth', WIDTH, 16, folds(16)), part('hem', WIDTH, 120, hem())];
}
