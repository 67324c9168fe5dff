import type { Node } from '../engine/scene/Node';
import { type Tween, tween } from '../engine/scene/tween/Tween';
import type { Sprite } from '../engine/scene/ui/Sprite';

/** Moves a bar's fill at an even pace, under the clock of `owner`: what is hidden or gone stops counting. */
export function runBar(
  owner: Node,
  bar: Sprite,
  [from, to]: readonly [number, number],
  seconds: number,
  then: () => void,
): Tween<Node> {
  bar.fillRange = from;
  const show = (_: Node, share: number) => {
    bar.fillRange = from + (to - from) * share;
  };
  return tween(owner).to(seconds, {}, { onUpdate: show }).call(then).start();
}
