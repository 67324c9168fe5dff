import { Graphics } from 'pixi.js';
import type { Cover } from '../scene/ui/Cover';
import type { Drawing } from './Drawing';

export class CoverDrawing implements Drawing {
  readonly display = new Graphics();
  scaleX = 1;
  scaleY = 1;
  offsetX = 0;
  offsetY = 0;

  constructor(private readonly cover: Cover) {
    this.refresh();
  }

  refresh(): void {
    const { node, color, hole } = this.cover;
    const { width, height, anchorX, anchorY } = node;
    let left = -width * anchorX;
    let top = -height * (1 - anchorY);
    let right = left + width;
    let bottom = top + height;
    this.display.clear();
    if (!hole) {
      this.display.rect(left, top, width, height).fill(color);
      return;
    }
    const holeLeft = hole.x - hole.width / 2;
    const holeTop = -hole.y - hole.height / 2;
    // A hole is cut out of a shape that surrounds it, so one that reaches over the edge widens the cover.
    left = Math.min(left, holeLeft - 1);
    top = Math.min(top, holeTop - 1);
    right = Math.max(right, holeLeft + hole.width + 1);
    bottom = Math.max(bottom, holeTop + hole.height + 1);
    this.display
      .rect(left, top, right - left, bottom - top)
      .fill(color)
      .roundRect(holeLeft, holeTop, hole.width, hole.height, hole.radius)
      .cut();
  }
}
