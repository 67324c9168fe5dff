import type { Figure } from '../kit/Figure';
import { type Actor, burst, effect, pop, type Scene } from './kit/effect';
import { type Moves, sway, swing, type Turn } from './kit/motion';
import type { Sprite } from './kit/sprites';

/** Feelings after a dish, above the guest's head. */
const reaction = (face: Sprite, ...around: Actor[]): Scene => ({
  time: 1.2,
  actors: [
    ...around,
    {
      sprite: face,
      moves: {
        scale: sway(1.2, [1, 1], [1.12, 0.94], { rounds: 2 }),
        move: sway(1.2, [0, 0], [0, 7], { rounds: 2, lag: 0.1 }),
      },
    },
  ],
});

const levelUp: Scene = {
  time: 1.1,
  actors: [
    pop('glow', { until: 0.9, size: 1.5 }),
    pop('rays', { until: 1, size: 1.6, spin: 90 }),
    {
      sprite: 'arrow',
      until: 0.95,
      moves: {
        move: '0 0 -50 out, 0.5 0 20, 0.95 0 70',
        scale: '0 0.3 0.3, 0.2 1.4 1.4, 0.7 1.2 1.2, 0.95 0 0',
      },
    },
    ...burst('star', { count: 9, reach: 130, from: 0.12, time: 0.85, size: 1.1, turn: 20 }),
    ...burst('spark', { count: 8, reach: 95, from: 0.3, time: 0.7 }),
  ],
};

/** The stall jumps in a cloud of dust and stars. */
const stallUp: Scene = {
  time: 1,
  actors: [
    { sprite: 'glow', until: 0.9, moves: { move: '0 0 30', scale: '0 0.5 0.3 out, 0.3 2 1.5, 0.9 0 0' } },
    ...burst('puff', { count: 8, reach: 150, time: 0.8, size: 0.95, y: -40, spread: 180, lift: -6 }),
    ...burst('star', {
      count: 9,
      reach: 165,
      from: 0.1,
      time: 0.85,
      size: 1.2,
      y: -10,
      turn: 15,
      spread: 150,
    }),
    ...burst('coin', {
      count: 5,
      reach: 120,
      from: 0.2,
      time: 0.75,
      y: 10,
      turn: 40,
      spread: 100,
      lift: -20,
    }),
  ],
};

const unlock: Scene = {
  time: 1.2,
  actors: [
    { sprite: 'glow', from: 0.42, until: 1.1, moves: { scale: '0.42 0.3 0.3 out, 0.6 1.9 1.9, 1.1 0 0' } },
    { sprite: 'ring', from: 0.45, until: 0.85, moves: { scale: '0.45 0.2 0.2 out, 0.85 1.7 1.7' } },
    {
      sprite: 'padlock',
      until: 0.5,
      moves: {
        scale: '0 1 1, 0.3 1.15 1.15 in, 0.42 1.5 1.5, 0.5 0 0',
        rotate: '0 0, 0.07 13, 0.14 -13, 0.21 13, 0.28 -13, 0.35 9, 0.42 0',
      },
    },
    ...burst('puff', { count: 7, reach: 110, from: 0.42, time: 0.65 }),
    ...burst('star', { count: 8, reach: 140, from: 0.45, time: 0.75, size: 1.2, turn: 25 }),
  ],
};

/** Things vanish in a puff of stars. */
const clear: Scene = {
  time: 0.6,
  actors: [
    pop('flash', { until: 0.28, size: 0.9 }),
    ...burst('star', { count: 8, reach: 90, time: 0.55 }),
    ...burst('spark', { count: 6, reach: 60, from: 0.08, time: 0.45, turn: 20 }),
  ],
};

const success: Scene = {
  time: 1.6,
  actors: [
    {
      sprite: 'rays',
      moves: { scale: '0 0.2 0.2 out, 0.3 2.1 2.1, 1.3 2 2 in, 1.6 0 0', rotate: '0 0 linear, 1.6 110' },
    },
    pop('glow', { until: 1.6, size: 1.7 }),
    ...burst('star', { count: 10, reach: 170, from: 0.15, time: 1, size: 1.2 }),
    ...burst('petal', {
      count: 10,
      reach: 150,
      from: 0.3,
      time: 1.2,
      size: 1.2,
      turn: 30,
      spread: 120,
      lift: -60,
    }),
  ],
};

