import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openBrowser, serveProject } from '../test/browser/projectServer';
import type { Times } from './figuresPage';

const middle = (numbers: number[]) => numbers.sort((a, b) => a - b)[numbers.length >> 1];

/** What the scene tree costs: a frame of moving figures against the same sprites moved by hand in bare PixiJS. */
export default async function frames(): Promise<string> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const project = await serveProject();
  const browser = await openBrowser(folder);
  const page = await browser.newPage();
  await page.goto(project.address);
  const times = (await page.evaluate(
    "import('/bench/figuresPage.ts').then(({ measure }) => measure())",
  )) as Times;
  await browser.close();
  await project.close();
  rmSync(folder, { recursive: true, force: true });
  const byHand = middle(times['by hand']);
  const lines = (['by tweens', 'by bones'] as const).map((name) => {
    const time = middle(times[name]);
    return `  ${name} ${time.toFixed(2)} ms, ${(time / byHand).toFixed(2)} times`;
  });
  return [
    `Script time of a frame with 60 figures of 14 parts; by hand ${byHand.toFixed(2)} ms`,
    ...lines,
  ].join('\n');
}
