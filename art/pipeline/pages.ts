/*
 * Arranges pictures on atlas pages and turns a page into a WebP file. pack fits batches into pages
 * by trial runs of layOut, which gives undefined as soon as one picture finds no spot. encodePage
 * then paints the page and compresses it, unless the cache has a file for the same layout. layOut
 * and paint both take the border from edgeOf, so the space reserved and the space painted agree.
 */
import { MaxRectsBin } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp from 'sharp';
import { cached, hashOf } from './files';
import type { Raster } from './raster';

const PAGE = 2048;
/**
 * A picture's edge pixels are repeated around it, so that tiles meet without a seam. Small ones may be stretched
 * over half the screen: they keep their neighbours' colours, which the compression mixes in, farther away.
 */
const edgeOf = ({ width, height }: Raster): number => (Math.min(width, height) <= 24 ? 8 : 1);
const OPTIONS = { smart: true, pot: false, square: false, border: 0 };

export interface Item {
  path: string;
  raster: Raster;
}

/** Pictures that should lie on one page; a strict batch may never be split. */
export interface Batch {
  strict: boolean;
  items: Item[];
}

/**
 * x and y are the corner of the picture itself; its repeated edge lies outside them.
 */
interface Spot {
  x: number;
  y: number;
  item: Item;
}

export interface Page {
  width: number;
  height: number;
  spots: Spot[];
}

/** Lays the batches on as few pages as it can, neighbours in the list beside each other. */
export function pack(batches: Batch[]): Page[] {
  const pages: { items: Item[]; area: number; page: Page }[] = [];
  const place = ({ strict, items }: Batch): void => {
    const area = items.reduce((sum, { raster }) => sum + raster.width * raster.height, 0);
    for (const open of pages) {
      // A cheap test before the costly layout: beyond 97% of the page's 4194304 pixels no attempt
      // is made. The repeated edges aren't counted in the area.
      if (open.area + area > PAGE * PAGE * 0.97) continue;
      // The whole page is laid out anew, so pictures already on it may move. The open page is
      // replaced only when everything fits.
      const page = layOut([...open.items, ...items]);
      if (!page) continue;
      Object.assign(open, { items: [...open.items, ...items], area: open.area + area, page });
      return;
    }
    const page = layOut(items);
    if (page) {
      pages.push({ items, area, page });
    } else if (strict || items.length === 1) {
      throw new Error(`${items[0].path}: too large for one atlas page of ${PAGE} pixels`);
    } else {
      // A batch of 5 goes on as 2 and 3, in list order, and each half tries the open pages again
      // first.
      const half = items.length >> 1;
      place({ strict, items: items.slice(0, half) });
      place({ strict, items: items.slice(half) });
    }
  };
  for (const batch of batches) if (batch.items.length > 0) place(batch);
  return pages.map(({ page }) => page);
}

function layOut(items: Item[]): Page | undefined {
  const bin = new MaxRectsBin(PAGE, PAGE, 0, OPTIONS);
  // The path decides between equal sizes, so the order, and with it the hash of the page, doesn't
  // depend on the order of the list.
  const tallFirst = [...items].sort(
    (a, b) =>
      b.raster.height - a.raster.height || b.raster.width - a.raster.width || (a.path < b.path ? -1 : 1),
  );
  const spots: Spot[] = [];
  for (const item of tallFirst) {
    const edge = edgeOf(item.raster);
    const spot = bin.add(item.raster.width + 2 * edge, item.raster.height + 2 * edge, item);
    if (!spot) return undefined;
    spots.push({ x: spot.x + edge, y: spot.y + edge, item });
  }
  return { width: bin.width, height: bin.height, spots };
}

export async function encodePage(page: Page): Promise<{ file: string; bytes: Uint8Array }> {
  // The hash covers positions and pictures, not the WebP settings or the way paint works. After a
  // change to those, the cached files stay in use until the hashed text changes too.
  const hash = hashOf('7', ...page.spots.map(({ x, y, item }) => `${x} ${y} ${item.raster.hash}`));
  const bytes = await cached(`files/${hash}.webp`, () =>
    sharp(paint(page), { raw: { width: page.width, height: page.height, channels: 4 } })
      .webp({ quality: 72, alphaQuality: 80, effort: 6 })
      .toBuffer(),
  );
  return { file: `${hash}.webp`, bytes };
}

function paint(page: Page): Buffer {
  const target = Buffer.alloc(page.width * page.height * 4);
  for (const { x, y, item } of page.spots) {
    const { width, height, pixels } = item.raster;
    const source = Buffer.from(pixels.buffer, pixels.byteOffset, pixels.byteLength);
    const edge = edgeOf(item.raster);
    for (let row = -edge; row < height + edge; row++) {
      // Rows outside the picture read its nearest row: with height 4 and edge 1, rows -1 to 4 read
      // 0, 0, 1, 2, 3, 3. The corners are filled this way too.
      const from = Math.min(height - 1, Math.max(0, row)) * width * 4;
      const to = ((y + row) * page.width + x) * 4;
      source.copy(target, to, from, from + width * 4);
      for (let i = 0; i < edge; i++) {
        source.copy(target, to - (i + 1) * 4, from, from + 4);
        source.copy(target, to + (width + i) * 4, from + (width - 1) * 4, from + width * 4);
      }
    }
  }
  return target;
}
