/*
 * Stores equal animations of many figures once, and rebuilds single figures from the result. A
 * packed figure is of use only with the list from the same packing.
 */
import type { AnimationData, SkeletonData } from './SkeletonData';

/** A figure as it travels: many figures walk alike, so their animations lie in one list and go by number. */
export interface PackedSkeleton extends Omit<SkeletonData, 'animations'> {
  animations: Record<string, number>;
}

export function packSkeletons(skeletons: Record<string, SkeletonData>): {
  animations: AnimationData[];
  packed: Record<string, PackedSkeleton>;
} {
  const numbers = new Map<string, number>();
  const animations: AnimationData[] = [];
  const packed: Record<string, PackedSkeleton> = {};
  for (const [path, skeleton] of Object.entries(skeletons)) {
    const own: Record<string, number> = {};
    for (const [name, animation] of Object.entries(skeleton.animations)) {
      // Equal means equal as JSON text: the same properties in another order count as another
      // animation.
      const text = JSON.stringify(animation);
      // `push` returns the new length, so the first animation gets 1 - 1 = 0; `??` accepts that 0
      // as a number already given.
      own[name] = numbers.get(text) ?? animations.push(animation) - 1;
      numbers.set(text, own[name]);
    }
    packed[path] = { ...skeleton, animations: own };
  }
  return { animations, packed };
}

export function unpackSkeleton(packed: PackedSkeleton, animations: readonly AnimationData[]): SkeletonData {
  // Figures that share a number get the same animation object, not copies of it.
  const own = Object.entries(packed.animations).map(([name, number]) => [name, animations[number]]);
  return { ...packed, animations: Object.fromEntries(own) };
}
