import { failed } from './failures';
import type { Node } from './Node';
import { scheduler } from './Scheduler';
import { tweens } from './tween/TweenSystem';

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
  #ended = false;

  /**
   * Once, when the node is first active in the tree; before the components of its descendants,
   * and before any `onEnable` of what became active with it.
   */
  onLoad?(): void;
  onEnable?(): void;
  /** Once, before the first update and before the component is first seen. */
  start?(): void;
  update?(dt: number): void;
  onDisable?(): void;
  /** Once, when the node or the component is destroyed after it was loaded. */
  onDestroy?(): void;
  /** Whether a tap on the node presses it now: a mouse over it shows a hand. */
  isPressable?(): boolean;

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
    return !this.#ended && (this.node?.isValid ?? false);
  }

  getComponent<T extends Component>(type: ComponentClass<T>): T | null {
    return this.node.getComponent(type);
  }

  /**
   * Calls back `repeat` + 1 times: first after `delay` seconds (after `interval` when the delay is 0),
   * then at each interval. Waits while the component is off and ends with it.
   */
  schedule(callback: (dt: number) => void, interval = 0, repeat = Infinity, delay = 0): void {
    if (!this.#ended) scheduler.schedule(this, callback, interval, repeat, delay);
  }
  scheduleOnce(callback: (dt: number) => void, delay = 0): void {
    this.schedule(callback, 0, 0, delay);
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

  /** The node is active in the tree for the first time; for the node tree only. */
  beginLife(): void {
    if (this.#loaded || this.#ended) return;
    this.#loaded = true;
    this.onLoad?.();
  }

  /** Brings the hooks in line with the state of the node; for the node tree only. */
  syncLife(): void {
    if (this.#ended) return;
    const active = this.node.activeInHierarchy;
    if (active) this.beginLife();
    // The hook may have switched the node or this component.
    const running = this.#enabled && this.node.activeInHierarchy && this.#loaded && !this.#ended;
    if (running === this.#running) return;
    this.#running = running;
    if (running) {
      if (this.start && !this.#started) starting.add(this);
      if (this.update) updating.add(this);
      this.onEnable?.();
    } else {
      this.#rest();
      this.onDisable?.();
    }
  }

  /** Ends the component's life; for the node tree only. */
  endLife(): void {
    if (this.#ended) return;
    this.#ended = true;
    scheduler.unscheduleAll(this);
    tweens.stopAll(this);
    try {
      if (this.#running) {
        this.#running = false;
        this.#rest();
        this.onDisable?.();
      }
      if (this.#loaded) this.onDestroy?.();
    } catch (error) {
      // What else is ending must end all the same.
      failed(error);
    }
    // The last hooks may have scheduled something.
    scheduler.unscheduleAll(this);
  }

  /** Runs the first hook of the first frame; for the scene tree only. */
  runStart(): void {
    this.#started = true;
    this.start?.();
  }

  #rest(): void {
    starting.delete(this);
    updating.delete(this);
  }
}

export type ComponentClass<T extends Component = Component> = abstract new () => T;

/** The components that have not had their `start` yet, in the order in which they were switched on. */
export const starting = new Set<Component>();
/** The components that want every frame, in the same order. */
export const updating = new Set<Component>();

/** Runs the first hook of those that came since the last time. */
export function startComponents(): void {
  for (const component of starting) {
    starting.delete(component);
    try {
      component.runStart();
    } catch (error) {
      failed(error);
    }
  }
}
