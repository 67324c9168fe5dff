/*
 * Replays the path steps of a Graphics component into a PixiJS one and strokes them together;
 * every refresh draws the whole path anew, and the flip of y is left to the scale.
 */
import { Graphics as PixiGraphics } from 'pixi.js';
import type { Graphics } from '../scene/ui/Graphics';
import type { Drawing } from './Drawing';

export class GraphicsDrawing implements Drawing {
  readonly display = new PixiGraphics();
  scaleX = 1;
  /** Paths count upwards, the screen downwards. */
  scaleY = -1;
  offsetX = 0;
  offsetY = 0;

  constructor(private readonly graphics: Graphics) {
    this.refresh();
  }

  refresh(): void {
    const { lines, lineWidth: width, strokeColor: color } = this.graphics;
    const { display } = this;
    display.clear();
    // The display is cleared before this, so a path that was emptied vanishes too.
    if (!lines.length) return;
    for (const { kind, to } of lines) {
      if (kind === 'move') display.moveTo(to[0], to[1]);
      else if (kind === 'line') display.lineTo(to[0], to[1]);
      else display.bezierCurveTo(to[0], to[1], to[2], to[3], to[4], to[5]);
    }
    display.stroke({ width, color, cap: 'round', join: 'round' });
  }
}
