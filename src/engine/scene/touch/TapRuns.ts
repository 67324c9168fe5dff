import { Node } from '../Node';

/** Who taps in a rhythm has stopped after as many seconds: the next tap is meant for what has come since. */
const pause = 0.6;
/** No double tap is slower. Enough where there was no rhythm, and for what was there before and is in sight again. */
const shortPause = 0.3;
/** Seconds after which what closes a screen has been seen, however fast the player taps on. */
const seen = 1;
/** Who taps slowly can stop only when something has been in sight for as many seconds. */
const noticed = 0.5;
/** Who has tapped only once is quicker: he waits for what his tap brings. */
const awaited = 0.2;
/** Seconds for which a tap is remembered. */
const memory = 3;
/** Two taps no further apart than this are taps on one place. */
const reach = 80;

/** Quick taps on one place: all are meant for what the first one met. */
export interface TapRun {
  readonly node: Node;
  readonly x: number;
  readonly y: number;
  /** Whether it, or what it took the place of, was tapped just before. */
  readonly isRepeated: boolean;
  /** Whether there was more than one tap, and no pause in between. */
  isRhythm: boolean;
  /** What was tapped here until this node covered it: whoever gets it back may tap on. */
  readonly before: Node | null;
  /** What woke later than this has come since. */
  readonly began: number;
  /** When its last finger was lifted; endless while one is down. */
  restsSince: number;
  /** Since when something else lies in the way. */
  missesSince: number | null;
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

  /** Notices, frame by frame, when something comes over the places that were tapped lately. */
  watch(): void {
    if (!this.runs.length) return;
    const now = this.now();
    this.runs = this.runs.filter((run) => now - run.restsSince < memory);
    for (const run of this.runs) {
      if (this.touched(run.x, run.y) === run.node) run.missesSince = null;
      else run.missesSince ??= now;
    }
  }

  /** The run of the finger that goes down on this node; the tap is meant for the run's node. */
  begin(node: Node, x: number, y: number): TapRun {
    this.watch();
    const isNear = (run: TapRun) => Math.hypot(run.x - x, run.y - y) < reach;
    const missed = this.runs.find(
      (run) => (isNear(run) || coversScreen(node, this.root)) && this.misses(run, node),
    );
    if (missed) return missed;
    const now = this.now();
    const recent = this.runs.filter((run) => now - run.restsSince < pause);
    const covered = this.runs.find((run) => run.node !== node && isNear(run));
    const before = covered?.node.activeInHierarchy ? covered.node : (covered?.before ?? null);
    const began = Node.wakes;
    const run = {
      node,
      x,
      y,
      isRepeated: recent.some(
        (one) => one.node === node || (isNear(one) && one.missesSince !== null && !this.isEasy(one.node)),
      ),
      isRhythm: recent.some((one) => one.node === node),
      before,
      began,
      restsSince: Infinity,
      missesSince: null,
    };
    this.runs = [...this.runs.filter((other) => !isNear(other)), run];
    return run;
  }

  /** Whether a tap that meets this node still belongs to the run. */
  private misses(run: TapRun, node: Node): boolean {
    const { missesSince, restsSince } = run;
    if (run.node === node || missesSince === null) return false;
    const [gap, inSight] = [this.now() - restsSince, this.now() - missesSince];
    const [wasEasy, isEasy] = [run.node, node].map((one) => this.isEasy(one));
    const isNew = node.wokenAt > run.began;
    const isBlind = run.isRhythm && !wasEasy;
    if (gap < (isNew && isBlind ? pause : shortPause)) {
      run.isRhythm = true;
      // Who gets back what he was tapping at need not stop first.
      if (node !== run.before) run.restsSince = Infinity;
      return !isEasy || inSight < seen;
    }
    return isNew && inSight < (isBlind ? noticed : awaited) && !(wasEasy && isEasy);
  }

  /** What only closes a screen, or reads on, may be tapped fast. */
  private isEasy(node: Node): boolean {
    return node.isWayOut || coversScreen(node, this.root);
  }

  end(run: TapRun): void {
    if (run.restsSince === Infinity) run.restsSince = this.now();
  }

  /** What has become a drag moves things by itself. */
  drop(run: TapRun): void {
    this.runs = this.runs.filter((other) => other !== run);
  }

  clear(): void {
    this.runs = [];
  }
}
