import { picture, type SpriteFrame } from '../../services/pictures';
import { Component, type Drawable } from '../Component';
import { Change } from '../changes';

/**
 * simple: stretched to the node's size; sliced: with borders that keep theirs; tiled: repeated;
 * filled: only a share of it shows; contained: as large as fits into the node's size, undistorted.
 */
export type SpriteType = 'simple' | 'sliced' | 'tiled' | 'filled' | 'contained';
export type FillFrom = 'left' | 'right' | 'bottom' | 'top';

/** Shows a picture. A node without a size of its own takes the picture's. */
export class Sprite extends Component implements Drawable {
  readonly drawn = 'sprite';
  type: SpriteType = 'simple';
  fillFrom: FillFrom = 'left';
  /** Whether the node follows the size of its picture. */
  fitsNode = false;

  private _frame: SpriteFrame | null = null;
  private _fillRange = 1;
  private _color = '#ffffff';
  private _grayscale = false;

  get frame(): SpriteFrame | null {
    return this._frame;
  }
  set frame(value: SpriteFrame | null) {
    if (value === this._frame) return;
    this._frame = value;
    if (value && this.fitsNode) this.node.setSize(value.width, value.height);
    this.node.mark(Change.content);
  }

  /** Shows the picture of this path, of a bundle that is loaded. */
  set picture(path: string) {
    const frame = picture(path);
    if (!frame) console.error(`There is no picture ${path}`);
    this.frame = frame;
  }

  /** The share that shows of a filled sprite, 0 to 1. */
  get fillRange(): number {
    return this._fillRange;
  }
  set fillRange(value: number) {
    if (value === this._fillRange) return;
    this._fillRange = value;
    this.node.mark(Change.content);
  }

  get color(): string {
    return this._color;
  }
  set color(value: string) {
    if (value === this._color) return;
    this._color = value;
    this.node.mark(Change.content);
  }

  get grayscale(): boolean {
    return this._grayscale;
  }
  set grayscale(value: boolean) {
    if (value === this._grayscale) return;
    this._grayscale = value;
    this.node.mark(Change.content);
  }
}
