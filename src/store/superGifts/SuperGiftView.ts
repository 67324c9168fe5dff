/*
 * Drives the screens on which limited packs are leafed through and bought. `start` takes the list
 * of packs once and fills a page, a tab and a dot for each. Arrows, tabs, dots and the finger then
 * all end in `turnTo`, which sets `nowIndex` and renews everything that depends on it. An event
 * renews the time left and the button, so a pack that runs out keeps its page but can't be bought.
 */
import { SdkMgr } from '../../account/SdkMgr';
import type { SaveSuperGift } from '../../account/save/offers';
import { smc } from '../../account/smc';
import { GiftType, giftsOnOffer, isOnOffer } from '../../account/superGifts';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GiftConfigData } from '../../tables/GiftConfigData';
import { markButton } from '../marks';
import { inCents, priceOf, priceText, productOf } from '../product';
import type { GiftNavCtr } from './GiftNavCtr';
import type { Pages } from './Pages';
import type { SuperGiftItem } from './SuperGiftItem';

/** How far the stage of a single pack moves up: no tabs stand over it and no dots below. */
const roomOfTabs = 20;

/** The packs that a level has brought, each for a limited time: pages to leaf through. */
abstract class SuperGiftView extends Screen {
  stage!: Node;
  pages!: Pages;
  itemList: SuperGiftItem[] = [];
  navList1: GiftNavCtr[] = [];
  navList2: GiftNavCtr[] = [];
  leftArrow!: Node;
  rightArrow!: Node;
  desc!: Label;
  labelTime!: Label;
  labelPrice!: Label;
  labelPer!: Label;
  btnBuy!: Node;

  dataList: SaveSuperGift[] = [];
  nowIndex = 0;
  /**
   * Read only in `start`: a subclass sets its fields after the base constructor has run.
   */
  protected abstract readonly giftType: GiftType;

  override onLoad(): void {
    // A push that was too short gives 0, and turning to the same page slides it back into place.
    this.pages.onTurn = (way) => this.turnTo(this.nowIndex + way);
    this.hear(GameEvent.RefreshSuperGiftTime, () => this.refreshTime());
    this.hear(GameEvent.GiftNavClick, (_, index) => this.turnTo(index));
  }

  override start(): void {
    this.dataList = giftsOnOffer(smc.account.AccountModel.map, this.giftType);
    const hasChoice = this.dataList.length > 1;
    if (!hasChoice) this.stage.y += roomOfTabs;
    for (const [i, page] of this.itemList.entries()) {
      const gift = this.dataList[i];
      const navigation = [this.navList1[i], this.navList2[i]];
      page.node.active = !!gift;
      // A single pack needs neither tab nor dot, as there is nothing to choose.
      for (const one of navigation) one.node.active = !!gift && hasChoice;
      if (!gift) continue;
      page.setData(gift.id);
      for (const one of navigation) one.refreshData(gift.id, i);
    }
    this.turnTo(0);
  }

  private get nowData(): SaveSuperGift | undefined {
    return this.dataList[this.nowIndex];
  }

  private turnTo(index: number): void {
    const last = this.dataList.length - 1;
    // Keeps the index within the list: with three packs, going right from 2 asks for 3 and stays
    // at 2. An empty list gives 0, where `nowData` is undefined and the texts are left alone.
    this.nowIndex = Math.max(0, Math.min(index, last));
    this.pages.show(this.nowIndex);
    for (const one of [...this.navList1, ...this.navList2]) one.refreshUI(this.nowIndex);
    this.leftArrow.active = this.nowIndex > 0;
    this.rightArrow.active = this.nowIndex < last;
    this.refreshTexts();
    this.refreshTime();
  }

  onBtnLeftClick(): void {
    this.turnTo(this.nowIndex - 1);
  }
  onBtnRightClick(): void {
    this.turnTo(this.nowIndex + 1);
  }

  private refreshTexts(): void {
    const gift = this.nowData && GiftConfigData.getDataById(this.nowData.id);
    if (!gift) return;
    const product = productOf(gift.id);
    this.desc.text = gift.getDesc();
    this.labelPrice.text = priceOf(product);
    // The price before the reduction: 0.59 with a sale of 400 gives 2.95, shown as 3. Rounding to
    // cents comes first, or a tiny error in the product could lift a whole number to the next.
    // Without a product this is NaN, and the label stays empty.
    const before = inCents(Number(product?.price) * (1 + gift.sale / 100));
    this.labelPer.text = product && before ? priceText(product, Math.ceil(before)) : '';
  }

  refreshTime(): void {
    const { nowData } = this;
    if (!nowData) return;
    this.labelTime.text = services.language.getLangByID(
      'superGift.coldTime',
      StringUtil.hoursMinutesAndSeconds(nowData.nowTime),
    );
    // The time may still run while the shop doesn't sell the product; the button needs both.
    const canBuy = isOnOffer(nowData) && !!productOf(nowData.id);
    markButton(this.btnBuy, this.labelPrice, canBuy ? 'open' : 'closed');
  }

  onBtnBuyClick(): void {
    const { nowData } = this;
    // Asked again at the tap, as the time may have run out since the button was last renewed.
    if (nowData && isOnOffer(nowData)) SdkMgr.payProduct(String(nowData.id));
  }
}

export class SuperGiftPanel1 extends SuperGiftView {
  protected readonly giftType = GiftType.OfShopLevel;
}

export class SuperGiftPanel2 extends SuperGiftView {
  protected readonly giftType = GiftType.OfAdventureLevel;
}
