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

/** Seconds in which a player finds the hand. */
const noticed = 4;

/** A new hint takes the old one's place, and none shines through what lies over it. */
class Hint extends Component {
  isOver = false;
  private shownFor = 0;

  override onEnable(): void {
    this.isOver = false;
    this.shownFor = 0;
    if (hint !== this.node && hint?.isValid) hint.active = false;
    hint = this.node;
  }

  override update(dt: number): void {
    this.node.isDrawn = !isCovered(this.node);
    this.shownFor += dt;
    if (this.isOver && this.shownFor >= noticed) this.node.active = false;
  }
}

/** What the hand shows has ended by itself; the hand stays until the player can have seen it. */
export function letHintEnd(hand: Node): void {
  const shown = hand.getComponent(Hint);
  if (shown) shown.isOver = true;
}

/** The hand that shows where a task leads. It takes no touch: a finger on it gets what lies there. */
export function HintHand(props: NodeProps): Element {
  return <PointingHand use={Hint} active={false} fades {...props} />;
}

/** The hand that shows the player what to tap. */
export function PointingHand(props: NodeProps): Element {
  return (
    <node name="finger" bindNode="finger" {...props}>
      <sprite picture="texture/icon/finger" w={92} h={92} use={Tapping} />
    </node>
  );
}
