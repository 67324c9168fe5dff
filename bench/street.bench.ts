import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openBrowser, serveProject } from '../test/browser/projectServer';
import type { Result } from './streetPage';

/** What the machine does besides only ever adds to a time: the fastest stretches tell the truth. */
const undisturbed = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 2];

/** What a frame of the full street of six stalls costs. */
export default async function busyStreet(): Promise<string> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const project = await serveProject();
  const browser = await openBrowser(folder);
  const page = await browser.newPage();
  page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
  await page.goto(project.address);
  const { game, byHand, guests, sprites, drawCalls } = (await page.evaluate(
    "import('/bench/streetPage.ts').then(({ measure }) => measure())",
  )) as Result;
  await browser.close();
  await project.close();
  rmSync(folder, { recursive: true, force: true });
  const [street, plain] = [undisturbed(game), undisturbed(byHand)];
  return [
    `The street with ${guests} guests: ${drawCalls} draw calls`,
    `  script time of a frame ${street.toFixed(2)} ms, ${(street / plain).toFixed(2)} times that of its ${sprites} sprites moved by hand`,
  ].join('\n');
}
