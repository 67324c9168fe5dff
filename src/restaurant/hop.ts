import type { Node, Point } from '../engine/scene/Node';
import { stopTweens, tween } from '../engine/scene/tween/Tween';

export const hopTime = 0.18;

/** Moves a thing from where it is to a place in its parent's frame, in a low arc; it may get another size on the way. */
export function hop(
  node: Node,
  { x, y, scale = node.scaleX }: Point & { scale?: number },
  then: () => void = () => {},
): void {
  const from = { x: node.x, y: node.y };
  const height = Math.min(36, 0.5 * Math.hypot(x - from.x, y - from.y));
  const onUpdate = (_: Node, t: number) =>
    node.setPosition(from.x + (x - from.x) * t, from.y + (y - from.y) * t + 4 * height * t * (1 - t));
  stopTweens(node);
  tween(node).to(hopTime, { scale }, { onUpdate }).call(then).start();
}
