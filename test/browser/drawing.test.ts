/*
 * Checks what the engine really paints, by comparing screenshots and measuring pixels in a
 * browser. A project server delivers the source modules, and drawingPage.ts sets up the scene and
 * leaves handles such as masked, middle and cut on the window, which the tests use in evaluated
 * strings. Pictures are compared as base64 text, so two are equal only if their bytes are.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { serveProject } from './projectServer';
import { useBrowser } from './useBrowser';

let project: Awaited<ReturnType<typeof serveProject>>;
const browser = useBrowser();

beforeAll(async () => {
  project = await serveProject();
});
// If the server failed to start, project is still unset, and the question mark keeps that first
// error from being joined by another.
afterAll(() => project?.close());

/** The picture once a few frames have passed. */
async function look(page: Page): Promise<string> {
  await page.evaluate(`new Promise((resolve) => {
    let frames = 10;
    const next = () => frames-- ? requestAnimationFrame(next) : resolve();
    next();
  })`);
  return (await page.screenshot()).toString('base64');
}

/** What each line of texts looks like. */
async function rows(page: Page): Promise<string[]> {
  await look(page);
  const pictures: string[] = [];
  // The texts of write stand 200 design points apart, which is 100 pixels at this width, so each
  // strip holds one of them.
  for (const y of [0, 100, 200, 300]) {
    pictures.push((await page.screenshot({ clip: { x: 0, y, width: 375, height: 100 } })).toString('base64'));
  }
  return pictures;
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
  // The two ranges enclose the labels at heights -400 and -500. A middle near 0 means the text is
  // centred on the screen.
  const [still, ticking] = (await page.evaluate('[middle(-360, -445), middle(-455, -540)]')) as number[];
  expect(Math.abs(still)).toBeLessThan(4);
  expect(Math.abs(ticking)).toBeLessThan(4);
});

test('letters that arrive late take the place of those that stood in', async () => {
  // The first pictures are taken while the font is still on its way.
  vi.stubEnv('PW_TEST_SCREENSHOT_NO_FONTS_READY', '1');
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const warnings: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'warning' && !message.text().includes('GL Driver')) warnings.push(message.text());
  });
  page.on('pageerror', ({ message }) => warnings.push(message));
  await page.goto(project.address);
  let deliver = () => {};
  // The reply with the font waits for this promise, so the test decides when the letters arrive.
  const delivered = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  const font = createRequire(import.meta.url).resolve(
    '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf',
  );
  await page.route('**/late.ttf', async (route) => {
    await delivered;
    await route.fulfill({ body: readFileSync(font) });
  });
  await page.addStyleTag({
    content: '@font-face { font-family: "Noto Sans SC"; font-weight: 700; src: url("/late.ttf") }',
  });
  await page.evaluate("import('/test/browser/drawingPage.ts').then(({ write }) => write())");
  const before = await rows(page);
  // One text waits in a pool while the letters come.
  await page.evaluate('putAway(), undefined');
  deliver();
  await page.evaluate('document.fonts.ready');
  await look(page);
  // The comma makes the result undefined, so the node that takeOut returns need not be carried out
  // of the page.
  await page.evaluate('takeOut(), undefined');
  const after = await rows(page);
  // All four must change, also the last one, which was out of the tree when the letters arrived.
  expect(after.map((row, i) => row === before[i])).toEqual([false, false, false, false]);
  expect(warnings).toEqual([]);
});

test('the picture comes back when the graphics process of the browser ends', async () => {
  const page = await open();
  const failures: string[] = [];
  page.on('pageerror', ({ message }) => failures.push(message));
  const before = await look(page);
  const session = await page.context().browser()!.newBrowserCDPSession();
  await session.send('Browser.crashGpuProcess');
  // The loss has to be seen first: right after the crash the context may not yet count as lost,
  // and the next wait would end at once.
  await page.waitForFunction('context.isContextLost()');
  await page.waitForFunction('!context.isContextLost()');
  // Comparing to a boolean keeps a failure from printing two whole pictures.
  expect((await look(page)) === before).toBe(true);
  expect(failures).toEqual([]);
});

test('what was not drawn for a while shows again as it is by then', async () => {
  const page = await open();
  const before = await look(page);
  const change = (code: string) => page.evaluate(`{ ${code} }`).then(() => look(page));
  const hidden = await change('masked.isDrawn = false');
  expect(hidden === before).toBe(false);
  // Moving the node and its child while they are not drawn must leave the picture untouched.
  expect((await change('masked.x += 50; masked.children[0].y -= 60')) === hidden).toBe(true);
  const shown = await change('masked.isDrawn = true');
  // The picture now differs from both: the node is back, but at its new place.
  expect([hidden, before].includes(shown)).toBe(false);
  // Undoing both moves must give the very first picture again, with nothing left over from the
  // time in hiding.
  expect((await change('masked.x -= 50; masked.children[0].y += 60')) === before).toBe(true);
});

test('what leaves with a scene fades out of the picture', async () => {
  const page = await open();
  await look(page);
  const [begin, again, end] = (await page.evaluate(`(async () => {
    cut();
    const begin = middle(490, 350);
    cut();
    const again = middle(490, 350);
    const { time } = tree;
    while (tree.time < time + 0.3) await new Promise(requestAnimationFrame);
    return [begin, again, middle(490, 350)];
  })()`)) as number[];
  expect(Math.abs(begin), 'both apples').toBeLessThan(4);
  expect(Math.abs(again), 'both, also when the next scene follows at once').toBeLessThan(4);
  // The left apple at -200 and the right one at 200 have their middle at 0. Once the left has
  // faded, after more than the 0.2 seconds of the dissolve, the right one alone gives about 200.
  expect(end, 'the right one').toBeGreaterThan(190);
});
