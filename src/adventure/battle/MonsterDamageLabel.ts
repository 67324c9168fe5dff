import { giveBack } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { type Tween, tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';

const rise = 46;

/** A number or a word that springs up, rises and is gone. */
export class MonsterDamageLabel extends Component {
  /** The pool to which the node goes back. */
  type = Shop_prefabEnum.monsterDamageLabel;
  /** Words come without a number. */
  numLabel: Label | null = null;
  ani!: Node;
  private motion: Tween<Node> | null = null;

  play(n: number): void {
    if (this.numLabel) this.numLabel.text = `-${Math.floor(n)}`;
    Object.assign(this.ani, { scale: 0.4, opacity: 1, y: 0 });
    this.motion ??= this.makeMotion();
    this.motion.start();
  }

  /** Made once: there may be sixty of them in a frame. */
  private makeMotion(): Tween<Node> {
    return tween(this.ani)
      .to(0.09, { scale: 1.3 }, { easing: 'quadOut' })
      .to(0.09, { scale: 1 })
      .to(0.3, { y: rise * 0.6 }, { easing: 'quadOut' })
      .to(0.28, { y: rise, opacity: 0 }, { easing: 'quadIn' })
      .call(() => giveBack(this.type, this.node));
  }
}
