import { Component } from '../../engine/scene/Component';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { tween } from '../../engine/scene/tween/Tween';

/** The place that the hand taps, from its own. */
export const fingertip = { x: -26, y: 42 };

/** Taps the place at its upper left, again and again. */
class Tapping extends Component {
  override start(): void {
    const { node } = this;
    const { x, y } = node;
    const easing = 'sineInOut';
    tween(node)
      .to(0.4, { x: x - 12, y: y + 14, scale: 0.92 }, { easing })
      .to(0.4, { x, y, scale: 1 }, { easing })
      .repeatForever()
      .start();
  }
}

/** The hand that shows the player what to tap. */
export function PointingHand(props: NodeProps): Element {
  return (
    <node name="finger" bindNode="finger" {...props}>
      <sprite picture="texture/icon/finger" w={92} h={92} use={Tapping} />
    </node>
  );
}
