import type { BundleIndex } from './BundleIndex';

/** One page of pictures. The renderer keeps the page's texture by this object. */
export interface AtlasPage {
  readonly url: string;
  readonly width: number;
  readonly height: number;
  /** Pixels per design point. */
  readonly scale: number;
  /** The game begins without it; it comes as soon as it can. */
  readonly isLate: boolean;
}

/** One picture, by the path under which the game asks for it. Sizes in design points, places in pixels of the page. */
export interface SpriteFrame {
  readonly path: string;
  readonly bundle: string;
  readonly page: AtlasPage;
  readonly x: number;
  readonly y: number;
  readonly cutWidth: number;
  readonly cutHeight: number;
  readonly offsetX: number;
  readonly offsetY: number;
  readonly width: number;
  readonly height: number;
  readonly slice?: readonly [number, number, number, number];
}

const byBundle = new Map<string, Pictures>();

export interface Pictures {
  pages: AtlasPage[];
  frames: Map<string, SpriteFrame>;
}

/** The pictures that a bundle holds. */
export function picturesOf(bundle: string, folder: string, index: BundleIndex): Pictures {
  const pages = index.atlases.map(({ file, isLate = false, ...size }) => ({
    url: folder + file,
    isLate,
    ...size,
  }));
  const frames = new Map<string, SpriteFrame>();
  for (const [path, [at, x, y, cutWidth, cutHeight, offsetX, offsetY, width, height]] of Object.entries(
    index.frames,
  )) {
    const page = pages[at];
    frames.set(path, {
      path,
      bundle,
      page,
      x,
      y,
      cutWidth,
      cutHeight,
      offsetX,
      offsetY,
      width: width / page.scale,
      height: height / page.scale,
      slice: index.slices[path],
    });
  }
  return { pages, frames };
}

/** Makes the pictures of a bundle known; all but its late pages must be loaded. */
export function addPictures(bundle: string, pictures: Pictures): void {
  byBundle.set(bundle, pictures);
}

export const pagesOf = (bundle: string): readonly AtlasPage[] => byBundle.get(bundle)?.pages ?? [];

/** The picture of this path in the bundle named, or in any bundle that is loaded. */
export function picture(path: string, bundle?: string): SpriteFrame | null {
  if (bundle) return byBundle.get(bundle)?.frames.get(path) ?? null;
  for (const { frames } of byBundle.values()) {
    const frame = frames.get(path);
    if (frame) return frame;
  }
  return null;
}
