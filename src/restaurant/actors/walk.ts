import { GameTool } from '../../core/GameTool';
import type { Point } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';

/** Walks a figure from point to point. What it did before ends. */
export function walk(figure: Skeleton, points: readonly Point[], speed: number, then: () => void): void {
  const { node } = figure;
  stopTweens(node);
  const way = tween(node);
  let from: Point = { x: node.x, y: node.y };
  for (const to of points) {
    const side = Math.sign(from.x - to.x);
    // Figures look to the left by themselves.
    if (side) way.call(() => (node.scaleX = side * Math.abs(node.scaleY)));
    way.to(GameTool.getDistance(from, to) / speed, { x: to.x, y: to.y });
    from = to;
  }
  way.call(then).start();
}
