/*
 * Draws the inn, its neighbours, a tree, distant hills and a pool of light as SVG strings. Strings
 * joined later paint over earlier ones, so shadows and far things come first. Buildings and the
 * tree are drawn around their own foot, with negative y upwards, so that they can be moved into
 * position; the hills instead use the street's own x from 0 to 750.
 */
import { circle, ellipse, light, line, mix, place, rect, shade, shape } from '../kit/ink';
import { house } from './house';
import { glow, lantern } from './lantern';

/** The inn to which the street belongs, wide and lit; it stands on its origin. */
export function inn(): string {
  const sign =
    rect(-62, -25, 124, 50, 8, '#7a3b2c') +
    rect(-55, -18, 110, 36, 5, '#b93f34', 2) +
    `<path d="M-17 -4 h34 q-2 15 -11 16 h-12 q-9 -1 -11 -16z" fill="#fff4dd"/><ellipse cx="0" cy="-4" rx="17" ry="4.5" fill="#f4c04e"/>` +
    line('M-6 -12 q-3 -3 0 -6 M4 -12 q-3 -3 0 -6', 2.4, '#fff4dd') +
    [-1, 1]
      .map((x) => place(line('M-8 0 q8 -10 16 0 M-8 6 q8 -10 16 0', 2.6, '#f4c04e'), x * 38, 0))
      .join('');
  const steps = rect(-66, -9, 132, 11, 3, '#cdbba3') + rect(-54, -18, 108, 10, 3, '#dccbb2');
  return (
    ellipse(0, 0, 262, 12, 'rgba(59,36,23,.2)', 0) +
    house({
      width: 440,
      storeys: [138, 104],
      wall: '#f9e6c2',
      roof: '#b5523f',
      timber: '#8f4a34',
      bays: ['wsosw', 'wrwrw'],
      ornament: '#8f3b30',
    }) +
    steps +
    place(sign, 0, -157) +
    [-176, -88, 88, 176].map((x) => place(lantern(true), x, -124, 0.62)).join('')
  );
}

/**
 * The entries are functions, so a house is built only when its entry is called. The banners hang
 * just past half the house's width: -104 for a width of 200, 112 for 214.
 */
export const neighbours: Record<'teaHouse' | 'drapery' | 'tower', () => string> = {
  teaHouse: () =>
    house({
      width: 200,
      storeys: [112, 84],
      wall: '#f3d6aa',
      roof: '#4f8a86',
      bays: ['sow', 'wd'],
      ornament: '#35685f',
    }) + place(banner('#4f9a8b'), -104, -100),
  drapery: () =>
    house({
      width: 214,
      storeys: [116],
      wall: '#f7e3bd',
      roof: '#5a6f8f',
      bays: ['wos'],
      ornament: '#3f5272',
    }) + place(banner('#d9604f'), 112, -104),
  tower: () =>
    house({
      width: 150,
      storeys: [96, 78, 64],
      wall: '#efcfa0',
      roof: '#7d6a94',
      bays: ['ww', 'r', 'w'],
      ornament: '#5e4d74',
    }),
};

function banner(colour: string): string {
  return (
    line('M-14 -4 H14', 4) +
    shape('M-10 -2 h20 v52 l-10 -8 l-10 8z', colour, 2.6) +
    circle(0, 14, 6, '#fff4dd', 2) +
    line('M-5 28 h10', 2.6, light(colour))
  );
}

/** A blossoming tree; it stands on its origin. */
export function tree(leaf = '#f2a3a8'): string {
  // Each entry is x, y and radius. The const assertion fixes the length of the triples, so they
  // destructure to plain numbers; the blossoms below lack it and need the non-null marks.
  const crowns = [
    [-44, -112, 34],
    [46, -108, 32],
    [0, -142, 42],
    [-16, -102, 30],
    [22, -96, 28],
  ] as const;
  // The outlined circles go down before any of the fills, which then cover the strokes inside the
  // cluster and leave a line only around the whole crown.
  const outline = crowns.map(([x, y, r]) => circle(x, y, r, shade(leaf), 5)).join('');
  const fill = crowns
    .map(([x, y, r]) => circle(x, y, r, shade(leaf), 0) + circle(x - 3, y - 5, r - 5, leaf, 0))
    .join('');
  const blossoms = [
    [-58, -122],
    [-30, -96],
    [-8, -156],
    [18, -134],
    [50, -120],
    [30, -92],
    [-34, -136],
    [2, -112],
  ]
    .map(([x, y]) => circle(x!, y!, 4.2, mix(leaf, 0.55), 0))
    .join('');
  return (
    ellipse(0, 0, 40, 8, 'rgba(59,36,23,.2)', 0) +
    shape(
      'M-10 0 q6 -30 0 -62 l-20 -26 l8 -4 l18 20 l2 -34 h9 l1 32 l20 -18 l6 6 l-22 26 q-4 32 6 60 q-14 5 -28 0z',
      '#8f5b3f',
    ) +
    outline +
    fill +
    blossoms
  );
}

/** The hills behind the houses, as wide as the street. */
export function hills(): string {
  // The far range passes through 640 52, so the pagoda's foot at 58 reaches below the crest and no
  // sky shows beneath it.
  return (
    '<path d="M0 150 C70 60 130 40 200 84 S330 150 410 92 S560 10 640 52 S720 96 750 90 V260 H0z" fill="#c79aa6"/>' +
    '<path d="M0 190 C120 120 210 130 290 176 S450 190 540 140 S690 130 750 176 V260 H0z" fill="#b5808f"/>' +
    place(pagoda(), 640, 58) +
    '<path d="M96 52 q5 -5 9 0 q5 -5 9 0 M128 34 q4 -4 7 0 q4 -4 7 0 M70 28 q4 -4 7 0 q4 -4 7 0" fill="none" stroke="#8a6478" stroke-width="2.5" stroke-linecap="round"/>'
  );
}

function pagoda(): string {
  const colour = '#a9788c';
  return [0, 1, 2, 3]
    .map((i) => {
      // Each tier is 6 narrower and 15 higher. A tier's roof ends 15 above its foot, exactly where
      // the next one starts: widths 34, 28, 22, 16 at y 0, -15, -30, -45.
      const [w, y] = [34 - i * 6, -i * 15];
      return `<path d="M${-w / 2 + 4} ${y} v-9 h${w - 8} v9z M${-w / 2 - 5} ${y - 8} q9 -1 12 -7 h${w - 14} q3 6 12 7z" fill="${colour}"/>`;
    })
    .join('')
    .concat(`<path d="M-1.5 -58 h3 v-12 h-3z" fill="${colour}"/>`);
}

/** Warm light that a lantern throws on the ground. */
export const lightPool = () => `<g transform="scale(1 .4)">${glow(120, '#ffb84a', 0.6, 'pool')}</g>`;
