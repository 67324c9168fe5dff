import { PopUp } from '../../core/looks/PopUp';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { StallUpgradeView } from './StallUpgradeView';

const small = 0.88;

/** The panel grows out of the facility that it belongs to, and leaves the street in full light. */
export class UpgradeMotion extends PopUp {
  /** Its origin lies on the facility. */
  private info!: Node;

  override onLoad(): void {
    this.info = this.getComponent(StallUpgradeView)!.infoNode;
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
