import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import type { Point } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { isLocked } from '../facilities/saved';
import { GameMgr } from '../game/GameMgr';
import type { pathData } from '../shop/pathData';
import type { Stall } from '../stalls/Stall';
import { GuestBody } from './GuestBody';
import { GuestState, GuestType } from './GuestModelComp';
import { type Street, streetOf } from './streets';

/** The row of a stall that is open. */
function openStall(id: number): FacilitiesConfigData | null {
  const row = FacilitiesConfigData.getDataById(id);
  return row?.storeId === 1 && row.type === 2 && !isLocked(id) ? row : null;
}

/** Leads a guest along the street: from the entrance past the stalls, into a queue and back, to the exit. */
export abstract class GuestWalk extends GuestBody {
  /** The node of the route that the guest came to last. */
  idx = 0;
  private pathData: readonly pathData[] = [];
  private street!: Street;

  protected abstract startWaiting(stallId: number): void;
  protected abstract crateEvaluate(isGood: boolean): void;
  protected abstract isSuperHappy: boolean;

  protected enter(): void {
    const { shopPathMgr } = this.roleData!.ShopModel;
    this.pathData = shopPathMgr.rootPath;
    this.street = streetOf(shopPathMgr);
    this.idx = 0;
    const { pos, sortIndex } = this.pathData[0];
    this.node.setPosition(pos.x, pos.y);
    this.goToLayer(sortIndex);
    this.startMove();
    services.message.on(GameEvent.GusetDestroy, this.destroySelf, this);
    this.scheduleOnce(() => services.message.dispatchEvent(GameEvent.AdministratofrChangeState), 0.5);
  }

  /** Ends whatever the guest was about to do. */
  protected stopAll(): void {
    services.message.off(GameEvent.GusetDestroy, this.destroySelf, this);
    this.unscheduleAllCallbacks();
    stopTweens(this.node);
    this.spine.setCompleteListener(null);
    this.spine.unscheduleAllCallbacks();
  }

  // Along the route

  startMove(): void {
    this.review();
    this.moveTo();
  }

  private moveTo(): void {
    this.walk(this.pathData[this.idx + 1].pos, () => {
      this.idx++;
      this.arrive();
    });
  }

  private arrive(): void {
    const { type, hasGetMenus, base_needMenus } = this.model;
    if (type === GuestType.GoldBoy && this.idx === this.street.boyStop) this.boyMoveToPos();
    else if (this.idx === this.pathData.length - 1) this.leaveStreet();
    else {
      this.refreshParent();
      const { isCheckPos, checkId } = this.pathData[this.idx];
      if (isCheckPos && hasGetMenus.length < base_needMenus.length) this.chooseStall(checkId);
      else this.startMove();
    }
  }

  /** Straight and at the guest's pace. */
  protected walk(to: Point, then: () => void): void {
    const seconds = GameTool.getDistance(this.node, to) / this.model.moveSpeed;
    tween(this.node).to(seconds, { x: to.x, y: to.y }).call(then).start();
  }

  refreshParent(): void {
    const { checkId, sortIndex } = this.pathData[this.idx];
    this.goToLayer(checkId === this.street.reviewStall ? 2 : sortIndex);
  }

  protected goToLayer(index: number): void {
    const layer = GameMgr.Instance.shop.ShopView.getGuestParent(index);
    if (this.node.parent !== layer) layer.addChild(this.node);
  }

  /** At the last stall a guest tells how it was: once, whether or not it queued there. */
  private review(): void {
    if (this.pathData[this.idx].checkId !== this.street.reviewStall || this.model.type !== GuestType.Normal)
      return;
    const { servedShare } = this.model;
    if (servedShare === 1) smc.account.AccountModel.heartNum += this.isSuperHappy ? 2 : 1;
    if (servedShare === 1 || servedShare === 0) this.crateEvaluate(servedShare === 1);
  }

  private leaveStreet(): void {
    this.freeSpecialSlot();
    GameMgr.Instance.addGuestNum();
    this.roleData!.destroy();
  }

