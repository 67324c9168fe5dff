import { allArt } from '../index';
import type { Bundle, Picture } from '../kit/Picture';
import { type BundlePart, emptyPart } from './BundlePart';
import { hashOf } from './files';
import { type Batch, encodePage, pack } from './pages';
import { raster, SCALE } from './raster';

/** Draws all pictures and figures and packs them, bundle by bundle. */
export async function drawnParts(): Promise<Record<string, BundlePart>> {
  const { pictures, figures } = await allArt();
  const byBundle = new Map<Bundle, Picture[]>();
  const seen = new Map<string, Picture>();
  for (const picture of pictures) {
    const key = `${picture.bundle}:${picture.path}`;
    const twin = seen.get(key);
    if (twin && twin.svg !== picture.svg) console.warn(`${key}: two different pictures have this path`);
    if (twin) continue;
    seen.set(key, picture);
    byBundle.set(picture.bundle, [...(byBundle.get(picture.bundle) ?? []), picture]);
  }

  const parts: Record<string, BundlePart> = {};
  for (const [bundle, list] of byBundle) parts[bundle] = await atlasesOf(list);
  for (const bundle of new Set(figures.map((figure) => figure.pictures[0].bundle))) {
    const own = figures.filter((figure) => figure.pictures[0].bundle === bundle);
    const bytes = JSON.stringify(Object.fromEntries(own.map((figure) => [figure.path, figure.data])));
    const file = `figures.${hashOf(bytes)}.json`;
    parts[bundle].files[file] = Buffer.from(bytes);
    for (const figure of own) parts[bundle].index.data[figure.path] = file;
  }
  return parts;
}

async function atlasesOf(pictures: Picture[]): Promise<BundlePart> {
  const part = emptyPart();
  for (const [atlas, page] of pack(await batchesOf(pictures)).entries()) {
    const { file, bytes } = await encodePage(page);
    part.files[file] = bytes;
    part.index.atlases.push({ file, width: page.width, height: page.height, scale: SCALE });
    for (const { x, y, item } of page.spots) {
      const { width, height, left, top, fullWidth, fullHeight } = item.raster;
      part.index.frames[item.path] = [atlas, x, y, width, height, left, top, fullWidth, fullHeight];
    }
  }
  for (const { path, slice } of pictures) if (slice) part.index.slices[path] = slice;
  return part;
}

/** Pictures of one group stay together; the others try to stay with their folder. */
async function batchesOf(pictures: Picture[]): Promise<Batch[]> {
  const batches = new Map<string, Batch>();
  for (const picture of pictures) {
    const key = picture.group ?? picture.path.slice(0, picture.path.lastIndexOf('/') + 1);
    const batch = batches.get(key) ?? { strict: picture.group !== undefined, items: [] };
    batches.set(key, batch);
    batch.items.push({ path: picture.path, raster: await raster(picture) });
  }
  return [...batches.values()];
}
