/*
 * Runs the restock screen: it shows the offers, collects the chosen packs on one bill and pays for
 * them together. The market is looked up once at the start and gives the title, rating and
 * discount, while money, cards and ice box follow events. The cells work on the same bill as the
 * buy button, so there is no selection to copy. New offers and a finished purchase both go through
 * RefreshRestockItem, which empties the bill and fills the list again.
 */
import { ratingName } from '../../account/ratingName';
import type { RestockFoodInfo, SaveMarkets } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { newestMarket } from '../../account/stock';
import { AudioType } from '../../core/enums/AudioType';
import { MarketLevel, RewardType } from '../../core/enums/CommonEnum';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import type { CountUp } from '../../core/looks/CountUp';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { dissolve } from '../../engine/scene/dissolve';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { MarketConfigData } from '../../tables/MarketConfigData';
import { Bill } from './Bill';
import { canExtend, iceBoxFill, nextExtension } from './iceBox';
import { areOffersDue, refreshOffers } from './offers';
import { askForRoom, RestockItem } from './RestockItem';

/** Sells packs of food materials: several of them on one bill. */
export class RestockView extends Screen {
  restockContent!: ListView;
  textGold!: CountUp;
  textPower!: CountUp;
  textTitle!: Label;
  textLevel!: Label;
  textDiscount!: Label;
  textTime!: Label;
  textCardNum!: Label;
  video!: Node;
  btnUp!: Node;
  iceBoxNum!: Label;
  redPoint!: Node;

  /** The newest open market: its rating makes the price. */
  info!: SaveMarkets;
  m_marketCfg!: MarketConfigData;
  /**
   * One bill for as long as the screen lives. It is cleared, never replaced, because the cells
   * keep a reference to it.
   */
  private readonly bill = new Bill(smc.account.AccountModel);

  get nowSelectedFoodList(): readonly RestockFoodInfo[] {
    return this.bill.packs;
  }

  override onLoad(): void {
    this.hear(GameEvent.CopperChange, this.RefreshMoney);
    this.hear(GameEvent.PowerChange, this.RefreshMoney);
    this.hear(GameEvent.RefreshCard, this.RefreshCards);
    this.hear(GameEvent.RefershRestockFoods, () => {
      // Their time may be up while the player looks at them.
      dissolve();
      this.RefreshRestockItem();
    });
    // These three lead to one method because the numbers and the red dot depend on the stock, the
    // size of the box and what the player owns.
    this.hear(GameEvent.RefreshInventoryFoodNum, this.RefreshIceboxNum);
    this.hear(GameEvent.RefreshIceNum, this.RefreshIceboxNum);
    this.hear(GameEvent.RefreshBag, this.RefreshIceboxNum);
  }

  override start(): void {
    // Comes first, since the texts below and the price in each cell read it.
    this.info = newestMarket(smc.account.AccountModel);
    this.m_marketCfg = MarketConfigData.getDataById(this.info.id)!;
    this.RefreshCards();
    this.RefreshIceboxNum();
    this.textTitle.text = this.m_marketCfg.getName();
    this.textLevel.text = ratingName(this.info.marketLevel);
    this.btnUp.active = this.info.marketLevel !== MarketLevel.Max;
    // The discount is the part still paid, so 85 reads as -15%.
    this.textDiscount.text = `-${100 - this.info.discount}%`;
    // Has to be set before RefreshRestockItem gives the list its number of items, or the cells
    // would have nothing to fill them.
    this.restockContent.onRender = (cell, i) => this.renderOffer(cell, i);
    this.RefreshRestockItem();
    this.showTime();
    this.schedule(() => this.showTime(), 1);
  }

  // What the screen shows

  private RefreshMoney(): void {
    const account = smc.account.AccountModel;
    this.textGold.show(account.copper);
    this.textPower.show(account.refreshCardNumn);
  }

  private RefreshCards(): void {
    const hasCards = smc.account.AccountModel.refreshCardNumn > 0;
    // The price of one refresh, not the number of cards held, which textPower shows. Its colour
    // alone tells whether the player can pay it.
    this.textCardNum.text = 'x1';
    this.textCardNum.color = hasCards ? '#ffffff' : '#ffb3a6';
    this.video.active = !hasCards;
    // Also what fills the purse for the first time, as start calls this method and not
    // RefreshMoney.
    this.RefreshMoney();
  }

  private RefreshIceboxNum(): void {
    const account = smc.account.AccountModel;
    const fill = iceBoxFill(account);
    // A box filled exactly to its size already gets the second text: 49 of 50 takes tips16, 50 of
    // 50 takes tips17.
    const key = fill < account.iceBoxNum ? 'market.tips16' : 'market.tips17';
    this.iceBoxNum.text = services.language.getLangByID(key, fill, account.iceBoxNum);
    if (nextExtension(account)) this.redPoint.active = canExtend(account);
  }

  /**
   * Reads the remaining time afresh each second and counts nothing itself, so it cannot drift from
   * the game's own clock.
   */
  private showTime(): void {
    this.textTime.text = StringUtil.minutesAndSeconds(GameMgr.Instance.marketColdTime);
  }

  /** Shows the offers of now, with an empty bill. New ones call this again at once, by their event. */
  RefreshRestockItem(): void {
    const account = smc.account.AccountModel;
    // A choice does not outlive its offers: the bill knows packs by identity, and old ones would
    // match no cell of the new list.
    this.bill.clear();
    if (areOffersDue(account)) account.RefreshRestockData();
    else this.restockContent.numItems = account.GetRestockData().length;
  }

  private renderOffer(cell: Node, index: number): void {
    const item = cell.getComponent(RestockItem)!;
    // Needed before SetData, which asks the bill at once whether the pack is selected.
    item.bill = this.bill;
    item.SetData(smc.account.AccountModel.GetRestockData()[index], this.info.discount);
  }

  // Taps

  OnBtnBuyClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { bill } = this;
    // With the empty bill turned away here, an empty answer from pay below can only mean that the
    // copper did not suffice.
    if (!bill.packs.length) {
      services.gui.toast(services.language.getLangByID('market.tips18'));
      return;
    }
    // A shopkeeper may have filled the ice box since the packs were chosen.
    if (!bill.fits()) {
      askForRoom();
      return;
    }
    const reward = bill.pay();
    // The bill is left as it was, so the player can get copper and buy the same packs.
    if (!reward.length) return;
    services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
    // The bought packs are now marked as consumed, and drawing the list again shows it.
    this.RefreshRestockItem();
  }

  OnBtnRefeshClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    refreshOffers(smc.account.AccountModel);
  }

  OnBtnAdClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.AddItemTipsView, [DropType.refershCard, smc.account.AccountModel.refreshCardNumn]);
  }

  OnBtnUpClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // This tap and the one for the warehouse leave the screen; btnAdd opens the warehouse on top
    // and keeps the bill.
    this.leave();
    services.gui.open(UIID.MarketView, 0);
  }

  onBtnWarehouseClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.WarehouseView);
    this.leave();
  }

  onBtnAddClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.WarehouseView, true);
  }

  OnBtnGoldClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.AddMoneyView, RewardType.Copper);
  }
}
