import type { Actor } from './effect';
import { burst } from './effect';
import type { Place, Turn } from './motion';
import type { Sprite } from './sprites';

/** A life that starts anew in every round of a loop, `lag` of a round ahead. Its moments run from 0 to 1. */
export function circling(time: number, lag: number, life: Place[]): Place[] {
  const at = (moment: number): [number, number] => {
    const next = Math.max(
      1,
      life.findIndex(([t]) => t >= moment),
    );
    const [[t0, x0, y0], [t1, x1, y1]] = [life[next - 1]!, life[next]!];
    const way = (moment - t0) / (t1 - t0);
    return [x0 + (x1 - x0) * way, y0 + (y1 - y0) * way];
  };
  const end = life.length - 1;
  const start = (1 - lag) * time;
  const cut = at(lag);
  return [
    [0, ...cut, 'linear'],
    ...life
      .slice(1, end)
      .flatMap(([t, x, y]): Place[] => (t > lag ? [[(t - lag) * time, x, y, 'linear']] : [])),
    [start - 0.002, life[end]![1], life[end]![2], 'step'],
    [start, life[0]![1], life[0]![2], 'linear'],
    ...life
      .slice(1, end)
      .flatMap(([t, x, y]): Place[] => (t < lag ? [[start + t * time, x, y, 'linear']] : [])),
    [time, ...cut],
  ];
}

interface Trail {
  time: number;
  count: number;
  /** Where they come up, how far they drift, and how far apart they lie in height. */
  x?: number;
  y?: number;
  dx?: number;
  dy?: number;
  spread?: number;
  size?: number;
  turn?: number;
}

/** Pictures that come up one after the other, drift away and shrink, without end. */
export function trail(sprite: Sprite, shape: Trail): Actor[] {
  const { time, count, x = 0, y = 0, dx = -120, dy = 0, spread = 0, size = 1, turn = 0 } = shape;
  return Array.from({ length: count }, (_, i) => {
    const lag = (i + 0.5) / count;
    // Heights in an order that makes no ladder.
    const up = y + (((i * 5 + 2) % count) / Math.max(1, count - 1) - 0.5) * spread;
    return {
      sprite,
      moves: {
        move: circling(time, lag, [
          [0, x, up],
          [1, x + dx, up + dy],
        ]),
        scale: circling(time, lag, [
          [0, 0, 0],
          [0.25, size, size],
          [1, 0, 0],
        ]),
        rotate: [[0, turn]],
      },
    };
  });
}

interface Slam {
  /** When it lands, and how long it fell. */
  at: number;
  fall?: number;
  until: number;
  x?: number;
  y?: number;
  /** From where it falls. */
  height?: number;
  side?: number;
  size?: number;
  /** Degrees it has when it lands, and how many it turned on its way. */
  turn?: number;
  spin?: number;
}

/** Falls faster and faster, is pressed flat by the ground, and stands until it is gone. */
export function slam(sprite: Sprite, shape: Slam): Actor {
  const {
    at,
    fall = 0.22,
    until,
    x = 0,
    y = 0,
    height = 300,
    side = 0,
    size = 1,
    turn = 0,
    spin = 0,
  } = shape;
  const from = Math.max(0, at - fall);
  const scale: Place[] = [
    [from, size * 0.86, size * 1.14],
    [at - 0.01, size * 0.86, size * 1.2, 'out'],
    [at + 0.05, size * 1.28, size * 0.72],
    [at + 0.14, size * 0.94, size * 1.07],
    [at + 0.22, size, size],
    [Math.max(at + 0.24, until - 0.12), size, size, 'in'],
    [until, 0, 0],
  ];
  const rotate: Turn[] = [
    [from, turn - spin, 'in'],
    [at, turn],
  ];
  const move: Place[] = [
    [from, x + side, y + height, 'in'],
    [at, x, y],
  ];
  return { sprite, from, until, moves: { move, scale, rotate } };
}

interface Thud {
  at: number;
  x?: number;
  y?: number;
  size?: number;
  ring?: Sprite;
  dust?: Sprite;
}

/** What a heavy blow does to the ground: a light for an instant, a ring that runs out, and dust to both sides. */
export function thud({ at, x = 0, y = 0, size = 1, ring = 'goldRing', dust = 'puff' }: Thud): Actor[] {
  const spot: Place[] = [[0, x, y]];
  return [
    {
      sprite: 'crack',
      from: at,
      until: at + 0.6,
      moves: {
        move: spot,
        scale: [
          [at, size * 0.4, size * 0.4, 'out'],
          [at + 0.06, size, size],
          [at + 0.42, size, size, 'in'],
          [at + 0.6, 0, 0],
        ],
      },
    },
    {
      sprite: ring,
      from: at,
      until: at + 0.34,
      moves: {
        move: spot,
        scale: [
          [at, size * 0.2, size * 0.2, 'out'],
          [at + 0.3, size * 1.25, size * 1.25],
          [at + 0.34, 0, 0],
        ],
      },
    },
    ...burst(dust, {
      count: 4,
      reach: 125 * size,
      from: at,
      time: 0.5,
      size: 0.75 * size,
      x,
      y: y - 4,
      spread: 36,
      turn: -4,
    }),
    ...burst(dust, {
      count: 4,
      reach: 125 * size,
      from: at,
      time: 0.5,
      size: 0.75 * size,
      x,
      y: y - 4,
      spread: 36,
      turn: 148,
    }),
  ];
}

/** The white light of the very moment in which something hits. */
export function lightning(at: number, x = 0, y = 0, size = 1): Actor {
  return {
    sprite: 'impact',
    from: at,
    until: at + 0.12,
    moves: {
      move: [[0, x, y]],
      scale: [
        [at, size * 0.6, size * 0.6, 'out'],
        [at + 0.07, size * 1.1, size * 1.1, 'in'],
        [at + 0.12, size * 0.3, size * 0.3],
      ],
    },
  };
}

interface Surge {
  from: number;
  until: number;
  x?: number;
  y?: number;
  size?: number;
}

/** Shoots up out of the ground and sinks back; the picture's lower edge stays where it is. */
export function surge(sprite: Sprite, half: number, { from, until, x = 0, y = 0, size = 1 }: Surge): Actor {
  const steps: [number, number, number, Place[3]?][] = [
    [from, 0.5, 0.05, 'out'],
    [from + 0.1, 0.82, 1.25],
    [from + 0.18, 1.08, 0.92],
    [from + 0.26, 1, 1],
    [Math.max(from + 0.27, until - 0.14), 1.02, 1, 'in'],
    [until, 0.5, 0],
  ];
  return {
    sprite,
    from,
    until,
    moves: {
      scale: steps.map(([t, wide, high, ease]) => [t, wide * size, high * size, ease]),
      move: steps.map(([t, , high, ease]) => [t, x, y + half * size * high, ease]),
    },
  };
}

/** A ring that runs out over the ground. */
export function ripple(ring: Sprite, at: number, size = 1.2, time = 0.4): Actor {
  return {
    sprite: ring,
    from: at,
    until: at + time,
    moves: {
      scale: [
        [at, 0.15, 0.15, 'out'],
        [at + time * 0.85, size, size],
        [at + time, 0, 0],
      ],
    },
  };
}