/** Petals on the wind, for tender moments. */
const petals: Scene = {
  time: 4,
  actors: Array.from({ length: 9 }, (_, i): Actor => {
    // Each falls once a round, one after the other; it is out of sight where its round starts anew.
    const start = (i * 4) / 9;
    const x = ((i * 137) % 520) - 200;
    const part = 1 - start / 4;
    const cut = [x - 150 * part, 260 - 560 * part] as const;
    return {
      sprite: 'petal',
      moves: {
        move:
          i === 0
            ? [
                [0, x, 260, 'linear'],
                [4, x - 150, -300],
              ]
            : [
                [0, cut[0], cut[1], 'linear'],
                [start - 0.001, x - 150, -300, 'step'],
                [start, x, 260, 'linear'],
                [4, cut[0], cut[1]],
              ],
        rotate: swing(4, -60, 80, { rounds: 2, lag: i / 9 }),
        scale: sway(4, [1.2, 1.2], [0.5, 1.2], { rounds: 5, lag: i / 7 }),
      },
    };
  }),
};

const hit = (...actors: Actor[]): Scene => ({ time: 0.5, actors });

/** What a blow looks like, by the hero who strikes it. */
const hits: Record<string, Scene> = {
  hit: hit(
    pop('slash', { until: 0.3 }),
    pop('flash', { from: 0.05, until: 0.32, size: 0.6 }),
    ...burst('spark', { count: 6, reach: 60, from: 0.08, time: 0.4 }),
  ),
  hitBurst: hit(
    pop('redFlash', { until: 0.4, size: 1.3, spin: 20 }),
    ...burst('puff', { count: 6, reach: 70, time: 0.48, size: 0.7 }),
    ...burst('flame', { count: 4, reach: 60, time: 0.4, size: 0.5, turn: 45 }),
  ),
  hitPush: hit(
    {
      sprite: 'ring',
      until: 0.4,
      moves: { scale: '0 0.1 0.2 out, 0.4 0.6 1.1', move: '0 -20 0 out, 0.4 46 0' },
    },
    ...burst('puff', { count: 5, reach: 80, time: 0.48, size: 0.6, turn: -35, spread: 70 }),
  ),
  hit4: hit(
    pop('redSlash', { until: 0.3, spin: 25 }),
    pop('slash', { from: 0.1, until: 0.42, spin: -60 }),
    ...burst('petal', { count: 6, reach: 62, time: 0.48 }),
  ),
  hit5: hit(
    pop('talisman', { until: 0.42, size: 0.7, spin: 12 }),
    pop('flash', { from: 0.12, until: 0.4, size: 0.7 }),
    ...burst('star', { count: 5, reach: 60, from: 0.1, time: 0.38, size: 0.7 }),
  ),
  hit6: hit(
    { sprite: 'ring', until: 0.42, moves: { scale: '0 0.1 0.1 out, 0.42 0.9 0.9' } },
    ...burst('note', { count: 4, reach: 62, time: 0.48, size: 0.55, turn: 45 }),
  ),
  hit7: hit(
    pop('blueSlash', { until: 0.28 }),
    pop('blueSlash', { from: 0.1, until: 0.42, spin: 90 }),
    ...burst('ice', { count: 5, reach: 60, from: 0.06, time: 0.42, size: 0.35 }),
  ),
  hit8: hit(
    pop('bubble', { until: 0.3, size: 0.9 }),
    ...burst('drop', { count: 7, reach: 64, from: 0.05, time: 0.44, turn: 15 }),
    ...burst('leaf', { count: 3, reach: 46, from: 0.08, time: 0.4, size: 0.7 }),
  ),
  hit9: hit(
    pop('foxFire', { until: 0.4, size: 0.9 }),
    ...burst('smoke', { count: 6, reach: 58, time: 0.48, size: 0.55 }),
  ),
  hit10: hit(
    { sprite: 'ring', until: 0.4, moves: { scale: '0 0.1 0.05 out, 0.4 0.9 0.45' } },
    ...burst('drop', { count: 8, reach: 66, time: 0.46 }),
    ...burst('bubble', { count: 4, reach: 44, from: 0.06, time: 0.42, size: 0.4, turn: 45 }),
  ),
};

