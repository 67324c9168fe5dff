/** Gives milliseconds since the epoch. */
export type WallClock = () => number;

let clock: WallClock = Date.now;

/** The time of day as the device tells it. */
export function now(): number {
  return clock();
}

/** Without an argument the device's clock comes back. */
export function setWallClock(next: WallClock = Date.now): void {
  clock = next;
}
