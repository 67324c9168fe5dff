import { Feature, isOpenOrSaysWhy } from '../../account/features';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { giveBack, openPool, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import type { Entity, EntityComponent } from '../../engine/services/entities/Entity';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { itemNumbers } from '../../tables/rewards';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';
import { underSmoke } from '../facilities/NewLook';
import { GameMgr } from '../game/GameMgr';
import { hop } from '../hop';
import { Hint } from '../scene/Hint';
import type { Stall } from './Stall';
import { StallCooking } from './StallCooking';

/** Columns of coins on the table, and how far the coins lie apart. */
const columns = 5;
const coinGap = { x: 27, y: 5 };
/** A new coin drops onto the table from so far above. */
const coinFall = 30;
const guestLevel = 6;
/** The end of the counter that is nearer to the belt. */
const plateSpot = { x: 78, y: 74 };

const land = (coin: Node, y: number) =>
  tween(coin)
    .to(0.13, { y }, { easing: 'quadIn' })
    .to(0.05, { scaleY: 0.7 })
    .to(0.1, { scaleY: 1 }, { easing: 'quadOut' })
    .start();

/** A stall on the street: its cook, its queue, its table and its taps. */
export class StallViewComp extends StallCooking implements EntityComponent {
  static readonly entityName = 'StallView';
  entity: Entity | null = null;
  private readonly tempCoinList: Node[] = [];

  initData(): void {
    this.stall = this.entity as Stall;
    this.drawTrade();
    this.dressChef();
    this.refreshUI();
    GameMgr.Instance.shop.ShopView.tabletops[this.model.id - 1].addChild(this.tabletop);
    this.createCoinNode();
    this.table.letsThrough = () => !this.stall.record?.coinSaveList.length;
  }

  /** The street is gone, and the stall with it. */
  reset(): void {}

  override onEnable(): void {
    const { message } = services;
    message.on(GameEvent.GuestFoodAdd, this.getRequirement, this);
    message.on(GameEvent.GuestWaiteOver, this.guestGiveUpWaite, this);
    message.on(GameEvent.StallStarUpgreade, this.changeOutShow, this);
    message.on(GameEvent.StallLevelUpgrade, this.stallUpLevel, this);
    message.on(GameEvent.RefreshStallPoorFood, this.refreshPoorState, this);
    message.on(GameEvent.ChangeStallChefSkin, this.changeChefSkin, this);
    message.on(GameEvent.ShowFinger, this.showFinger, this);
    message.on(GameEvent.ChangeShopDecorate, this.refreshUI, this);
  }

  override onDisable(): void {
    services.message.targetOff(this);
  }

  stallUpLevel(_event: string, id: number): void {
    if (id === this.model.id) this.celebrate();
  }

  changeOutShow(_event: string, id: number): void {
    if (id !== this.model.id) return;
    this.celebrate('am_starUp');
    this.scheduleOnce(() => this.refreshUI(), underSmoke);
  }

  changeChefSkin(_event: string, id: number): void {
    if (id === this.model.id) this.dressChef();
  }

  // The queue

  /** The guest at the head leaves, the others move up. */
  queueMove(): void {
    const { id, queueTfList, queuePosList } = this.model;
    const head = queueTfList.shift()!;
    this.model.releasePlace(head.GuestModel.id);
    for (const [place, guest] of queueTfList.entries()) {
      guest.GuestView?.stepForward(id, place, queuePosList[place]);
    }
  }

  // The table

  /** The plate hops from the belt onto the counter, where the cook takes it. */
  takePlate(plate: Node): void {
    const { x, y } = plate.worldPosition;
    this.node.addChild(plate).worldPosition = { x, y };
    hop(plate, { x: Math.sign(plate.x) * plateSpot.x, y: plateSpot.y }, () =>
      tween(plate)
        .delay(0.2)
        .to(0.12, { scale: 0 }, { easing: 'quadIn' })
        .call(() => {
          plate.scale = 1;
          giveBack(Shop_prefabEnum.preparFood, plate);
        })
        .start(),
    );
  }

  createCoinNode(): void {
    for (const _ of this.stall.record?.coinSaveList ?? []) void this.dropCoins(0);
  }

  /** Shows one more coin, as long as there are piles without one. */
  async dropCoins(fall = coinFall): Promise<void> {
    await openPool('home', Shop_prefabEnum.footCoin);
    const count = this.tempCoinList.length;
    if (!this.isValid || count >= (this.stall.record?.coinSaveList.length ?? 0)) return;
    const coin = takeNode(Shop_prefabEnum.footCoin);
    const y = coinGap.y * Math.floor(count / columns);
    coin.setPosition(coinGap.x * (2 - (count % columns)), y + fall);
    // It may have been picked up while it fell.
    stopTweens(coin);
    coin.scale = 1;
    if (fall) land(coin, y);
    this.coinRoot.addChild(coin);
    this.tempCoinList.push(coin);
  }

  /** Hands the coins to the main screen, which credits them as they land. */
  btn_tableClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.message.dispatchEvent(GameEvent.HideFinger);
    if (this.fingerType !== Hint.Upgrade) this.finger.active = false;
    const { record } = this.stall;
    if (!record?.coinSaveList.length) return;
    TaskMgr.Instance.saveTaskDaTa(TaskKind.CollectCoins, 1);
    for (const coin of this.tempCoinList.splice(0)) giveBack(Shop_prefabEnum.footCoin, coin);
    const piles = record.coinSaveList;
    record.coinSaveList = [];
    services.message.dispatchEvent(GameEvent.CoinFly, [piles, this.model.id]);
  }

  // Hints and taps

  showFinger(_event: string, [kind, id]: [number, number]): void {
    if (kind === Hint.Coins) this.finger.active = false;
    else if (id === this.model.id) {
      this.fingerType = kind;
      this.finger.active = true;
      const { x, y } = kind === Hint.Upgrade ? this.posUplevel : this.posAddspeed;
      this.finger.setPosition(x, y);
      GameMgr.Instance.mapMgr.moveScreenToNode(this.node);
    }
  }

  /** Opens the upgrades beside the stall. */
  btn_upLevelPart(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.finger.active = false;
    const place = this.node.toWorld(this.model.getResName() === 'stall_right' ? -100 : 0, 120);
    services.gui.open(UIID.StallUpgradeView, [place, this.model.id]);
  }

  /** Leads to the recipe that is missing, or to the guest who is to bring it. */
  btn_unlockTips(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const [order] = this.model.waiteToDoMenu;
    const recipe = order && MenuConfigData.getDataById(order[1]);
    if (!recipe) return;
    guide.close();
    if (smc.account.AccountModel.checkUnlockByLimit(recipe.openLimit)) {
      if (!isOpenOrSaysWhy(Feature.recipes)) return;
      services.gui.open(UIID.MenuStudyView, recipe.id);
      services.gui.remove(UIID.GuestView);
      return;
    }
    const [kind, guestId, level] = itemNumbers(recipe.openLimit);
    if (kind !== guestLevel) return;
    const guest = GuestConfigData.getDataById(guestId)?.getName() ?? '';
    services.gui.toast(services.language.getLangByID('menu.tips19', recipe.getName(), guest, level));
    services.gui.open(UIID.GuestView, guestId);
  }

  btn_matarialPoor(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.finger.active = false;
    services.gui.open(UIID.RestockView);
  }

  btn_tips(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.tips.active = !this.tips.active;
  }
}
