import { Component, type Drawable } from '../Component';
import { Change } from '../changes';

/** One stretch of a path, in the node's frame; `to` ends with the point that it reaches. */
export interface PathStep {
  kind: 'move' | 'line' | 'curve';
  to: readonly number[];
}

/** Draws lines along paths. */
export class Graphics extends Component implements Drawable {
  readonly drawn = 'graphics';
  lineWidth = 4;
  strokeColor = '#5a3626';
  private path: PathStep[] = [];
  private _lines: readonly PathStep[] = [];

  /** What shows. */
  get lines(): readonly PathStep[] {
    return this._lines;
  }

  clear(): void {
    this.path = [];
    if (this._lines.length) this.show([]);
  }

  moveTo(x: number, y: number): void {
    this.path.push({ kind: 'move', to: [x, y] });
  }
  lineTo(x: number, y: number): void {
    this.path.push({ kind: 'line', to: [x, y] });
  }
  /** A curve that leaves towards the first control point and arrives from the second. */
  bezierCurveTo(c1x: number, c1y: number, c2x: number, c2y: number, x: number, y: number): void {
    this.path.push({ kind: 'curve', to: [c1x, c1y, c2x, c2y, x, y] });
  }

  /** Shows the path so far as a line. */
  stroke(): void {
    this.show([...this._lines, ...this.path]);
    this.path = [];
  }

  private show(lines: readonly PathStep[]): void {
    this._lines = lines;
    this.node.mark(Change.content);
  }
}
