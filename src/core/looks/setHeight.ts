import type { Node } from '../../engine/scene/Node';
import { Align } from '../../engine/scene/ui/Align';

/** Makes a board as high as what it holds; what keeps to its edges moves with them. */
export function setHeight(board: Node, height: number): void {
  board.height = height;
  for (const child of board.children) child.getComponent(Align)?.place();
}
