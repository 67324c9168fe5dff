/** Seconds that a chain lasts before it has begun to hurry. */
const comboValue = 6;

/** Clears that follow one another quickly enough make a chain. */
export class Combo {
  /** Clears in the chain that runs, and in the longest so far. */
  combomNum = 0;
  maxCombom = 0;
  /** Seconds left for the next clear. */
  private combomInterval = 0;

  constructor(
    /** What each step of a chain takes off the time, and the least share of it. */
    private readonly perTimeReduce: number,
    private readonly minTimeReduce: number,
  ) {}

  /** How much of the time is left. */
  get share(): number {
    return this.combomInterval / comboValue;
  }

  /** True when the chain is the longest so far. */
  add(): boolean {
    this.combomNum++;
    this.combomInterval = comboValue * Math.max(1 - this.combomNum * this.perTimeReduce, this.minTimeReduce);
    if (this.combomNum <= this.maxCombom) return false;
    this.maxCombom = this.combomNum;
    return true;
  }

  /** True when the chain has broken now. */
  pass(seconds: number): boolean {
    if (!this.combomNum) return false;
    this.combomInterval -= seconds;
    if (this.combomInterval > 0) return false;
    this.combomInterval = 0;
    this.combomNum = 0;
    return true;
  }
}
