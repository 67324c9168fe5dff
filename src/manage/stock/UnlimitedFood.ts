import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { bright } from '../../core/looks/letters';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Label } from '../../engine/scene/ui/Label';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

const usesADay = 10;
const minutesRow = 12;
const usedUp = { color: '#e0402f', outline: { color: '#ffffff', width: 3 } };

/** An advert's worth of cooking without materials, with the time that is left of it. */
export class UnlimitedFood extends Hearing {
  labelTime!: Label;
  labelUnlimitNum!: Label;
  /** Minutes an advert. */
  unlimitTime = 0;

  override onLoad(): void {
    this.hear('day-began', () => this.showUses());
  }

  override start(): void {
    this.unlimitTime = Number(GlobalConfigData.getDataById(minutesRow)!.value);
    this.showUses();
    this.showTime();
    this.schedule(() => this.showTime(), 1);
    SdkMgr.TrackAdBtnShow();
  }

  showUses(): void {
    const left = usesADay - smc.account.AccountModel.usr.unlimitUseNum;
    this.labelUnlimitNum.text = `(${left}/${usesADay})`;
    this.labelUnlimitNum.look = left > 0 ? bright : usedUp;
  }

  private showTime(): void {
    const { isFoodUnlimit, usr } = smc.account.AccountModel;
    this.labelTime.text = isFoodUnlimit
      ? StringUtil.minutesAndSeconds(usr.unlimitFoodTime)
      : services.language.getLangByID('warehosue.tips5', this.unlimitTime);
  }

  onBtnNolimitClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { usr } = smc.account.AccountModel;
    if (usr.unlimitUseNum >= usesADay) {
      services.gui.toast(services.language.getLangByID('common.tips4'));
      return;
    }
    SdkMgr.playRewardVideo(AdType.foodNolimit, () => {
      usr.unlimitFoodTime += 60 * this.unlimitTime;
      usr.unlimitUseNum++;
      // The advert may end after the player has left the screen.
      if (this.isValid) {
        this.showUses();
        this.showTime();
      }
      services.message.dispatchEvent(GameEvent.RefreshStallPoorFood);
    });
  }
}
