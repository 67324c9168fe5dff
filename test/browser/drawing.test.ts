import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { chromiumPath } from '../../tools/chromium';
import { serveProject } from './projectServer';

let project: Awaited<ReturnType<typeof serveProject>>;
let browser: Browser;

beforeAll(async () => {
  project = await serveProject();
  browser = await chromium.launch({ executablePath: chromiumPath() });
});
afterAll(async () => {
  await browser?.close();
  await project?.close();
});

/** The picture once a few frames have passed. */
async function look(page: Page): Promise<string> {
  await page.evaluate(`new Promise((resolve) => {
    let frames = 10;
    const next = () => frames-- ? requestAnimationFrame(next) : resolve();
    next();
  })`);
  return (await page.screenshot()).toString('base64');
}

async function open(): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  await page.goto(project.address);
  await page.evaluate("import('/test/browser/drawingPage.ts').then(({ draw }) => draw())");
  return page;
}

test('numbers that tick stand where other texts do', async () => {
  const page = await open();
  await look(page);
  const [still, ticking] = (await page.evaluate('[middle(-360, -445), middle(-455, -540)]')) as number[];
  expect(Math.abs(still)).toBeLessThan(4);
  expect(Math.abs(ticking)).toBeLessThan(4);
});

test('the picture comes back when the device takes the graphics away and gives them back', async () => {
  const page = await open();
  const failures: string[] = [];
  page.on('pageerror', ({ message }) => failures.push(message));
  const before = await look(page);
  for (let times = 0; times < 2; times++) {
    await page.evaluate('graphics.loseContext()');
    expect((await look(page)) === before).toBe(false);
    await page.evaluate('graphics.restoreContext()');
    const after = await look(page);
    expect(after === before).toBe(true);
  }
  expect(failures).toEqual([]);
});
