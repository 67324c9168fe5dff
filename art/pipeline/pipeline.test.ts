/*
 * Tests the way from an svg to an atlas page, the choice of fonts and the data tables. The helpers
 * picture and batch make small inputs for the drawing and packing tests. The data tests share one
 * temporary folder, filled before the tests and removed after them. The last test breaks a table
 * in that folder, so it has to come after the one that reads the tables whole.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Picture } from '../kit/Picture';
import { dataParts } from './data';
import { fontsFor } from './fonts';
import { type Batch, pack } from './pages';
import { type Raster, raster } from './raster';

/**
 * At 1.5 pixels for a design point, 20 by 10 becomes 30 by 15 pixels.
 */
const picture = (svg: string, slice?: Picture['slice']): Picture => ({
  bundle: 'game',
  path: 'texture/test/picture',
  width: 20,
  height: 10,
  svg,
  slice,
});

test('empty borders are cut off and remembered, but stretchable pictures stay whole', async () => {
  const svg = '<rect x="8" y="4" width="4" height="4" fill="#ff8000" fill-opacity=".5"/>';
  const cut = await raster(picture(svg));
  // The rectangle covers pixels 12 to 18 across and 6 to 12 down. One clear pixel on each side
  // gives left 11, top 5 and 8 by 8 pixels.
  expect(cut).toMatchObject({ left: 11, top: 5, width: 8, height: 8, fullWidth: 30, fullHeight: 15 });
  // Pixel (4, 4) of the cut picture, well inside the ink, which fills 1 to 6 both ways.
  const middle = (4 * 8 + 4) * 4;
  const [red, green, blue, alpha] = cut.pixels.subarray(middle, middle + 4);
  // The colour is the one drawn, not darkened by its transparency.
  expect([red, blue, alpha]).toEqual([255, 0, 128]);
  expect(Math.abs(green - 128)).toBeLessThan(2);
  expect(await raster(picture(svg, [2, 2, 2, 2]))).toMatchObject({ left: 0, top: 0, width: 30, height: 15 });
});

test('a picture that cannot be drawn is named', async () => {
  // The two fail at different places: a path that only moves leaves no ink, and encode finds no
  // box; an unclosed group already fails in draw.
  await expect(raster(picture('<path d="M0 0"/>'))).rejects.toThrow('texture/test/picture');
  await expect(raster(picture('<g>'))).rejects.toThrow('texture/test/picture');
});

/**
 * Packing reads only the size of a raster, so the other fields are left out.
 */
const batch = (strict: boolean, sizes: [number, number][], name = 'p'): Batch => ({
  strict,
  items: sizes.map(([width, height], i) => ({ path: `${name}${i}`, raster: { width, height } as Raster })),
});

test('pages hold every picture once, apart from each other, and keep groups together', () => {
  const small = Array.from({ length: 300 }, (_, i): [number, number] => [
    100 + ((i * 37) % 90),
    80 + ((i * 53) % 120),
  ]);
  const group = batch(true, small.slice(0, 60), 'figure');
  const pages = pack([batch(false, small, 'loose'), group, batch(false, [[2000, 1900]], 'sky')]);

  // 300 loose ones, 60 of the group and the sky.
  expect(pages.flatMap((page) => page.spots)).toHaveLength(361);
  expect(pages.filter((page) => page.spots.some(({ item }) => item.path.startsWith('figure')))).toHaveLength(
    1,
  );
  for (const { width, height, spots } of pages) {
    // One cell for each pixel of the page: 0 is free, otherwise it holds the number of the picture
    // there, counted from 1 so that the first differs from free.
    const owner = new Int16Array(width * height);
    for (const [i, { x, y, item }] of spots.entries()) {
      for (let row = y; row < y + item.raster.height; row++) {
        const place = owner.subarray(row * width + x, row * width + x + item.raster.width);
        // subarray stops at the end of the page, so a stretch that comes out too short shows a
        // picture reaching beyond it.
        expect(place.length === item.raster.width && place.every((other) => other === 0)).toBe(true);
        place.fill(i + 1);
      }
    }
  }
});

test('what fits on no page is named', () => {
  // A single picture can't be split, so it fails even in a batch that isn't strict.
  expect(() => pack([batch(false, [[2100, 10]], 'wide')])).toThrow('wide0');
  // Each of these would fit alone, but 30 of 500 by 500 need 7.5 million pixels and a page has
  // about 4.2 million.
  expect(() =>
    pack([
      batch(
        true,
        Array.from({ length: 30 }, () => [500, 500]),
        'figure',
      ),
    ]),
  ).toThrow('figure0');
});

test('only pictures with letters load fonts, and Chinese ones the Chinese font too', () => {
  expect(fontsFor('<path/>')).toEqual([]);
  expect(fontsFor('<text>Ab</text>')).toHaveLength(1);
  expect(fontsFor('<text>街</text>')).toHaveLength(2);
});

let assets: string;
beforeAll(() => {
  assets = mkdtempSync(join(tmpdir(), 'assets-'));
  const files = {
    'config.json': '{"frameRate": 60}',
    'config/game/Food.json': '{"1": {"price": 5}}',
    'config/game/Ware.json': '{}',
    'language/json/en.json': '{"common": {}}',
    'data/monsterPath.json': '[1]',
  };
  for (const [name, text] of Object.entries(files)) {
    // The '..' takes the file name off again, which leaves the folder to make.
    mkdirSync(join(assets, name, '..'), { recursive: true });
    writeFileSync(join(assets, name), text);
  }
});
afterAll(() => rmSync(assets, { recursive: true }));

test('tables share a file; packs, configuration and paths have their own', () => {
  const { resources, maps } = dataParts(assets);
  const { data } = resources.index;
  expect(Object.keys(data).sort()).toEqual([
    'config',
    'config/game/Food',
    'config/game/Ware',
    'language/json/en',
  ]);
  expect(data['config/game/Food']).toBe(data['config/game/Ware']);
  // Four names but three files, since the two game tables share one.
  expect(new Set(Object.values(data)).size).toBe(3);
  expect(JSON.parse(String(resources.files[data['config/game/Food']]))['config/game/Food']).toEqual({
    ids: [1],
    columns: { price: [5] },
  });
  expect(Object.keys(maps.index.data)).toEqual(['data/monsterPath']);
});

test('a broken table is named', () => {
  writeFileSync(join(assets, 'config/game/Ware.json'), '{');
  expect(() => dataParts(assets)).toThrow('Ware.json');
});
