import { copperWorth } from '../../account/copperWorth';
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { GiftConfigData } from '../../tables/GiftConfigData';
import { showOffer } from '../marks';
import { countOf, isOwned } from '../packs/packs';
import { priceText, productOf } from '../product';

/** Sells one product that the prefab names by `giftId`; it fills those of the labels that the prefab has. */
export class GiftItem extends Hearing {
  giftId = 0;
  nameLabel: Label | null = null;
  descLabel: Label | null = null;
  /** The price without the discount or, without a discount, how much the pack holds. */
  numLabel: Label | null = null;
  priceLabel!: Label;
  payBtn!: Node;

  override onLoad(): void {
    this.hear(GameEvent.RefreshGiftItemShow, () => this.refresh());
  }

  override onEnable(): void {
    const product = productOf(this.giftId);
    if (product) {
      const { giftCfData: gift, price } = product;
      if (this.nameLabel) this.nameLabel.text = gift.getName();
      if (this.descLabel) this.descLabel.text = gift.getDesc();
      if (this.numLabel) {
        this.numLabel.text = gift.sale
          ? priceText(product, Math.floor((Number(price) * gift.sale) / 100))
          : amountOf(gift);
      }
    }
    this.refresh();
  }

  refresh(): void {
    const product = productOf(this.giftId);
    showOffer(this.payBtn, this.priceLabel, product, product && ownedText(product.giftCfData));
  }

  btn_pay(): void {
    const product = productOf(this.giftId);
    if (product) SdkMgr.payProduct(product.id);
  }
}

function amountOf(gift: GiftConfigData): number {
  const { map } = smc.account.AccountModel;
  if (gift.giftType === 3) return 1;
  return countOf(gift) * (gift.giftType === 1 ? copperWorth(map) : 1);
}

/** What stands in place of the price when the player has it. */
function ownedText(gift: GiftConfigData): string | undefined {
  const { map } = smc.account.AccountModel;
  const { adFree, gamePass } = map.payRecord;
  if ((gift.giftType === 4 && adFree) || (gift.giftType === 13 && gamePass)) return 'product.hasPay';
  return isOwned(map, gift) ? 'product.has' : undefined;
}
