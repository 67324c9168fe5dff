import { PopUp } from '../../core/looks/PopUp';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { CommonRewardGetView } from './CommonRewardGetView';

/** On closing, the rewards fly up to where the player's riches are counted. */
export class RewardMotion extends PopUp {
  protected override parting = 0.8;

  override leave(): void {
    const { node } = this;
    const { data, itemList } = this.getComponent(CommonRewardGetView)!;
    const cells = itemList.filter((_, i) => data[i]?.isDeal);
    super.leave();
    for (const [i, cell] of cells.entries()) letFly(cell, node, i * 0.02);
  }
}

function letFly(cell: Node, over: Node, delay: number): void {
  const place = cell.worldPosition;
  cell.scale = cell.parent!.scaleX;
  over.addChild(cell);
  cell.worldPosition = place;
  tween(cell)
    .delay(delay)
    .to(0.38, { x: cell.x * 0.25, y: over.height / 2 - 60, scale: 0.3 }, { easing: 'quadIn' })
    .to(0.06, { opacity: 0 })
    .start();
}
