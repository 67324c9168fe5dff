import { Component } from '../../engine/scene/Component';
import { designWidth } from '../../engine/scene/SceneTree';
import { tween } from '../../engine/scene/tween/Tween';
import { Label } from '../../engine/scene/ui/Label';

/** Between the word and the screen's edge. */
const margin = 12;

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
    this.keepInSight();
    tween(node)
      .to(0.7, { y: orginPos.y + 70 }, { easing: 'sineIn' })
      .call(() => {
        node.active = false;
        node.setPosition(orginPos.x, orginPos.y);
        this.istween = false;
      })
      .start();
  }

  /** The places of work at the street's sides are narrower than their words. */
  private keepInSight(): void {
    const { x, y } = this.node.worldPosition;
    const room = designWidth / 2 - this.node.width / 2 - margin;
    this.node.worldPosition = { x: Math.max(-room, Math.min(x, room)), y };
  }
}
