/** Seconds that a chain lasts before it has begun to hurry. */
const longest = 6;

/** Clears that follow one another quickly enough make a chain. */
export class Combo {
  chain = 0;
  best = 0;
  /** Seconds left for the next clear. */
  private left = 0;

  constructor(
    /** What each step of a chain takes off the time, and the least share of it. */
    private readonly perStep: number,
    private readonly least: number,
  ) {}

  /** How much of the time is left. */
  get share(): number {
    return this.left / longest;
  }

  /** True when the chain is the longest so far. */
  add(): boolean {
    this.chain++;
    this.left = longest * Math.max(1 - this.chain * this.perStep, this.least);
    if (this.chain <= this.best) return false;
    this.best = this.chain;
    return true;
  }

  /** True when the chain has broken now. */
  pass(seconds: number): boolean {
    if (!this.chain) return false;
    this.left -= seconds;
    if (this.left > 0) return false;
    this.left = 0;
    this.chain = 0;
    return true;
  }
}
