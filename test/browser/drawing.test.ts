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

test('the picture comes back when the device takes the graphics away and gives them back', async () => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const failures: string[] = [];
  page.on('pageerror', ({ message }) => failures.push(message));
  await page.goto(project.address);
  await page.evaluate("import('/test/browser/drawingPage.ts').then(({ draw }) => draw())");
  const before = await look(page);
  for (let times = 0; times < 2; times++) {
    await page.evaluate('graphics.loseContext()');
    expect((await look(page)) === before).toBe(false);
    await page.evaluate('graphics.restoreContext()');
    const after = await look(page);
    if (process.env.SHOTS) (await import('node:fs')).writeFileSync(process.env.SHOTS + times + '.png', Buffer.from(after, 'base64')), (await import('node:fs')).writeFileSync(process.env.SHOTS + 'b.png', Buffer.from(before, 'base64'));
    expect(after === before).toBe(true);
  }
  expect(failures).toEqual([]);
});
