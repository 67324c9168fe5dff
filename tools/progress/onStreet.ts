import type { Node } from '../../src/engine/scene/Node';
import { shown } from '../../test/playGame';
import { textIn } from './sight';

/** What earns money at once: a dish that a tap finishes, and coins that lie on a counter. */
export const isEarning = ({ name, parent }: Node): boolean =>
  name === 'cookNode' ||
  (name === 'table' &&
    !!parent?.children.some(({ name, children }) => name === 'coinRoot' && children.length));

/** While a task asks for something to be raised, the copper is kept for that. */
export function isForTask(): boolean {
  const wanted = /([^ ]+(?:摊|台|池|毯|带|屏风))升到\d+级/.exec(
    textIn(shown('labelDesc') ?? shown('mainMenu')!),
  )?.[1];
  const title = shown('textTitle');
  return !wanted || !title || wanted.includes(textIn(title));
}
