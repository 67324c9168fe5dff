import { Facility } from '../../account/attributes';
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { openPool, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { dissolve } from '../../engine/scene/dissolve';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Entity, EntityComponent } from '../../engine/services/entities/Entity';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { hurryBelt } from '../facilities/hurryBelt';
import { isLocked } from '../facilities/saved';
import { GameMgr } from '../game/GameMgr';
import { CookBase } from '../kitchen/CookBase';
import { DirtyBowl } from '../kitchen/DirtyBowl';
import { PreparFood } from '../kitchen/PreparFood';
import { Wash } from '../kitchen/Wash';
import type { Shop } from '../shop/Shop';
import { Hint } from './Hint';
import { refreshLockSigns } from './lockSigns';
import { StreetLessons } from './StreetLessons';

/** Where the pause button stands while no bowl rides. */
const pausePlace = { x: -45, y: 27 };
/** Where the hint finger's tip, and the palm too, lie on a stall's table, at its first coins. */
const besideCoins = { x: 84, y: 54 };
/** Where guests leave their bowls, above a stall's foot. */
const counterHeight = 60;
/** Seconds from the opening of a lock to the stall behind it. */
export const stallComes = 0.8;
/** Below this point of the adventure the cat is away. */
const catReturnsAt = 50;

/** The restaurant's street: its stalls, its kitchen and everything on it that can be tapped. */
export class ShopViewComp extends StreetLessons implements EntityComponent {
  static readonly entityName = 'ShopView';
  entity: Entity | null = null;

  /** Bowls on the belt, oldest first. */
  dirtyBowls: Node[] = [];
  /** The lesson about washing waits for a tap on the pause button. */
  isWashGuide = false;

  override onLoad(): void {
    // The layout binds them from the back to the front; the game asks for them by number.
    for (const list of [this.guestRootArray, this.stallEnableRoot, this.tabletops])
      list.sort((a, b) => a.name.localeCompare(b.name));
    const on = services.message;
    on.on(GameEvent.ShowFinger, this.showFinger, this);
    on.on(GameEvent.HideFinger, this.hideFinger, this);
    on.on(GameEvent.ShopLevelUp, this.refreshLocks, this);
    on.on(GameEvent.PauseLine, this.pause, this);
    on.on(GameEvent.ShowClean, this.showClean, this);
    on.on(GameEvent.GuideNext, this.guideNext, this);
    on.on(GameEvent.WashCheck, this.deleteDirtyBowl, this);
    on.on(GameEvent.RefreshAdvPointLv, this.refershCat, this);
  }

  override start(): void {
    this.refreshLocks();
    this.schedule(this.sortGuests, 0.5, Infinity, 3);
    this.refershCat();
  }

  get isCutting(): boolean {
    return this.cookNode.getComponentInChildren(CookBase)?.isTween ?? false;
  }

  get isWashing(): boolean {
    return this.washNode.getComponentInChildren(Wash)?.isTween ?? false;
  }

  override onDestroy(): void {
    this.offEvent();
  }

  /** From now on the street hears nothing. */
  offEvent(): void {
    services.message.targetOff(this);
  }

  reset(): void {}

  getGuestParent(index: number): Node {
    return this.guestRootArray[index];
  }

  getStallParent(stallId: number): Node {
    return this.stallEnableRoot[stallId - 1];
  }

  /** Guests who stand lower on the screen are drawn over those behind. */
  private readonly sortGuests = (): void => {
    for (const layer of this.guestRootArray) {
      const { children } = layer;
      if (children.every((guest, i) => i === 0 || guest.y <= children[i - 1].y)) continue;
      for (const [index, guest] of [...children].sort((a, b) => b.y - a.y).entries())
        guest.setSiblingIndex(index);
    }
  };

  // Closed stalls

  btn_stallUnlock(_: TouchEvent, stall: string): void {
    this.hideFinger();
    const stallId = Number(stall);
    const { openLimit } = FacilitiesConfigData.getDataById(stallId)!;
    const account = smc.account.AccountModel;
    if (account.checkUnlockByLimit(openLimit)) services.gui.open(UIID.CommonConfirmView, stallId);
    else services.gui.toast(account.GetDescByLimitType(openLimit));
    if (stallId === 1) this.passFirstLock();
  }

  private refreshLocks(): void {
    refreshLockSigns(this.stallLockedNode.children);
  }

  showUnlockSPine(stallId: number): void {
    const [covers, board, padlock, unlocking] = this.stallLockedNode.children[stallId - 1].children;
    this.keepWraps(stallId, covers);
    for (const part of [covers, board, padlock]) part.active = false;
    unlocking.active = true;
    unlocking.getComponent(Skeleton)?.setAnimation(0, 'animation', false);
  }

  /** They lie on their place until the stall is there. */
  private keepWraps(stallId: number, { y, children: [wraps] }: Node): void {
    wraps.y += y;
    this.getStallParent(stallId).addChild(wraps);
    this.scheduleOnce(() => {
      dissolve();
      wraps.destroy();
    }, stallComes);
  }

  unlockNewStallChef(stallId: number): void {
    this.stallLockedNode.children[stallId - 1].active = false;
  }

