/*
 * Builds the pet and the ghost from one shared sheet, each with its own look and its own set of
 * named motions. Most motions come from the shared kits; sitting and lifting are written out here.
 * `sit` swings its parts in whole rounds within 3.2 seconds, so it can repeat, while `lift` ends
 * with the arms still raised at 120 degrees and is meant to hold there.
 */
import type { Figure } from '../kit/Figure';
import { doze } from './kit/cooking';
import { anger, cry, down, expectation, fear, happy, happy2, shock } from './kit/feelings';
import { idle, idle2 } from './kit/gestures';
import { attack } from './kit/haunting';
import { animation, sway, swing } from './kit/motion';
import { person, type Sheet } from './kit/person';
import { blinks } from './kit/poses';
import { hop, walk } from './kit/walking';
import { impLook, petLook } from './looks/creatures';

const sheet: Sheet = { name: 'creatures', bundle: 'animations', detail: 1.8 };

/** Sits on its cushion, the tail going to and fro. */
const sit = animation(3.2, {
  slots: { eyes: blinks(1.1, 2.5) },
  bones: {
    body: { move: '0 0 -5', scale: sway(3.2, [1.06, 0.95], [1.075, 0.925], { rounds: 2 }) },
    legL: { move: '0 -5 0' },
    legR: { move: '0 5 0' },
    head: { rotate: swing(3.2, -3, 3) },
    behind: { rotate: swing(3.2, 1, -1, { rounds: 4 }) },
    back: { rotate: swing(3.2, -9, 9, { rounds: 2 }) },
    armL: { rotate: '0 26' },
    armR: { rotate: '0 -26' },
  },
});

/** Holds up whoever it has caught. */
const lift = animation(0.9, {
  slots: { eyes: 'happy', mouth: 'laugh' },
  bones: {
    body: {
      scale: '0 1 1, 0.25 1.1 0.85, 0.45 0.96 1.06, 0.7 1 1',
    },
    head: {
      rotate: '0 0, 0.25 5, 0.5 -4, 0.9 0',
    },
    armL: {
      rotate: '0 0, 0.25 30 in, 0.45 -128, 0.9 -120',
      move: '0 0 0, 0.45 -5 4',
    },
    armR: {
      rotate: '0 0, 0.25 -30 in, 0.45 128, 0.9 120',
      move: '0 0 0, 0.45 5 4',
    },
  },
});

/**
 * The pet is drawn at size 0.8, so its walking speed is divided by the same number: 92 / 0.8 = 115
 * in its own measure comes to 92 on screen, and 1.3 times that is about 120. Change the size and
 * the divisor together.
 */
export function figures(): Figure[] {
  return [
    person(
      'spine/role/pet/pet',
      petLook,
      sheet,
      // Runs at 120 points a second when its time scale is 1.3.
      {
        walk: walk({ speed: 92 / 0.8, stride: 11, bounce: 5, arms: 26 }),
        idle,
        idle2,
        sit,
        sleep: doze,
        happy,
        happy2,
        down,
        fear,
        shock,
        angry: anger,
        expectation,
        cry,
      },
      { size: 0.8 },
    ),
    person('spine/role/ghost/ghost', impLook, sheet, {
      monster_walk1: hop(80),
      idle,
      lift,
      attack,
      happy,
      fear,
      shock,
      anger,
      expectation,
      cry,
    }),
  ];
}
