import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import type { Stall } from '../stalls/Stall';
import { BeltItem } from './BeltItem';

/** A cut plate on its way to the stall that asked for it. */
export class PreparFood extends BeltItem {
  protected readonly pool = Shop_prefabEnum.preparFood;
  private endStallId = 0;

  initData(stallId: number): void {
    this.endStallId = stallId;
    this.setOff(0);
    this.stall?.setMaterialTransformState(true);
  }

  private get stall(): Stall | undefined {
    return this.shop.stall(this.endStallId);
  }

  /** A plate that nobody takes rides to the end of the belt. */
  protected arrive(): boolean {
    const { checkId } = this.pathData[this.idx];
    const taker = checkId === this.endStallId ? this.stall : undefined;
    if (!taker && this.idx < this.pathData.length - 1) return false;
    if (taker?.StallView) taker.StallView.takePlate(this.leaveBelt());
    else this.recycle();
    taker?.setMaterialState(true);
    taker?.setMaterialTransformState(false);
    taker?.StallView?.checkCreatFood();
    return true;
  }
}
