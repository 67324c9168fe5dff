import { type Easing, type EasingName, easings } from './easing';
import { tweens } from './TweenSystem';

/** The target's number properties, with the values to reach. */
export type Goals<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

export interface TweenOptions<T> {
  easing?: EasingName | Easing;
  /** Called at each step with the share of the way, 0 to 1, eased. */
  onUpdate?: (target: T, progress: number) => void;
}

/** One stretch of a tween. It is told the time since its begin and answers how much of it it did not need. */
interface Step {
  begin(life: Life): void;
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
  private readonly life: Life = { count: 0 };
  private sequence: Step | null = null;
  private time = 0;
  private paused = false;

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

  /** Runs other tweens' steps at once, and goes on when all have ended. They stop with this one. */
  parallel(...others: Tween<object>[]): this {
    const all = others.map((other) => new Sequence(other.steps, 1));
    let life: Life;
    return this.add({
      begin(outer) {
        life = outer;
        for (const one of all) one.begin(life);
      },
      run(time) {
        const { count } = life;
        let left = time;
        for (const one of all) {
          left = Math.min(left, one.run(time));
          if (life.count !== count) return -1;
        }
        return left;
      },
    });
  }

  /** Runs all steps so far `times` times. */
  repeat(times: number): this {
    this.steps = [new Sequence(this.steps, times)];
    return this;
  }
  repeatForever(): this {
    return this.repeat(Infinity);
  }

  /** Runs from the first step on; also a tween that runs already. */
  start(): this {
    this.stop();
    this.paused = false;
    this.time = 0;
    const [only] = this.steps;
    this.sequence = this.steps.length === 1 && only instanceof Sequence ? only : new Sequence(this.steps, 1);
    this.sequence.begin(this.life);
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
    this.time += dt * this.timeScale;
    return this.sequence!.run(this.time) >= 0;
  }

  /** For the tween system. */
  stopped(): void {
    this.life.count++;
  }

  private add(step: Step): this {
    this.steps.push(step);
    return this;
  }
}

/** Counts how often a tween was stopped: steps under way notice by it that their time is over. */
interface Life {
  count: number;
}

/** Steps that run one after the other, a number of times. */
class Sequence implements Step {
  private at = 0;
  private round = 0;
  /** When the step under way began. */
  private since = 0;
  private roundSince = 0;
  private life!: Life;

  constructor(
    private readonly steps: readonly Step[],
    private readonly times: number,
  ) {}

  begin(life: Life): void {
    this.life = life;
    this.at = 0;
    this.round = 0;
    this.since = 0;
    this.roundSince = 0;
    this.steps[0]?.begin(life);
  }

  run(time: number): number {
    const { steps, life } = this;
    const { count } = life;
    while (this.at < steps.length) {
      const left = steps[this.at].run(time - this.since);
      // A callback may have stopped the tween, or started it anew.
      if (left < 0 || life.count !== count) return -1;
      this.since = time - left;
      this.at++;
      if (this.at === steps.length && ++this.round < this.times) {
        this.at = 0;
        // Rounds that take no time would run for ever in one frame.
        const isEmpty = this.since - this.roundSince < 1e-9 && this.times === Infinity;
        if (isEmpty) this.since = time;
        this.roundSince = this.since;
        steps[0].begin(life);
        if (isEmpty) return -1;
      } else steps[this.at]?.begin(life);
    }
    return time - this.since;
  }
}

/**
 * A property set by its written name is several times as fast as by a name in a variable,
 * and these move all the time.
 */
function put(target: Record<string, number>, key: string, value: number): void {
  switch (key) {
    case 'x':
      target.x = value;
      break;
    case 'y':
      target.y = value;
      break;
    case 'angle':
      target.angle = value;
      break;
    case 'scale':
      target.scale = value;
      break;
    case 'opacity':
      target.opacity = value;
      break;
    default:
      target[key] = value;
  }
}

class Move<T extends object> implements Step {
  private readonly keys: string[];
  private readonly goals: number[];
  /** For each key where it comes from and where it goes. */
  private readonly ways: Float64Array;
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
    this.ways = new Float64Array(this.keys.length * 2);
    const { easing = 'linear' } = options;
    this.ease = typeof easing === 'function' ? easing : easings[easing];
    this.onUpdate = options.onUpdate;
  }

  begin(): void {
    for (let i = 0; i < this.keys.length; i++) {
      const from = this.target[this.keys[i]];
      this.ways[i * 2] = from;
      this.ways[i * 2 + 1] = this.relative ? from + this.goals[i] : this.goals[i];
    }
  }

  run(time: number): number {
    const { keys, target, ways } = this;
    const ended = time >= this.duration;
    const share = this.ease(ended ? 1 : time / this.duration);
    for (let i = 0; i < keys.length; i++) {
      const from = ways[i * 2];
      const end = ways[i * 2 + 1];
      // The goal itself, not a hair beside it: some round what they show.
      put(target, keys[i], share === 1 ? end : from + (end - from) * share);
    }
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
