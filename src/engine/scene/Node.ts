import type { Component, ComponentClass, Drawable } from './Component';
import { Change, changes } from './changes';
import { Placement } from './Placement';
import type { TouchEvent, TouchType } from './touch/TouchEvent';
import { tweens } from './tween/TweenSystem';

export interface Point {
  x: number;
  y: number;
}

type TouchListener = (event: TouchEvent) => void;

interface Heard {
  type: TouchType;
  listener: TouchListener;
  target?: object;
}

/** One thing of the scene tree: it has a place, children drawn after it, and components that make it do something. */
export class Node extends Placement {
  parent: Node | null = null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  /** The sprite, label, figure... that shows at this node. */
  drawable: (Component & Drawable) | null = null;
  /** False once destroyed. */
  isValid = true;
  /** Nothing but its picture is left. */
  isFrozen = false;
  /** True while this node and all above it are active in the running tree. */
  activeInHierarchy = false;
  /** Touches outside of a clipping node's area don't reach what lies below it. */
  clips = false;
  /** What hangs over the edge of a clipping node by so much is still seen, such as the ring around a chosen cell. */
  hem = 0;
  /** Whether a touch at this world point falls through the node to what lies below it. */
  letsThrough: ((worldX: number, worldY: number) => boolean) | null = null;
  /** Takes every touch, wherever it is, that doesn't lie on something over this node. */
  takesAll = false;
  /** Sees every touch of this node and of all below it first, as a scroll view must. */
  intercept: ((event: TouchEvent) => void) | null = null;
  /** Scrolls with a turned wheel, by points to the right and down. */
  onWheel: ((right: number, down: number) => void) | null = null;
  /** A tap on it leaves what it lies on, as the Escape key does. */
  isWayOut = false;
  /** What a tap on it, or on anything in it, changes melts into what comes. */
  melts = false;
  /** Its picture comes and goes softly when it is switched on and off. */
  fades = false;
  /** Drawn as a layer of its own: moving it is then cheap however much lies on it. */
  isLayer = false;
  /** What changed since the renderer last looked. */
  changed = 0;

  private _active = true;
  private _isDrawn = true;
  private heard: Heard[] | null = null;

  constructor(public name = '') {
    super();
  }

  // The tree

  get active(): boolean {
    return this._active;
  }
  set active(value: boolean) {
    if (value === this._active) return;
    this._active = value;
    this.mark(Change.visibility);
    if (this.parent?.activeInHierarchy) this.refreshActive(true);
  }

  /** What isn't drawn lives on, at less cost: for what the player can't see anyway. */
  get isDrawn(): boolean {
    return this._isDrawn;
  }
  set isDrawn(value: boolean) {
    if (value === this._isDrawn) return;
    this._isDrawn = value;
    this.mark(Change.visibility);
  }

  addChild<T extends Node>(child: T, index = this.children.length): T {
    if ((child as Node) === this || this.isBelow(child))
      throw new Error(`${child.name} can not lie below itself`);
    if (child.parent === this) {
      child.setSiblingIndex(index);
      return child;
    }
    child.parent?.detach(child);
    this.children.splice(Math.min(index, this.children.length), 0, child);
    child.parent = this;
    this.mark(Change.children);
    child.refreshActive(this.activeInHierarchy);
    return child;
  }

  removeFromParent(): void {
    this.parent?.detach(this);
    this.refreshActive(false);
  }

  destroyAllChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  setSiblingIndex(index: number): void {
    const siblings = this.parent?.children;
    if (!siblings) return;
    const from = siblings.indexOf(this);
    const to = index < 0 || index >= siblings.length ? siblings.length - 1 : index;
    if (to === from) return;
    siblings.splice(from, 1);
    siblings.splice(to, 0, this);
    this.parent!.mark(Change.children);
  }

  /** Ends this node and all below it; components hear of it children first. */
  destroy(): void {
    if (!this.isValid) return;
    this.parent?.detach(this);
    this.end();
  }

  /** Ends what this node and all below it do, as if they were destroyed; only their picture stays. */
  freeze(): void {
    this.isFrozen = true;
    for (const child of this.children) child.freeze();
    tweens.stopAll(this);
    this.heard = null;
    this.intercept = null;
    this.onWheel = null;
    const { drawable } = this;
    if (drawable) tweens.stopAll(drawable);
    for (const component of [...this.components]) if (component !== drawable) component.endLife();
    this.components.splice(0, Infinity, ...(drawable ? [drawable] : []));
    if (drawable) drawable.enabled = false;
  }

