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
