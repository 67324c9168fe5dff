import { failed } from './failures';

/** Who a callback belongs to: it waits while its owner doesn't run. */
export interface TimerOwner {
  readonly isRunning: boolean;
}

interface Timer {
  owner: TimerOwner;
  callback: (dt: number) => void;
  interval: number;
  left: number;
  /** Seconds until the next call. */
  wait: number;
  since: number;
  ended: boolean;
}

/** Timed callbacks under the tree's clock. */
export class Scheduler {
  private timers: Timer[] = [];
  private byOwner = new Map<TimerOwner, Timer[]>();

  get size(): number {
    return this.timers.length;
  }

  /** A callback that its owner has scheduled already is scheduled anew. */
  schedule(
    owner: TimerOwner,
    callback: (dt: number) => void,
    interval: number,
    repeat = Infinity,
    delay = 0,
  ): void {
    this.unschedule(owner, callback);
    const timer = {
      owner,
      callback,
      interval,
      left: repeat + 1,
      wait: delay || interval,
      since: 0,
      ended: false,
    };
    this.timers.push(timer);
    const own = this.byOwner.get(owner);
    if (own) own.push(timer);
    else this.byOwner.set(owner, [timer]);
  }

  unschedule(owner: TimerOwner, callback: (dt: number) => void): void {
    const timer = this.byOwner.get(owner)?.find((one) => one.callback === callback);
    if (timer) this.end(timer);
  }

  unscheduleAll(owner: TimerOwner): void {
    for (const timer of this.byOwner.get(owner) ?? []) timer.ended = true;
    this.byOwner.delete(owner);
  }

  step(dt: number): void {
    const { timers } = this;
    // Callbacks scheduled during the step wait for the next one.
    const count = timers.length;
    for (let i = 0; i < count; i++) {
      const timer = timers[i];
      if (timer.ended || !timer.owner.isRunning) continue;
      timer.wait -= dt;
      timer.since += dt;
      // A long frame owes every call that fell into it; a callback of each frame gets just one.
      while (timer.wait <= 1e-9 && !timer.ended && timer.owner.isRunning) {
        const since = timer.since;
        timer.since = 0;
        if (--timer.left <= 0) this.end(timer);
        else if (timer.interval <= 0) timer.wait = 0;
        else timer.wait += timer.interval;
        try {
          timer.callback(since);
        } catch (error) {
          failed(error);
        }
        if (timer.interval <= 0) break;
      }
    }
    let kept = 0;
    for (const timer of timers) if (!timer.ended) timers[kept++] = timer;
    timers.length = kept;
  }

  private end(timer: Timer): void {
    timer.ended = true;
    const own = this.byOwner.get(timer.owner);
    if (!own) return;
    own.splice(own.indexOf(timer), 1);
    if (!own.length) this.byOwner.delete(timer.owner);
  }
}

export const scheduler = new Scheduler();
