import { SdkMgr } from '../../account/SdkMgr';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { canReroll, rerollSlots } from './refresh';

/** Offers new rewards for an advert, a great one among them. */
export class AdventureSuperRefreshView extends Screen {
  private callback!: () => void;

  onAdded(callback: () => void): void {
    this.callback = callback;
    SdkMgr.TrackAdBtnShow();
  }

  btn_adConfirm(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Looters may have come to the last idle reward meanwhile.
    if (!canReroll()) return;
    SdkMgr.playRewardVideo(AdType.advTerritorySuperRefresh, () => {
      rerollSlots(true);
      this.callback();
      this.leave();
    });
  }
}
