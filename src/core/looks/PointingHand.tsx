import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { tween } from '../../engine/scene/tween/Tween';
import { isCovered } from '../guide/guide';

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

let hint: Node | null = null;

/** A new hint takes the old one's place, and none shines through what lies over it. */
class Hint extends Component {
  override onEnable(): void {
    if (hint !== this.node && hint?.isValid) hint.active = false;
    hint = this.node;
  }

  override update(): void {
    this.node.isDrawn = !isCovered(this.node);
  }
}

/** The hand that shows where a task leads. */
export function HintHand(props: NodeProps): Element {
  return <PointingHand use={Hint} active={false} {...props} />;
}

/** The hand that shows the player what to tap. */
export function PointingHand(props: NodeProps): Element {
  return (
    <node name="finger" bindNode="finger" {...props}>
      <sprite picture="texture/icon/finger" w={92} h={92} use={Tapping} />
    </node>
  );
}
