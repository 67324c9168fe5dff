import type { Node } from '../Node';

/** Seconds without a finger after which the next tap is a new one, meant for what is in sight. */
const pause = 0.6;
/** After a tap on a button as large as the screen, which many use to get on quickly. */
const shortPause = 0.3;
/** Seconds after which such a button has been seen, however fast the player taps on. */
const seen = 1;
/** Two taps no further apart than this are taps on one place. */
const reach = 80;

/** Quick taps on one place: all are meant for what the first one met. */
export interface TapRun {
  readonly node: Node;
  readonly x: number;
  readonly y: number;
  /** Whether the node was tapped just before. */
  readonly isRepeated: boolean;
  /** When its last finger was lifted; endless while one is down. */
  restsSince: number;
  /** When something else first lay in the way. */
  missesSince?: number;
}

/** What is as large as the screen lies under every finger. */
export function coversScreen({ width, height }: Node, root: Node): boolean {
  return width >= root.width && height >= root.height;
}

/** Knows what a player who taps without looking is tapping at, when something else comes under the finger. */
export class TapRuns {
  private runs: TapRun[] = [];

  constructor(
    private readonly root: Node,
    private readonly touched: (x: number, y: number) => Node | null,
    private readonly now: () => number,
  ) {}

  /** The run of the finger that goes down on this node; the tap is meant for the run's node. */
  begin(node: Node, x: number, y: number): TapRun {
    const now = this.now();
    this.runs = this.runs.filter(
      (run) => now - run.restsSince < (coversScreen(run.node, this.root) ? shortPause : pause),
    );
    const isNear = (run: TapRun) => Math.hypot(run.x - x, run.y - y) < reach;
    const isMeant = (run: TapRun) =>
      coversScreen(node, this.root) ? now - (run.missesSince ?? now) < seen : isNear(run);
    const missed = this.runs.find(
      (run) => run.node !== node && isMeant(run) && this.touched(run.x, run.y) !== run.node,
    );
    if (missed) {
      missed.missesSince ??= now;
      missed.restsSince = Infinity;
      return missed;
    }
    const isRepeated = this.runs.some((run) => run.node === node);
    const run = { node, x, y, isRepeated, restsSince: Infinity };
    this.runs = [...this.runs.filter((other) => !isNear(other)), run];
    return run;
  }

  end(run: TapRun): void {
    run.restsSince = this.now();
  }

  /** What has become a drag moves things by itself. */
  drop(run: TapRun): void {
    this.runs = this.runs.filter((other) => other !== run);
  }

  clear(): void {
    this.runs = [];
  }
}
