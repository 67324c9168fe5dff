import type { Node } from '../Node';

/** Taps follow one another within as many seconds, and points. */
export const pause = 0.65;
const reach = 60;

/** Seconds in which a player sees what has come under his finger, when he knows it already. */
export const glance = 0.4;

const never = Number.NEGATIVE_INFINITY;

/** Taps that follow one another in one place. */
export interface TapRun {
  /**
   * What the run belongs to: whatever else comes under the finger isn't meant. It is what the first tap lay on,
   * or the first after a board was left.
   */
  origin: Node;
  begunAt: number;
  taps: number;
  /** When it last left a board. */
  leftAt: number;
  x: number;
  y: number;
  /** When the last tap began. */
  time: number;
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
      : { origin: node, begunAt: time, taps: 0, leftAt: never, x, y, time };
    // What was below a board that is left has been seen before.
    if (run.leftAt === run.time) run.origin = node;
    if (run.leftAt !== never && time - run.time > glance) Object.assign(run, { taps: 0, leftAt: never });
    run.taps++;
    this.last = run;
    return Object.assign(run, { x, y, time });
  }

  private goesOn(node: Node, x: number, y: number, time: number): boolean {
    const { last } = this;
    if (!last || time - last.time >= pause || Math.hypot(x - last.x, y - last.y) >= reach) return false;
    // When what it began on is still there, the finger has moved on to something else.
    return last.origin === node || this.touched(last.x, last.y) !== last.origin;
  }

  /** The touch was no tap: no run begins with it. */
  leave(run: TapRun): void {
    run.taps--;
    if (run.begunAt === run.time && run === this.last) this.last = null;
  }

  /** The next tap within this distance begins a new run. */
  endNear(x: number, y: number, distance = 0): void {
    if (this.last && Math.hypot(x - this.last.x, y - this.last.y) < distance + reach) this.last = null;
  }
}
