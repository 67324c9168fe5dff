/*
 * Writes a title and an amount into one row, with help text where the row has a label for it, and
 * shows or hides a picture beside them.
 */
import { ViewUtil } from '../../../core/ViewUtil';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';

/** One attribute with its amount. */
export class AttributeRow extends Component {
  titleLabel!: Label;
  numLabel!: Label;
  /**
   * Stays null in rows whose look binds no such label; show then drops the help text.
   */
  descLabel: Label | null = null;
  tipsNode!: Node;
  newTips!: Node;

  show(title: string, amount: string, help = ''): void {
    this.titleLabel.text = title;
    this.numLabel.text = amount;
    if (this.descLabel) this.descLabel.text = help;
  }

  mark(picture: string | null): void {
    this.tipsNode.active = !!picture;
    if (picture) ViewUtil.setSingleSpriteFrame(this.tipsNode, picture, 'game');
  }
}
