import type { Point } from '../../engine/scene/Node';
import { random } from '../../engine/services/random';
import type { pathData } from '../../restaurant/shop/pathData';

/** Any place in the box whose corners a path gives. */
export function getRandPos(path: readonly pathData[]): Point {
  const [right, top, , left] = path.map(({ pos }) => pos);
  return {
    x: left.x + random() * (right.x - left.x),
    y: right.y + random() * (top.y - right.y),
  };
}
