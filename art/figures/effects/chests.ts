/*
 * Makes two sets of chest scenes, keyed by animation name. The idle box has three stages of
 * fullness, each with a calm loop and a short scene in which coins drop in. The treasure has four
 * ranks and one course: it rises out of the earth, lands, rattles and opens. There the closed
 * chest, its lid and the full chest are separate sprites that change places at `open`, so their
 * tracks must agree at that moment.
 */
import { type Actor, burst, glints, pop, type Scene } from '../kit/effect';
import { type Moves, shake, sway } from '../kit/motion';
import type { Sprite } from '../kit/sprites';

/** The box that fills while the player is away. */
export const idleBox = Object.fromEntries(
  (['chestSome', 'chestMore', 'chestFull'] as const).flatMap((box, i): [string, Scene][] => {
    // A fuller box breathes faster: its loop lasts 1.8, 1.5 and then 1.2 seconds. The glints get
    // the same time, so that they fit the loop.
    const calm = 1.8 - i * 0.3;
    // Each stage gives two entries, which `flatMap` lays into one list. In the second, the coins
    // land at 0.3, 0.36 and 0.42 seconds, around the moment when the box is squashed most, at
    // 0.36.
    return [
      [
        `reward${i + 1}`,
        {
          time: calm,
          actors: [
            { sprite: box, moves: { scale: sway(calm, [1, 1], [1.02 + i * 0.015, 0.98 - i * 0.015]) } },
            ...glints({ count: 2 * i + 3, width: 84, y: 24, time: calm, size: 0.6 }),
          ],
        },
      ],
      [
        `rewardAdd${i + 1}`,
        {
          time: 0.7,
          actors: [
            { sprite: box, moves: { scale: '0 1 1, 0.28 1 1, 0.36 1.14 0.84, 0.48 0.95 1.07, 0.7 1 1' } },
            ...[-12, 8, 0].map(
              (x, k): Actor => ({
                sprite: 'coin',
                until: 0.3 + k * 0.06,
                moves: {
                  move: [
                    [0, x * 3, 120 + k * 26, 'in'],
                    [0.3 + k * 0.06, x, 18],
                  ],
                },
              }),
            ),
            ...burst('spark', { count: 5, reach: 60, from: 0.32, time: 0.36, y: 18, spread: 180 }),
          ],
        },
      ],
    ];
  }),
);

/** Dug out of the earth, rattling, open: the light tells the find's rank. */
export const treasure = Object.fromEntries(
  [1, 2, 3, 4].map((rank): [string, Scene] => {
    // Rank 1 opens at 1.1 seconds and rank 4 at 1.4, so a better find rattles longer. The scene
    // goes on for one second after that.
    const open = 1 + rank * 0.1;
    const time = open + 1;
    // The path out of the earth: up from -70 to 26, then down to rest at 0.55 seconds. The closed
    // lid uses the same keys raised by 47, so it stays on the chest all the way.
    const y: [number, number, number, ('in' | 'out')?][] = [
      [0, 0, -70, 'out'],
      [0.35, 0, 26, 'in'],
      [0.55, 0, 0],
    ];
    // The shaking is reckoned from zero for a span of `open - 0.6` and then moved 0.6 later, so
    // that it begins once the chest has landed. Its first key is dropped, because the two written
    // above it already hold the chest still until 0.6. The empty and the full chest share these
    // moves, so nothing jumps when one takes over from the other.
    const box: Moves = {
      move: y,
      rotate: [
        [0, 0],
        [0.6, 0],
        ...shake(open - 0.6, 1.5 + rank / 2)
          .slice(1)
          .map(([t, v]): [number, number] => [t + 0.6, v]),
      ],
      scale: [
        [0, 1.5, 1.5],
        [open - 0.05, 1.6, 1.35],
        [open + 0.08, 1.45, 1.62],
        [open + 0.25, 1.5, 1.5],
      ],
    };
    // The picture names are put together from the rank and cast to `Sprite`, so the type checker
    // won't notice if one of them doesn't exist.
    return [
      `rank${rank}`,
      {
        time,
        actors: [
          pop(`shine${rank}` as Sprite, {
            from: open,
            until: time,
            size: 1.3 + rank * 0.25,
            y: 26,
            spin: 60,
          }),
          // The open lid stands behind what lies in the chest.
          {
            sprite: 'chestLid',
            from: open,
            moves: {
              move: [
                [open, 0, 47, 'out'],
                [open + 0.14, 0, 66],
              ],
              scale: [
                [open, 1.5, 1.5, 'out'],
                [open + 0.14, 1.55, 1.25],
              ],
            },
          },
          { sprite: 'chestBox', until: open, moves: box },
          { sprite: 'chestFull', from: open, moves: box },
          {
            sprite: 'chestLid',
            until: open,
            moves: { move: y.map(([t, x, up, ease]) => [t, x, up + 47, ease]), scale: '0 1.5 1.5' },
          },
          { sprite: 'earth', moves: { move: '0 0 -44', scale: '0 1.3 1, 0.2 1.6 1.25, 0.5 1.5 1' } },
          ...burst('puff', { count: 6, reach: 110, time: 0.6, y: -34, spread: 180, size: 0.8 }),
          ...burst('coin', {
            count: 4 + rank,
            reach: 120 + rank * 12,
            from: open,
            time: 0.9,
            y: 30,
            turn: 25,
            spread: 130,
            lift: -10,
          }),
          ...burst('star', {
            count: rank * 3,
            reach: 130 + rank * 18,
            from: open + 0.05,
            time: 0.9,
            y: 30,
            turn: 10,
            spread: 160,
            size: 1.2,
          }),
        ],
      },
    ];
  }),
);
