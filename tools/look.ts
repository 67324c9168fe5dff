/*
 * Photographs screens of the game in Chromium and prints where the pictures lie. Assets and fonts
 * are built first, then the project is served and the browser launched. For each language, look
 * opens a page, starts a game in it through lookPage.ts, lets choose pick the screens and draws
 * them at each size; several pictures are joined by contactSheets. The functions below use the
 * constants set up here, so these must be ready before look is called.
 */
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { type Browser, chromium, type Page } from 'playwright-core';
import { buildAssets } from '../art/build';
import { buildFonts } from '../art/letters';
import { root } from '../art/pipeline/files';
import type { Wanted, WantedGame } from '../test/browser/lookPage';
import { serveProject } from '../test/browser/projectServer';
import { chromiumPath } from './chromium';
import { contactSheets } from './contactSheets';

const help = `npm run look -- SCREEN [ARGUMENT] [options]
  SCREEN          as in UIID: GuestView; Main for the street; several as GuestView,MenuView;
                  "all" for every screen; more than one come on contact sheets
  ARGUMENT        what the screen is opened with: 2, '{"id": 3}', '() => {}';
                  when absent, those that test/browser/lookArguments.ts lists
  --lang zh,en    the languages; zh when absent
  --size 412x915  the windows, one or several; three when absent
  --late          the game of someone who has played for months, instead of a week
  --adventure     over the field of the adventure, not over the street
  --save CODE     changes the saved game: 'map.user.gold = 5', or a module whose default export does
  --tap A,B       taps these nodes, one after the other, before each picture
  --strip 24      so many pictures, 15 a second, of how the screen opens or of what the last tap does`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    lang: { type: 'string', default: 'zh' },
    size: { type: 'string', default: '750x1334,412x915,1280x800' },
    late: { type: 'boolean', default: false },
    adventure: { type: 'boolean', default: false },
    save: { type: 'string', default: '' },
    tap: { type: 'string', default: '' },
    strip: { type: 'string', default: '0' },
  },
});
const [screens, argument] = positionals;
if (!screens) {
  console.log(help);
  process.exit(1);
}
const strip = Number(values.strip);
/**
 * Empty pieces are dropped, so 'zh,' is one language.
 */
const listed = (text: string) => text.split(',').filter(Boolean);

await buildAssets();
await buildFonts(join(root, 'public/bundles/fonts'));
/**
 * The page gets new content in openPage, so the styles of index.html are carried over by hand.
 */
const [style] = /<style>.*<\/style>/s.exec(readFileSync(join(root, 'index.html'), 'utf8'))!;
const folder = mkdtempSync(join(tmpdir(), 'look-'));
const project = await serveProject();
const browser = await chromium.launch({ executablePath: chromiumPath() });
// Browser and server are closed even when a language fails.
try {
  for (const language of listed(values.lang)) await look(browser, language);
} finally {
  await browser.close();
  await project.close();
}
process.exit();

async function look(browser: Browser, language: string): Promise<void> {
  const page = await openPage(browser);
  // The code goes to the page as text and is imported there from the served project. T is only the
  // caller's word for what comes back; nothing checks it.
  const run = <T>(code: string) =>
    page.evaluate<T>(`import('/test/browser/lookPage.ts').then((look) => ${code})`);
  const game: WantedGame = {
    language,
    isLate: values.late,
    change: /\.tsx?$/.test(values.save) ? `/@fs${resolve(values.save)}` : values.save,
  };
  await run(`look.start(${JSON.stringify(game)})`);
  const wanted = choose(await run<Wanted[]>('look.all()'));
  for (const size of listed(values.size)) {
    const [width, height] = size.split('x').map(Number);
    await page.setViewportSize({ width, height });
    const pictures: { name: string; path: string }[] = [];
    for (const one of wanted) {
      // Only a number other than 0 shows in the name: '2' gives GuestView2, while an object turns
      // into NaN and adds nothing.
      const name = one.screen + (Number(one.argument) || '');
      const path = join(folder, `${name}-${language}-${size}.png`);
      try {
        await run(`look.draw(${JSON.stringify(one)})`);
      } catch (error) {
        // A screen that fails to draw does not stop the others, and what is there is still
        // photographed.
        console.log(`${name}: ${(error as Error).message}`);
      }
      await page.screenshot({ path });
      pictures.push({ name, path });
      // The picture above is the first of the strip, so 24 means 23 more.
      for (let frame = 1; frame < strip; frame++) {
        await run('look.drawNext()');
        const next = path.replace('.png', `-${frame}.png`);
        await page.screenshot({ path: next });
        // At 15 pictures a second, frame 3 is named 0.20 s.
        pictures.push({ name: `${(frame / 15).toFixed(2)} s`, path: next });
      }
    }
    if (pictures.length === 1) console.log(pictures[0].path);
    else
      for (const sheet of await contactSheets(browser, pictures, width / height, strip ? 2 : 1)) {
        const path = join(folder, `sheet-${language}-${size}-${sheet.number}.png`);
        writeFileSync(path, sheet.picture);
        console.log(path);
      }
  }
  await page.close();
}

/** What the command line names, out of all that can be shown. */
function choose(all: Wanted[]): Wanted[] {
  const taps = listed(values.tap);
  // With an argument, the first word is taken as one screen, neither split at commas nor looked up
  // in the list.
  if (argument !== undefined)
    return [{ screen: screens, argument, isAdventure: values.adventure, taps, isStrip: strip > 0 }];
  const names = listed(screens);
  // A wrong name ends the run before any picture of this language is taken.
  for (const name of names) {
    if (name !== 'all' && !all.some(({ screen }) => screen === name))
      throw new Error(`There is no screen ${name}, or it has no prefab in its bundle's list yet`);
  }
  return all
    .filter(({ screen }) => screens === 'all' || names.includes(screen))
    .map((one) => ({ ...one, isAdventure: one.isAdventure || values.adventure, taps, isStrip: strip > 0 }));
}

async function openPage(browser: Browser): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
  page.on('console', (message) => {
    // Messages about the graphics driver do not come from the game and would bury those that do.
    const isOurs = ['error', 'warning'].includes(message.type()) && !message.text().includes('GL Driver');
    if (isOurs) console.log(message.text());
  });
  page.on('pageerror', (error) => console.log(error.stack));
  // An empty answer, so that a missing icon is not reported as an error.
  await page.route('**/favicon.ico', (route) => route.fulfill());
  // Going to the address first gives the page its origin, against which '/bundles' and '/test' are
  // resolved. The content is then replaced by a bare page with the fonts, the styles and the
  // element for the game.
  await page.goto(project.address);
  await page.setContent(`<link rel="stylesheet" href="/bundles/fonts/fonts.css">
    ${style}<main id="game"></main>`);
  return page;
}
