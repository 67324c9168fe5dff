import { type Browser, chromium } from 'playwright-core';
import { afterAll, beforeAll, inject } from 'vitest';
import { chromiumPath } from '../../tools/chromium';
import { Player } from './Player';

let browser: Browser;

/** Opens a browser for the tests of this file. */
export function useBrowser(): { newPage: Browser['newPage'] } {
  beforeAll(async () => {
    browser = await chromium.launch({ executablePath: chromiumPath() });
  });
  afterAll(() => browser?.close());
  return { newPage: (options) => browser.newPage(options) };
}

/** Somebody on the street, whose saved game this script has changed before. */
export async function playFrom(script: string): Promise<Player> {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  const player = new Player(page);
  await page.goto(inject('game'));
  await player.enter();
  await page.evaluate(script);
  await player.reload();
  return player;
}
