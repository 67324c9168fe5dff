import type { Node } from './Node';
import { scheduler } from './Scheduler';

/** What the renderer draws for a node: a sprite, a label, a figure... One a node. */
export interface Drawable {
  readonly drawn: string;
}

/** A piece of behaviour on a node. Its hooks are called by the node tree, never by the game. */
export abstract class Component {
  node!: Node;
  // Truly private names: the game's components may use these words for their own fields.
  #enabled = true;
  #loaded = false;
  #started = false;
  #running = false;

  /** Once, when the node is first active in the tree; before the components of its descendants. */
  onLoad?(): void;
  onEnable?(): void;
  /** Once, before the first update. */
  start?(): void;
  update?(dt: number): void;
  onDisable?(): void;
  /** Once, when the node or the component is destroyed after it was loaded. */
  onDestroy?(): void;

  get enabled(): boolean {
    return this.#enabled;
  }
  set enabled(value: boolean) {
    if (value === this.#enabled) return;
    this.#enabled = value;
    this.syncLife();
  }

  /** True while the component is on and its node is active in the tree. */
  get isRunning(): boolean {
    return this.#running;
  }

  get isValid(): boolean {
    return this.node?.isValid ?? false;
  }

  getComponent<T extends Component>(type: ComponentClass<T>): T | null {
    return this.node.getComponent(type);
  }

  /**
   * Calls back `repeat` + 1 times: first after `delay` seconds (after `interval` when the delay is 0),
   * then at each interval. Waits while the component is off and ends with it.
   */
  schedule(callback: (dt: number) => void, interval = 0, repeat = Infinity, delay = 0): void {
    scheduler.schedule(this, callback, interval, repeat, delay);
  }
  scheduleOnce(callback: (dt: number) => void, delay = 0): void {
    scheduler.schedule(this, callback, 0, 0, delay);
  }
  unschedule(callback: (dt: number) => void): void {
    scheduler.unschedule(this, callback);
  }
  unscheduleAllCallbacks(): void {
    scheduler.unscheduleAll(this);
  }

  /** Takes the component off its node. */
  destroy(): void {
    this.node.removeComponent(this);
  }

  /** Brings the hooks in line with the state of the node; for the node tree only. */
  syncLife(): void {
    const active = this.node.activeInHierarchy;
    if (active && !this.#loaded) {
      this.#loaded = true;
      this.onLoad?.();
    }
    const running = this.#enabled && this.node.activeInHierarchy && this.#loaded;
    if (running === this.#running) return;
    this.#running = running;
    if (running) {
      if (this.update || (this.start && !this.#started)) updates.add(this);
      this.onEnable?.();
    } else {
      updates.delete(this);
      this.onDisable?.();
    }
  }

  /** Ends the component's life; for the node tree only. */
  endLife(): void {
    if (this.#running) {
      this.#running = false;
      updates.delete(this);
      this.onDisable?.();
    }
    scheduler.unscheduleAll(this);
    if (this.#loaded) this.onDestroy?.();
    this.#loaded = false;
  }

  /** One frame of the component; for the node tree only. */
  runFrame(dt: number): void {
    if (!this.#started) {
      this.#started = true;
      this.start?.();
      if (!this.update) updates.delete(this);
    }
    if (this.#running) this.update?.(dt);
  }
}

export type ComponentClass<T extends Component = Component> = abstract new () => T;

/** The components that want frames, in the order in which they were switched on. */
export const updates = new Set<Component>();
