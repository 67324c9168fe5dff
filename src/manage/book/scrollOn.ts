import { tween } from '../../engine/scene/tween/Tween';
import type { ScrollView } from '../../engine/scene/ui/ScrollView';

/** How much of a list still lies below what is in view. */
export function restBelow({ content, node }: ScrollView): number {
  return content.height - node.height - (content.y + content.height / 2 - node.height / 2);
}

/** Moves a list on towards its end. */
export function scrollOn(view: ScrollView, way: number): void {
  tween(view.content)
    .by(
      0.3,
      { y: Math.max(0, Math.min(way, restBelow(view))) },
      { easing: 'quadOut', onUpdate: () => view.onScroll?.() },
    )
    .start();
}
