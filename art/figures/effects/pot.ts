/*
 * Gives the pot its idle simmer, a resting state without a lid, and five openings by rank.
 * `opening` derives its whole timing from the moment the lid jumps: the pot rattles and crouches
 * before it, then the lid flies off and the light, the sparks and, from rank 3 on, the stars come
 * out.
 */
import { burst, pop, type Scene, still } from '../kit/effect';
import { shake, sway } from '../kit/motion';
import type { Sprite } from '../kit/sprites';

/** The equipment pot: simmers, or rattles and lets out what it has; rarer things make more of it. */
export const pot: Record<string, Scene> = {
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

/**
 * Called while `pot` is being built further up, which works because function declarations are
 * hoisted; as a `const` arrow it would throw on loading.
 */
function opening(rank: number): Scene {
  // Rank 1 jumps at 0.56 seconds and ends at 1.36; rank 5 jumps at 0.8 and ends at 1.6.
  const jump = 0.5 + rank * 0.06;
  const time = jump + 0.8;
  // The `lift` event marks the jump. The lid has shrunk to nothing by `time - 0.1`, when it is
  // also taken away, so it doesn't blink out in mid-air.
  return {
    time,
    events: [[jump, 'lift']],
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
            [jump + 0.25, 44, 60, 'in'],
            [time - 0.1, 88, -20],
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
        count: 4,
        reach: 62,
        from: jump,
        time: 0.6,
        y: 30,
        turn: 20,
        spread: 140,
        size: 0.7,
      }),
      ...(rank > 2
        ? burst('star', {
            count: rank + 2,
            reach: 84 + rank * 10,
            from: jump + 0.05,
            time: 0.7,
            size: 0.8,
            y: 30,
            turn: 10,
            spread: 160,
          })
        : []),
    ],
  };
}
