const failures: unknown[] = [];

/** Notes what went wrong in one part of a frame, so that the others still get their turn. */
export function failed(error: unknown): void {
  failures.push(error);
}

/** At the end of a frame: lets whoever runs the tree know. */
export function throwFailures(): void {
  if (!failures.length) return;
  const [first, ...others] = failures.splice(0);
  for (const error of others) console.error(error);
  throw first;
}
