/*
 * Runs the first purchase screen: it writes the two benefits once on start, then keeps price, buy
 * button and panel height in step with the account. The same redraw serves the start and every
 * RefreshGiftItemShow event. A tap on the button only starts the payment.
 */
import { lanternSet } from '../../account/attributes';
import { firstCharge } from '../../account/firstCharge';
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { setHeight } from '../../core/looks/setHeight';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { AttConfigData } from '../../tables/AttConfigData';
import { numberList } from '../../tables/lists';
import { showOffer } from '../marks';
import { inCents, priceText, productOf } from '../product';

/** Sells the lantern and what comes with it over three days, once. */
export class FirstChargeView extends Screen {
  panel!: Node;
  labelAtt1!: Label;
  labelAtt2!: Label;
  btnBuy!: Node;
  labelPrice!: Label;
  labelPriceOrgin!: Label;

  override onLoad(): void {
    this.hear(GameEvent.RefreshGiftItemShow, () => this.refreshUI());
  }

  override start(): void {
    const { language } = services;
    const [guests, kitchen] = numberList(AttConfigData.getAttData(lanternSet, 1)?.typeValue ?? '');
    this.labelAtt1.text = language.getLangByID('product.att1', guests);
    // The table holds this value in hundredths: 150 is shown as 1.5.
    this.labelAtt2.text = language.getLangByID('product.att2', kitchen / 100);
    this.refreshUI();
  }

  private refreshUI(): void {
    const product = productOf(firstCharge);
    // The sale field is a percentage of the real price, used to work out the crossed-out one: a
    // price of 5 with a sale of 300 gives 15. Zero stands for no old price, and the label is then
    // left blank.
    const before = product ? inCents((Number(product.price) * product.giftCfData.sale) / 100) : 0;
    this.labelPriceOrgin.text = product && before ? priceText(product, before) : '';
    showOffer(this.btnBuy, this.labelPrice, product);
    const isBought = smc.account.AccountModel.map.payRecord.firstCharge;
    this.btnBuy.active = !isBought;
    // With the button gone, the panel closes up under the last row.
    setHeight(this.panel, isBought ? 890 : 1080);
  }

  onBtnBuyClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Nothing is redrawn here; the screen changes when RefreshGiftItemShow is heard.
    SdkMgr.payProduct(String(firstCharge));
  }
}
