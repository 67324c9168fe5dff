import type { Component, ComponentClass, Drawable } from './Component';
import { Change, changes } from './changes';
import type { TouchEvent, TouchType } from './touch/TouchEvent';
import { tweens } from './tween/TweenSystem';

export interface Point {
  x: number;
  y: number;
}

/** The renderer's picture of a node. It follows the node's place at once, and all else before the next frame. */
interface View {
  moveTo(x: number, y: number): void;
  turnTo(angle: number): void;
}

type TouchListener = (event: TouchEvent) => void;

interface Heard {
  type: TouchType;
  listener: TouchListener;
  target?: object;
}

/**
 * One thing of the scene tree: a place in its parent's frame (y up, angles counter-clockwise in degrees),
 * a size around its anchor, children drawn after it, and components that make it do something.
 */
export class Node {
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
  /** Whether a touch at this world point falls through the node to what lies below it. */
  letsThrough: ((worldX: number, worldY: number) => boolean) | null = null;
  /** Sees every touch of this node and of all below it first, as a scroll view must. */
  intercept: ((event: TouchEvent) => void) | null = null;
  /** Drawn as a layer of its own: moving it is then cheap however much lies on it. */
  isLayer = false;
  /** What changed since the renderer last looked. */
  changed = 0;
  /** The renderer's picture of this node. */
  view: View | null = null;

  private _x = 0;
  private _y = 0;
  private _angle = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 1;
  private _active = true;
  private _isDrawn = true;
  private heard: Heard[] | null = null;

  constructor(public name = '') {}

  // Place and size

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    if (value === this._x) return;
    this._x = value;
    this.view?.moveTo(value, this._y);
  }
  get y(): number {
    return this._y;
  }
  set y(value: number) {
    if (value === this._y) return;
    this._y = value;
    this.view?.moveTo(this._x, value);
  }
  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (value === this._angle) return;
    this._angle = value;
    this.view?.turnTo(value);
  }
  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (value === this._scaleX) return;
    this._scaleX = value;
    this.mark(Change.form);
  }
  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (value === this._scaleY) return;
    this._scaleY = value;
    this.mark(Change.form);
  }
  /** Both scales at once; reads the horizontal one. */
  get scale(): number {
    return this._scaleX;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
  get width(): number {
    return this._width;
  }
  set width(value: number) {
    if (value === this._width) return;
    this._width = value;
    this.mark(Change.content);
  }
  get height(): number {
    return this._height;
  }
  set height(value: number) {
    if (value === this._height) return;
    this._height = value;
    this.mark(Change.content);
  }
  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(value: number) {
    this._anchorX = value;
    this.mark(Change.content);
  }
  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(value: number) {
    this._anchorY = value;
    this.mark(Change.content);
  }
  /** 0 to 1; applies to all below this node. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(value: number) {
    if (value === this._opacity) return;
    this._opacity = value;
    this.mark(Change.form);
  }

  setPosition(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }
  setSize(width: number, height: number): void {
    this.width = width;
    this.height = height;
  }

  /** A point of this node's frame, in world coordinates. */
  toWorld(x = 0, y = 0): Point {
    for (let node: Node | null = this; node; node = node.parent) {
      const turn = (node._angle * Math.PI) / 180;
      const [sin, cos] = turn ? [Math.sin(turn), Math.cos(turn)] : [0, 1];
      const [sx, sy] = [x * node._scaleX, y * node._scaleY];
      x = node._x + sx * cos - sy * sin;
      y = node._y + sx * sin + sy * cos;
    }
    return { x, y };
  }

  /** A world point, in this node's frame. */
  toLocal(x: number, y: number): Point {
    const above = this.parent ? this.parent.toLocal(x, y) : { x, y };
    const turn = (-this._angle * Math.PI) / 180;
    const [sin, cos] = turn ? [Math.sin(turn), Math.cos(turn)] : [0, 1];
    const [dx, dy] = [above.x - this._x, above.y - this._y];
    return {
      x: (dx * cos - dy * sin) / (this._scaleX || 1e-9),
      y: (dx * sin + dy * cos) / (this._scaleY || 1e-9),
    };
  }

  get worldPosition(): Point {
    return this.toWorld();
  }
  set worldPosition({ x, y }: Point) {
    const place = this.parent ? this.parent.toLocal(x, y) : { x, y };
    this.setPosition(place.x, place.y);
  }

  /** Whether a world point lies in this node's area. */
  contains(worldX: number, worldY: number): boolean {
    const { x, y } = this.toLocal(worldX, worldY);
    const left = -this._width * this._anchorX;
    const bottom = -this._height * this._anchorY;
    return x >= left && x <= left + this._width && y >= bottom && y <= bottom + this._height;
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
