import type { CDPSession } from 'playwright-core';

/** How many times longer the processor of a cheap phone takes than this one. */
const slower = 4;

export interface TraceEvent {
  name: string;
  ts: number;
  pid: number;
  tid: number;
  /** Microseconds that it took, and those of them in which the processor worked for it. */
  dur?: number;
  tdur?: number;
}

/** What the browser does while something runs. */
export async function trace(
  devtools: CDPSession,
  categories: string[],
  run: () => Promise<unknown>,
): Promise<TraceEvent[]> {
  const events: TraceEvent[] = [];
  devtools.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  await devtools.send('Tracing.start', { traceConfig: { includedCategories: categories } });
  await run();
  const complete = new Promise((resolve) => devtools.once('Tracing.tracingComplete', resolve));
  await devtools.send('Tracing.end');
  await complete;
  return events;
}

/**
 * Milliseconds of the longest stretches in which a cheap phone would not answer while something runs.
 * Only the processor's own time for the page counts, so that nothing else on this machine does.
 */
export async function pausesOnPhone(devtools: CDPSession, run: () => Promise<unknown>): Promise<number[]> {
  const events = await trace(devtools, ['toplevel', 'devtools.timeline'], run);
  // What comes after the last frame is the end of the recording itself.
  const frames = events.filter(({ name }) => name === 'FireAnimationFrame');
  const { pid, tid, ts } = frames.sort((one, other) => other.ts - one.ts)[0];
  return events
    .filter((event) => event.pid === pid && event.tid === tid && event.ts < ts)
    .filter(({ name }) => name.endsWith('RunTask'))
    .map(({ tdur = 0 }) => (tdur / 1000) * slower)
    .sort((a, b) => b - a);
}

/** Milliseconds that a cheap phone's processor would work for the page while something runs. */
export async function timeOnPhone(devtools: CDPSession, run: () => Promise<unknown>): Promise<number> {
  const before = await worked(devtools);
  await run();
  return ((await worked(devtools)) - before) * 1000 * slower;
}

async function worked(devtools: CDPSession): Promise<number> {
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const { metrics } = await devtools.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')!.value;
}
