import { middleOf } from '../../src/engine/headless/middleOf';
import type { Node } from '../../src/engine/scene/Node';
import { tree } from '../../src/engine/scene/SceneTree';
import { Button } from '../../src/engine/scene/ui/Button';
import { Label } from '../../src/engine/scene/ui/Label';
import { Sprite } from '../../src/engine/scene/ui/Sprite';
import { shown } from '../../test/playGame';

const halfWidth = 375;

/** The node that a finger at this place would touch. */
function touchedNode(node: Node, x: number, y: number): Node | null {
  if (!node.activeInHierarchy || (node.clips && !node.contains(x, y))) return null;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const found = touchedNode(node.children[i], x, y);
    if (found) return found;
  }
  return node.isTouchable && node.contains(x, y) && !node.letsThrough?.(x, y) ? node : null;
}

export function isReachable(node: Node): boolean {
  const { x, y } = middleOf(node);
  if (Math.abs(x) > halfWidth || Math.abs(y) > tree.root.height / 2) return false;
  let touched = touchedNode(tree.root, x, y);
  while (touched && touched !== node) touched = touched.parent;
  return !!touched;
}

const isGray = (node: Node): boolean => !!node.getComponent(Sprite)?.grayscale;

/** All buttons that a finger reaches and that look as if they did something. */
export function buttonsBelow(node: Node = tree.root, found: Node[] = []): Node[] {
  if (!node.activeInHierarchy) return found;
  const button = node.getComponent(Button);
  if (button?.interactable && button.enabled && button.onClick && !isGray(node) && isReachable(node))
    found.push(node);
  for (const child of node.children) buttonsBelow(child, found);
  return found;
}

/** The screen that a node belongs to: the highest node whose name says so. */
export function screenOf(node: Node): string {
  let screen = '';
  for (let at: Node | null = node; at; at = at.parent)
    if (/View|Menu|Panel|Root$|Pvp/.test(at.name)) screen = at.name;
  return screen;
}

export function textIn(node: Node): string {
  return [node.getComponent(Label)?.text ?? '', ...node.children.filter(({ active }) => active).map(textIn)]
    .join(' ')
    .trim();
}

/** Whether a red dot on the node says that something waits there. */
export function hasDot(node: Node): boolean {
  return (
    (/^red|Red(Dot|Point)$|redPoint/.test(node.name) &&
      node.activeInHierarchy &&
      !!node.getComponent(Sprite)) ||
    node.children.some((child) => child.activeInHierarchy && hasDot(child))
  );
}

/** A button that asks for money. */
export const isPriced = (node: Node): boolean => /\$ ?\d/.test(textIn(node));

/** A button that gives something for watching an advert. */
export const isAdvert = (node: Node): boolean => !!shown('video', node);

/** Whether the picture of this name is to be seen there. */
export const shows = (node: Node, picture: string): boolean =>
  node.active &&
  (!!node.getComponent(Sprite)?.frame?.path.endsWith(picture) ||
    node.children.some((child) => shows(child, picture)));

/** The level that a row of five stars tells, of which each colour counts on from the last. */
export function starsIn(row: Node): number {
  const colours = row.children.map((star) => Number(star.getComponent(Sprite)?.frame?.path.at(-1)));
  const colour = Math.max(...colours);
  return colour && (colour - 1) * colours.length + colours.filter((one) => one === colour).length;
}

/** Buttons of one name, as in a list that uses its cells again, are told apart by their place. */
export function keyOf(node: Node): string {
  const { x, y } = middleOf(node);
  return `${screenOf(node)} ${node.name} ${Math.round(x / 30)} ${Math.round(y / 30)}`;
}
