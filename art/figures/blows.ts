/*
 * Gathers the scenes of the themed modules into one table and wraps each as a figure below
 * spine/blow.
 */
import type { Figure } from '../kit/Figure';
import { boss } from './blows/boss';
import { kitchen } from './blows/kitchen';
import { music } from './blows/music';
import { pearls } from './blows/pearls';
import { pondlife } from './blows/pondlife';
import { smoke } from './blows/smoke';
import { fallingBell, spells } from './blows/spells';
import { spice } from './blows/spice';
import { swords } from './blows/swords';
import { effect, type Scene } from './kit/effect';

/** By the names under which the battle asks for them; their one motion is "animation". */
const blows: Record<string, Scene> = {
  ...kitchen,
  ...spice,
  ...spells,
  ...music,
  ...swords,
  ...pondlife,
  ...smoke,
  ...pearls,
  ...boss,
};

/**
 * The falling bell stands apart because it brings two named motions, where the others get a single
 * one.
 */
export const figures = (): Figure[] => [
  ...Object.entries(blows).map(([name, scene]) => effect(`spine/blow/${name}`, { animation: scene })),
  effect('spine/blow/type3_5', fallingBell),
];
