import type { Figure } from '../kit/Figure';
import { boss } from './blows/boss';
import { kitchen } from './blows/kitchen';
import { effect, type Scene } from './kit/effect';

/** By the names under which the battle asks for them; most have one motion, "animation". */
const blows: Record<string, Scene> = { ...kitchen, ...boss };

export const figures = (): Figure[] =>
  Object.entries(blows).map(([name, scene]) => effect(`spine/blow/${name}`, { animation: scene }));
