/*
 * Draws the parts of the blows as SVG strings around 0, 0 and gathers them in one table of names.
 * An entry holds a size and a function, so nothing in the table is drawn until drawn is called.
 * Food, tools and the burst are borrowed from other drawings and enlarged or turned here; the rest
 * is made of paths on the spot. The size has to leave room for the whole picture: the ground rings
 * reach 112 plus half their stroke of 13, so 237 across in a size of 250.
 */
import { chilli, dumpling, scallionRing } from '../../food/pieces';
import { knife } from '../../gear/gear';
import * as effects from '../../icons/effects';
import { circle, ellipse, enlarge, line, mix, palette, place, shade, shape } from '../../kit/ink';

const { red } = palette;

/** A breaker that rolls to the right, with foam on its crest. */
export function breaker(colour: string, foam: string): string {
  // Painted from back to front, with the foam last so that it hides the upper edge of the water.
  // The inner tones are derived from the two given colours, so a caller need not match them.
  return (
    shape(
      'M-104 74 Q-92 10 -52 -26 Q-10 -72 44 -66 Q92 -60 94 -18 Q92 8 70 10 Q78 -12 58 -18 Q30 -22 36 14 Q44 56 102 74z',
      colour,
    ) +
    shape('M-84 72 Q-66 20 -30 -6 Q-2 -26 24 -26 Q4 6 28 44 Q40 64 62 72z', mix(colour, 0.22), 0) +
    shape('M-100 73 Q-60 58 -20 66 Q30 76 98 73z', shade(colour), 0) +
    line('M-44 30 Q-22 2 2 -8 M-30 52 Q-20 34 -8 24', 6, mix(colour, 0.55)) +
    shape(
      'M-40 -36 Q-44 -56 -22 -56 Q-14 -78 10 -72 Q30 -88 48 -74 Q76 -78 82 -56 Q104 -50 100 -26 Q104 0 86 4 Q72 12 66 0 Q80 -10 66 -24 Q56 -36 42 -34 Q24 -50 4 -40 Q-10 -34 -20 -28 Q-36 -22 -40 -36z',
      foam,
    ) +
    circle(8, -54, 6, mix(foam, -0.12), 0) +
    circle(48, -56, 8, mix(foam, -0.12), 0)
  );
}

/** Broken ground, seen from above at a slant. */
const crack = (colour: string) =>
  shape(
    'M-84 4 L-50 -6 L-58 -20 L-28 -14 L-10 -30 L6 -14 L40 -26 L36 -8 L82 -2 L44 8 L62 24 L22 16 L4 30 L-14 16 L-50 22 L-42 8z',
    mix(colour, -0.35),
    0,
  ) + shape('M-46 2 L-20 -6 L-4 -14 L10 -6 L42 0 L14 6 L2 16 L-12 8z', '#4a2c20', 0);

/** A ring that lies on the ground. */
export const groundRing = (colour: string, inner: string) =>
  `<ellipse rx="112" ry="54" fill="none" stroke="${colour}" stroke-width="13"/><ellipse rx="106" ry="49" fill="none" stroke="${inner}" stroke-width="4"/>`;

/**
 * The pale core ends at 9 while the flame ends at 12, so a coloured rim stays visible below it.
 */
const ember = (colour: string) =>
  shape('M0 -13 Q9 -2 0 12 Q-9 -2 0 -13z', colour, 0) + shape('M0 -5 Q4 2 0 9 Q-4 2 0 -5z', '#fff3b8', 0);

/** What the heroes' blows are made of, drawn around 0, 0. */
export const blowSprites = {
  crack: { size: 180, drawn: () => crack('#b9875a') },
  goldRing: { size: 250, drawn: () => groundRing('#f7b53a', '#fff3c4') },
  redRing: { size: 250, drawn: () => groundRing('#d9402f', '#ffb36a') },
  impact: {
    size: 220,
    // Takes the outline off the burst. The pattern only matches a stroke directly followed by a
    // width of exactly 3; if the burst were drawn with another width, the outline would stay.
    drawn: () =>
      place(effects.burst('#fff3c4', '#ffffff').replace(/stroke="[^"]+" stroke-width="3"/g, ''), 0, 0, 2.2),
  },
  streak: { size: 110, drawn: () => shape('M-52 0 Q0 -9 52 0 Q0 9 -52 0z', '#ffffff', 0) },
  ember: { size: 32, drawn: () => ember('#f2603a') },
  cleaver: {
    size: 110,
    drawn: () => place(enlarge(knife({ colour: '#e3eaf0', trim: red }), 1.1), 0, 0, 1, -36),
  },
  soupWave: { size: 230, drawn: () => breaker('#f0a23c', '#fff1cf') },
  dumpling: { size: 60, drawn: () => enlarge(dumpling(), 1.4) },
  scallion: { size: 26, drawn: () => enlarge(scallionRing(), 2.2) },
  chilli: { size: 56, drawn: () => enlarge(chilli(), 2) },
  bossGround: {
    size: 260,
    // The ring is the same ellipse drawn twice, a thin light stroke over a wide red one, which
    // gives it a glowing middle. The spikes below use its radii 78 and 31 again, so change them
    // together.
    drawn: () =>
      `<ellipse rx="92" ry="38" fill="#7d2037" opacity=".35"/>` +
      `<ellipse rx="78" ry="31" fill="none" stroke="#d8303a" stroke-width="8"/><ellipse rx="78" ry="31" fill="none" stroke="#ffb36a" stroke-width="2.5"/>` +
      Array.from({ length: 8 }, (_, i) => {
        // Steps of 45 degrees, shifted by 0.2 radians so that no spike stands exactly at the side
        // or the front. The first lands at about 76, 6.
        const angle = (i * Math.PI) / 4 + 0.2;
        // Only the place follows the ring; without a turn each spike keeps pointing up.
        return place(
          shape('M-7 0 L0 -15 L7 0 L0 6z', '#e8473a', 2.4),
          Math.cos(angle) * 78,
          Math.sin(angle) * 31,
          0.9,
        );
      }).join(''),
  },
  bossFire: {
    size: 120,
    // The inner flame has no outline and is painted second, so it reads as the hot heart of the
    // outer one.
    drawn: () =>
      shape(
        'M-20 40 Q-46 16 -26 -14 Q-20 -2 -14 -4 Q-20 -34 4 -54 Q4 -34 16 -22 Q40 2 22 40 Q0 52 -20 40z',
        '#c22f4c',
      ) + shape('M-10 38 Q-24 20 -10 2 Q-4 10 2 -16 Q20 8 12 38 Q0 46 -10 38z', '#ff8a4a', 0),
  },
  bossHorns: {
    size: 90,
    // Both horns are one path, the second half being the first with x negated; edit them as a
    // pair. The gem comes afterwards and covers the gap between their roots.
    drawn: () =>
      shape('M-6 12 Q-34 10 -38 -26 Q-22 -8 -4 -6z M6 12 Q34 10 38 -26 Q22 -8 4 -6z', '#c22f4c') +
      shape('M0 -22 L13 0 L0 18 L-13 0z', '#ffcf4e') +
      ellipse(-4, -5, 3, 5, '#fff6cf', 0),
  },
} satisfies Record<string, { size: number; drawn: () => string }>;
