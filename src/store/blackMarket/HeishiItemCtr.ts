/*
 * Fills one card of the black market and sells what it shows. SetData takes a table row, looks up
 * its offer in the save and writes the texts; refreshUI then sets what depends on the gold and on
 * the sale, and runs again at each GoldChange. btn_buy pays through buyOffer and opens the reward
 * screen.
 */
import type { SaveHeishiData } from '../../account/save/offers';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import type { GameShopConfigData } from '../../tables/GameShopConfigData';
import { RewardRankConfigData } from '../../tables/RewardRankConfigData';
import { markButton } from '../marks';
import { buyOffer, offerOf, priceOf } from './rules';

/** One offer of the black market, which sells once until the next goods come. */
export class HeishiItemCtr extends Hearing {
  icon!: Node;
  labelName!: Label;
  labelNum!: Label;
  labelDiscount!: Label;
  labelPrice!: Label;
  getNode!: Node;
  btnBuy!: Node;

  private row!: GameShopConfigData;
  /**
   * Undefined until SetData runs, and also when the save has no offer for the row; the price is
   * then 0, the button closed, and a click does nothing.
   */
  private offer: SaveHeishiData | undefined;

  override onLoad(): void {
    this.hear(GameEvent.GoldChange, () => this.refreshUI());
  }

  SetData(row: GameShopConfigData): void {
    const { language } = services;
    this.row = row;
    this.offer = offerOf(smc.account.AccountModel.map, row);
    const { num = 0, discount = 1 } = this.offer ?? {};
    ViewUtil.setSingleSpriteFrame(this.icon, GameResPath.getDropIcByType(row.rewardType), 'game');
    this.labelName.text = RewardRankConfigData.getDataById(row.rewardType)?.getName() ?? '';
    this.labelNum.text = this.offer ? `x${StringUtil.numberToThousand(num)}` : '';
    // The label counts in tenths: a discount of 0.8 gives 8.
    this.labelDiscount.text = language.getLangByID('product.tips36', Math.round(discount * 10));
    this.labelPrice.text = this.offer ? `x${this.price}` : '—';
    this.refreshUI();
  }

  /** In gold. */
  get price(): number {
    return this.offer ? priceOf(this.row, this.offer) : 0;
  }

  refreshUI(): void {
    const { offer } = this;
    this.labelDiscount.node.parent!.active = !!offer;
    this.getNode.active = !!offer?.isBuy;
    const isClosed = !offer || offer.isBuy;
    // Without an offer the price of 0 would pass as payable, which is why isClosed is asked first
    // below.
    const canPay = this.price <= smc.account.AccountModel.gold;
    markButton(this.btnBuy, this.labelPrice, isClosed ? 'closed' : canPay ? 'open' : 'short');
  }

  btn_buy(): void {
    const account = smc.account.AccountModel;
    const { offer, price } = this;
    if (!offer || offer.isBuy) return;
    if (price > account.gold) {
      services.gui.toast('product.tips37', true);
      return;
    }
    // buyOffer takes the gold and marks the sale while this list is built, so the save has changed
    // before the reward screen opens.
    const reward = [new CommonRewardData(this.row.rewardType, 1, buyOffer(account, this.row))];
    services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
  }
}
