import { Component } from '../../engine/scene/Component';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';

/** Lets a feature's icon spring up when it appears. */
export class Unveil extends Component {
  override onEnable(): void {
    const { node } = this;
    stopTweens(node);
    node.scale = 0;
    tween(node).delay(0.15).to(0.45, { scale: 1 }, { easing: 'elasticOut' }).start();
  }
}
