import type { Node } from '../Node';
import type { TapRun } from './TapRuns';

export type TouchType = 'touch-start' | 'touch-move' | 'touch-end' | 'touch-cancel';

/** A finger on the screen, in world coordinates. It goes to the touched node first and then up the tree. */
export class TouchEvent {
  /** The node that was touched. */
  target!: Node;
  /** The node whose listeners are being called. */
  currentTarget!: Node;
  /** The taps that this one follows on. */
  run!: TapRun;
  stopped = false;

  constructor(
    readonly type: TouchType,
    readonly id: number,
    readonly x: number,
    readonly y: number,
    /** Movement since this finger's last event. */
    readonly deltaX: number,
    readonly deltaY: number,
    readonly startX: number,
    readonly startY: number,
  ) {}

  /** Keeps the event from the nodes further up. */
  stopPropagation(): void {
    this.stopped = true;
  }
}
