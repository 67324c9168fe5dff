/*
 * Makes a figure for each guest look, and two special guests with smaller sets of motions. Three
 * walks are built first and shared among the guests; `guestMotions` names everything an ordinary
 * guest can do, and `stiffMotions` copies it with the walks replaced by hops. The mark above the
 * merry walker swings for 4 * 11 / 60, about 0.73 seconds, reckoned from that walk's own stride
 * and speed, so the stride must be changed in both places.
 */
import type { AnimationData } from '../../src/engine/scene/skeleton/SkeletonData';
import type { Figure } from '../kit/Figure';
import { eat, eat2, greedy } from './kit/eating';
import {
  anger,
  bad,
  cold,
  cry,
  dizziness,
  down,
  expectation,
  fear,
  happy,
  happy2,
  shock,
} from './kit/feelings';
import { begging, fret, gift, idle, idle2, offering, probe, read, think } from './kit/gestures';
import { attack, die, lurch, shuffle } from './kit/haunting';
import { swing } from './kit/motion';
import { person, type Sheet } from './kit/person';
import { hop, walk } from './kit/walking';
import { beggarLook, goldBoyLook, guestLooks } from './looks/guests';

const sheet: Sheet = { name: 'guests', bundle: 'animations', detail: 2 };

/** Points a second at which guests walk the street. */
const SPEED = 60;
/**
 * It takes the same `SPEED` as the other two walks, so a change of mood doesn't change the pace.
 */
const stroll = walk({ speed: SPEED });
/** With a song on the lips. */
const merry = walk({
  speed: SPEED,
  stride: 11,
  bounce: 5,
  arms: 26,
  slots: { eyes: 'happy', mouth: 'laugh', mark: 'note' },
  bones: { mark: { rotate: swing((4 * 11) / SPEED, -12, 12), move: '0 0 2' } },
});
const sulk = walk({
  speed: SPEED,
  stride: 9,
  bounce: 1.5,
  arms: 6,
  lean: 6,
  slots: { eyes: 'sad', mouth: 'frown', mark: 'rage' },
});

/**
 * The keys are the animations' names in the finished figure, so renaming one changes what a player
 * of the figure has to ask for.
 */
const guestMotions: Record<string, AnimationData> = {
  walk: stroll,
  walk1: merry,
  idle,
  idle2,
  eat,
  eat2,
  greedy,
  happy,
  happy2,
  down,
  down2: sulk,
  think,
  shock,
  gift,
  bad,
  read,
  probe,
  cold,
  fret,
  monster_walk1: shuffle,
  monster_walk2: lurch,
  attack,
  die,
  dizziness,
};

/** Stiff legs only hop. */
const stiffMotions = {
  ...guestMotions,
  walk: hop(SPEED),
  walk1: hop(SPEED, { eyes: 'happy', mouth: 'laugh', mark: 'note' }),
  down2: hop(SPEED, { eyes: 'sad', mouth: 'frown', mark: 'rage' }),
  monster_walk1: hop(40),
  monster_walk2: hop(40),
};

export function figures(): Figure[] {
  return [
    ...Object.entries(guestLooks).map(([id, look]) => {
      // `Object.entries` gives keys as strings, hence the comparison with '9' in quotes; a number
      // would never match.
      const motions = id === '9' ? stiffMotions : guestMotions;
      // Jin Yu also speaks in the lessons.
      const more: Record<string, AnimationData> = id === '3' ? { fear, anger, expectation, cry } : {};
      // The extra feelings go into a new object, so the shared motions stay as they are for the
      // other guests.
      return person(`spine/guest/${id}/guest_${id}`, look, sheet, { ...motions, ...more }, { hungry: true });
    }),
    person('spine/specialGuest/am_adNpc1/am_adNpc1', goldBoyLook, sheet, {
      walk: merry,
      idle,
      happy,
      sa: offering,
    }),
    person(
      'spine/specialGuest/am_adNpc2/am_adNpc2',
      beggarLook,
      sheet,
      { walk: stroll, idle, eat, eat2, happy, down, down2: sulk, fret: begging },
      { hungry: true },
    ),
  ];
}
