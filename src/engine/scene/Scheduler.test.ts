/*
 * Steps a Scheduler by hand and compares the times at which callbacks ran. Each test takes a fresh
 * scheduler, owner and clock from one helper, so no timer carries over.
 */
import { expect, it } from 'vitest';
import { Scheduler } from './Scheduler';

function setUp() {
  const scheduler = new Scheduler();
  const owner = { isRunning: true };
  const calls: number[] = [];
  let time = 0;
  const run = (...frames: number[]) => {
    for (const dt of frames) {
      time += dt;
      scheduler.step(dt);
    }
  };
  return { scheduler, owner, calls, run, note: () => calls.push(time) };
}

it.each([
  ['at each interval', [1, Infinity, 0], [0.5, 0.5, 1, 1], [1, 2, 3]],
  ['repeat + 1 times', [1, 2, 0], [1, 1, 1, 1, 1], [1, 2, 3]],
  ['first after the delay', [1, 1, 3], [1, 1, 1, 1, 1], [3, 4]],
  ['in each frame without an interval', [0, Infinity, 0], [1, 1, 1], [1, 2, 3]],
  ['for every interval that a long frame holds', [1, Infinity, 0], [3.5, 0.5], [3.5, 3.5, 3.5, 4]],
  ['no more than it should in a long frame', [1, 1, 0], [10, 10], [10, 10]],
] as const)('calls back %s', (_, [interval, repeat, delay], frames, expected) => {
  const { scheduler, owner, calls, run, note } = setUp();
  scheduler.schedule(owner, note, interval, repeat, delay);
  run(...frames);
  expect(calls).toEqual(expected);
});

it('waits while its owner rests, and ends with it', () => {
  const { scheduler, owner, calls, run, note } = setUp();
  scheduler.schedule(owner, note, 1);
  owner.isRunning = false;
  run(5);
  owner.isRunning = true;
  run(1);
  expect(calls).toEqual([6]);
  scheduler.unscheduleAll(owner);
  run(5);
  expect(calls).toEqual([6]);
  // unscheduleAll only marks the timer as ended; the step after it drops it from the list.
  expect(scheduler.size).toBe(0);
});

it('obeys what its callbacks schedule and unschedule', () => {
  const { scheduler, owner, calls, run, note } = setUp();
  const once = () => {
    note();
    scheduler.unschedule(owner, once);
  };
  // With repeat 0 the timer ends before its call, so the callback can schedule itself anew for a
  // later step.
  const again = () => {
    note();
    if (calls.length < 4) scheduler.schedule(owner, again, 0, 0, 1);
  };
  scheduler.schedule(owner, once, 1);
  run(10);
  expect(calls).toEqual([10]);
  scheduler.schedule(owner, again, 0, 0, 1);
  run(1, 1, 1, 1, 1);
  expect(calls).toEqual([10, 11, 12, 13]);
  const other = () => calls.push(-1);
  // Scheduled first, it runs first and ends the other before its turn in the same step.
  scheduler.schedule(owner, () => scheduler.unschedule(owner, other), 1);
  scheduler.schedule(owner, other, 1);
  run(3);
  expect(calls).not.toContain(-1);
});
