import { GameEvent } from '../../core/GameEvent';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { services } from '../../core/services';
import { GameMgr } from '../game/GameMgr';
import { BeltItem } from './BeltItem';

/** An empty bowl on its way from a stall to the washing place. */
export class DirtyBowl extends BeltItem {
  protected readonly pool = Shop_prefabEnum.dirtyBowl;

  initData(stallId: number): void {
    const { foodPath } = GameMgr.Instance.shop.ShopModel.shopPathMgr;
    this.setOff(foodPath.findIndex(({ checkId }) => checkId === stallId));
  }

  protected arrive(): boolean {
    if (this.idx < this.pathData.length - 1) return false;
    // Off the belt first: the washing place may stop the belt for this very bowl.
    const { node } = this;
    this.recycle();
    services.message.dispatchEvent(GameEvent.WashCheck, node);
    return true;
  }
}
