/*
 * Keeps one store page active and brings the tabs, the red marks and the money labels in line with
 * it and with the account. `onAdded` leaves the number of the page, `start` shows it, and later
 * taps on tabs reach the same `show`. A page's number less one is its index in `pages`,
 * `toggleNameList` and `selectedList`, so these three must keep one order. Changes to the account
 * arrive as events.
 */
import { cardDayWaits } from '../../account/monthCard';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import type { CountUp } from '../../core/looks/CountUp';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import { Label } from '../../engine/scene/ui/Label';
import { GiftPage } from './GiftPage';

/** The store: cards, packs for the street and for the adventure, and the black market. */
export class GiftView extends Screen {
  /** In the order of `GiftPage`, like the tabs' names and marks. */
  pages: (Component & { RefreshUI(): void })[] = [];
  toggleNameList: Node[] = [];
  selectedList: Node[] = [];
  adRedPoint!: Node;
  shopRedPoint!: Node;
  labelCopper!: CountUp;
  labelGold!: CountUp;
  page = GiftPage.adCard;

  /**
   * Only keeps the number: `start` reads it, so this has to come first.
   */
  onAdded(page: GiftPage): void {
    this.page = page;
  }

  override start(): void {
    this.show(this.page);
    this.refreshCopper();
    this.hear(GameEvent.CopperChange, () => this.refreshCopper());
    this.hear(GameEvent.RefreshGiftItemShow, () => this.refreshAdPage());
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
  }

  toggle_changed(_: TouchEvent, page?: string): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The click brings the number as text, such as "2". A tap on the tab already shown sounds but
    // doesn't build its page again.
    if (Number(page) !== this.page) this.show(Number(page));
  }

  private show(page: GiftPage): void {
    this.page = page;
    // For the black market, page 4, only index 3 becomes active. Only the page shown is then
    // refreshed; the others wait until they are opened.
    for (const [i, one] of this.pages.entries()) one.node.active = i === page - 1;
    this.pages[page - 1].RefreshUI();
    this.refreshToggleUi();
    this.refreshRedPoint();
  }

  private refreshToggleUi(): void {
    for (const [i, name] of this.toggleNameList.entries()) {
      const isShown = i === this.page - 1;
      this.selectedList[i].active = isShown;
      const look = isShown ? { size: 45, color: '#ffffff' } : { size: 36, color: '#ffe496' };
      name.getComponent(Label)!.look = look;
    }
  }

  /**
   * Refreshes the card page even while another is in view.
   */
  private refreshAdPage(): void {
    this.pages[GiftPage.adCard - 1].RefreshUI();
    this.refreshRedPoint();
  }

  private refreshRedPoint(): void {
    const { map } = smc.account.AccountModel;
    this.adRedPoint.active = cardDayWaits(map);
    // The mark stands until the day's free pack is taken.
    this.shopRedPoint.active = !map.freeGift.freeGift1;
  }

  private refreshCopper(): void {
    const account = smc.account.AccountModel;
    this.labelCopper.show(account.copper);
    this.labelGold.show(account.gold);
  }

  onBtnAddCopperClick(): void {
    this.topUp(RewardType.Copper);
  }
  onBtnAddGoldClick(): void {
    this.topUp(RewardType.Gold);
  }

  /**
   * Both plus buttons open the same pop-up, which learns from its argument which currency is
   * wanted.
   */
  private topUp(currency: RewardType): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.AddMoneyView, currency);
  }

  btn_openTempUse(): void {
    services.gui.open(UIID.FreeAdTimeView);
  }
}
