/*
 * Shows whether the lucky cat is awake and lets the player wake it. The show method draws
 * everything from the account: on start, when a new day begins, and when a check each second finds
 * that the cat has woken or fallen asleep. A tap asks nextWaking how the cat may be woken, then
 * wakes it at once or after an advert, and closes the screen.
 */
import { dailyCatUses, doubleIncomeLeft, nextWaking, wakeCat } from '../../account/luckyCat';
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { setHeight } from '../../core/looks/setHeight';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { luckyRank } from './luckyRank';

/** Wakes the lucky cat, who doubles what the stalls earn for a while: once a day for free, then for adverts. */
export class DoubleBenefitView extends Screen {
  panel!: Node;
  cat!: Skeleton;
  labelDesc!: Label;
  timeNode!: Node;
  btnGet!: Node;
  goldNode!: Node;
  labelGoldNum!: Label;
  labelrank!: Label;
  labelTips!: Label;
  /**
   * The state last drawn. The timer compares it with isAwake, so the screen is redrawn on a change
   * and not every second.
   */
  isWorking = false;

  override onLoad(): void {
    this.hear('day-began', () => this.show());
  }

  override start(): void {
    this.show();
    SdkMgr.TrackAdBtnShow();
    // The time may run out while the player looks on.
    this.schedule(() => this.isWorking !== isAwake() && this.show(), 1);
  }

  private show(): void {
    const { usr } = smc.account.AccountModel;
    const { isDoubleFree, catUseNum, catGetGoldNum } = usr;
    const { language } = services;
    // Has to come first: it sets isWorking, on which the earnings box below depends.
    this.refreshTime();
    ViewUtil.setNodeActiveByName('video', this.btnGet, !isDoubleFree);
    // Still open to a tap, which says why.
    const isUsedUp = !nextWaking(usr);
    ViewUtil.setSpriteGray(this.btnGet, isUsedUp);
    ViewUtil.setSpriteGrayByName('video', this.btnGet, isUsedUp);
    // Without the video icon beside it, the label moves to the middle.
    if (isDoubleFree) this.btnGet.find('label')!.x = 0;
    // The time is kept in milliseconds and told in minutes: 1,800,000 becomes 30.
    this.labelDesc.text = language.getLangByID(
      'benefit.tips3',
      GlobalConfigData.getDoubleBenefitTime() / 60_000,
    );
    // Uses left out of the day's total: with 5 a day and 2 used it reads (3/5).
    this.labelTips.text = `(${dailyCatUses - catUseNum}/${dailyCatUses})`;
    // Earnings show only once the cat is asleep again and has brought something in.
    this.goldNode.active = catGetGoldNum > 0 && !this.isWorking;
    this.labelGoldNum.text = StringUtil.numberToThousand(catGetGoldNum);
    this.labelrank.text = language.getLangByID('common.tips12', luckyRank(catGetGoldNum));
    setHeight(this.panel, this.goldNode.active ? 890 : 740);
  }

  refreshTime(): void {
    this.isWorking = isAwake();
    this.timeNode.active = this.isWorking;
    this.btnGet.active = !this.isWorking;
    this.cat.setAnimation(0, this.isWorking ? 'happy' : 'sit', true);
  }

  onBtnGetClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { usr } = smc.account.AccountModel;
    const waking = nextWaking(usr);
    if (!waking) {
      services.gui.toast('common.tips3', true);
      return;
    }
    // Keeps the account data and the kind of waking found at the tap, so an advert that ends later
    // still counts as what was offered.
    const wake = () => {
      wakeCat(usr, waking);
      services.gui.remove(UIID.DoubleBenefitView);
    };
    if (waking === 'free') wake();
    else SdkMgr.playRewardVideo(AdType.doubleBenifit, wake);
  }
}

/**
 * A const arrow function can't be called before this line has run; that is fine here, as only the
 * class's methods call it, after the module has loaded.
 */
const isAwake = (): boolean => doubleIncomeLeft(smc.account.AccountModel.usr) > 0;
