import { Component, type Drawable } from '../Component';
import { Change } from '../changes';

/** An opening around a middle in the node's frame; a radius of half its size makes it round. */
export interface Hole {
  x: number;
  y: number;
  width: number;
  height: number;
  radius: number;
}

/** Fills the node's area with one colour, but for a hole through which one sees and touches what lies below. */
export class Cover extends Component implements Drawable {
  readonly drawn = 'cover';
  private _color = '#2e1710';
  private _hole: Hole | null = null;

  get color(): string {
    return this._color;
  }
  set color(value: string) {
    this._color = value;
    this.node.mark(Change.content);
  }

  get hole(): Readonly<Hole> | null {
    return this._hole;
  }
  /** Give a new object for each change. */
  set hole(value: Hole | null) {
    this._hole = value;
    this.node.mark(Change.content);
  }

  override onLoad(): void {
    this.node.letsThrough = (worldX, worldY) => {
      const { _hole: hole } = this;
      if (!hole) return false;
      const { x, y } = this.node.toLocal(worldX, worldY);
      return isInside(hole, x, y);
    };
  }

  override onDestroy(): void {
    this.node.letsThrough = null;
  }
}

function isInside({ x, y, width, height, radius }: Hole, atX: number, atY: number): boolean {
  const dx = Math.abs(atX - x);
  const dy = Math.abs(atY - y);
  if (dx > width / 2 || dy > height / 2) return false;
  // Only in the corners does the rounding matter.
  return Math.hypot(Math.max(0, dx - width / 2 + radius), Math.max(0, dy - height / 2 + radius)) <= radius;
}
