/** Gives doubles in [0, 1). */
export type RandomSource = () => number;

let source: RandomSource = Math.random;

/** The game's one source of chance, so that a test can decide what luck brings. */
export function random(): number {
  return source();
}

/** Without an argument the real chance comes back. */
export function setRandomSource(next: RandomSource = Math.random): void {
  source = next;
}

/** Chance that repeats itself from the same seed. */
export function seededChance(seed: number): RandomSource {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let value = Math.imul(state ^ (state >>> 15), state | 1);
    value ^= value + Math.imul(value ^ (value >>> 7), value | 61);
    return ((value ^ (value >>> 14)) >>> 0) / 2 ** 32;
  };
}
