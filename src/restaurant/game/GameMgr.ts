import { openFirstChargeDays } from '../../account/firstCharge';
import { neighbours } from '../../account/neighbours';
import { smc } from '../../account/smc';
import { GameSceneType } from '../../core/enums/GameSceneType';
import { GameEvent } from '../../core/GameEvent';
import { breathe } from '../../core/nextTick';
import { Singleton } from '../../core/Singleton';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { mainScreen } from '../../hud/main/mainScreen';
import type { ShopViewCtr } from '../scene/ShopViewCtr';
import type { Shop } from '../shop/Shop';
import type { AdventureField } from './AdventureField';
import { checkActivity } from './activities';
import { comeBack, returnToFront } from './comeBack';
import { bringHeartsIn, lookForGold } from './keeperFinds';
import { openPots } from './pots';
import { tickWorld } from './worldClock';

const keeperClock = 90;

/** Runs the game: its clocks, the street and the switch to the adventure. Its fields are not saved. */
export class GameMgr extends Singleton {
  static get Instance(): GameMgr {
    return GameMgr.GetInstance();
  }

  /** The street; there from shortly after the start on. */
  shop!: Shop;
  mapMgr!: ShopViewCtr;
  /** How the street and the adventure's field are made; given when their bundle has come. */
  createShop!: () => Shop;
  createField!: () => AdventureField;
  adventure: AdventureField | null = null;

  /** How many times faster the whole street runs, and the belt while it is hurried. */
  gameSpeed = 1;
  speedMult = 1;
  /** The income multiplier. */
  shopBenefitMult = 1;

  isGuiding = false;
  /** The restaurant is on the screen, not the adventure. */
  isInShopPart = true;
  isFirstChangeAdv = true;
  readonly isShowBusinessStore = true;
  /** For testers: guests show the ids of the dishes they want. */
  isShowMenu = false;
  isAutoRunning = false;

  skillList: readonly number[] = [];
  isKeeperWorking = false;
  isKeeperResting = false;
  /** Guests since a shopkeeper began to look for gold. */
  guestNum = 0;

  /** Seconds per power point, and until the next one. */
  readonly powerInterval = 120;
  powerTime = this.powerInterval;
  /** Seconds until the restock offers change; below 0 before the first. */
  marketColdTime = -1;
  /** A moment of the day that the daily limits count for. */
  startGameTime = 0;

  adv_isAutoOpenBox = false;
  adv_autoBoxPause = false;

  /** The hero collects by himself what lies on the idle field. */
  get adv_isAutoCollect(): boolean {
    return smc.account.AccountModel.map.adventureInfo.autoCollectCds > 0;
  }

  async startGame(): Promise<void> {
    const { map } = smc.account.AccountModel;
    comeBack(this);
    checkActivity(map);
    openFirstChargeDays(map);
    services.message.on('app-entered', () => returnToFront(this), this);
    services.timer.schedule(this.tick, 1);
    services.timer.schedule(bringHeartsIn, keeperClock);
    await breathe();
    await this.startAdventure();
    await breathe();
    await this.openShop(true);
  }

  private readonly tick = (): void => tickWorld(this);

  // The street

  private async openShop(isStart: boolean): Promise<void> {
    const shop = this.createShop();
    await shop.loadMovePathJSON();
    // The old street stays for as long as the new one may still fail to come.
    if (this.shop) this.closeShop();
    const street = await shop.load();
    // From their first moment the street's parts ask for their shop.
    this.shop = shop;
    services.gui.game.addChild(street, 0);
    await shop.run(isStart);
  }

  /** Moves to the larger street. */
  async upgradeShowNode(): Promise<void> {
    if (this.shop) await this.openShop(false);
  }

  private closeShop(): void {
    const { shop } = this;
    const { ShopView: view } = shop;
    view.offEvent();
    shop.stopCreateGueset(true);
    services.message.dispatchEvent(GameEvent.GusetDestroy);
    shop.destroy();
    view.node.destroy();
  }

  openStall(id: number): void {
    this.shop.unlockStallChef(id);
  }

  clearStreetForLesson(): void {
    mainScreen.running?.changeScene(GameSceneType.SceneShop);
    this.shop?.stopCreateGueset(true);
    services.message.dispatchEvent(GameEvent.GusetDestroy);
    for (const stall of this.shop?.ShopModel.stalls ?? []) stall.StallView?.CancleCooking();
    this.mapMgr.lend().moveScreenToBottom();
  }

  /** What the lesson moved or sent away comes back. */
  endLesson(): void {
    this.isGuiding = false;
    this.mapMgr?.takeBack();
    if (!this.shop?.isStopCreate) return;
    this.shop.ShopView.admin.backToDoor();
    this.shop.stopCreateGueset(false);
    this.shop.createGuest(1);
  }

  addGuestNum(): void {
    lookForGold(this);
  }

  // The adventure

  /** Whether there is something behind the adventure's door, and a way back. */
  get hasAdventure(): boolean {
    return !!this.adventure && services.gui.canOpen(UIID.AdventureView);
  }

  private async startAdventure(): Promise<void> {
    const { adventure } = neighbours;
    if (smc.account.AccountModel.usr.isAdventGuideFinish) adventure.passIdleGuide = true;
    try {
      await this.showAdventure();
    } catch (error) {
      // The street opens all the same.
      console.error('The adventure could not be built', error);
    }
    adventure.setTotalPower(false);
    // A quick player is there already.
    if (this.isInShopPart) this.hideAdventure();
    this.starLootCheck();
    this.startOpenBox();
  }

  async showAdventure(): Promise<void> {
    if (this.adventure) return this.returnToAdventure(this.adventure);
    neighbours.adventure.setTotalAttNum();
    const field = this.createField();
    field.refreshModel();
    await field.loadMovePathJSON();
    await field.show();
    this.adventure = field;
    field.run();
  }

  /** The result of a point that ended unseen waits for the player. */
  private async returnToAdventure(field: AdventureField): Promise<void> {
    await field.show();
    const { AdventureModel: model } = field;
    if (model.tempPointEndShow) {
      services.gui.open(model.tempPointEndShow < 0 ? UIID.AdventureFailView : UIID.AdventureSuccessView, 1);
    }
    model.tempPointEndShow = 0;
    services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
  }

  hideAdventure(): void {
    this.adventure?.hide();
  }

  /** One function for all, so that the timer knows which round is due. */
  readonly startOpenBox = (): void => openPots(this);

  /** Arms the looters of all territories that still wait for theirs; those whose moment has passed stay away. */
  starLootCheck(): void {
    const { adventure } = neighbours;
    const { map } = smc.account.AccountModel;
    const { selfTerritory, beLootRobots } = map.adventureInfo;
    for (const own of selfTerritory) {
      if (!own.isCheckTrigger && !own.onlySelfGet) adventure.startCheckTrigger(own);
    }
    for (const foreign of beLootRobots.flatMap(({ territoryInfos }) => territoryInfos)) {
      if (foreign.needTime >= 0 && !foreign.isCheckTrigger) adventure.startRobotCheckTrigger(foreign);
    }
  }
}
