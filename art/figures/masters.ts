/*
 * Turns the entries of `masterLooks` into figures, passing the same sheet and shared motions to
 * `person` for all of them. An entry's key ends its figure path and also picks the fighting set:
 * zither motions with an instrument for '6', blade motions for the rest. The fighting set is
 * spread last, so it replaces a shared motion of the same name.
 */
import type { Figure } from '../kit/Figure';
import { circle, INK, line, shape } from '../kit/ink';
import { anger, cry, down, expectation, fear, happy, shock } from './kit/feelings';
import { blade, zither } from './kit/fighting';
import { fall, idle, welcome } from './kit/gestures';
import { person, type Sheet } from './kit/person';
import { walk } from './kit/walking';
import { masterLooks } from './looks/masters';

/** Heroes are shown large on their own screens. */
const sheet: Sheet = { name: 'masters', bundle: 'animations', detail: 2 };

const motions = {
  idle,
  // Runs at 120 points a second when its time scale is 1.3.
  walk: walk({ speed: 92, stride: 11, bounce: 4, arms: 28, lean: 3 }),
  angerWalk: walk({
    speed: 140,
    stride: 13,
    bounce: 5,
    arms: 40,
    lean: 9,
    slots: { eyes: 'angry', mouth: 'grit', mark: 'rage' },
  }),
  welcome,
  fall,
  happy,
  down,
  fear,
  shock,
  anger,
  angry: anger,
  expectation,
  cry,
};

/**
 * The strings rise by 3 from left to right, as the body's upper edge does between -4 and -7; the
 * first runs from y -3.5 to -6.5.
 */
const strings = [-3.5, -1.5, 0.5, 2.5].map((y) => line(`M-24 ${y} L24 ${y - 3}`, 1, '#fff4dd')).join('');
const instrument =
  shape('M-29 -4 Q-33 2 -28 7 L27 4 Q32 0 28 -7z', '#7a4c33', 2.8) +
  strings +
  [-18, -9, 0, 9, 18].map((x) => circle(x, 4.6 - x * 0.05, 1.5, '#f4c04e', 0)).join('') +
  `<path d="M-27 9 v4 M25 6 v4" stroke="${INK}" stroke-width="4" stroke-linecap="round"/>`;

export function figures(): Figure[] {
  return Object.entries(masterLooks).map(([id, look]) =>
    id === '6'
      ? person(
          `spine/am_master/am_master${id}`,
          look,
          sheet,
          { ...motions, ...zither },
          { tools: { work: { zither: instrument } } },
        )
      : person(`spine/am_master/am_master${id}`, look, sheet, { ...motions, ...blade }),
  );
}
