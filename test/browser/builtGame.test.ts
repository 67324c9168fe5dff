import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { chromiumPath } from '../../tools/chromium';
import { serveGame } from './builtGame';

let game: Awaited<ReturnType<typeof serveGame>>;
let browser: Browser;

beforeAll(async () => {
  game = await serveGame();
  browser = await chromium.launch({ executablePath: chromiumPath() });
}, 120_000);
afterAll(async () => {
  await browser?.close();
  await game?.close();
});

const startButton = (page: Page) =>
  page.waitForFunction("window.tree?.root.find('starBtn')?.activeInHierarchy", undefined, {
    timeout: 60_000,
  });

test('the game starts from a folder of a server, and needs nothing from elsewhere', async () => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const failures: string[] = [];
  page.on('pageerror', ({ message }) => failures.push(message));
  page.on('response', (answer) => answer.status() >= 400 && failures.push(answer.url()));
  page.on('request', (request) => {
    const url = request.url();
    if (!url.startsWith(game.address) && !/^(data|blob):/.test(url)) failures.push(url);
  });
  await page.goto(game.address);
  await startButton(page);
  expect(failures).toEqual([]);
}, 90_000);
