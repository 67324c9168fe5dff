import { pay } from '../../account/pay';
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import type { StarCtr } from '../../core/looks/StarCtr';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Price } from '../../goods/Price';
import { savedFacility } from '../../restaurant/facilities/saved';
import { AttConfigData } from '../../tables/AttConfigData';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { attributeName, attributeValue } from './attributeText';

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
  private nowStarLevel = 0;
  private consumeType = RewardType.Copper;
  private consumeValue = 0;

  onAdded(stallId: number): void {
    this.stallId = stallId;
    this.nowStarLevel = savedFacility(stallId)!.starLv;
  }

  override start(): void {
    const { stallId, nowStarLevel } = this;
    const target = nowStarLevel + 1;
    const facility = FacilitiesConfigData.getDataById(stallId)!;
    this.stallDesc.text = facility.getNameByLevel(0);
    this.desc.text = services.language.getLangByID('stallUnlock.tips12', target);
    for (const [i, star] of this.starContetNow.entries()) star.show(i < nowStarLevel);
    for (const [i, star] of this.starContentNext.entries()) star.show(i < target);
    SdkMgr.TrackAdBtnShow();
    this.showPrice(facility.rankUpConsume, target);
    const bonus = AttConfigData.getAttData(facility.rankAttId, target);
    if (bonus) {
      const kind = Number(bonus.attType);
      this.TextAttDesc.text = attributeName(kind);
      this.TextAttValue.text = `+${attributeValue(kind, Number(bonus.typeValue))}`;
    }
    const look = `texture/StallUpgradeStarView/shengjie_${stallId}.`;
    ViewUtil.setSingleSpriteFrame(this.iconNow, look + (nowStarLevel + 1), 'game');
    ViewUtil.setSingleSpriteFrame(this.iconNext, look + (target + 1), 'game');
  }

  private showPrice(list: number, star: number): void {
    const row = ConsumeConfigData.getConsumeData(list, star);
    if (row) {
      this.consumeType = Number(row.type);
      this.consumeValue = Number(row.typeValue);
    }
    this.price.show(this.consumeType, this.consumeValue);
    this.price.textConsume.text = this.consumeValue;
  }

  onBtnVideo(): void {
    services.audio.playEffect(AudioType.Sound_2);
    SdkMgr.playRewardVideo(AdType.stallUpgradeStar, () => this.raise());
  }

  onBtnGold(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (pay(this.consumeType, this.consumeValue)) this.raise();
  }

  private raise(): void {
    // An advert may end when the star has been raised already.
    if (savedFacility(this.stallId)!.starLv === this.nowStarLevel) {
      smc.account.AccountModel.StallUpgradeStar(this.stallId);
    }
    this.leave();
  }
}
