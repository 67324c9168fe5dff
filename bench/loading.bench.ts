import { type Browser, chromium, type Page } from 'playwright-core';
import { serveGame } from '../test/browser/builtGame';
import { chromiumPath } from '../tools/chromium';
import { pausesOnPhone } from './phone';

/** What a player waits for at a first visit: bytes and requests, texts compressed as any web server does. */
export default async function loading(): Promise<string> {
  const game = await serveGame();
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const page = await firstVisit(browser, game.address);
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
  const pauses = [await enter(page)];
  while (pauses.length < 4) pauses.push(await enter(await firstVisit(browser, game.address)));
  lines.push(
    `From the start button to the street: the longest pause on a cheap phone takes ${Math.min(...pauses).toFixed(0)} ms`,
  );
  await browser.close();
  await game.close();
  return lines.join('\n');
}

async function firstVisit(browser: Browser, address: string): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await page.addInitScript('performance.setResourceTimingBufferSize(5000)');
  await page.goto(address);
  return page;
}

/** The longest pause on the way into the street. */
async function enter(page: Page): Promise<number> {
  await page.waitForFunction("window.tree?.root.find('starBtn')?.activeInHierarchy");
  // Nobody taps before the picture has been looked at.
  await page.waitForTimeout(2000);
  const devtools = await page.context().newCDPSession(page);
  const [longest] = await pausesOnPhone(devtools, async () => {
    await page.evaluate(start);
    await page.waitForFunction("tree.root.find('mainMenu') && !tree.root.find('Loading2')");
  });
  await page.close();
  return longest;
}

/** Runs in the page: a tap on the start button. */
const start = `{
  const { x, y } = tree.root.find('starBtn').worldPosition;
  tree.touches.down(1, x, y);
  tree.touches.up(1, x, y);
}`;

/** Runs in the page: the files that have arrived by now. */
const arrived = `[...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')]
  .map(({ name, transferSize }) => ({ url: name, bytes: transferSize }))`;
