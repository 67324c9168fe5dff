import type { Node } from '../../src/engine/scene/Node';
import { shown } from '../../test/playGame';
import { screenOf, starsIn, textIn } from './sight';

const beside = ({ parent }: Node, name: string): Node | undefined =>
  parent?.children.find((node) => node.name === name && node.active);

/** What earns money at once: coins on a table, which is no button without any, and work that a tap finishes. */
export const isEarning = (node: Node): boolean =>
  node.name === 'cookNode' ||
  node.name === 'table' ||
  (node.name === 'work' && !!beside(node, 'progress') && !!shown('stopTips'));

const task = (): string => textIn(shown('labelDesc') ?? shown('mainMenu')!);

/** What the task asks to be raised, if it is a part of the street. */
const wanted = (): string | undefined => /([^ ]+(?:摊|台|池|毯|带|屏风))升到\d+级/.exec(task())?.[1];

/** The copper is kept for what the task asks for. */
export function isForTask(): boolean {
  const name = wanted();
  const title = shown('textTitle');
  return !name || !title || name.includes(textIn(title));
}

/** Where the task asks for many recipes of a level, none gets hearts for more. */
export function isRecipeForTask(): boolean {
  const level = Number(/道菜谱升到(\d+)级/.exec(task())?.[1] ?? Number.POSITIVE_INFINITY);
  return starsIn(shown('startContent', shown('MenuInfoView')!)!) < level;
}

/** What a player without a better idea taps; the task leads by itself to what it wants. */
export function idleChoice(buttons: readonly Node[]): Node[] {
  const street = buttons.filter((node) => !screenOf(node));
  return wanted()
    ? street.filter(({ name }) => name && !/^(counter|ground|pingfeng|table)$/.test(name))
    : street;
}
