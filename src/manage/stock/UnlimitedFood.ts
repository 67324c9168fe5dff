/*
 * Offers an advert that buys minutes of cooking without materials, and keeps two labels current:
 * the uses left for the day and the time. The uses are written at the start, on 'day-began' and
 * after an advert, while the time is also rewritten every second. A tap checks the uses first and
 * then plays the advert, and it is the advert's callback that books the reward and redraws both
 * labels.
 */
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { bright } from '../../core/looks/letters';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Label } from '../../engine/scene/ui/Label';
import { cookWithoutFood, endlessFoodLeft, endlessFoodMinutes, endlessFoodUses } from './endlessFood';

const usedUp = { color: '#e0402f', outline: { color: '#ffffff', width: 3 } };

/** An advert's worth of cooking without materials, with the time that is left of it. */
export class UnlimitedFood extends Hearing {
  labelTime!: Label;
  labelUnlimitNum!: Label;

  override onLoad(): void {
    this.hear('day-began', () => this.showUses());
  }

  override start(): void {
    this.showUses();
    this.showTime();
    this.schedule(() => this.showTime(), 1);
    SdkMgr.TrackAdBtnShow();
  }

  /**
   * After three adverts the label reads (7/10); at 0 left it changes from the bright look to the
   * red one.
   */
  showUses(): void {
    const left = endlessFoodLeft(smc.account.AccountModel.usr);
    this.labelUnlimitNum.text = `(${left}/${endlessFoodUses})`;
    this.labelUnlimitNum.look = left > 0 ? bright : usedUp;
  }

  private showTime(): void {
    const { isFoodUnlimit, usr } = smc.account.AccountModel;
    this.labelTime.text = isFoodUnlimit
      ? StringUtil.minutesAndSeconds(usr.unlimitFoodTime)
      : services.language.getLangByID('warehosue.tips5', endlessFoodMinutes());
  }

  onBtnNolimitClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { usr } = smc.account.AccountModel;
    if (endlessFoodLeft(usr) <= 0) {
      services.gui.toast('common.tips4', true);
      return;
    }
    SdkMgr.playRewardVideo(AdType.foodNolimit, () => {
      // Booked ahead of the check below, so a player who has left the screen still gets the
      // minutes and just the labels are skipped.
      cookWithoutFood(usr);
      // The advert may end after the player has left the screen.
      if (!this.isValid) return;
      this.showUses();
      this.showTime();
    });
  }
}
