export enum StallState {
  /** No order is worked on. */
  Idle = 0,
  Work = 1,
  /** Waits for a plate, a food material or a recipe. */
  sleep = 2,
}
