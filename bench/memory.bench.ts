import type { CDPSession } from 'playwright-core';
import { inPage } from './inPage';
import { trace } from './phone';

/** How long the browser stops to clear up in a minute of the full street, and what an hour of it leaves in memory. */
export default function memory(): Promise<string> {
  return inPage(async (page, browser) => {
    await page.evaluate(
      "import('/bench/streetPage.ts').then((street) => (window.street = street).prepare())",
    );
    const playMinute = () => page.evaluate('street.playMinute()');
    const devtools = await browser.newCDPSession(page);
    await playMinute();
    const pauses = await clearings(devtools, playMinute);
    const megabytes: number[] = [];
    for (let played = 0; played <= 60; played++) {
      if (played % 20 === 0) megabytes.push(await heap(devtools));
      await playMinute();
    }
    return [
      `A minute of the full street: ${pauses.length} pauses to clear up memory, the longest ${Math.max(0, ...pauses).toFixed(1)} ms`,
      `  memory in use at the begin and after 20, 40 and 60 minutes: ${megabytes.map((size) => size.toFixed(1)).join(', ')} MB`,
    ].join('\n');
  });
}

/** The pauses of the garbage collection, in milliseconds, while something runs. */
async function clearings(devtools: CDPSession, run: () => Promise<unknown>): Promise<number[]> {
  return (await trace(devtools, ['devtools.timeline', 'v8'], run))
    .filter(({ name }) => name === 'MinorGC' || name === 'MajorGC')
    .map(({ dur = 0 }) => dur / 1000);
}

/** Megabytes of script memory that are really in use. */
async function heap(devtools: CDPSession): Promise<number> {
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  return usedSize / 2 ** 20;
}
