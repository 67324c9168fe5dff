/*
 * Runs the served build in a browser and judges it from outside: which addresses it asks for, how
 * it copes with lost scripts, style sheets or sound, and what the page shows while the game does
 * not come. The address is injected by the test setup, and each test opens pages of its own. The
 * long test plays through the opening with a Player and reloads between stages, comparing what the
 * account holds before and after. The steps there build on one another, so their order is the
 * order of the game.
 */
import { expect, inject, test } from 'vitest';
import { Player } from './Player';
import { useBrowser } from './useBrowser';

const address = inject('game');
const browser = useBrowser();

test('the game starts from a folder of a server, needs nothing from elsewhere and asks for nothing twice', async () => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const failures: string[] = [];
  // Whole addresses are compared, so the same file with another query counts as another file.
  const asked = new Set<string>();
  page.on('pageerror', ({ message }) => failures.push(message));
  page.on('response', (answer) => answer.status() >= 400 && failures.push(answer.url()));
  page.on('request', (request) => {
    const url = request.url();
    // Such addresses are made within the page and ask nothing of a server.
    if (/^(data|blob):/.test(url)) return;
    // The address ends with the game's folder, so even a path from the root of the same server,
    // such as /main.js, counts as a failure.
    if (!url.startsWith(address) || asked.has(url)) failures.push(url);
    asked.add(url);
  });
  await page.goto(address);
  await page.waitForFunction("window.tree?.root.find('starBtn')?.activeInHierarchy", undefined, {
    timeout: 60_000,
  });
  expect(failures).toEqual([]);
}, 90_000);

test('a network that loses each file once only delays the game', async () => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const lost = new Set<string>();
  // The page itself tells when the code that begins it all is missing.
  await page.route(/(bundles|assets)\/(?!index-)/, (route) => {
    const url = route.request().url();
    // The second request for a file goes through, so the game starts if its loaders try again
    // after a failure.
    if (lost.has(url)) return route.continue();
    lost.add(url);
    return route.abort();
  });
  await page.goto(address);
  await page.waitForFunction("window.tree?.root.find('starBtn')?.activeInHierarchy", undefined, {
    timeout: 60_000,
  });
  // Without this the test would also pass if the pattern matched no request and nothing was ever
  // lost.
  expect(lost.size).toBeGreaterThan(20);
}, 90_000);

/** What a player would miss. */
const belongings = `(({ usr, copper, gold, guideStep, map }) => ({
  name: usr.name, copper, gold, guideStep, shopLevel: usr.shopLevel, mainTask: usr.mainTaskId,
  stalls: map.facilites.map(({ id, state, level, coinSaveList }) => [id, state, level, coinSaveList]),
  counted: map.saveTask,
}))(smc.account.AccountModel)`;

test('a new player clicks through the opening to the first reward, and may reload the page on the way', async () => {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  const player = new Player(page);
  const account = (property: string) => player.account(property);
  await page.goto(address);
  const reload = async () => {
    // Read before the reload, so whatever was held in memory but not saved shows up as a
    // difference.
    const before = await page.evaluate(belongings);
    await player.reload();
    expect(await page.evaluate(belongings)).toEqual(before);
  };
  const readOn = async () => {
    await player.until(() => player.place('talkNode'), 'somebody who speaks');
    while (await player.place('talkNode')) await player.tap('talkNode');
  };

  await player.enter();
  await readOn();
  await player.tapOnce('ring');
  await readOn();
  expect(await account('guideStep'), 'the street is swept').toBe(5);
  await reload();

  await player.tapOnce('ring');
  await player.tapOnce('btnVideo');
  await player.tapOnce('btn_close');
  await readOn();
  expect(await account('map.facilites[0].state'), 'the first stall is open').toBeGreaterThan(0);
  await reload();

  await player.tapOnce('ring');
  await readOn();
  await player.tapOnce('ring');
  await player.until(() => account('guideStep').then((step) => step === 12), 'the end of the opening');
  await reload();

  // These are 180 seconds of game time, stepped by hand in the page, not seconds on the clock.
  await player.until(() => player.place('doneMark'), 'two guests served', 180);
  await player.tap('taskNode');
  await player.takeReward();
  await player.until(() => account('copper').then((copper) => copper === 25), 'the reward');
  expect(await account('usr.mainTaskId')).toBe(2);
  await reload();
  expect(player.failures).toEqual([]);
}, 300_000);

test('a game that loses its style sheets comes all the same, also without sound', async () => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  await page.addInitScript('delete window.AudioContext');
  await page.route('**/*.css', (route) => route.abort());
  await page.goto(address);
  await page.waitForFunction("window.tree?.root.find('starBtn')?.activeInHierarchy");
  expect(await page.evaluate("document.querySelector('canvas').clientHeight")).toBe(667);
  expect(await page.locator('#splash').count()).toBe(0);
});

test('the page says when the game does not come', async () => {
  const lost = await browser.newPage();
  await lost.route('**/*.js', (route) => route.abort());
  await lost.goto(address);
  // The scripts must be reachable again before the button is pressed, or the new attempt would
  // fail like the first.
  await lost.unroute('**/*.js');
  await lost.click('#splash button');
  await lost.waitForFunction('window.tree');

  const stuck = await browser.newPage();
  await stuck.clock.install({ time: 0 });
  // From here on the page's time moves only through runFor, so the waits below take no real time.
  await stuck.clock.pauseAt(1000);
  // The request returned here never calls back, so whoever waits for the database waits for good.
  await stuck.addInitScript('IDBFactory.prototype.open = () => ({})');
  await stuck.goto(address);
  await stuck.clock.runFor(10_000);
  expect(await stuck.locator('#splash p').isVisible()).toBe(false);
  // This makes 25 seconds in all: the message may come after the tenth second, but no later than
  // that.
  await stuck.clock.runFor(15_000);
  expect(await stuck.locator('#splash p').isVisible()).toBe(true);
}, 90_000);
