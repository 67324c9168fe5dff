/*
 * Shows one change of power: picks the badge for the direction, writes the signed difference,
 * counts the total to its new value and lets the node pop in, rise, fade and destroy itself.
 * Counting takes 1 second and the fade begins after 0.25 + 1.3 = 1.55, so the final total can be
 * read.
 */
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { Label } from '../../engine/scene/ui/Label';

export interface PowerChange {
  /** The total before the change. */
  curNum: number;
  isUp: boolean;
  /**
   * The size of the change without a sign; `isUp` gives the direction.
   */
  changeNum: number;
}

/** Counts the adventure power from its old to its new total beside a badge with the difference. */
export class PowerTips extends Component {
  upTipsNode!: Node;
  downTipsNode!: Node;
  attackNumLabel!: Label;

  toast(change: PowerChange): void {
    this.refreshPower(change);
  }

  refreshPower({ curNum, isUp, changeNum }: PowerChange): void {
    this.upTipsNode.active = isUp;
    this.downTipsNode.active = !isUp;
    const badge = isUp ? this.upTipsNode : this.downTipsNode;
    const label = badge.find('numLabel')?.getComponent(Label);
    if (label) label.text = `${isUp ? '+' : '-'}${changeNum}`;
    // From 500 with a change of 30 the count runs to 530 when `isUp`, otherwise to 470.
    this.count(curNum, isUp ? curNum + changeNum : curNum - changeNum);
    this.play();
  }

  private count(from: number, to: number): void {
    // The tween runs on this plain object and not on the node, so each step checks `isValid`
    // before it touches the label.
    const shown = { power: from };
    this.attackNumLabel.text = from;
    tween(shown)
      .to(
        1,
        { power: to },
        {
          onUpdate: ({ power }) => {
            if (this.isValid) this.attackNumLabel.text = Math.ceil(power);
          },
        },
      )
      .start();
  }

  private play(): void {
    const { node } = this;
    node.scale = 0.4;
    tween(node)
      .to(0.25, { scale: 1 }, { easing: 'backOut' })
      .delay(1.3)
      .to(0.3, { opacity: 0, y: node.y + 60 }, { easing: 'quadIn' })
      .call(() => node.destroy())
      .start();
  }
}
