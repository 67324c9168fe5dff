import type { Node, Point } from '../../engine/scene/Node';
import { type Tween, tween } from '../../engine/scene/tween/Tween';

/** Points a second, counted along the straight line. */
export const flightSpeed = 580;

interface Flight {
  from: Point;
  /** Bends the curve; it does not pass through here. */
  by: Point;
  to: Point;
  seconds: number;
  /** Looks where it flies. */
  turns?: boolean;
}

/** Throws a node along an arc. */
export function fly(node: Node, { from, by, to, seconds, turns }: Flight, land: () => void): Tween<Node> {
  node.setPosition(from.x, from.y);
  node.angle = 0;
  const onUpdate = (_: Node, t: number) => {
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
    const x = a * from.x + b * by.x + c * to.x;
    const y = a * from.y + b * by.y + c * to.y;
    if (turns) node.angle = (Math.atan2(y - node.y, x - node.x) * 180) / Math.PI;
    node.setPosition(x, y);
  };
  return tween(node).to(seconds, {}, { onUpdate }).call(land).start();
}