  /** The street is cleared: the visit ends where the guest stands. */
  destroySelf(): void {
    this.freeSpecialSlot();
    this.roleData?.destroy();
  }

  private freeSpecialSlot(): void {
    const { shop } = GameMgr.Instance;
    if (shop?.specialGuest === this.roleData) shop.specialGuest = null;
  }

  // Queues

  protected stall(id: number): Stall | undefined {
    return this.roleData!.ShopModel.stall(id);
  }

  private chooseStall(id: number): void {
    this.model.stallId = id;
    const row = openStall(id);
    const stall = this.stall(id);
    if (!row || !stall || MenuConfigData.getDataById(this.model.curMenu)?.madeType !== id) {
      this.startMove();
      return;
    }
    this.angryNode.active = false;
    if (stall.StallModel.queueTfList.length < row.waitGuest) this.joinQueue(stall);
    else this.turnAway(id);
  }

  private joinQueue(stall: Stall): void {
    const { id, queueTfList } = stall.StallModel;
    if (id > this.street.lastLeftStall) this.faceLeft();
    queueTfList.push(this.roleData!);
    const layer = this.street.queueLayers[id];
    if (layer) this.goToLayer(layer);
    this.playMove();
    this.walkToPlace(stall);
  }

  /** The queue may move on meanwhile: then the guest walks on to its new place. */
  private walkToPlace(stall: Stall): void {
    const { id, queueTfList, queuePosList } = stall.StallModel;
    const { model } = this;
    model.index = queueTfList.indexOf(this.roleData!);
    this.walk(queuePosList[model.index], () => {
      if (model.index !== queueTfList.indexOf(this.roleData!)) return this.walkToPlace(stall);
      model.state = GuestState.Waite;
      this.playIdle();
      if (model.index === 0) this.startWaiting(id);
    });
  }

  /** The guest ahead has left: one place forward, in a second. */
  stepForward(stallId: number, index: number, place: Point): void {
    const { model } = this;
    // A guest still on the way to its place sees the change on arrival.
    if (model.state === GuestState.Move) return;
    model.index = index;
    stopTweens(this.node);
    this.playMove();
    tween(this.node)
      .to(1, { x: place.x, y: place.y })
      .call(() => {
        this.playIdle();
        if (index === 0) this.startWaiting(stallId);
      })
      .start();
  }

  /** The queue is full: angry, the guest makes do with what the next stall has. */
  private turnAway(stallId: number): void {
    this.angryNode.active = true;
    this.spine.setAnimation(0, 'down2', true);
    const next = openStall(stallId + 1);
    this.model.want(next ? [next.defaultMenu] : []);
    this.showOrder();
    this.startMove();
  }

  protected queueTfListMovePrev(stallId: number): void {
    this.stall(stallId)?.queueListMove();
  }

  /** From the queue back to the route, past the stall that the guest queued at. */
  moveToCheckPoint(): void {
    const { model, node } = this;
    model.state = GuestState.Move;
    const isLeft = model.stallId <= this.street.lastLeftStall;
    const aside = isLeft ? this.pathData[this.idx].pos.x : node.x + 50;
    if (isLeft) this.faceLeft();
    else this.faceRight();
    const down = node.y - 30;
    this.walk({ x: node.x, y: down }, () =>
      this.walk({ x: aside, y: down }, () => {
        this.review();
        this.stepToNextNode();
      }),
    );
  }

  /** Takes up the route again at the node ahead. */
  private stepToNextNode(): void {
    this.idx++;
    this.faceRight();
    this.walk(this.pathData[this.idx].pos, () => {
      this.refreshParent();
      this.startMove();
    });
  }

  // The gold boy

  private boyMoveToPos(): void {
    const { x, y } = this.street.boyAside;
    this.walk({ x: this.node.x + x, y: this.node.y + y }, () => {
      this.playSa();
      this.btnChoose.active = true;
    });
  }

  /** Back onto the route and out. */
  protected boyOut(): void {
    this.playMove();
    this.idx++;
    this.walk(this.pathData[this.idx].pos, () => {
      this.goToLayer(2);
      this.startMove();
    });
  }
}
