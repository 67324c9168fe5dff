/*
 * Drives pages of one real browser that share a stored game, to check that the number `copper`
 * outlives takeovers, full or forbidden storage, deletion and a crash. Each page imports
 * savingPage.ts, which puts a small `game` on its window, and is then steered by strings of code
 * that run inside the page. Server, browser and folder are shared, and the tests must run in
 * order: what one leaves behind, such as 600, 800 or 860, is what a later one expects to read.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, serveProject } from './projectServer';

const folder = mkdtempSync(join(tmpdir(), 'saving-'));
let project: Awaited<ReturnType<typeof serveProject>>;
/**
 * The last test ends this browser and puts a new one here, so the clean-up closes whichever is
 * running.
 */
let browser: BrowserContext;

beforeAll(async () => {
  project = await serveProject();
  browser = await openBrowser(folder);
});
afterAll(async () => {
  await browser.close();
  await project.close();
  rmSync(folder, { recursive: true, force: true });
});

/**
 * Comes back only when the page's own play() has ended, since evaluate waits for the promise that
 * the string yields. By then `game` holds the stored number, so a fresh page shows what was really
 * kept.
 */
async function play(): Promise<Page> {
  const page = await browser.newPage();
  await page.goto(project.address);
  await page.evaluate("import('/test/browser/savingPage.ts').then(({ play }) => play())");
  return page;
}

const copper = (page: Page) => page.evaluate('game.copper');

test('of two pages the newer plays on from where the older was, and the older writes no more', async () => {
  const older = await play();
  await older.evaluate('game.copper = 500');
  const newer = await play();
  // The older page was never told to save here, so its 500 must have been written while the newer
  // one took over.
  expect(await copper(newer)).toBe(500);
  expect(await older.evaluate('window.isElsewhere')).toBe(true);
  expect(await older.evaluate('game.copper = 1, game.save()')).toBe(false);
  await newer.evaluate('game.copper = 600, game.hide()');
  await newer.close();
  expect(await copper(await play())).toBe(600);
});

test('of pages that are opened together one plays, and the others say so', async () => {
  const pages = await Promise.all([0, 1, 2].map(() => browser.newPage()));
  await Promise.all(pages.map((page) => page.goto(project.address)));
  // The closing undefined lets evaluate return at once; waiting for play() would keep the others
  // from starting while the first store is held back.
  const start = "import('/test/browser/savingPage.ts').then(({ play }) => play()); undefined";
  // So slow that the others come while the first page still opens its store.
  await pages[0].evaluate(`{
    const open = IDBFactory.prototype.open;
    IDBFactory.prototype.open = function (...what) {
      const opening = open.apply(this, what);
      window.isOpening = true;
      const listen = Object.getOwnPropertyDescriptor(IDBRequest.prototype, 'onsuccess').set;
      Object.defineProperty(opening, 'onsuccess', {
        set: (answer) => listen.call(opening, () => setTimeout(answer, 1000)),
      });
      return opening;
    };
  }`);
  await pages[0].evaluate(start);
  await pages[0].waitForFunction('window.isOpening');
  await Promise.all([pages[1].evaluate(start), pages[2].evaluate(start)]);
  // A page without a game yet answers false. Asking also saves, and the answers are sorted because
  // it is not settled which page wins.
  const ask = () =>
    Promise.all(
      pages.map((page) => page.evaluate("window.isElsewhere ? 'elsewhere' : !!window.game?.save()")),
    );
  await expect
    .poll(async () => (await ask()).sort(), { timeout: 20_000 })
    .toEqual(['elsewhere', 'elsewhere', true]);
  // It stays so when the slow store has opened; who has lost the game hears it some time after a save.
  await pages[0].waitForTimeout(1500);
  await ask();
  await pages[0].waitForTimeout(500);
  expect((await ask()).sort()).toEqual(['elsewhere', 'elsewhere', true]);
  for (const page of pages) await page.close();
});

test('where the browser forbids storage the player hears it before the game begins', async () => {
  const page = await browser.newPage();
  await page.goto(project.address);
  await page.evaluate(`{
    IDBFactory.prototype.open = () => { throw new DOMException('private', 'SecurityError'); };
    import('/test/browser/savingPage.ts').then(({ play }) => play());
    undefined;
  }`);
  await page.waitForSelector('.failure');
  // `game` is set only after openStore has resolved, so its absence shows that the start still
  // waits for the button.
  expect(await page.evaluate('!!window.game')).toBe(false);
  await page.click('.failure button');
  await page.waitForFunction('window.game?.save()');
  await page.close();
});

