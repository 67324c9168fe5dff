import { startComponents } from '../Component';
import type { Node, Point } from '../Node';
import { type TapRun, TapRuns } from './TapRuns';
import { TouchEvent, type TouchType } from './TouchEvent';

/** The finger that the keyboard taps with. */
const escapeKey = -2;

interface Finger {
  /** The touched node and those above it, as they were when the touch began: a node may be gone before its end. */
  path: Node[];
  /** Only this node sees the finger first, once it has taken it. */
  captor: Node | null;
  /** Whether it went down beside the screen; it then counts as being at the screen's edge. */
  isBeside: boolean;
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

  /** `now` tells the seconds by which taps follow one another. */
  constructor(
    private readonly root: Node,
    now: () => number,
  ) {
    this.runs = new TapRuns(now, (x, y) => this.touched(x, y));
  }

  down(id: number, x: number, y: number): void {
    // The page may have missed the end of this finger's last touch.
    this.cancel(id);
    // A screen that came since the last frame is ready for its first tap.
    startComponents();
    const path: Node[] = [];
    for (let node = this.touched(x, y); node; node = node.parent) path.push(node);
    if (!path.length) return;
    const isBeside = this.isBeside(x);
    if (isBeside) x = this.within(x);
    this.fingers.set(id, {
      path,
      captor: null,
      isBeside,
      run: this.runs.join(path[0], x, y),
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
    const finger = this.fingers.get(id);
    if (!finger) return;
    const held = finger.path[0];
    const top = this.touched(x, y, held);
    // Something has come over it since: the player no longer sees what the finger lies on.
    const isCovered = top !== held && !top?.isBelow(held);
    this.finish(isCovered ? 'touch-cancel' : 'touch-end', id, x, y);
  }

  cancel(id: number): void {
    const finger = this.fingers.get(id);
    if (finger) this.finish('touch-cancel', id, finger.x, finger.y);
  }

  /** A turned wheel moves the nearest thing that scrolls, in points to the right and down. */
  wheel(x: number, y: number, right: number, down: number): void {
    for (let node = this.touched(x, y); node; node = node.parent) {
      if (!node.onWheel) continue;
      node.onWheel(right, down);
      return;
    }
  }

  /** Whether a tap here presses something that can be seen, for a mouse that hovers. */
  invites(x: number, y: number): boolean {
    const node = this.touched(x, y);
    return !!node && !coversScreen(node, this.root) && node.components.some((one) => one.isPressable?.());
  }

  /** The player wants out of the foremost board: its cross is tapped, or the room beside it. */
  escape(): void {
    const out = this.wayOut(this.root);
    const { x, y } = out?.toWorld() ?? { x: this.root.width, y: 0 };
    this.runs.endNear(x, y);
    this.down(escapeKey, x, y);
    this.up(escapeKey, x, y);
    this.runs.endNear(x, y);
  }

  /** The player is led to this place: his next tap there is meant, even if he has just tapped there. */
  endRunNear({ x, y }: Point, reach: number): void {
    this.runs.endNear(x, y, reach);
  }

  /**
   * Gives the finger to a node above the touched one, as a list does when a tap becomes a drag:
   * the nodes touched so far, and all others that watch the finger, hear that the touch is cancelled.
   */
  capture(id: number, node: Node): void {
    const finger = this.fingers.get(id);
    if (!finger || finger.captor) return;
    finger.captor = node;
    this.runs.leave(finger.run);
    const { path, x, y, startX, startY } = finger;
    // After a drag other things lie there, and the player sees them.
    if (x !== startX || y !== startY) this.runs.endNear(startX, startY);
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

  private wayOut(node: Node): Node | null {
    if (!node.activeInHierarchy) return null;
    for (let i = node.children.length - 1; i >= 0; i--) {
      const found = this.wayOut(node.children[i]);
      if (found) return found;
    }
    if (!node.isWayOut) return null;
    const { x, y } = node.toWorld();
    return this.touched(x, y) === node ? node : null;
  }

  /** Beside the screen lies only what covers all of it, such as the dark around a board. */
  private touched(x: number, y: number, held?: Node): Node | null {
    return touchedNode(this.root, this.within(x), y, this.isBeside(x), held);
  }

  private isBeside(x: number): boolean {
    return x !== this.within(x);
  }

  private within(x: number): number {
    const edge = this.root.width / 2;
    return Math.max(-edge, Math.min(edge, x));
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
    if (finger.isBeside) x = this.within(x);
    const event = new TouchEvent(type, id, x, y, x - finger.x, y - finger.y, finger.startX, finger.startY);
    finger.x = x;
    finger.y = y;
    event.target = path[0];
    event.run = finger.run;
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

/** What is as large as the screen lies under every finger. */
function coversScreen({ width, height }: Node, root: Node): boolean {
  return width >= root.width && height >= root.height;
}

/** The topmost node under the point that listens for touches; one that a finger holds is under it wherever it is. */
function touchedNode(root: Node, x: number, y: number, isBeside: boolean, held?: Node): Node | null {
  const find = (node: Node): Node | null => {
    if (!node.activeInHierarchy || (node.clips && !node.contains(x, y))) return null;
    if (node.takesAll) return node;
    for (let i = node.children.length - 1; i >= 0; i--) {
      const found = find(node.children[i]);
      if (found) return found;
    }
    if (node === held) return node;
    if (!node.isTouchable || !node.contains(x, y)) return null;
    return isBeside ? (coversScreen(node, root) ? node : null) : node.letsThrough?.(x, y) ? null : node;
  };
  return find(root);
}
