import { PopUp } from '../../core/looks/PopUp';
import { tween } from '../../engine/scene/tween/Tween';

const fadeTime = 0.16;

/** The dark of a lesson comes and goes softly; that of one step passes into that of the next. */
export class GuideMotion extends PopUp {
  override onLoad(): void {
    this.node.opacity = 0;
    tween(this.node).to(fadeTime, { opacity: 1 }).start();
  }

  override start(): void {}

  override leave(): void {
    const { node } = this;
    node.freeze();
    tween(node)
      .to(fadeTime, { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }
}
