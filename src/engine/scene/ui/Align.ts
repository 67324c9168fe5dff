import { Component } from '../Component';
import { tree } from '../SceneTree';

/** Distances from the parent's edges, in design points; both of a pair stretch the node. */
export interface Edges {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

/** Covers the parent, whatever its size. */
export const whole: Readonly<Edges> = { left: 0, right: 0, top: 0, bottom: 0 };

/** Keeps a node at its parent's edges, also when the screen changes its size. */
export class Align extends Component {
  edges: Edges = {};
  private stop: (() => void) | null = null;

  /** Components below may ask for the size as soon as they load. */
  override onLoad(): void {
    this.place();
  }
  override onEnable(): void {
    this.place();
    this.stop = tree.onResize(() => this.place());
  }
  override onDisable(): void {
    this.stop?.();
  }

  place(): void {
    const { node } = this;
    const { left, right, top, bottom } = this.edges;
    const parent = node.parent;
    if (!parent) return;
    const x = along(parent.width, parent.anchorX, left, right, node.width, node.anchorX, node.scaleX);
    const y = along(parent.height, parent.anchorY, bottom, top, node.height, node.anchorY, node.scaleY);
    if (x) [node.x, node.width] = x;
    if (y) [node.y, node.height] = y;
  }
}

/** Place and size on one axis, or null when neither edge is given. */
function along(
  room: number,
  roomAnchor: number,
  low: number | undefined,
  high: number | undefined,
  size: number,
  anchor: number,
  scale: number,
): [number, number] | null {
  const start = -room * roomAnchor;
  if (low !== undefined && high !== undefined) size = (room - low - high) / (scale || 1);
  const shown = size * scale;
  if (low !== undefined) return [start + low + shown * anchor, size];
  if (high !== undefined) return [start + room - high - shown * (1 - anchor), size];
  return null;
}
