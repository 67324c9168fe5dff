import { isCovered } from '../../core/guide/guide';
import { PopUp } from '../../core/looks/PopUp';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';

const fadeTime = 0.16;

/**
 * The dark of a lesson comes and goes softly; that of one step passes into that of the next. What opens over it, such
 * as a reward, has the light to itself.
 */
export class GuideMotion extends PopUp {
  private isSeen = true;

  override onLoad(): void {
    this.node.opacity = 0;
    this.fade(1);
  }

  override start(): void {}

  override update(): void {
    if (this.isSeen !== isCovered(this.node)) return;
    this.isSeen = !this.isSeen;
    this.fade(this.isSeen ? 1 : 0);
  }

  override leave(): void {
    const { node } = this;
    node.freeze();
    this.fade(0, () => node.destroy());
  }

  private fade(opacity: number, then: () => void = () => {}): void {
    stopTweens(this.node);
    tween(this.node).to(fadeTime, { opacity }).call(then).start();
  }
}
