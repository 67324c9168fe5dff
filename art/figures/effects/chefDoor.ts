/*
 * Builds the kitchen door's scenes: one idle loop with a breathing glow and three glints, and four
 * rewards in which the wings open. `wing` serves both, since without an opening time it gives a
 * shut door. In a reward, the frame's shaking, the light, the puffs and the stars are all timed
 * from the same `open`, and a higher rank opens later with more of it.
 */
import { type Actor, burst, pop, type Scene, still } from '../kit/effect';
import { shake, sway } from '../kit/motion';
import type { Sprite } from '../kit/sprites';

const wing = (sprite: 'doorLeft' | 'doorRight', open?: number): Actor => {
  // The left wing slides to -60 and the right one to 60, away from each other.
  const x = sprite === 'doorLeft' ? -60 : 60;
  // Zero counts as no opening time too, so a door can't be made to open at once.
  if (!open) return { sprite, moves: { move: [[0, 0, 0]] } };
  // The wing narrows to 0.14 of its width while it slides, which looks like a turn on its hinge.
  // The keys at `open` repeat the resting values; without them it would start to move at time 0.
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

/** The kitchen's door: light falls out when a new cook's look comes. */
export const chefDoor: Record<string, Scene> = {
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
      // Rank 1 opens at 0.67 seconds and ends at 1.77; rank 4 opens at 1.03 and ends at 2.13. The
      // `open` event fires at the same moment as the wings move, so both must use this value.
      const open = 0.55 + rank * 0.12;
      const time = open + 1.1;
      return [
        `reward${rank}`,
        {
          time,
          events: [[open, 'open']],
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
