import type { Node } from '../Node';
import { TouchEvent, type TouchType } from './TouchEvent';

interface Finger {
  target: Node;
  startX: number;
  startY: number;
  x: number;
  y: number;
}

/** Finds the touched node and sends it, and the nodes above it, what the finger does. */
export class TouchDispatcher {
  private fingers = new Map<number, Finger>();

  constructor(private readonly root: Node) {}

  down(id: number, x: number, y: number): void {
    const target = touchedNode(this.root, x, y);
    if (!target) return;
    this.fingers.set(id, { target, startX: x, startY: y, x, y });
    this.send('touch-start', id, x, y);
  }

  move(id: number, x: number, y: number): void {
    this.send('touch-move', id, x, y);
  }

  up(id: number, x: number, y: number): void {
    this.send('touch-end', id, x, y);
    this.fingers.delete(id);
  }

  cancel(id: number): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.send('touch-cancel', id, finger.x, finger.y);
    this.fingers.delete(id);
  }

  /**
   * Gives the finger to another node, as a list does when a tap becomes a drag:
   * the nodes touched so far hear that the touch is cancelled.
   */
  capture(id: number, node: Node): void {
    const finger = this.fingers.get(id);
    if (!finger || finger.target === node) return;
    const event = new TouchEvent('touch-cancel', id, finger.x, finger.y, 0, 0, finger.startX, finger.startY);
    event.target = finger.target;
    for (let at: Node | null = finger.target; at && at !== node; at = at.parent) {
      event.currentTarget = at;
      at.hear(event);
    }
    finger.target = node;
  }

  private send(type: TouchType, id: number, x: number, y: number): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    const event = new TouchEvent(type, id, x, y, x - finger.x, y - finger.y, finger.startX, finger.startY);
    finger.x = x;
    finger.y = y;
    event.target = finger.target;
    const path: Node[] = [];
    for (let node: Node | null = finger.target; node; node = node.parent) path.push(node);
    for (let i = path.length - 1; i >= 0; i--) path[i].intercept?.(event);
    // An interceptor may have captured the finger: the nodes below it have heard the end of their touch.
    for (const node of finger.target === event.target ? path : []) {
      if (event.stopped) break;
      event.currentTarget = node;
      node.hear(event);
    }
  }
}

/** The topmost node under the point that listens for touches. */
function touchedNode(node: Node, x: number, y: number): Node | null {
  if (!node.activeInHierarchy || (node.clips && !node.contains(x, y))) return null;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const found = touchedNode(node.children[i], x, y);
    if (found) return found;
  }
  return node.isTouchable && node.contains(x, y) && !node.letsThrough?.(x, y) ? node : null;
}
