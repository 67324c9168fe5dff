import type { SkeletonData } from '../scene/skeleton/SkeletonData';
import type { PictureBox } from '../scene/skeleton/SkeletonRig';
import { picture } from './pictures';

const byPath = new Map<string, SkeletonData>();

export function addSkeleton(path: string, data: SkeletonData): void {
  byPath.set(path, data);
}

/** The figure of this path, of a bundle that is loaded. */
export function skeleton(path: string): SkeletonData | null {
  return byPath.get(path) ?? null;
}

/** Where the visible part of a figure's picture lies. */
export function pictureBox(path: string): PictureBox {
  const frame = picture(path);
  if (!frame) return { width: 0, height: 0 };
  const { page, cutWidth, cutHeight, offsetX, offsetY, width, height } = frame;
  const w = cutWidth / page.scale;
  const h = cutHeight / page.scale;
  return {
    width: w,
    height: h,
    x: offsetX / page.scale + w / 2 - width / 2,
    y: height / 2 - offsetY / page.scale - h / 2,
  };
}
