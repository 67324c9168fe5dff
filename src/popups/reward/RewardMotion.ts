/*
 * Sends the granted rewards flying when the reward screen closes. Each cell is first moved from
 * the board to the screen's own node, then flies to its landing or fades.
 */
import { DropType } from '../../core/enums/DropType';
import { Landing } from '../../core/looks/Landing';
import { PopUp } from '../../core/looks/PopUp';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { CommonRewardGetView } from './CommonRewardGetView';

const flightTime = 0.42;
const between = 0.06;

/** On closing, each reward flies to where its kind is counted; what is not counted here fades upwards. */
export class RewardMotion extends PopUp {
  protected override parting = 1;

  /**
   * Starts are 0.06 seconds apart, or closer when there are many: ten rewards get 0.4 / 10 = 0.04,
   * so the last starts after 0.36. With none the loop does not run.
   */
  override leave(): void {
    const { node } = this;
    const { placed, itemList } = this.getComponent(CommonRewardGetView)!;
    const given = itemList.flatMap((place, i) => {
      const item = placed[i];
      return item?.isDeal ? [{ type: item.type, cell: place.find('cell')! }] : [];
    });
    super.leave();
    const step = Math.min(between, 0.4 / given.length);
    for (const [i, { type, cell }] of given.entries()) {
      lift(cell, node);
      const landing = Landing.of(type === DropType.shopGold ? DropType.copper : type);
      if (landing) letFly(cell, landing, i * step);
      else fade(cell, i * step);
    }
  }
}

/** Takes a reward off the board, which leaves without it. */
function lift(cell: Node, over: Node): void {
  // Position and row scale are read before addChild changes the parent; without them an enlarged
  // reward would jump and shrink.
  const place = cell.worldPosition;
  cell.scale = cell.parent!.parent!.scaleX;
  over.addChild(cell);
  cell.worldPosition = place;
}

function letFly(cell: Node, landing: Landing, delay: number): void {
  const { x, y } = landing.node.worldPosition;
  // The landing is told the full time until arrival, the wait included.
  landing.expect(delay + flightTime);
  tween(cell)
    .delay(delay)
    .to(flightTime, { ...cell.parent!.toLocal(x, y), scale: 0.3 }, { easing: 'quadIn' })
    .set({ active: false })
    .start();
}

function fade(cell: Node, delay: number): void {
  tween(cell).delay(delay).by(0.4, { y: 110, opacity: -1 }, { easing: 'quadIn' }).start();
}
