import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { buildAssets } from '../art/build';
import { buildFonts } from '../art/letters';
import { root } from '../art/pipeline/files';
import type { Wanted } from '../test/browser/lookPage';
import { serveProject } from '../test/browser/projectServer';
import { chromiumPath } from './chromium';

const help = `npm run look -- SCREEN [ARGUMENT] [options]
  SCREEN          as in UIID: GuestView; Main for the street
  ARGUMENT        what the screen is opened with: 2, '{"id": 3}', '() => {}'
  --lang en       the language; zh when absent
  --late          the game of someone who has played for months, instead of a week
  --adventure     over the field of the adventure, not over the street
  --save CODE     changes the saved game: 'map.user.gold = 5', or a module whose default export does
  --tap A,B       taps these nodes, one after the other, before each picture`;

const sizes = [
  [750, 1334],
  [412, 915],
  [1280, 800],
] as const;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    lang: { type: 'string', default: 'zh' },
    late: { type: 'boolean', default: false },
    adventure: { type: 'boolean', default: false },
    save: { type: 'string', default: '' },
    tap: { type: 'string', default: '' },
  },
});
const [screen, argument = ''] = positionals;
if (!screen) {
  console.log(help);
  process.exit(1);
}

await buildAssets();
await buildFonts(join(root, 'public/bundles/fonts'));
const wanted: Wanted = {
  screen,
  argument,
  language: values.lang,
  isLate: values.late,
  isAdventure: values.adventure,
  change: /\.tsx?$/.test(values.save) ? `/@fs${resolve(values.save)}` : values.save,
  taps: values.tap.split(',').filter(Boolean),
};
const [style] = /<style>.*<\/style>/s.exec(readFileSync(join(root, 'index.html'), 'utf8'))!;
const folder = mkdtempSync(join(tmpdir(), `look-${screen}-`));
const project = await serveProject();
const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
  page.on('console', (message) => {
    const isOurs = ['error', 'warning'].includes(message.type()) && !message.text().includes('GL Driver');
    if (isOurs) console.log(message.text());
  });
  page.on('pageerror', (error) => console.log(error.stack));
  await page.route('**/favicon.ico', (route) => route.fulfill());
  await page.goto(project.address);
  await page.setContent(`<link rel="stylesheet" href="/bundles/fonts/fonts.css">
    ${style}<main id="game"></main>`);
  const run = (code: string) => page.evaluate(`import('/test/browser/lookPage.ts').then((look) => ${code})`);
  await run(`look.open(${JSON.stringify(wanted)})`);
  for (const [width, height] of sizes) {
    await page.setViewportSize({ width, height });
    await run('look.draw()');
    const path = join(folder, `${values.lang}-${width}x${height}.png`);
    await page.screenshot({ path });
    console.log(path);
  }
} finally {
  await browser.close();
  await project.close();
}
process.exit();