test('a page that heard nothing of a newer one can not overwrite what that one has', async () => {
  const older = await play();
  const newer = await browser.newPage();
  await newer.goto(project.address);
  // Goes past openStore, with a callback that does nothing, and is waited for, so that it comes
  // before the older page tries to save its 1.
  await newer.evaluate(`import('/src/engine/browser/PageStore.ts').then(({ PageStore }) =>
    PageStore.open('corvanel /empty', () => {}))`);
  await older.evaluate('game.copper = 1, game.save()');
  await older.waitForFunction('window.isElsewhere');
  expect(await copper(await play())).toBe(600);
});

test('what a page saved while it was left is there, though the database had no time for it', async () => {
  const page = await play();
  // With 700 stored in the usual way, reading 700 at the end would mean that the last words were
  // lost.
  await page.evaluate('game.copper = 700, game.save()');
  // The page is gone before the database can answer.
  await page.evaluate(`IDBObjectStore.prototype.put = () => {}; game.copper = 800, game.hide()`);
  await page.goto('about:blank');
  expect(await copper(await play())).toBe(800);
});

test('when the disk is full the game waits for room, and saves again as soon as there is some', async () => {
  const page = await browser.newPage();
  await page.goto(project.address);
  // The first opening puts the real function back before it throws, so the click on the button can
  // succeed. The promise is kept in `playing`, because evaluate must return while play() still
  // waits for that click.
  await page.evaluate(`{
    const open = IDBFactory.prototype.open;
    IDBFactory.prototype.open = () => {
      IDBFactory.prototype.open = open;
      throw new DOMException('no room', 'QuotaExceededError');
    };
    window.playing = import('/test/browser/savingPage.ts').then(({ play }) => play());
    undefined;
  }`);
  await page.click('.failure button');
  await page.evaluate('playing');
  expect(await copper(page)).toBe(800);

  // Such a disk makes the browser close the database.
  await page.evaluate(`{
    const begin = IDBDatabase.prototype.transaction;
    IDBDatabase.prototype.transaction = function (...how) {
      IDBDatabase.prototype.transaction = begin;
      this.close();
      return begin.apply(this, how);
    };
  }`);
  // The patched transaction closes the connection and then asks it for a transaction, which
  // throws, so 850 is refused. The patch is gone after one use, and the polling tries 860 every
  // 200 ms until a save succeeds.
  expect(await page.evaluate('game.copper = 850, game.save()')).toBe(false);
  await page.waitForFunction('game.copper = 860, game.save()', null, { polling: 200 });
  expect(await copper(await play())).toBe(860);
});

test("when the site's data is cleared under a running game, the game writes it all again", async () => {
  const page = await play();
  // Those of the tests before would write their own again.
  for (const other of browser.pages()) if (other !== page) await other.close();
  await page.evaluate('game.copper = 870, game.save()');
  const session = await browser.newCDPSession(page);
  const clear = () =>
    session.send('Storage.clearDataForOrigin', {
      origin: new URL(project.address).origin,
      storageTypes: 'all',
    });
  await clear();
  expect(await page.evaluate('game.copper = 880, game.save()')).toBe(true);
  // Also when nothing is saved any more: the game may rest in the background.
  await page.waitForTimeout(1000);
  // No save() is asked for after this second clearing, so the 880 must be written back by the page
  // unasked.
  await clear();
  await page.waitForTimeout(1000);
  expect(await page.evaluate('!!window.isElsewhere')).toBe(false);
  await page.close();
  expect(await copper(await play())).toBe(880);
});

test('when another page deletes the database, the game lets it go and writes it all again', async () => {
  const page = await play();
  await page.evaluate('game.copper = 890, game.save()');
  const other = await browser.newPage();
  await other.goto(project.address);
  // A deletion succeeds only once all connections to the database are closed, so this would hang
  // if the game kept its own open.
  await other.evaluate(`new Promise((resolve) => {
    indexedDB.deleteDatabase('corvanel /empty').onsuccess = resolve;
  })`);
  await page.waitForTimeout(1000);
  await page.close();
  expect(await copper(await play())).toBe(890);
});

test('a browser that is ended by force keeps the last second of play', async () => {
  const page = await play();
  // Saves 901 to 905 with 200 ms after each, one second in all.
  for (let second = 1; second <= 5; second++) {
    await page.evaluate(`game.copper = ${900 + second}, game.save()`);
    await page.waitForTimeout(200);
  }
  // Listens before the crash, since the event could otherwise pass unheard. The crash command may
  // get no answer, so its rejection is ignored.
  const ended = browser.waitForEvent('close');
  const session = await browser.newCDPSession(page);
  await session.send('Browser.crash').catch(() => {});
  await ended;
  browser = await openBrowser(folder);
  expect(await copper(await play())).toBe(905);
});
