/**
 * What the build writes for each bundle as bundles/<name>/index.json: where its pictures, data and sounds lie.
 * File names are relative to the bundle's folder.
 */
export interface BundleIndex {
  /** Late ones are not waited for at the start. */
  atlases: { file: string; width: number; height: number; scale: number; isLate?: boolean }[];
  /** Picture path to [atlas, x, y, width, height, offset x, offset y, full width, full height], in pixels of the atlas; offsets are what trimming cut off at the left and top. */
  frames: Record<string, [number, number, number, number, number, number, number, number, number]>;
  /** Left, top, right, bottom borders of stretchable pictures, in design points. */
  slices: Record<string, [number, number, number, number]>;
  /** JSON assets (tables, packs, paths, skeletons): asset path to the file that holds it; a file is an object from asset path to JSON. Figures share their "animations". */
  data: Record<string, string>;
  sounds: Record<string, { file: string; loopStart?: number; loopEnd?: number }>;
}
