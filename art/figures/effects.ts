/*
 * Describes short effects as scenes, lists of sprites with timed moves, and turns them into
 * figures. Scenes are plain data built when the module loads; `effects` files them under a
 * figure's path and then an animation's name, and `figures` hands each path with its scenes to
 * `effect`. `starUp` reuses the actors and the length of `stallUp`, so a change to that one alters
 * both. Within a track, keys are written in order of time, and moves that end at scale 0 let a
 * sprite vanish without a cut.
 */
import type { Figure } from '../kit/Figure';
import { chefDoor } from './effects/chefDoor';
import { idleBox, treasure } from './effects/chests';
import { hits, slowed } from './effects/hits';
import { pot } from './effects/pot';
import { type Actor, burst, effect, pop, type Scene } from './kit/effect';
import { sway, swing } from './kit/motion';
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

/**
 * The arrow climbs from -50 to 70 and shrinks to nothing at 0.95 seconds, a little before the
 * scene ends at 1.1. Sparks start later than the stars, at 0.3 against 0.12, so the burst comes in
 * two waves.
 */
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

/** Hides the counter for the moment in which it changes. */
const starUp: Scene = {
  time: stallUp.time,
  actors: [
    ...Array.from({ length: 10 }, (_, i): Actor => {
      // Ten puffs stand 20 apart, from -90 to 90, in two staggered rows: even ones at -62, odd
      // ones at -12.
      const x = -90 + 20 * i;
      const y = i % 2 ? -12 : -62;
      // Multiplying by 3 before taking the remainder scatters the ends, so neighbours don't fade
      // in sequence: the first five puffs end at 0.5, 0.68, 0.56, 0.74 and 0.62. The latest, 0.74,
      // still lies within the scene's one second.
      const until = 0.5 + 0.06 * ((i * 3) % 5);
      // From 0.15 to 0.28 seconds all ten stand still at full size. That is the span in which the
      // cloud covers most, before the puffs drift outwards, rise by 30 and shrink.
      return {
        sprite: 'puff',
        until,
        moves: {
          move: `0 ${x / 2} ${y} out, 0.15 ${x} ${y}, 0.28 ${x} ${y}, ${until} ${x * 1.4} ${y + 30}`,
          scale: `0 0.2 0.2 out, 0.15 1.25 1.25, 0.28 1.25 1.25, ${until} 0 0`,
          rotate: `0 0, ${until} ${i % 2 ? 90 : -90}`,
        },
      };
    }),
    ...stallUp.actors,
  ],
};

/**
 * The padlock rattles, then swells until 0.42 seconds, when the glow and the puffs begin. They
 * cover its collapse to nothing at 0.5.
 */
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

/**
 * The rays turn at an even pace through 110 degrees and reach scale 0 exactly at 1.6, the scene's
 * end, so they don't break off while still visible.
 */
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
    // Spreads the petals without chance, so the scene is the same at every build: the first five
    // start at -200, -63, 74, 211 and -172.
    const x = ((i * 137) % 520) - 200;
    const part = 1 - start / 4;
    // Where the petal is when the loop wraps. A full fall takes 4 seconds and goes 150 left and
    // 560 down. For `i` = 3, `start` is 1.33 and `part` 0.67, so from x 211 it has come to about
    // (111, -113). The track begins and ends at this point, which hides the seam.
    const cut = [x - 150 * part, 260 - 560 * part] as const;
    // The step key holds the petal at the bottom for a thousandth of a second, so that it jumps
    // back to the top instead of gliding there. The first petal starts at 0 and needs no cut; the
    // general track would give it a key before time zero.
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

/**
 * The outer keys become the figures' paths and the inner ones their animations' names. The hits
 * are spread last, so a hit with the path of an earlier entry would replace it.
 */
const effects: Record<string, Record<string, Scene>> = {
  'spine/effect/reaction/reaction': {
    good: reaction(
      'happyFace',
      ...burst('heart', { count: 3, reach: 40, time: 1, turn: 45, spread: 90, size: 0.6 }),
    ),
    common: reaction('plainFace'),
    bad: reaction('sadFace'),
  },
  'spine/am_stallUp/am_stallUp': { am_stallUp: stallUp, am_starUp: starUp },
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
