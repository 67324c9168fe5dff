/*
 * Turns all art into bundle parts: pictures become atlas pages with frames, figures become one
 * JSON file per bundle. Pictures are sorted by bundle, drawn in batches, freed of doubles and
 * packed, with early and late ones on separate pages. The figures are added afterwards to the
 * parts that the pictures created. Frames refer to pages by number, so the order of the pages must
 * stay fixed once packing is done.
 */
import { packSkeletons } from '../../src/engine/scene/skeleton/sharedAnimations';
import { allArt } from '../index';
import type { Bundle, Picture } from '../kit/Picture';
import { type BundlePart, emptyPart } from './BundlePart';
import { hashOf } from './files';
import { isLate } from './late';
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
    // The first picture with a path wins. A repeat is dropped, and only a different drawing is
    // worth a warning.
    if (twin) continue;
    seen.set(key, picture);
    byBundle.set(picture.bundle, [...(byBundle.get(picture.bundle) ?? []), picture]);
  }

  const parts: Record<string, BundlePart> = {};
  for (const [bundle, list] of byBundle) parts[bundle] = await atlasesOf(list);
  // A figure belongs to the bundle of its first picture.
  for (const bundle of new Set(figures.map((figure) => figure.pictures[0].bundle))) {
    const own = figures.filter((figure) => figure.pictures[0].bundle === bundle);
    const { animations, packed } = packSkeletons(
      Object.fromEntries(own.map((figure) => [figure.path, figure.data])),
    );
    const content = { animations, ...packed };
    const text = JSON.stringify(content);
    const file = `figures.${hashOf(text)}.json`;
    // This adds to a part made by the loop above, so a bundle with figures must also have pictures
    // of its own in the list.
    parts[bundle].files[file] = Buffer.from(text);
    for (const path of Object.keys(content)) parts[bundle].index.data[path] = file;
  }
  return parts;
}

async function atlasesOf(pictures: Picture[]): Promise<BundlePart> {
  const part = emptyPart();
  const early = await batchesOf(pictures.filter((picture) => !isLate(picture)));
  const late = await batchesOf(pictures.filter(isLate));
  // This has to come before packing, or the doubles would still take up space. Early batches go
  // first, so a late picture may point to an early page, but an early one never has to wait for a
  // late page.
  const twins = takeTwins([...early, ...late]);
  const first = pack(early);
  const pages = [...first, ...pack(late)];
  // The pages are encoded side by side, yet the results keep their order, so encoded[atlas]
  // belongs to pages[atlas].
  const encoded = await Promise.all(pages.map(encodePage));
  for (const [atlas, page] of pages.entries()) {
    const { file, bytes } = encoded[atlas];
    part.files[file] = bytes;
    const { width, height } = page;
    // Early pages come first: if there are two of them, atlases 0 and 1 are early and 2 is the
    // first late one.
    part.index.atlases.push({ file, width, height, scale: SCALE, isLate: atlas >= first.length });
    for (const { x, y, item } of page.spots) {
      const { width, height, left, top, fullWidth, fullHeight } = item.raster;
      part.index.frames[item.path] = [atlas, x, y, width, height, left, top, fullWidth, fullHeight];
    }
  }
  // A twin shares the frame of the picture that was kept, so this waits until the frames are
  // filled. Slices are noted by path below, so twins may stretch differently.
  for (const [path, twin] of twins) part.index.frames[path] = part.index.frames[twin];
  for (const { path, slice } of pictures) if (slice) part.index.slices[path] = slice;
  return part;
}

/** Takes out pictures that look exactly like an earlier one, and tells which. */
function takeTwins(batches: Batch[]): Map<string, string> {
  const first = new Map<string, string>();
  const twins = new Map<string, string>();
  for (const batch of batches) {
    // A strict group must stay complete: it loses no picture, and none outside points into it.
    if (batch.strict) continue;
    batch.items = batch.items.filter(({ path, raster: { hash } }) => {
      const twin = first.get(hash);
      // Only pictures that stay are remembered in first, so a twin never points to another twin.
      if (twin) twins.set(path, twin);
      else first.set(hash, path);
      return !twin;
    });
  }
  return twins;
}

/** Pictures of one group stay together; the others try to stay with their folder. */
async function batchesOf(pictures: Picture[]): Promise<Batch[]> {
  const batches = new Map<string, Batch>();
  for (const picture of pictures) {
    // The folder keeps its final slash: 'texture/ui/bar' gives 'texture/ui/'. A path without a
    // slash gives an empty key.
    const key = picture.group ?? picture.path.slice(0, picture.path.lastIndexOf('/') + 1);
    const batch = batches.get(key) ?? { strict: picture.group !== undefined, items: [] };
    batches.set(key, batch);
    // Pictures are drawn one after another, which keeps each batch in the order of the list, and
    // that order decides which of two equal pictures is kept.
    batch.items.push({ path: picture.path, raster: await raster(picture) });
  }
  return [...batches.values()];
}
