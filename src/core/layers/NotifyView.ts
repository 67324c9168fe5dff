import { Component } from '../../engine/scene/Component';
import { tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import { services } from '../services';

const widest = 570;

/** A short text that rises, stays long enough to be read and fades. */
export class NotifyView extends Component {
  lab_content!: Label;

  toast(content: string, useI18n: boolean): void {
    const { node } = this;
    this.lab_content.text = useI18n ? services.language.getLangByID(content) : content;
    this.update();
    node.opacity = 0;
    tween(node)
      .to(0.18, { opacity: 1, y: node.y + 40 }, { easing: 'backOut' })
      .delay(1.4)
      .to(0.35, { opacity: 0, y: node.y + 90 }, { easing: 'quadIn' })
      .call(() => node.destroy())
      .start();
  }

  /** Letters that arrive late may be wider than those that stood in. */
  override update(): void {
    const { node, lab_content: label } = this;
    if (label.node.width > widest) {
      label.node.width = widest;
      label.look = { fit: 'wrap' };
    }
    node.setSize(label.node.width + 100, label.node.height + 40);
  }
}
