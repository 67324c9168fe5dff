import type { SkeletonData } from '../../src/engine/scene/skeleton/SkeletonData';
import type { Picture } from './Picture';

/** A moving figure and the pictures it is made of. */
export interface Figure {
  /** The path by which the game asks for the skeleton, such as "spine/guest/1/guest_1". */
  path: string;
  data: SkeletonData;
  /** All of one bundle; the skeleton travels in it too. */
  pictures: Picture[];
}
