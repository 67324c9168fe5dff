import { chromium } from 'playwright-core';
import { serveGame } from '../test/browser/builtGame';
import { chromiumPath } from '../tools/chromium';

/** What a player waits for at a first visit: bytes and requests, texts compressed as any web server does. */
export default async function loading(): Promise<string> {
  const game = await serveGame();
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await page.addInitScript('performance.setResourceTimingBufferSize(5000)');
  await page.goto(game.address);
  const lines: string[] = [];
  for (const [name, what] of [
    ['loading', 'the loading screen'],
    ['starBtn', 'the start button'],
  ]) {
    await page.waitForFunction(`window.tree?.root.find('${name}')?.activeInHierarchy`);
    const loaded = (await page.evaluate(arrived)) as { url: string; bytes: number }[];
    const kilobytes = (files: typeof loaded) =>
      Math.round(files.reduce((sum, { bytes }) => sum + bytes, 0) / 1000);
    const isFont = ({ url }: { url: string }) => url.endsWith('.woff2');
    const fonts = kilobytes(loaded.filter(isFont));
    const rest = kilobytes(loaded.filter((file) => !isFont(file)));
    lines.push(`Until ${what} shows: ${rest} KB and ${fonts} KB of fonts, in ${loaded.length} requests`);
  }
  await browser.close();
  await game.close();
  return lines.join('\n');
}

/** Runs in the page: the files that have arrived by now. */
const arrived = `[...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')]
  .map(({ name, transferSize }) => ({ url: name, bytes: transferSize }))`;
