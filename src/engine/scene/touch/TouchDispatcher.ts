import type { Node } from '../Node';
import { TouchEvent, type TouchType } from './TouchEvent';

interface Finger {
  /** The touched node and those above it, as they were when the touch began: a node may be gone before its end. */
  path: Node[];
  /** Only this node sees the finger first, once it has taken it. */
  captor: Node | null;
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
    // The page may have missed the end of this finger's last touch.
    this.cancel(id);
    const path: Node[] = [];
    for (let node = touchedNode(this.root, x, y); node; node = node.parent) path.push(node);
    if (!path.length) return;
    this.fingers.set(id, { path, captor: null, startX: x, startY: y, x, y });
    this.send('touch-start', id, x, y);
  }

  move(id: number, x: number, y: number): void {
    this.send('touch-move', id, x, y);
  }

  up(id: number, x: number, y: number): void {
    this.finish('touch-end', id, x, y);
  }

  cancel(id: number): void {
    const finger = this.fingers.get(id);
    if (finger) this.finish('touch-cancel', id, finger.x, finger.y);
  }

  /**
   * Gives the finger to a node above the touched one, as a list does when a tap becomes a drag:
   * the nodes touched so far, and all others that watch the finger, hear that the touch is cancelled.
   */
  capture(id: number, node: Node): void {
    const finger = this.fingers.get(id);
    if (!finger || finger.captor) return;
    finger.captor = node;
    const { path, x, y, startX, startY } = finger;
    const event = new TouchEvent('touch-cancel', id, x, y, 0, 0, startX, startY);
    event.target = path[0];
    for (const watcher of path) if (watcher !== node) watcher.intercept?.(event);
    const at = path.indexOf(node);
    finger.path = path.slice(Math.max(0, at));
    for (const below of path.slice(0, Math.max(0, at))) {
      event.currentTarget = below;
      below.hear(event);
    }
  }

  private finish(type: TouchType, id: number, x: number, y: number): void {
    try {
      this.send(type, id, x, y);
    } finally {
      this.fingers.delete(id);
    }
  }

  private send(type: TouchType, id: number, x: number, y: number): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    const { path } = finger;
    const event = new TouchEvent(type, id, x, y, x - finger.x, y - finger.y, finger.startX, finger.startY);
    finger.x = x;
    finger.y = y;
    event.target = path[0];
    if (finger.captor) finger.captor.intercept?.(event);
    else {
      for (let i = path.length - 1; i >= 0 && !finger.captor; i--) path[i].intercept?.(event);
      // The nodes below the captor have heard the end of their touch.
      if (finger.captor) return;
    }
    for (const node of path) {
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
