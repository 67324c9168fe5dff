/*
 * Defines the flash of a blow in ten variants, and the ice that marks someone slowed. The variants
 * go through `hit`, which gives them a common length, and differ only in their sprites: mostly a
 * quick shape in the middle with a burst or two around it. The keys of `hits` matter beyond this
 * table, as the figures' paths are formed from them; `slowed` stands apart because it is a longer
 * scene that can repeat.
 */
import { type Actor, burst, pop, type Scene } from '../kit/effect';
import { sway } from '../kit/motion';

/**
 * Half a second for all of them, so whatever an actor does has to be over by then. The latest
 * burst, the drops of `hit8`, starts at 0.05 and takes 0.44, which makes 0.49.
 */
const hit = (...actors: Actor[]): Scene => ({ time: 0.5, actors });

/** What a blow looks like, by the hero who strikes it. */
export const hits: Record<string, Scene> = {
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

/**
 * The outer crystals lean by 14.4 degrees in opposite directions and the middle one stands
 * upright, 5 higher. Lags of 0, 1/3 and 2/3 keep them from pulsing together, and two whole rounds
 * bring the sizes back to where they began.
 */
export const slowed: Scene = {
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
