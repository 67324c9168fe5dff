import { smc } from '../../account/smc';
import { BundleManager } from '../../core/BundleManager';
import { BundleName } from '../../core/BundleName';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { Step } from '../../core/guide/Step';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import { Entity } from '../../engine/services/entities/Entity';
import { isLocked } from '../facilities/saved';
import { GameMgr } from '../game/GameMgr';
import { Guest } from '../guests/Guest';
import { GuestType } from '../guests/GuestModelComp';
import { isRegular } from '../guests/isRegular';
import { rollType } from '../guests/rollType';
import { ShopViewComp, stallComes } from '../scene/ShopViewComp';
import { ShopViewCtr } from '../scene/ShopViewCtr';
import { Stall } from '../stalls/Stall';
import { chooseDishes } from './orders';
import type { ShopPaths } from './pathData';
import { ShopModelComp } from './ShopModelComp';
import { isSmallStreet, stallCount } from './streetSize';

const walkingSpeed = 60;
const firstGuestDelay = 3;
const beggarSkin = 999;
const goldBoySkin = 1000;

/** The street with its stalls, and the guests who come to it. */
export class Shop extends Entity {
  ShopModel!: ShopModelComp;
  ShopView!: ShopViewComp;
  /** The beggar or the gold boy; there is one at a time. */
  specialGuest: Guest | null = null;
  isStopCreate = false;
  /** The running number of the newest guest. */
  guestCurrent = 0;
  private nextGuest: (() => void) | null = null;

  protected override init(): void {
    this.add(ShopModelComp);
  }

  async loadMovePathJSON(): Promise<void> {
    const key = isSmallStreet() ? 'shop1Path' : 'shop2Path';
    this.ShopModel.shopPathMgr = (await BundleManager.loadAsset(
      BundleName.maps.name,
      key,
      'json',
    )) as ShopPaths;
  }

  async load(): Promise<Node> {
    const prefab = await BundleManager.loadPrefab(
      BundleName.maps.name,
      isSmallStreet() ? 'shop_1' : 'shop_2',
    );
    const root = instantiate(prefab);
    this.add(root.getComponent(ShopViewComp)!);
    GameMgr.Instance.mapMgr = root.children[0].getComponent(ShopViewCtr)!;
    return root;
  }

  /** Opens the street; a new game begins with its first lesson instead. */
  async run(isStart: boolean): Promise<void> {
    if (smc.account.AccountModel.guideStep === 0) {
      this.startGuide();
      return;
    }
    await this.createStall();
    this.stopCreateGueset(false);
    // After a move to the larger street the guests come on as they did before.
    this.createGuest(isStart ? firstGuestDelay : smc.account.AccountModel.guesetInterval);
  }

  startGuide(): void {
    this.ShopView.startGuide();
  }

  // Stalls

  async createStall(): Promise<void> {
    for (let id = 1; id <= stallCount(); id++) {
      if (isLocked(id)) continue;
      const stall = this.makeStall(id);
      this.ShopModel.needMaterialStallIdList.push(id);
      await stall.load(this.ShopView.getStallParent(id));
    }
  }

  async loadStallById(stallId: number): Promise<void> {
    const stall = this.makeStall(stallId);
    this.ShopModel.AddNeedMaterialStallId(stallId);
    await stall.load(this.ShopView.getStallParent(stallId));
  }

  private makeStall(stallId: number): Stall {
    const { stalls, shopPathMgr } = this.ShopModel;
    const stall = Stall.create();
    this.addChild(stall);
    stall.StallModel.id = stallId;
    stall.StallModel.queuePosList = shopPathMgr.queuePath
      .filter((place) => place.stallId === stallId)
      .map(({ pos }) => pos);
    stalls.push(stall);
    return stall;
  }

  /** The wraps fall off a stall that was bought, and its cook begins. */
  unlockStallChef(stallId: number): void {
    const view = this.ShopView;
    view.showUnlockSPine(stallId);
    view.scheduleOnce(() => void this.loadStallById(stallId), stallComes);
    view.scheduleOnce(() => {
      view.unlockNewStallChef(stallId);
      services.gui.open(UIID.StallUnlockView, stallId);
      // The opening sends the first guest itself, unless the player has left it for another lesson.
      if (!this.nextGuest && smc.account.AccountModel.guideStep !== Step.firstStall)
        this.createGuest(firstGuestDelay);
    }, 1.2);
  }

  // Plates and bowls

  creatPreparFood(): void {
    this.ShopView.creatPreparFood();
  }

  creatDirtyBowl(stallId: number): void {
    if (!this.ShopModel.pauseLine) void this.ShopView.creatDirtyBowl(stallId);
  }

  /** The belt stands still while more bowls wait than the washing place holds. */
  checkLinePause(): void {
    const model = this.ShopModel;
    const isFull = model.dirtyBowl > smc.account.AccountModel.dirtyPoolNum;
    if (isFull === model.pauseLine) return;
    model.pauseLine = isFull;
    services.message.dispatchEvent(GameEvent.PauseLine, isFull);
  }

  // Guests

  stopCreateGueset(isStopped: boolean): void {
    this.isStopCreate = isStopped;
  }

  addOne(): number {
    return ++this.guestCurrent;
  }

  /** Sends a guest after the delay, and from then on one after the other. There is one such row of guests. */
  createGuest(delay: number, speed = walkingSpeed): void {
    if (this.nextGuest) this.ShopView.unschedule(this.nextGuest);
    const next = async () => {
      if (this.isStopCreate) return;
      await this.sendGuest(speed, false);
      if (this.isValid && this.nextGuest === next) this.createGuest(smc.account.AccountModel.guesetInterval);
    };
    this.nextGuest = next;
    this.ShopView.scheduleOnce(next, delay);
  }

  /** A guest that was touted. */
  createOneGuest(): void {
    if (!this.isStopCreate) void this.sendGuest(walkingSpeed, true);
  }

  private async sendGuest(speed: number, isTouted: boolean): Promise<void> {
    const guest = Guest.create();
    const model = guest.GuestModel;
    model.shopId = 1;
    model.id = this.addOne();
    if (!isTouted && !this.specialGuest) model.type = rollType(model.id);
    if (model.type === GuestType.Normal) model.skinId = this.getAGuestSkin();
    else {
      model.skinId = model.type === GuestType.Special ? beggarSkin : goldBoySkin;
      this.specialGuest = guest;
    }
    model.moveSpeed = speed * GameMgr.Instance.gameSpeed;
    model.isFromZhaolan = isTouted;
    guest.ShopModel = this.ShopModel;
    this.initGusetMenuData(guest);
    await guest.load(this.ShopView.getGuestParent(0));
  }

  getAGuestSkin(): number {
    const known = smc.account.AccountModel.map.guests.filter((guest) => guest.isUnlock && isRegular(guest));
    return GameTool.randArray(known)?.id ?? 1;
  }

  initGusetMenuData(guest: Guest): void {
    const model = guest.GuestModel;
    model.base_needMenus = chooseDishes(model, this.ShopModel.stalls).sort((a, b) => a - b);
    model.want(model.base_needMenus);
  }
}
