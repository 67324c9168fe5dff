import { Component } from '../../engine/scene/Component';
import { tween } from '../../engine/scene/tween/Tween';
import { Label } from '../../engine/scene/ui/Label';

/** A word that rises from a place of work after a tap; one at a time. */
export class AddSpeedTipsCtr extends Component {
  private istween = false;

  showTips(text: string): void {
    if (this.istween) return;
    this.istween = true;
    const { node } = this;
    const orginPos = { x: node.x, y: node.y };
    this.getComponent(Label)!.text = text;
    node.active = true;
    tween(node)
      .to(0.7, { y: orginPos.y + 70 }, { easing: 'sineIn' })
      .call(() => {
        node.active = false;
        node.setPosition(orginPos.x, orginPos.y);
        this.istween = false;
      })
      .start();
  }
}
