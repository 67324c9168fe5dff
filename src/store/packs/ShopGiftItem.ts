/*
 * Draws one pack and handles its taps. The list calls SetData whenever a card is to show another
 * pack; refresh then looks up the product and redraws buttons and picture from the account.
 * Getting, watching and paying each end in the same refresh, and so does the RefreshGiftItemShow
 * event, so what the card shows is worked out anew each time rather than patched.
 */
import { copperWorth } from '../../account/copperWorth';
import { countOne } from '../../account/counts';
import type { Product } from '../../account/Product';
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { AdType } from '../../core/enums/AdType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import { showPrize } from '../../popups/itemCard/showPrize';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { ChefConfigData } from '../../tables/ChefConfigData';
import type { GiftConfigData } from '../../tables/GiftConfigData';
import { markButton, showOffer } from '../marks';
import { productOf } from '../product';
import { advertsWatched, countOf, isDoubled, isFreeTaken, isOwned, takeFree } from './packs';

/** One pack on the shelf: free once a day, for an advert, or for money. The list uses it for many packs in turn. */
export class ShopGiftItem extends Hearing {
  icon!: Node;
  kindIcon!: Node;
  labelNum!: Label;
  btnFree!: Node;
  labelFree!: Label;
  btnAd!: Node;
  labelAdNum!: Label;
  btnBuy!: Node;
  labelPrice!: Label;
  redPoint!: Node;
  doubleNode!: Node;
  gotNode!: Node;
  infoTips!: Node;

  /**
   * The pack on show now. The getters and refresh read it unchecked, so SetData has to come first.
   */
  data!: GiftConfigData;
  /**
   * Undefined when no product is found for the pack; the buy button is then closed and btn_pay
   * does nothing.
   */
  giftData: Product | undefined;

  override onLoad(): void {
    this.hear(GameEvent.RefreshGiftItemShow, () => this.refresh());
  }

  SetData(gift: GiftConfigData): void {
    this.data = gift;
    this.refresh();
  }

  get isFree(): boolean {
    return this.data.freeTimes > 0;
  }
  /**
   * Free goes before adverts: a pack with both freeTimes and adTimes above 0 counts as free. One
   * with neither is sold for money.
   */
  get isAd(): boolean {
    return !this.isFree && this.data.adTimes > 0;
  }

  refresh(): void {
    // An advert's callback may come after the card's node is gone.
    if (!this.node.isValid) return;
    this.giftData = productOf(this.data.id);
    this.refreshBtn();
    this.refreshUI();
  }

  private refreshBtn(): void {
    const { map } = smc.account.AccountModel;
    const { data, isFree, isAd } = this;
    const isPaid = !isFree && !isAd;
    // Each part is set both ways, since a reused card still has the state of the pack before.
    this.btnFree.active = isFree;
    this.btnAd.active = isAd;
    this.btnBuy.active = isPaid;
    // Owned packs of type 3 get the stamp; those of type 7 have it said on the button instead, in
    // showPrice.
    this.gotNode.active = data.giftType === 3 && isOwned(map, data);
    this.doubleNode.active = isPaid && isDoubled(map, data);
    this.redPoint.active = isFree && !this.isTaken;
    if (isFree) {
      this.labelFree.text = services.language.getLangByID(this.isTaken ? 'product.hasGet' : 'product.tips13');
      markButton(this.btnFree, this.labelFree, this.isTaken ? 'closed' : 'free');
    } else if (isAd) {
      // Adverts left out of the total: with adTimes 5 and 2 watched it reads 3/5.
      this.labelAdNum.text = `${data.adTimes - advertsWatched(map, data.id)}/${data.adTimes}`;
    } else this.showPrice();
  }

  /** Today's free gift. */
  private get isTaken(): boolean {
    // Types without a flag in packs.ts also count as taken, so they show no red dot and hand out
    // nothing.
    return isFreeTaken(smc.account.AccountModel.map, this.data);
  }

