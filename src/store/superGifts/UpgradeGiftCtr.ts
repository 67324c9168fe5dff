/*
 * Shows the first pack that giftsOnOffer returns for GiftType.OfShopLevel, and hides its node when
 * there is none. refreshUI runs on load and again on two game events, and keeps the chosen pack in
 * `data`, which btn_pay later reads. The icons, the description and the price are filled from that
 * one pack.
 */
import { SdkMgr } from '../../account/SdkMgr';
import type { SaveSuperGift } from '../../account/save/offers';
import { smc } from '../../account/smc';
import { GiftType, giftsOnOffer } from '../../account/superGifts';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GiftConfigData } from '../../tables/GiftConfigData';
import { showOffer } from '../marks';
import { productOf } from '../product';
import { contentsOf } from './contents';
import type { SuperGiftItem } from './SuperGiftItem';

/** Offers the first pack of the shop's levels to a player who has run out of money; hidden without one. */
export class UpgradeGiftCtr extends Hearing {
  items!: SuperGiftItem;
  labelDesc!: Label;
  labelPrice!: Label;
  btnPay!: Node;
  data: SaveSuperGift | undefined;

  override onLoad(): void {
    // A pack also leaves when its time is over.
    for (const event of [GameEvent.RefreshGiftItemShow, GameEvent.RefreshSuperGift] as const) {
      this.hear(event, () => this.refreshUI());
    }
    this.refreshUI();
  }

  refreshUI(): void {
    [this.data] = giftsOnOffer(smc.account.AccountModel.map, GiftType.OfShopLevel);
    // Set before the early return below, so an expired pack also takes the board away.
    this.node.active = !!this.data;
    const gift = this.data && GiftConfigData.getDataById(this.data.id);
    if (!gift) return;
    this.items.setData(gift.id);
    // Name and amount alternate, so two things fill the text as name, amount, name, amount; a
    // translation must keep that order.
    const words = contentsOf(gift).flatMap(({ name, amount }) => [name, amount]);
    this.labelDesc.text = services.language.getLangByID('product.tips33', ...words);
    showOffer(this.btnPay, this.labelPrice, productOf(gift.id));
  }

  btn_pay(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Without a pack a click still sounds but starts no payment.
    if (this.data) SdkMgr.payProduct(String(this.data.id));
  }
}
