import { Change } from './changes';
import type { Point } from './Node';

/** The renderer's picture of a node. It follows the node's place at once, and all else before the next frame. */
interface View {
  moveTo(x: number, y: number): void;
  turnTo(angle: number): void;
}

/**
 * Where a node is in its parent's frame (y up, angles counter-clockwise in degrees), how large around its anchor,
 * and how clearly it is seen.
 */
export abstract class Placement {
  abstract parent: Placement | null;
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

  /** Notes a change for the renderer. */
  abstract mark(change: number): void;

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
    for (let node: Placement | null = this; node; node = node.parent) {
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
}
