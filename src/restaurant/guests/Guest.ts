import { smc } from '../../account/smc';
import type { FoodLevel } from '../../core/enums/CommonEnum';
import { openPool, takeNode } from '../../core/pools';
import type { Node } from '../../engine/scene/Node';
import { Entity } from '../../engine/services/entities/Entity';
import type { ShopModelComp } from '../shop/ShopModelComp';
import { GuestModelComp } from './GuestModelComp';
import { GuestViewComp } from './GuestViewComp';
import { guestPatience } from './patience';

/** A guest's visit to the street. */
export class Guest extends Entity {
  GuestModel!: GuestModelComp;
  GuestView: GuestViewComp | null = null;
  ShopModel!: ShopModelComp;

  protected override init(): void {
    this.add(GuestModelComp);
  }

  /** Lets the guest in. The view finds its own place under the layers of the street. */
  async load(_parent: Node): Promise<boolean> {
    const pool = this.GuestModel.getPrefabUrl();
    await openPool('maps', pool, 10);
    if (!this.isValid) return false;
    const view = takeNode(pool).getComponent(GuestViewComp)!;
    this.add(view);
    view.initData();
    return true;
  }

  /** The stall serves the guest at the head of its queue. */
  checkEat(stallId: number, foodLevel: FoodLevel): void {
    if (this.GuestView) this.GuestView.eatFood(stallId, foodLevel);
    else this.destroy();
  }

  getWaiteTime(): number {
    const { curMenu, skinId } = this.GuestModel;
    return curMenu ? guestPatience(smc.account.AccountModel, skinId, curMenu) : 0;
  }

  override destroy(): void {
    if (!this.isValid) return;
    // A guest that never came to its stall keeps no place there.
    for (const { StallModel } of this.ShopModel?.stalls ?? []) StallModel.releasePlace(this.GuestModel.id);
    // The view first: it still reads the model while it leaves.
    this.remove(GuestViewComp);
    super.destroy();
  }
}
