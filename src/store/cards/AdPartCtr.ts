/*
 * Runs the store page with the month card, the advert-free pass and the pack of both. onLoad draws
 * the rewards once; RefreshUI reads the save and decides which buttons, texts and nodes show, and
 * runs again after a purchase call or a claim made here. Payment goes to SdkMgr by product id,
 * while the card's daily reward is claimed from the save and shown on the reward screen.
 */
import {
  cardDayWaits,
  claimCardDay,
  dailyCardRewards,
  monthCard,
  monthCardDays,
} from '../../account/monthCard';
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { markButton, showOffer } from '../marks';
import { inCents, priceText, productOf } from '../product';

/**
 * AdvertFree in the prefab gives the same id to its GiftItem, which sells the pass; here it serves
 * only to add up the price of the two bought apart.
 */
const advertFree = 401;
const bothCards = 1501;

/** The page of the month card, the advert-free pass, and both together. */
export class AdPartCtr extends Component {
  rewardIcon!: Node;
  rewardNum!: Label;
  rewardIcon2!: Node;
  rewardNum2!: Label;
  monRewardIcon: Node[] = [];
  monRewardNum: Label[] = [];
  btnBuyCard!: Node;
  labelCardPrice!: Label;
  btnGetReward!: Node;
  labelGet!: Label;
  labelTime!: Label;
  monthRed!: Node;
  tempUseBtn!: Node;
  packNode!: Node;
  /** Takes the pack's place when that is gone. */
  petNode!: Node;
  btnBuyPack!: Node;
  labelPrice!: Label;
  labelOrginPrice!: Label;

  override onLoad(): void {
    const show = (icon: Node, label: Label, type: number, count: number) => {
      ViewUtil.setSingleSpriteFrame(icon, GameResPath.getDropIcByType(type), 'game');
      label.text = count;
    };
    const [type, count] = GlobalConfigData.getadReward();
    show(this.rewardIcon, this.rewardNum, type, count);
    const [type2, count2] = GlobalConfigData.getMonthReward();
    show(this.rewardIcon2, this.rewardNum2, type2, count2);
    // The prefab has three places for daily rewards, so a fourth would find no icon or label here.
    for (const [i, reward] of dailyCardRewards().entries()) {
      show(this.monRewardIcon[i], this.monRewardNum[i], reward.type, reward.rewardNum);
    }
  }

  RefreshUI(): void {
    const { adFree, adTempUse, monthCard: hadCard } = smc.account.AccountModel.map.payRecord;
    ViewUtil.setButtonEnabled(this.tempUseBtn, !adFree && !adTempUse);
    this.refreshCard();
    // A player who has one of the two saves nothing with both.
    this.packNode.active = !adFree && !hadCard;
    // The opposite of the pack, so that one of the two shows at any time.
    this.petNode.active = !this.packNode.active;
    this.refreshPrices();
  }

  private refreshCard(): void {
    const { map } = smc.account.AccountModel;
    const { language } = services;
    const days = monthCardDays(map);
    const isClaimed = map.freeGift.monthCardDayReward;
    // The two buttons stand on the same spot: with 0 days left the buying one shows, with 5 days
    // left the claiming one.
    this.btnBuyCard.active = !days;
    this.btnGetReward.active = days > 0;
    // Follows the payment record and not the days, so a recorded card with 0 days left still shows
    // a line, with the text of tips25.
    this.labelTime.node.active = map.payRecord.monthCard;
    this.labelTime.text = days
      ? language.getLangByID('product.tips24', days)
      : language.getLangByID('product.tips25');
    this.labelGet.text = language.getLangByID(isClaimed ? 'product.tips23' : 'product.tips22');
    markButton(this.btnGetReward, this.labelGet, isClaimed ? 'closed' : 'open');
    this.monthRed.active = cardDayWaits(map);
  }

  private refreshPrices(): void {
    const [pass, card, both] = [advertFree, monthCard, bothCards].map(productOf);
    showOffer(this.btnBuyCard, this.labelCardPrice, card);
    showOffer(this.btnBuyPack, this.labelPrice, both);
    // Prices of 6 and 12 give 18 as the old price. If either product is missing the sum is NaN,
    // which counts as false below and leaves the label empty.
    const apart = Number(pass?.price) + Number(card?.price);
    this.labelOrginPrice.text = pass && apart ? priceText(pass, inCents(apart)) : '';
  }

  onBtnMonClick(): void {
    this.buy(monthCard);
  }
  onBtnPackBuyClick(): void {
    this.buy(bothCards);
  }

  private buy(giftId: number): void {
    services.audio.playEffect(AudioType.Sound_2);
    SdkMgr.payProduct(String(giftId));
    this.RefreshUI();
  }

  onBtnGetClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The claim comes first: when it is refused, neither the reward screen opens nor the page
    // redraws.
    if (!claimCardDay(smc.account.AccountModel.map)) return;
    const callback = () => services.message.dispatchEvent(GameEvent.TreasureUnlock);
    services.gui.open(UIID.CommonRewardGetView, { reward: dailyCardRewards(), callback });
    // Brings the button and the red dot up to date without waiting for the reward screen's
    // callback.
    this.RefreshUI();
  }
}