  getChildByName(name: string): Node | null {
    return this.children.find((child) => child.name === name) ?? null;
  }

  /** The nearest node of this name in the subtree, this node included; of two at one depth the earlier. */
  find(name: string): Node | null {
    const queue: Node[] = [this];
    for (const node of queue) {
      if (node.name === name) return node;
      queue.push(...node.children);
    }
    return null;
  }

  isBelow(node: Node): boolean {
    for (let up = this.parent; up; up = up.parent) if (up === node) return true;
    return false;
  }

  // Components

  addComponent<T extends Component>(component: T | (new () => T)): T {
    const made = typeof component === 'function' ? new component() : component;
    made.node = this;
    this.components.push(made);
    if ('drawn' in made) {
      this.drawable = made as T & Drawable;
      this.mark(Change.component);
    }
    if (this.activeInHierarchy) made.syncLife();
    return made;
  }

  getComponent<T extends Component>(type: ComponentClass<T>): T | null {
    for (const component of this.components) if (component instanceof type) return component;
    return null;
  }

  getComponentInChildren<T extends Component>(type: ComponentClass<T>): T | null {
    const own = this.getComponent(type);
    if (own) return own;
    for (const child of this.children) {
      const found = child.getComponentInChildren(type);
      if (found) return found;
    }
    return null;
  }

  removeComponent(component: Component): void {
    const index = this.components.indexOf(component);
    if (index < 0) return;
    this.components.splice(index, 1);
    if (this.drawable === component) {
      this.drawable = null;
      this.mark(Change.component);
    }
    component.endLife();
  }

  // Touches

  on(type: TouchType, listener: TouchListener, target?: object): void {
    this.heard ??= [];
    this.heard.push({ type, listener, target });
  }

  off(type: TouchType, listener: TouchListener, target?: object): void {
    this.heard =
      this.heard?.filter((h) => h.type !== type || h.listener !== listener || h.target !== target) ?? null;
  }

  get isTouchable(): boolean {
    return !!this.heard?.length || !!this.intercept;
  }

  /** Calls this node's own listeners; bubbling is the dispatcher's work. */
  hear(event: TouchEvent): void {
    for (const heard of [...(this.heard ?? [])]) {
      if (heard.type === event.type) heard.listener.call(heard.target, event);
    }
  }

  /** Notes a change for the renderer. */
  mark(change: number): void {
    if (!this.changed) changes.nodes?.push(this);
    this.changed |= change;
  }

  /** Passes a change of activity down the tree; for the tree itself. */
  refreshActive(above: boolean): void {
    const active = above && this._active && this.isValid;
    if (active === this.activeInHierarchy) return;
    if (!active) {
      this.sleep();
      return;
    }
    const woken: Component[] = [];
    this.wake(woken);
    for (const component of woken) component.syncLife();
  }

  /** Loads everything from here down before anything of it is switched on. */
  private wake(woken: Component[]): void {
    this.activeInHierarchy = true;
    for (const component of [...this.components]) {
      component.beginLife();
      woken.push(component);
      // A hook may have switched this node off again.
      if (!this.activeInHierarchy) return;
    }
    for (const child of [...this.children]) {
      if (child.parent === this && child._active && !child.activeInHierarchy) child.wake(woken);
      if (!this.activeInHierarchy) return;
    }
  }

  private sleep(): void {
    this.activeInHierarchy = false;
    for (const component of [...this.components]) {
      component.syncLife();
      if (this.activeInHierarchy) return;
    }
    for (const child of [...this.children]) {
      if (child.parent === this && child.activeInHierarchy) child.sleep();
      if (this.activeInHierarchy) return;
    }
  }

  private detach(child: Node): void {
    this.children.splice(this.children.indexOf(child), 1);
    child.parent = null;
    this.mark(Change.children);
  }

  private end(): void {
    if (!this.isValid) return;
    for (const child of [...this.children]) if (child.parent === this) child.end();
    this.isValid = false;
    this.activeInHierarchy = false;
    for (const component of [...this.components]) component.endLife();
    this.heard = null;
    this.intercept = null;
    if (this.view) this.mark(Change.children);
    tweens.stopAll(this);
  }
}
