import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { PopUp } from './PopUp';

const small = 0.88;

/** The panel `infoNode` grows out of the place that it tells of, and leaves the game in full light. */
export class GrowOut extends PopUp {
  /** Its origin lies on that place. */
  private info!: Node;

  override onLoad(): void {
    this.info = this.node.getChildByName('infoNode')!;
    this.info.opacity = 0;
    this.info.scale = small;
  }

  override start(): void {
    tween(this.info).to(0.2, { scale: 1, opacity: 1 }, { easing: 'quadOut' }).start();
  }

  override leave(): void {
    const { node, info } = this;
    node.freeze();
    tween(info)
      .to(0.12, { scale: small, opacity: 0 }, { easing: 'quadIn' })
      .call(() => node.destroy())
      .start();
  }
}