  // The belt

  /** Sends the oldest plate to the stall that has waited longest. */
  creatPreparFood(): void {
    const { needMaterialStallIdList: stalls, saveFoodLsit: plates } = this.shop.ShopModel;
    if (!stalls.length || !plates.length) return;
    const stallId = stalls.shift()!;
    const plate = plates.shift()!;
    const { x, y } = plate.worldPosition;
    this.foodRoot.addChild(plate).worldPosition = { x, y };
    plate.addComponent(PreparFood).initData(stallId);
  }

  async creatDirtyBowl(stallId: number): Promise<void> {
    await openPool('maps', Shop_prefabEnum.dirtyBowl);
    if (!this.isValid) return;
    const bowl = takeNode(Shop_prefabEnum.dirtyBowl);
    const { x, y } = this.getStallParent(stallId);
    this.foodRoot.addChild(bowl).setPosition(x, y + counterHeight);
    bowl.addComponent(DirtyBowl).initData(stallId);
    this.dirtyBowls.push(bowl);
  }

  private deleteDirtyBowl(_: string, bowl: Node): void {
    GameTool.arrayDelete(this.dirtyBowls, bowl);
  }

  btn_addSpeed(): void {
    services.audio.playEffect(AudioType.Sound_2);
    hurryBelt();
  }

  private pause(_: string, isPaused: boolean): void {
    if (this.isWashGuide && this.btnStopTips.active) return;
    const { x, y } = this.dirtyBowls.at(-1) ?? pausePlace;
    this.btnStopTips.setPosition(x, y);
    this.btnStopTips.active = isPaused;
    this.tipsNode.active = false;
    this.teachWashing();
  }

  private teachWashing(): void {
    const account = smc.account.AccountModel;
    const game = GameMgr.Instance;
    const { usr } = account;
    if (!this.btnStopTips.activeInHierarchy || game.isGuiding || !game.isInShopPart) return;
    if (isLocked(2) || usr.isWashGuideFinish || !usr.isCutGuideFinish || !guide.canBegin) return;
    usr.isWashGuideFinish = true;
    this.isWashGuide = true;
    services.message.dispatchEvent(GameEvent.WashPause);
    services.gui.clearWithOutView(UIID.Main);
    // The bowl that carries the button may be anywhere on the belt.
    game.mapMgr.lend().moveScreenToNode(this.btnStopTips);
    account.guideStep = Step.stoppedBelt;
    this.pointSoon(this.btnStopTips, 70, 70);
  }

  /** Once the map has moved. A screen that opened meanwhile would lie between the hand and its goal. */
  private pointSoon(node: Node, width: number, height: number, dy = 0): void {
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, true);
    this.scheduleOnce(() => {
      // A finger may have been down already.
      if (guide.canBegin) services.gui.clearWithOutView(UIID.Main);
      guide.point(node, width, height, 0, dy);
    }, 0.5);
  }

  btn_stopTipsClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.tipsNode.active = !this.tipsNode.activeInHierarchy;
    this.isWashGuide = false;
    if (!passStep(Step.stoppedBelt, Step.hurryWashing)) return;
    this.btnStopTips.active = false;
    GameMgr.Instance.mapMgr.lend().moveScreenToBottom();
    guide.close();
    this.pointSoon(this.washNode, 120, 100, 60);
  }

  private refershCat(): void {
    const { usr, map } = smc.account.AccountModel;
    this.cat.active = !(usr.isAdventGuideFinish && map.adventureInfo.pointId < catReturnsAt);
  }

  btn_warehouseClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.WarehouseView, false);
  }

  onDenglongClick(): void {
    services.gui.open(UIID.StallUpgradeView, [{ x: 200, y: 1000 }, Facility.Lantern]);
  }

  // The hint finger

  private showFinger(_: string, [kind, id]: [kind: number, facilityId: number]): void {
    const { mapMgr } = GameMgr.Instance;
    if (kind === Hint.Coins) {
      const { x, y } = this.getStallParent(id);
      this.posGold.setPosition(x + besideCoins.x, y + besideCoins.y);
      this.pointAt(this.posGold);
      mapMgr.moveScreenToNode(this.getStallParent(id));
    }
    if (kind !== Hint.Upgrade) return;
    const sign = this.stallLockedNode.children[id - 1];
    if (sign && isLocked(id)) {
      this.pointAt(sign, this.stallLockedNode);
      mapMgr.moveScreenToNode(sign);
    } else if (id === 7) {
      this.pointAt(this.posPingfeng);
      mapMgr.moveScreenToTop();
    } else if (id >= 8 && id <= 11) {
      const place = [this.posTransform, this.posWash, this.posCut, this.posGround][id - 8];
      this.pointAt(place);
      mapMgr.moveScreenToNode(id === 11 ? this.posWash : place);
    }
  }

  private pointAt({ x, y }: Node, holder?: Node): void {
    this.finger.setPosition(x + (holder?.x ?? 0), y + (holder?.y ?? 0));
    this.finger.active = true;
  }

  private hideFinger(): void {
    this.finger.active = false;
  }

  private get shop(): Shop {
    return this.entity as Shop;
  }
}
