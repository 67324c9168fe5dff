/*
 * Runs the screen that raises one facility by a star. onAdded keeps the facility's id; start reads
 * the saved record and fills both looks, the price and the bonus once. Both buttons end in raise,
 * which leaves the sale itself to raiseStar. onAdded has to come first, since start and raise look
 * everything up by that id.
 */
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import type { StarCtr } from '../../core/looks/StarCtr';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Price } from '../../goods/Price';
import { savedFacility } from '../../restaurant/facilities/saved';
import { AttConfigData } from '../../tables/AttConfigData';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { attributeName, attributeValue } from './attributeText';
import { raiseStar, starCost } from './rules';

/** Raises a facility to its next star, for copper or an advert, and shows how it will look then. */
export class StallUpgradeStarView extends Screen {
  stallDesc!: Label;
  desc!: Label;
  readonly starContetNow: StarCtr[] = [];
  readonly starContentNext: StarCtr[] = [];
  iconNow!: Node;
  iconNext!: Node;
  TextAttDesc!: Label;
  TextAttValue!: Label;
  price!: Price;

  private stallId = 0;

  onAdded(stallId: number): void {
    this.stallId = stallId;
  }

  override start(): void {
    const { stallId } = this;
    const saved = savedFacility(stallId)!;
    // With star 1 saved, target is 2: the left row lights one star, the right row two, and price
    // and bonus are those of star 2.
    const target = saved.starLv + 1;
    const facility = FacilitiesConfigData.getDataById(stallId)!;
    this.stallDesc.text = facility.getNameByLevel(0);
    this.desc.text = services.language.getLangByID('stallUnlock.tips12', target);
    for (const [i, star] of this.starContetNow.entries()) star.show(i < saved.starLv);
    for (const [i, star] of this.starContentNext.entries()) star.show(i < target);
    SdkMgr.TrackAdBtnShow();
    const cost = starCost(saved);
    if (cost) {
      this.price.show(cost.currency, cost.amount);
      // Comes after show, so that the plain amount is what the label ends up with.
      this.price.textConsume.text = cost.amount;
    }
    const bonus = AttConfigData.getAttData(facility.rankAttId, target);
    if (bonus) {
      const kind = Number(bonus.attType);
      this.TextAttDesc.text = attributeName(kind);
      this.TextAttValue.text = `+${attributeValue(kind, Number(bonus.typeValue))}`;
    }
    // Pictures are numbered one above the star they stand for: facility 1 without a star shows
    // shengjie_1.1 now and shengjie_1.2 next.
    const look = `texture/StallUpgradeStarView/shengjie_${stallId}.`;
    ViewUtil.setSingleSpriteFrame(this.iconNow, look + target, 'game');
    ViewUtil.setSingleSpriteFrame(this.iconNext, look + (target + 1), 'game');
  }

  onBtnVideo(): void {
    services.audio.playEffect(AudioType.Sound_2);
    SdkMgr.playRewardVideo(AdType.stallUpgradeStar, () => this.raise(true));
  }

  onBtnGold(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.raise(false);
  }

  private raise(isFree: boolean): void {
    // False means that the price was not paid, and the screen stays open for another try. A star
    // that is no longer due answers true, so the end of a second advert takes the same way out.
    if (!raiseStar(smc.account.AccountModel, this.stallId, isFree)) return;
    services.audio.playEffect(AudioType.Sound_5);
    this.leave();
  }
}
