import type { BundleIndex } from '../../src/engine/services/BundleIndex';

/** What one step of the build adds to a bundle: files, and their entries in the bundle's index. */
export interface BundlePart {
  index: BundleIndex;
  files: Record<string, Uint8Array>;
}

export function emptyPart(): BundlePart {
  return { index: { atlases: [], frames: {}, slices: {}, data: {}, sounds: {} }, files: {} };
}
