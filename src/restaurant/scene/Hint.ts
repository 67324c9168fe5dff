/** What the street's hint finger is asked to point at. */
export enum Hint {
  /** Work that a tap finishes. */
  SpeedUp = 1,
  Coins = 3,
  /** What can be opened or raised. */
  Upgrade = 4,
}
