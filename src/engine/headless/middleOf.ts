import type { Node, Point } from '../scene/Node';

/** Where a finger goes that taps a node. */
export const middleOf = (node: Node): Point =>
  node.toWorld((0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height);
