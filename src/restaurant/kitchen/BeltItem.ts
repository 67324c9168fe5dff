import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { giveBack } from '../../core/pools';
import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import { GameMgr } from '../game/GameMgr';
import { hop, hopTime } from '../hop';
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
  private isAboard = false;

  /** Comes to the node `idx`; true when the trip ends there. */
  protected abstract arrive(): boolean;

  override onLoad(): void {
    this.hear(GameEvent.PauseLine, this.followBelt);
    this.hear(GameEvent.TransportSpeedUp, this.followBelt);
  }

  /** Hops onto the belt, to where it would be by then had it begun at the node `from`. */
  protected setOff(from: number): void {
    this.shop = GameMgr.Instance.shop.ShopModel;
    this.pathData = this.shop.shopPathMgr.foodPath;
    this.idx = from;
    this.node.scale = 1;
    const [{ pos }, { pos: next }] = this.pathData.slice(from);
    const way = this.shop.pauseLine ? 0 : (this.speed * hopTime) / GameTool.getDistance(pos, next);
    const share = Math.min(way, 1);
    const place = { x: pos.x + (next.x - pos.x) * share, y: pos.y + (next.y - pos.y) * share };
    hop(this.node, place, () => {
      this.isAboard = true;
      this.startMove();
    });
  }

  private get speed(): number {
    return smc.account.AccountModel.transportSpeed * GameMgr.Instance.speedMult;
  }

  /** To the next node, from wherever it is; a belt that stands still carries nothing. */
  startMove(): void {
    if (this.shop.pauseLine) return;
    const { x, y } = this.pathData[this.idx + 1].pos;
    tween(this.node)
      .to(GameTool.getDistance(this.node, { x, y }) / this.speed, { x, y })
      .call(() => {
        this.idx++;
        if (!this.arrive()) this.startMove();
      })
      .start();
  }

  /** The belt has stopped, or runs at another pace. */
  private followBelt(): void {
    if (!this.isAboard) return;
    stopTweens(this.node);
    this.startMove();
  }

  /** Ends the trip: what is left is a plate or bowl without this component. */
  protected leaveBelt(): Node {
    const { node } = this;
    stopTweens(node);
    this.destroy();
    return node;
  }

  protected recycle(): void {
    giveBack(this.pool, this.leaveBelt());
  }
}
