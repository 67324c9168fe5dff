import type { Node } from '../Node';

/** Taps follow one another within as many seconds, and points. */
const pause = 0.65;
const reach = 60;

/** Taps that follow one another in one place. */
export interface TapRun {
  /** What the first tap lay on. The run belongs to it: whatever else comes under the finger isn't meant. */
  readonly origin: Node;
  taps: number;
  /** When it last left a board. */
  leftAt: number;
  x: number;
  y: number;
  /** When the last tap began, and how long after the one before. */
  time: number;
  beat: number;
}

/** Tells which taps belong together. */
export class TapRuns {
  private last: TapRun | null = null;

  /** `touched` tells what lies in a place. */
  constructor(
    private readonly now: () => number,
    private readonly touched: (x: number, y: number) => Node | null,
  ) {}

  /** The run that a tap on a node belongs to. */
  join(node: Node, x: number, y: number): TapRun {
    const time = this.now();
    const run = this.goesOn(node, x, y, time)
      ? this.last!
      : { origin: node, taps: 0, leftAt: Number.NEGATIVE_INFINITY, x, y, time, beat: 0 };
    run.taps++;
    this.last = run;
    return Object.assign(run, { x, y, time, beat: time - run.time });
  }

  private goesOn(node: Node, x: number, y: number, time: number): boolean {
    const { last } = this;
    if (!last || time - last.time >= pause || Math.hypot(x - last.x, y - last.y) >= reach) return false;
    // When what it began on is still there, the finger has moved on to something else.
    return last.origin === node || this.touched(last.x, last.y) !== last.origin;
  }

  /** The touch was no tap: no run begins with it. */
  leave(run: TapRun): void {
    if (--run.taps === 0 && run === this.last) this.last = null;
  }

  /** The next tap within this distance begins a new run. */
  endNear(x: number, y: number, distance = 0): void {
    if (this.last && Math.hypot(x - this.last.x, y - this.last.y) < distance + reach) this.last = null;
  }
}
