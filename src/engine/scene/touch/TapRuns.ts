import type { Node } from '../Node';

/** Taps follow one another within as many seconds, and points. */
const pause = 0.65;
const reach = 60;

/** Taps that follow one another in one place. */
export interface TapRun {
  /** What the first tap lay on. The run belongs to it: whatever else comes under the finger isn't meant. */
  readonly origin: Node;
  taps: number;
  /** When it last pressed something. */
  pressedAt: number;
  x: number;
  y: number;
  time: number;
}

export class TapRuns {
  private runs: TapRun[] = [];

  /** `touched` tells what lies in a place. */
  constructor(
    private readonly now: () => number,
    private readonly touched: (x: number, y: number) => Node | null,
  ) {}

  /** The run that a tap on a node belongs to. */
  join(node: Node, x: number, y: number): TapRun {
    const time = this.now();
    this.runs = this.runs.filter((run) => time - run.time < pause);
    let run = this.runs.find((one) => Math.hypot(x - one.x, y - one.y) < reach);
    // What it began on is still there: the finger has moved on to something else.
    if (run && run.origin !== node && this.touched(run.x, run.y) === run.origin) {
      this.runs.splice(this.runs.indexOf(run), 1);
      run = undefined;
    }
    if (!run) {
      run = { origin: node, taps: 0, pressedAt: Number.NEGATIVE_INFINITY, x, y, time };
      this.runs.push(run);
    }
    run.taps++;
    return Object.assign(run, { x, y, time });
  }

  /** The touch was no tap: no run begins with it. */
  leave(run: TapRun): void {
    if (--run.taps === 0) this.runs.splice(this.runs.indexOf(run), 1);
  }

  clear(): void {
    this.runs = [];
  }
}
