import type { Container } from 'pixi.js';

/**
 * What shows at a node. Its own scale and offset are kept apart from the node's place,
 * so that a node without children needs no second container.
 */
export interface Drawing {
  display: Container;
  scaleX: number;
  scaleY: number;
  /** From the node's origin, y up. */
  offsetX: number;
  offsetY: number;
  /** Follows the component and the node's size; may replace the display. */
  refresh(): void;
}
