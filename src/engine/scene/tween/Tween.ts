import { type Easing, type EasingName, easings } from './easing';
import { tweens } from './TweenSystem';

/** The target's number properties, with the values to reach. */
export type Goals<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

export interface TweenOptions<T> {
  easing?: EasingName | Easing;
  /** Called at each step with the share of the way, 0 to 1, eased. */
  onUpdate?: (target: T, progress: number) => void;
}

/** One stretch of a tween. It is told the time since its begin and answers how much it did not need. */
interface Step {
  begin(): void;
  /** Returns the time left over once ended, or -1 while it runs. */
  run(time: number): number;
}

/**
 * Changes an object's properties over time: `tween(node).to(0.3, { scale: 1.2 }).to(0.1, { scale: 1 }).start()`.
 * The steps run one after the other; a time left over at the end of one goes into the next.
 */
export class Tween<T extends object> {
  timeScale = 1;
  private steps: Step[] = [];
  private at = 0;
  private time = 0;
  private paused = false;
  private repeats = 1;

  constructor(readonly target: T) {}

  to(duration: number, goals: Goals<T>, options?: TweenOptions<T>): this {
    return this.add(new Move(this.target, duration, goals, false, options));
  }

  /** Like `to`, with goals counted from the values at the step's begin. */
  by(duration: number, goals: Goals<T>, options?: TweenOptions<T>): this {
    return this.add(new Move(this.target, duration, goals, true, options));
  }

  set(values: Partial<T>): this {
    return this.call(() => Object.assign(this.target, values));
  }

  delay(duration: number): this {
    return this.add({ begin() {}, run: (time) => (time >= duration ? time - duration : -1) });
  }

  call(callback: () => void): this {
    return this.add({
      begin() {},
      run(time) {
        callback();
        return time;
      },
    });
  }

  /** Runs other tweens' steps at once, and goes on when all have ended. */
  parallel(...others: Tween<object>[]): this {
    return this.add({
      begin: () => {
        for (const other of others) other.rewind();
      },
      run: (time) => {
        let left = time;
        for (const other of others) left = Math.min(left, other.runTo(time));
        return left;
      },
    });
  }

  /** Runs all steps so far `times` times. */
  repeat(times: number): this {
    this.repeats = times;
    return this;
  }
  repeatForever(): this {
    return this.repeat(Infinity);
  }

  start(): this {
    this.rewind();
    this.paused = false;
    tweens.add(this);
    return this;
  }
  stop(): this {
    tweens.remove(this);
    return this;
  }
  pause(): this {
    this.paused = true;
    return this;
  }
  resume(): this {
    this.paused = false;
    return this;
  }

  /** For the tween system: moves on, true once ended. */
  step(dt: number): boolean {
    if (this.paused) return false;
    return this.advance(dt * this.timeScale) >= 0;
  }

  private round = 0;
  private total = 0;
  private ended = -1;

  private add(step: Step): this {
    this.steps.push(step);
    return this;
  }

  private rewind(): void {
    this.at = 0;
    this.time = 0;
    this.round = 0;
    this.total = 0;
    this.ended = -1;
    this.steps[0]?.begin();
  }

  /** Brings a tween that runs inside another to the given time; answers the time left over, or -1. */
  private runTo(time: number): number {
    if (this.ended < 0) {
      const left = this.advance(time - this.total);
      this.total = time;
      if (left < 0) return -1;
      this.ended = time - left;
    }
    return time - this.ended;
  }

  private advance(dt: number): number {
    this.time += dt;
    let spent = false;
    while (this.at < this.steps.length) {
      const left = this.steps[this.at].run(this.time);
      if (left < 0) return -1;
      if (left < this.time) spent = true;
      this.time = left;
      this.at++;
      if (this.at === this.steps.length && ++this.round < this.repeats) {
        // A round that took no time would run for ever in one frame.
        if (!spent && this.repeats === Infinity) {
          this.at = 0;
          this.steps[0].begin();
          return -1;
        }
        spent = false;
        this.at = 0;
      }
      this.steps[this.at]?.begin();
    }
    return this.time;
  }
}

class Move<T extends object> implements Step {
  private readonly keys: string[];
  private readonly goals: number[];
  private readonly from: number[];
  private readonly way: number[];
  private readonly ease: Easing;
  private readonly onUpdate?: (target: T, progress: number) => void;
  private readonly target: Record<string, number>;

  constructor(
    target: T,
    private readonly duration: number,
    goals: Goals<T>,
    private readonly relative: boolean,
    options: TweenOptions<T> = {},
  ) {
    this.target = target as Record<string, number>;
    this.keys = Object.keys(goals);
    this.goals = Object.values(goals as Record<string, number>);
    this.from = this.goals.map(() => 0);
    this.way = this.goals.map(() => 0);
    const { easing = 'linear' } = options;
    this.ease = typeof easing === 'function' ? easing : easings[easing];
    this.onUpdate = options.onUpdate;
  }

  begin(): void {
    for (let i = 0; i < this.keys.length; i++) {
      this.from[i] = this.target[this.keys[i]];
      this.way[i] = this.relative ? this.goals[i] : this.goals[i] - this.from[i];
    }
  }

  run(time: number): number {
    const { keys, target, from, way } = this;
    const ended = time >= this.duration;
    const share = this.ease(ended ? 1 : time / this.duration);
    for (let i = 0; i < keys.length; i++) target[keys[i]] = from[i] + way[i] * share;
    this.onUpdate?.(target as T, share);
    return ended ? time - this.duration : -1;
  }
}

export function tween<T extends object>(target: T): Tween<T> {
  return new Tween(target);
}

export function stopTweens(target: object): void {
  tweens.stopAll(target);
}
