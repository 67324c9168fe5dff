import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';

/** Lets a button spring up that was hidden by itself, not with all that lies around it. */
export class Unveil extends Component {
  isHidden = false;

  override onEnable(): void {
    if (!this.isHidden) return;
    this.node.scale = 0;
    this.schedule(this.springUp, 0.15);
  }

  override onDisable(): void {
    const { node } = this;
    if (!node.parent?.active) this.isHidden = true;
    this.unschedule(this.springUp);
    stopTweens(node);
    node.scale = 1;
  }

  /** Behind a pop-up, such as that of the level that opens the feature, nobody would see it. */
  private readonly springUp = (): void => {
    if (!services.gui.popup.isEmpty) return;
    this.isHidden = false;
    this.unschedule(this.springUp);
    tween(this.node).to(0.35, { scale: 1 }, { easing: 'backOut' }).start();
  };
}
