/*
 * Turns looks into figures by handing person a path, a look, the common sheet and a set of named
 * animations. Shopkeepers and sellers come from loops over their look tables, while the workers
 * are listed by hand. A cutter or washer at work is two figures, one of them in the front layer
 * with the tools, and both halves play the same source animation so that they keep the same beat.
 * The cutter's tools and chopping come from the trades of the cooking kit, the washer's from here.
 */
import type { AnimationData } from '../../src/engine/scene/skeleton/SkeletonData';
import type { Figure } from '../kit/Figure';
import { ellipse, INK, line, rect, shape } from '../kit/ink';
import { doze, trades } from './kit/cooking';
import { fear, happy, happy2 } from './kit/feelings';
import { idle, idle2, think } from './kit/gestures';
import { animation, sway, swing } from './kit/motion';
import { person, type Sheet } from './kit/person';
import { walk } from './kit/walking';
import { keeperLooks, sellerLooks, workerLooks } from './looks/keepers';

/**
 * Each figure below gets this same object, so a change to the detail or bundle reaches all of
 * them.
 */
const sheet: Sheet = { name: 'keepers', bundle: 'animations', detail: 1.8 };

/**
 * Later pieces paint over earlier ones: the water covers the tub's straight upper edge, and the
 * bubbles lie on the water. Odd bubbles sit 3 higher and are 1 smaller, so the second one has its
 * centre at -12 and a radius of 3.
 */
const tub =
  shape('M-25 -7 H25 L21 11 Q0 15 -21 11z', '#c98a52', 2.8) +
  ellipse(0, -7, 25, 6, '#8fd0d6', 2.6) +
  line('M-23 3 Q0 8 23 3', 2.6, '#8a5b3e') +
  [-14, -6, 9, 15]
    .map(
      (x, i) =>
        `<circle cx="${x}" cy="${-9 - (i % 2) * 3}" r="${4 - (i % 2)}" fill="#fff" stroke="${INK}" stroke-width="1.6"/>`,
    )
    .join('');
const rag = rect(-14, -1, 14, 10, 4, '#f6ead2', 2.2) + line('M-11 3 h8', 1.6, '#e0604a');

/** Scrubs a bowl in the tub, round and round. */
const scrub = animation(0.9, {
  slots: {
    work: 'tub',
    thing: 'rag',
    thingL: 'bowl',
    eyes: [
      [0, 'open'],
      [0.5, 'happy'],
    ],
  },
  bones: {
    body: { rotate: swing(0.9, -3, 3), scale: sway(0.9, [1.01, 0.97], [0.99, 1.01], { rounds: 2 }) },
    head: { rotate: swing(0.9, 3, -3, { lag: 0.1 }) },
    hat: { rotate: swing(0.9, -2, 2, { lag: 0.2 }) },
    armL: { rotate: swing(0.9, 20, 28), move: '0 2 2' },
    handL: { rotate: '0 -24', move: '0 0 4' },
    armR: { rotate: swing(0.9, -44, -24), move: sway(0.9, [-2, 2], [-2, 7], { lag: 0.25 }) },
    work: { scale: sway(0.9, [1, 1], [1.015, 0.98], { rounds: 2 }) },
  },
});

/** Come in, come in, the pots are hot! */
const calling = animation(0.8, {
  slots: {
    eyes: 'happy',
    mouth: [
      [0, 'wail'],
      [0.2, 'laugh'],
      [0.4, 'wail'],
      [0.6, 'laugh'],
    ],
    mark: 'note',
  },
  bones: {
    body: { rotate: swing(0.8, -4, 4), scale: sway(0.8, [1.03, 0.95], [0.98, 1.04], { rounds: 2 }) },
    head: { rotate: swing(0.8, 4, -4, { lag: 0.1 }) },
    behind: { rotate: swing(0.8, -4, 4, { lag: 0.25 }) },
    armR: { rotate: swing(0.8, 78, 100, { rounds: 4 }) },
    handR: { rotate: swing(0.8, -82, -104, { rounds: 4 }) },
    armL: { rotate: swing(0.8, -60, -96, { rounds: 2 }) },
    mark: { move: sway(0.8, [2, 0], [6, 7]), rotate: swing(0.8, -12, 12) },
  },
});

/** For the body behind the table while another layer shows the arms. */
function armless(work: AnimationData): AnimationData {
  // One key at the very start with no picture keeps an arm empty for the whole loop. Both arm
  // slots share this array.
  const hidden = [{ t: 0, name: null }];
  // The bones and the length stay as they were, but the slots are replaced, not merged: of the old
  // ones only the eyes survive, so board, chips and cleaver vanish along with the arms.
  return { ...work, slots: { eyes: work.slots?.eyes ?? [], armL: hidden, armR: hidden } };
}

/**
 * The key of a look becomes part of the figure's path, so renaming a key in the look tables
 * renames the figure, and a new entry adds one.
 */
export function figures(): Figure[] {
  // Picked by position: index 2 is the cold dishes, whose board and cleaver the cutter needs.
  // Reordering the trades would hand the cutter another trade.
  const { tools, cooking } = trades[2]!;
  // Not every trade has an animation under this key; the pastry has cooking1 and cooking2 instead.
  // With such a trade chop would be undefined, and armless would throw on reading its slots.
  const chop = cooking.cooking!;
  const { cutter, washer, scholar, gongBoy, gongGirl } = workerLooks;
  // The outer keys are slots and the inner ones picture names; tub and rag must match what scrub
  // shows in those slots.
  const scrubTools = { work: { tub }, thing: { rag } };
  return [
    ...Object.entries(keeperLooks).map(([id, look]) =>
      person(`spine/shopkeeper_${id}/shopkeeper_${id}`, look, sheet, {
        idle,
        walk: walk({ speed: 60 }),
        happy,
        sleep: doze,
        animation: happy2,
      }),
    ),
    ...Object.entries(sellerLooks).map(([id, look]) =>
      person(`spine/am_marketRole${id}/am_marketRole${id}`, look, sheet, { idle, animation: happy }),
    ),
    // The stations' workers: at work their arms lie in a layer of their own, before the table.
    person('spine/role/cutter/cutter_down', cutter, sheet, { idle: idle2, kan2: armless(chop) }),
    person('spine/role/cutter/cutter_up', cutter, sheet, { kan: chop }, { layer: 'front', tools }),
    person(
      'spine/role/washer/washer_down',
      washer,
      sheet,
      { idle: idle2, xiwan2: scrub },
      { layer: 'behind' },
    ),
    person(
      'spine/role/washer/washer_up',
      washer,
      sheet,
      { xiwan: scrub },
      { layer: 'front', tools: scrubTools },
    ),
    person('spine/role/crier1/crier1', gongBoy, sheet, { idle, animation: calling }),
    person('spine/role/crier2/crier2', gongGirl, sheet, { idle, animation: calling }),
    // Invents recipes: ponders, then has it.
    person('spine/role/scholar/scholar', scholar, sheet, { idle: think, animation: happy2, fear }),
  ];
}