const slowed: Scene = {
  time: 1.2,
  actors: [-24, 0, 24].map((x, i) => ({
    sprite: 'ice',
    moves: {
      move: [[0, x, i % 2 ? 5 : 0]],
      scale: sway(1.2, [0.36, 0.36], [0.46, 0.44], { rounds: 2, lag: i / 3 }),
      rotate: [[0, x * -0.6]],
    },
  })),
};

/** The equipment pot: simmers, or rattles and lets out what it has; rarer things make more of it. */
const still = (sprite: Sprite, y: number): Actor => ({ sprite, moves: { move: [[0, 0, y]] } });
const pot: Record<string, Scene> = {
  idle: {
    time: 1.6,
    actors: [
      {
        sprite: 'puff',
        until: 1.45,
        moves: { move: '0 16 30 out, 1.45 28 78', scale: '0 0.1 0.1, 0.7 0.4 0.4, 1.45 0 0' },
      },
      still('potBody', 0),
      {
        sprite: 'lid',
        moves: {
          move: '0 0 22, 0.5 0 22, 0.6 2 27, 0.7 0 22, 0.8 -2 26, 0.9 0 22, 1.6 0 22',
          rotate: '0 0, 0.5 0, 0.6 4, 0.7 0, 0.8 -4, 0.9 0, 1.6 0',
        },
      },
    ],
  },
  end: {
    time: 1,
    actors: [
      { sprite: 'glow', moves: { move: '0 0 24', scale: sway(1, [0.55, 0.4], [0.65, 0.48]) } },
      still('potBody', 0),
    ],
  },
  ...Object.fromEntries([1, 2, 3, 4, 5].map((rank) => [`open${rank}`, opening(rank)])),
};

function opening(rank: number): Scene {
  const jump = 0.5 + rank * 0.06;
  const time = jump + 0.8;
  return {
    time,
    actors: [
      pop(`shine${rank}` as Sprite, { from: jump, until: time, size: 0.9 + rank * 0.16, y: 40, spin: 40 }),
      {
        sprite: 'potBody',
        moves: {
          rotate: shake(jump, 3 + rank),
          scale: [
            [0, 1, 1],
            [jump - 0.08, 1.1, 0.86, 'in'],
            [jump + 0.05, 0.94, 1.1],
            [jump + 0.25, 1, 1],
          ],
        },
      },
      {
        sprite: 'lid',
        until: time - 0.1,
        moves: {
          move: [
            [0, 0, 22],
            [jump - 0.08, 0, 18, 'out'],
            [jump + 0.3, 34, 110, 'in'],
            [time - 0.1, 80, -20],
          ],
          rotate: [
            [0, 0],
            [jump, 0, 'linear'],
            [time - 0.1, -300],
          ],
          scale: [
            [0, 1, 1],
            [time - 0.25, 1, 1],
            [time - 0.1, 0, 0],
          ],
        },
      },
      ...burst('spark', {
        count: 4 + rank,
        reach: 70 + rank * 10,
        from: jump,
        time: 0.7,
        y: 30,
        turn: 20,
        spread: 140,
      }),
      ...(rank > 2
        ? burst('star', {
            count: rank * 2,
            reach: 80 + rank * 12,
            from: jump + 0.05,
            time: 0.7,
            y: 30,
            turn: 10,
            spread: 160,
          })
        : []),
    ],
  };
}

function shake(until: number, strength: number): Turn[] {
  const turns = Array.from(
    { length: Math.floor(until / 0.08) },
    (_, i): Turn => [i * 0.08, i % 2 ? strength : i && -strength],
  );
  return [...turns, [until, 0]];
}

