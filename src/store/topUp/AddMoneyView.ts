/*
 * Shows what the next advert pays in copper or gold and grants it once the advert has been
 * watched. onAdded must set the type first, since the texts, the advert and the counter all follow
 * from it. refershUI takes the amounts from topUpOf and stores their sum in `addNum`, which
 * onBtnGetClick pays out.
 */
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import { DropType } from '../../core/enums/DropType';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import { topUpOf } from './topUp';

/**
 * `count` names the counter on AccountModel to raise after an advert; `as const` keeps it a
 * literal, so that it can index the model with its type checked.
 */
const copper = {
  title: 'addmoney.tips1',
  benefit: 'addmoney.tips6',
  dropType: DropType.copper,
  advert: AdType.copper,
  count: 'todayCopperAdNum',
} as const;

const gold = {
  title: 'addmoney.tips2',
  benefit: 'addmoney.tips7',
  dropType: DropType.gold,
  advert: AdType.gold,
  count: 'todayGoldAdNum',
} as const;

/** Opens where copper or gold runs short: an advert brings some, and each advert more than the one before. */
export class AddMoneyView extends Screen {
  title!: Label;
  icon!: Node;
  labelBase!: Label;
  labelAdd!: Label;
  labelBenefit!: Label;
  btnGet!: Node;
  btnEnd!: Node;

  type = RewardType.Copper;
  /** What the advert pays; it stays as the player has seen it. */
  addNum = 0;

  override onLoad(): void {
    // A screen left open overnight would otherwise keep the count and the button from when it was
    // opened.
    this.hear('day-began', () => this.refershUI());
  }

  onAdded(type: RewardType): void {
    this.type = type;
    this.refershUI();
    SdkMgr.TrackAdBtnShow();
  }

  private get currency() {
    // Anything but gold counts as copper. topUpOf chooses in the same way, so texts and amounts
    // agree.
    return this.type === RewardType.Gold ? gold : copper;
  }

  private refershUI(): void {
    const { title, benefit, dropType } = this.currency;
    const { numberToThousand } = StringUtil;
    const { base, bonus, growth, watchedToday, perDay, isOver } = topUpOf(
      smc.account.AccountModel,
      this.type,
    );
    // A base of 100 with a bonus of 30 pays 130, though the labels show the two parts separately.
    this.addNum = base + bonus;
    this.title.text = services.language.getLangByID(title);
    ViewUtil.setSingleSpriteFrame(this.icon, GameResPath.getDropIcByType(dropType), 'game');
    this.labelBase.text = `+${numberToThousand(base)}`;
    this.labelAdd.text = `+${numberToThousand(bonus)}`;
    // Growth is 0 once the bonus has stopped rising; the other text then names the bonus alone.
    this.labelBenefit.text = growth
      ? services.language.getLangByID(benefit, growth, watchedToday, perDay, bonus)
      : services.language.getLangByID('addmoney.tips5', bonus);
    this.btnGet.active = !isOver;
    this.btnEnd.active = isOver;
  }

  onBtnGetClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Both are read before the advert starts, so a refresh while it plays cannot change what is
    // paid.
    const { addNum } = this;
    const { advert, dropType, count } = this.currency;
    // The player may have left this screen by the time the advert is over.
    SdkMgr.playRewardVideo(advert, () => {
      const reward = [new CommonRewardData(dropType, 0, addNum)];
      services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
      services.gui.remove(UIID.AddMoneyView);
      smc.account.AccountModel[count]++;
    });
  }
}
