import { Component } from '../../engine/scene/Component';
import { tween } from '../../engine/scene/tween/Tween';

/** Draws the eye to a place by growing and shrinking a little. */
export class Pulse extends Component {
  override start(): void {
    const easing = 'sineInOut';
    tween(this.node)
      .to(0.5, { scale: 1.06 }, { easing })
      .to(0.5, { scale: 1 }, { easing })
      .repeatForever()
      .start();
  }
}
