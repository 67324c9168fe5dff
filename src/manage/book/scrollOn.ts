import { tween } from '../../engine/scene/tween/Tween';
import type { ScrollView } from '../../engine/scene/ui/ScrollView';

/** Moves a list on towards its end. */
export function scrollOn(view: ScrollView, way: number): void {
  const { content, node } = view;
  const rest = content.height - node.height - (content.y + content.height / 2 - node.height / 2);
  tween(content)
    .by(
      0.3,
      { y: Math.max(0, Math.min(way, rest)) },
      { easing: 'quadOut', onUpdate: () => view.onScroll?.() },
    )
    .start();
}