/** The box that fills while the player is away. */
const idleBox = Object.fromEntries(
  (['chestSome', 'chestMore', 'chestFull'] as const).flatMap((box, i): [string, Scene][] => {
    const calm = 1.8 - i * 0.3;
    const sparks = [
      ...burst('spark', {
        count: i + 2,
        reach: 44,
        time: calm * 0.7,
        y: 20,
        turn: 30,
        spread: 120,
        size: 0.8,
      }),
    ];
    return [
      [
        `reward${i + 1}`,
        {
          time: calm,
          actors: [
            { sprite: box, moves: { scale: sway(calm, [1, 1], [1.02 + i * 0.015, 0.98 - i * 0.015]) } },
            ...sparks,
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
const treasure = Object.fromEntries(
  [1, 2, 3, 4].map((rank): [string, Scene] => {
    const open = 1 + rank * 0.1;
    const time = open + 1;
    const y: [number, number, number, ('in' | 'out')?][] = [
      [0, 0, -70, 'out'],
      [0.35, 0, 26, 'in'],
      [0.55, 0, 0],
    ];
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

/** The kitchen's door: light falls out when a new cook's look comes. */
const wing = (sprite: 'doorLeft' | 'doorRight', open?: number): Actor => {
  const x = sprite === 'doorLeft' ? -60 : 60;
  if (!open) return { sprite, moves: { move: [[0, 0, 0]] } };
  return {
    sprite,
    moves: {
      move: [
        [0, 0, 0],
        [open, 0, 0, 'out'],
        [open + 0.3, x, 0],
      ],
      scale: [
        [0, 1, 1],
        [open, 1, 1, 'out'],
        [open + 0.3, 0.14, 1.04],
      ],
      rotate: [[0, 0]],
    },
  };
};
/** Something behind the door can't wait to come out. */
const glint = (x: number, y: number, from: number): Actor => ({
  sprite: 'spark',
  from,
  until: from + 1.3,
  moves: {
    move: `${from} ${x} ${y} out, ${from + 1.3} ${x * 1.15} ${y + 34}`,
    scale: `${from} 0 0, ${from + 0.5} 0.7 0.7, ${from + 1.3} 0 0`,
  },
});
const chefDoor: Record<string, Scene> = {
  idle: {
    time: 2.4,
    actors: [
      { sprite: 'glow', moves: { scale: sway(2.4, [1.35, 1.5], [1.5, 1.65]) } },
      still('doorFrame', 0),
      wing('doorLeft'),
      wing('doorRight'),
      glint(-84, 30, 0),
      glint(86, -20, 0.5),
      glint(78, 66, 1),
    ],
  },
  ...Object.fromEntries(
    [1, 2, 3, 4].map((rank): [string, Scene] => {
      const open = 0.55 + rank * 0.12;
      const time = open + 1.1;
      return [
        `reward${rank}`,
        {
          time,
          actors: [
            pop(`shine${rank}` as Sprite, { from: open, until: time, size: 1.7 + rank * 0.2, spin: 50 }),
            { sprite: 'doorFrame', moves: { rotate: shake(open, 0.6 + rank * 0.4) } },
            wing('doorLeft', open),
            wing('doorRight', open),
            pop(`shine${rank}` as Sprite, { from: open + 0.1, until: time, size: 0.9, spin: -50 }),
            ...burst('puff', { count: 6, reach: 130, from: open, time: 0.8, y: -50, spread: 180, size: 0.9 }),
            ...burst('star', {
              count: 3 + rank * 3,
              reach: 140 + rank * 15,
              from: open + 0.05,
              time: 0.95,
              size: 1.2,
            }),
          ],
        },
      ];
    }),
  ),
};

const effects: Record<string, Record<string, Scene>> = {
  'spine/effect/reaction/reaction': {
    good: reaction(
      'happyFace',
      ...burst('heart', { count: 3, reach: 40, time: 1, turn: 45, spread: 90, size: 0.6 }),
    ),
    common: reaction('plainFace'),
    bad: reaction('sadFace'),
  },
  'spine/am_stallUp/am_stallUp': { am_stallUp: stallUp },
  'spine/am_guest2Effect/am_guest2Effect': { animation: petals },
  'spine/am_chefDoor/am_chefDoor': chefDoor,
  'spine/effect/unlock/unlock': { animation: unlock },
  'spine/effect/levelUp/levelUp': { animation: levelUp },
  'spine/effect/clear/clear': { animation: clear },
  'spine/effect/success/success': { animation: success },
  'spine/effect/slowed/slowed': { animation: slowed },
  'spine/effect/pot/pot': pot,
  'spine/effect/idleBox/idleBox': idleBox,
  'spine/effect/treasure/treasure': treasure,
  ...Object.fromEntries(
    Object.entries(hits).map(([name, scene]) => [`spine/effect/${name}/${name}`, { animation: scene }]),
  ),
};

export const figures = (): Figure[] => Object.entries(effects).map(([path, scenes]) => effect(path, scenes));
