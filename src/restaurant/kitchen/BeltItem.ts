import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { giveBack } from '../../core/pools';
import { Hearing } from '../../core/screens/Hearing';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import { GameMgr } from '../game/GameMgr';
import type { pathData } from '../shop/pathData';
import type { ShopModelComp } from '../shop/ShopModelComp';

/** Rides the belt from node to node. It is put on a plate or a bowl for one trip. */
export abstract class BeltItem extends Hearing {
  /** The pool that the plate or bowl goes back to. */
  protected abstract readonly pool: string;
  /** The node of the belt that was passed last. */
  protected idx = 0;
  protected pathData: readonly pathData[] = [];
  protected shop!: ShopModelComp;

  /** Comes to the node `idx`; true when the trip ends there. */
  protected abstract arrive(): boolean;

  override onLoad(): void {
    this.hear(GameEvent.PauseLine, this.followBelt);
    this.hear(GameEvent.TransportSpeedUp, this.followBelt);
  }

  protected setOff(from: number): void {
    this.shop = GameMgr.Instance.shop.ShopModel;
    this.pathData = this.shop.shopPathMgr.foodPath;
    this.idx = from;
    const { pos } = this.pathData[from];
    this.node.setPosition(pos.x, pos.y);
    this.node.scale = 1;
    this.startMove();
  }

  /** To the next node, from wherever it is; a belt that stands still carries nothing. */
  startMove(): void {
    if (this.shop.pauseLine) return;
    const { x, y } = this.pathData[this.idx + 1].pos;
    const speed = smc.account.AccountModel.transportSpeed * GameMgr.Instance.speedMult;
    tween(this.node)
      .to(GameTool.getDistance(this.node, { x, y }) / speed, { x, y })
      .call(() => {
        this.idx++;
        if (!this.arrive()) this.startMove();
      })
      .start();
  }

  /** The belt has stopped, or runs at another pace. */
  private followBelt(): void {
    stopTweens(this.node);
    this.startMove();
  }

  /** Ends the trip: the plate or bowl goes back to its pool, without this component. */
  protected recycle(): void {
    const { node } = this;
    stopTweens(node);
    this.destroy();
    giveBack(this.pool, node);
  }
}