  private showPrice(): void {
    const { data, giftData } = this;
    const isMasterHere = data.giftType === 7 && isOwned(smc.account.AccountModel.map, data);
    showOffer(this.btnBuy, this.labelPrice, giftData, isMasterHere ? 'product.has' : undefined);
  }

  private refreshUI(): void {
    const { data } = this;
    const [type, id] = data.rewardList;
    const portrait = portraitOf(type, id);
    this.infoTips.active = !!portrait;
    this.kindIcon.active = !portrait;
    // Cooks and heroes are shown by name, other packs by amount. An amount sits 22 to the right,
    // to leave room for the kind's icon.
    this.labelNum.text = portrait?.name ?? `x${amountOf(data)}`;
    this.labelNum.node.x = portrait ? 0 : 22;
    const picture = portrait?.picture ?? `texture/giftIcon/gift_${data.id}`;
    ViewUtil.setSingleSpriteFrame(this.icon, picture, 'game');
    if (!portrait) ViewUtil.setSingleSpriteFrame(this.kindIcon, GameResPath.getDropIcByType(type), 'game');
  }

  btn_getFreeGift(): void {
    // takeFree sets the flag and returns true only the first time, so a second tap hands out
    // nothing.
    if (takeFree(smc.account.AccountModel.map, this.data)) hand(this.data);
    this.refresh();
  }

  btn_adGet(): void {
    // By the time the advert is over the list may show another pack here.
    const { data } = this;
    const { map } = smc.account.AccountModel;
    // Checked before the advert starts, so that nobody watches one beyond the limit. The count
    // goes up only in the callback.
    if (advertsWatched(map, data.id) >= data.adTimes) return;
    SdkMgr.playRewardVideo(AdType.gold, () => {
      hand(data);
      countOne(map.freeGift.adSave, data.id);
      // Redraws whichever pack the card shows by then, while reward and count went to the one that
      // was tapped.
      this.refresh();
    });
  }

  btn_pay(): void {
    const { data, giftData } = this;
    if (!giftData) return;
    // The factor is settled at the tap: 2 if the pack has a first-time double, no purchase of it
    // is recorded and no paid order for it is still open; otherwise 1.
    SdkMgr.payProduct(giftData.id, isDoubled(smc.account.AccountModel.map, data) ? 2 : 1);
    this.refresh();
  }

  btn_itemClick(): void {
    const [type, id, count] = this.data.rewardList;
    showPrize(new CommonRewardData(type, id, count));
  }
}

/** Opens the reward pop-up with what a free pack holds. */
function hand(gift: GiftConfigData): void {
  // countOf finds the count in either form of reward: 20 in both [type, 20] and [type, id, 20].
  // The id is passed as 0.
  const reward = [new CommonRewardData(gift.rewardList[0], 0, countOf(gift))];
  services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
}

/** Cooks and heroes show themselves. */
function portraitOf(type: DropType, id: number): { picture: string; name: string } | null {
  if (type === DropType.chefSkin) {
    return {
      picture: GameResPath.getChefSkinHeadIc(id),
      name: ChefConfigData.getDataById(id)?.getName() ?? '',
    };
  }
  // Null tells refreshUI to use the pack's own picture, its kind icon and its amount.
  if (type !== DropType.guestSkin) return null;
  return {
    picture: GameResPath.getMasterIcById(id),
    name: AdventureMasterConfigData.getDataById(id)?.getName() ?? '',
  };
}

function amountOf(gift: GiftConfigData): string {
  const count = countOf(gift);
  const [type] = gift.rewardList;
  if (type === DropType.shopGold) {
    // These packs are counted in units whose worth depends on the player's save, so the same pack
    // can show different amounts: a worth of 12.5 times 3 is 37.5, shown as 37.
    return StringUtil.numberToThousand(Math.floor(copperWorth(smc.account.AccountModel.map) * count));
  }
  return type === DropType.gold ? StringUtil.numberToThousand(count) : String(count);
}
