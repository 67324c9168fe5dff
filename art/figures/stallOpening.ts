/*
 * Builds a 1.2 second animation in which a tarp squashes, stretches and flies off while dust and
 * sparks burst outwards. The `pieces` list feeds the bones, slots and skins alike, so a new entry
 * in `dust` or `sparks` gets all three and its motion as well. Nine flying pieces share two
 * pictures.
 */
import type { SkeletonData } from '../../src/engine/scene/skeleton/SkeletonData';
import type { Figure } from '../kit/Figure';
import { circle } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { coveredStall } from '../street/furniture';
import { animation, type Moves } from './kit/motion';

const group = 'figure/opening';

const drawn = (name: string, width: number, height: number, svg: string): Picture => ({
  bundle: 'maps',
  path: `${group}/${name}`,
  width,
  height,
  svg,
  group,
});

/**
 * Star and puff use coordinates counted from the picture's corner, because `drawn` passes the
 * drawing on without moving it to the middle.
 */
const star = '<path d="M20 2 L25 15 L38 20 L25 25 L20 38 L15 25 L2 20 L15 15z" fill="#ffe9a8"/>';
const puff =
  circle(28, 40, 20, '#fff8e8', 0) + circle(52, 34, 24, '#fff8e8', 0) + circle(42, 54, 20, '#f3e2c2', 0);

/** Where the dust goes and where it sparkles, from the stall's middle. */
const dust = [
  [-92, -24],
  [92, -24],
  [-58, 26],
  [62, 30],
  [0, -40],
];
const sparks = [
  [-80, 70],
  [84, 62],
  [-20, 104],
  [44, 96],
];

/**
 * Keys start with their time. With `from` 0.16 and `size` 1, a piece is full size at 0.41, arrives
 * at 0.66 and has shrunk to nothing at 0.76. `from` must be above 0 to stay apart from the first
 * key.
 */
const flying = (from: number, [x, y]: number[], size: number): Moves => ({
  move: [
    [0, 0, 0],
    [from, 0, 0, 'out'],
    [from + 0.5, x, y],
  ],
  scale: [
    [0, 0, 0],
    [from, 0.2, 0.2, 'out'],
    [from + 0.25, size, size],
    [from + 0.6, 0, 0],
  ],
});

/** The cover is whisked off a stall that has just been bought. */
export function figures(): Figure[] {
  // Pairs of bone name and picture name, such as `dust0` with `puff`.
  const pieces = [
    ...dust.map((_, i) => [`dust${i}`, 'puff']),
    ...sparks.map((_, i) => [`spark${i}`, 'star']),
  ];
  const data: SkeletonData = {
    bones: [
      { name: 'root' },
      { name: 'tarp', parent: 'root', y: -57 },
      ...pieces.map(([name]) => ({ name, parent: 'root' })),
    ],
    slots: [['tarp', 'tarp'], ...pieces].map(([name, attachment]) => ({ name, bone: name, attachment })),
    skins: {
      default: Object.fromEntries(
        [['tarp', 'tarp'], ...pieces].map(([name, picture]) => [
          name,
          { [picture]: { picture: `${group}/${picture}` } },
        ]),
      ),
    },
    animations: {
      animation: animation(1.2, {
        bones: {
          tarp: {
            scale: '0 1 1, 0.15 1.12 0.8 in, 0.3 0.9 1.25 out, 0.65 0.3 0.5, 0.7 0 0',
            move: '0 0 0, 0.15 0 -6 in, 0.65 60 190',
            rotate: '0 0, 0.15 0 in, 0.65 -70',
          },
          ...Object.fromEntries(dust.map((place, i) => [`dust${i}`, flying(0.16 + i * 0.02, place, 1)])),
          ...Object.fromEntries(sparks.map((place, i) => [`spark${i}`, flying(0.4 + i * 0.07, place, 1.2)])),
        },
      }),
    },
  };
  // The stall's origin lands at 125, 122: centred across and 57 below the middle of the 130 high
  // picture.
  const pictures = [
    drawn('tarp', 250, 130, `<g transform="translate(125 122)">${coveredStall()}</g>`),
    drawn('puff', 84, 80, puff),
    drawn('star', 40, 40, star),
  ];
  return [{ path: 'spine/street/opening', data, pictures }];
}
