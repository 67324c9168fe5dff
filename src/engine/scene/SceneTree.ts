import { startComponents, updating } from './Component';
import { failed, throwFailures } from './failures';
import { Node } from './Node';
import { scheduler } from './Scheduler';
import { TouchDispatcher } from './touch/TouchDispatcher';
import { tweens } from './tween/TweenSystem';

/** The design size; on taller screens the height grows. */
export const designWidth = 750;
export const designHeight = 1334;

/** The running tree: its root is the screen, with the origin in the middle. */
export class SceneTree {
  readonly root = new Node('Canvas');
  readonly touches = new TouchDispatcher(this.root, () => this.clock);
  /** Seconds that the tree has run. */
  time = 0;
  /** Seconds that the player has seen pass, also while the tree stood still. */
  private clock = 0;
  paused = false;
  private resized = new Set<() => void>();

  constructor() {
    this.root.setSize(designWidth, designHeight);
    this.root.refreshActive(true);
  }

  /**
   * One frame: components, then timed callbacks, then tweens. One that fails doesn't hold up the others.
   * `passed` tells how long it was since the last one, if longer.
   */
  step(dt: number, passed = dt): void {
    this.clock += passed;
    if (this.paused) return;
    this.time += dt;
    startComponents();
    // Those switched on during the frame wait for the next one.
    for (const component of [...updating]) {
      if (!component.isRunning) continue;
      try {
        component.update!(dt);
      } catch (error) {
        failed(error);
      }
    }
    scheduler.step(dt);
    tweens.step(dt);
    // What came in this frame is drawn after it, and must not show unfilled.
    startComponents();
    throwFailures();
  }

  /** Sets the visible height in design points. */
  resize(height: number): void {
    if (height === this.root.height) return;
    this.root.height = height;
    for (const listener of [...this.resized]) listener();
  }

  onResize(listener: () => void): () => void {
    this.resized.add(listener);
    return () => this.resized.delete(listener);
  }
}

export const tree = new SceneTree();
