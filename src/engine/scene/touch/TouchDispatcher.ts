import { startComponents } from '../Component';
import type { Node } from '../Node';
import { type TapRun, TapRuns } from './TapRuns';
import { TouchEvent, type TouchType } from './TouchEvent';

interface Finger {
  /** The touched node and those above it, as they were when the touch began: a node may be gone before its end. */
  path: Node[];
  /** Only this node sees the finger first, once it has taken it. */
  captor: Node | null;
  run: TapRun;
  startX: number;
  startY: number;
  x: number;
  y: number;
}

/** Finds the touched node and sends it, and the nodes above it, what the finger does. */
export class TouchDispatcher {
  private fingers = new Map<number, Finger>();

  private readonly runs: TapRuns;

  /** `now` tells the seconds of the tree's clock. */
  constructor(
    private readonly root: Node,
    now: () => number,
  ) {
    this.runs = new TapRuns(root, (x, y) => touchedNode(root, x, y), now);
  }

  down(id: number, x: number, y: number): void {
    // The page may have missed the end of this finger's last touch.
    this.cancel(id);
    // A screen that came since the last frame is ready for its first tap.
    startComponents();
    const path: Node[] = [];
    for (let node = touchedNode(this.root, x, y); node; node = node.parent) path.push(node);
    if (!path.length) return;
    this.fingers.set(id, {
      path,
      captor: null,
      run: this.runs.begin(path[0], x, y),
      startX: x,
      startY: y,
      x,
      y,
    });
    this.send('touch-start', id, x, y);
  }

  move(id: number, x: number, y: number): void {
    this.send('touch-move', id, x, y);
  }

  up(id: number, x: number, y: number): void {
    const held = this.fingers.get(id)?.path[0];
    if (!held) return;
    const top = touchedNode(this.root, x, y, held);
    // Something has come over it since: the player no longer sees what the finger lies on.
    const isCovered = top !== held && !top?.isBelow(held);
    this.finish(isCovered ? 'touch-cancel' : 'touch-end', id, x, y);
  }

  cancel(id: number): void {
    const finger = this.fingers.get(id);
    if (finger) this.finish('touch-cancel', id, finger.x, finger.y);
  }

  /** The player has looked: the next taps are meant for what is in sight now. */
  rest(): void {
    this.runs.clear();
  }

  /**
   * Gives the finger to a node above the touched one, as a list does when a tap becomes a drag:
   * the nodes touched so far, and all others that watch the finger, hear that the touch is cancelled.
   */
  capture(id: number, node: Node): void {
    const finger = this.fingers.get(id);
    if (!finger || finger.captor) return;
    finger.captor = node;
    this.runs.drop(finger.run);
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
      const finger = this.fingers.get(id);
      if (finger) this.runs.end(finger.run);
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
    event.isStray = finger.run.node !== path[0];
    event.isRepeated = finger.run.isRepeated;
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

/** The topmost node under the point that listens for touches; one that a finger holds is under it wherever it is. */
function touchedNode(node: Node, x: number, y: number, held?: Node): Node | null {
  if (!node.activeInHierarchy || (node.clips && !node.contains(x, y))) return null;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const found = touchedNode(node.children[i], x, y, held);
    if (found) return found;
  }
  if (node === held) return node;
  return node.isTouchable && node.contains(x, y) && !node.letsThrough?.(x, y) ? node : null;
}
