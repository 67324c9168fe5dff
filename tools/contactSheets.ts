/*
 * Sets the pictures into an HTML grid, embedded as base64 so that the page needs no access to
 * files, and photographs one sheet after the other on a single page.
 */
import { readFileSync } from 'node:fs';
import type { Browser } from 'playwright-core';

interface Picture {
  name: string;
  path: string;
}

const sheetWidth = 1500;

/** Lays pictures of one shape side by side, two rows a sheet, each with its name. */
export async function contactSheets(
  browser: Browser,
  pictures: readonly Picture[],
  shape: number,
  /** Twice as many a row are half as wide. */
  density = 1,
): Promise<{ number: number; picture: Buffer }[]> {
  // The shape is width divided by height: 1280 by 800 gives 2 columns and 4 pictures a sheet, 412
  // by 915 gives 4 and 8, or 8 and 16 at density 2.
  const columns = (shape > 1 ? 2 : 4) * density;
  const perSheet = columns * 2;
  const page = await browser.newPage({ viewport: { width: sheetWidth, height: 100 } });
  const sheets: { number: number; picture: Buffer }[] = [];
  for (let first = 0; first < pictures.length; first += perSheet) {
    const figures = pictures.slice(first, first + perSheet).map(
      ({ name, path }) => `<figure><figcaption>${name}</figcaption>
        <img src="data:image/png;base64,${readFileSync(path, 'base64')}"></figure>`,
    );
    await page.setContent(`<style>
      body { margin: 0; display: grid; grid-template-columns: repeat(${columns}, 1fr); gap: 4px; font: 18px sans-serif }
      figure { margin: 0 } img { width: 100%; display: block }
    </style>${figures.join('')}`);
    // The whole page is taken, however far it grows beyond the 100 pixels of the window.
    sheets.push({ number: sheets.length + 1, picture: await page.screenshot({ fullPage: true }) });
  }
  await page.close();
  return sheets;
}
