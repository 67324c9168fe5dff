import type { AdType } from '../../core/enums/AdType';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import { nativeBridge } from '../../engine/services/nativeBridge';

/** Rewarded adverts: the last one asked for is the one that pays. */
export class Adverts {
  private waiting: { kind: AdType; grant: () => void } | null = null;
  private musicVolume = 1;

  play(kind: AdType, grant: () => void): void {
    if (!nativeBridge.isConnected || this.isSpared()) {
      grant();
      return;
    }
    if (!this.waiting) this.musicVolume = services.audio.volumeMusic;
    this.waiting = { kind, grant };
    services.audio.volumeMusic = 0;
    nativeBridge.send('playReward', String(kind));
  }

  watched(): void {
    const advert = this.end();
    if (!advert) return;
    smc.account.AccountModel.map.adTimes++;
    advert.grant();
    nativeBridge.send('gt_ad_show_endSuccess', String(advert.kind));
  }

  failed(): void {
    const advert = this.end();
    if (!advert) return;
    nativeBridge.send('gt_ad_show_endFail', String(advert.kind));
    services.gui.toast('common.adTips', true);
  }

  /** With the advert-free pass, or one of the temporary passes, which is used up. */
  private isSpared(): boolean {
    const { payRecord } = smc.account.AccountModel.map;
    if (payRecord.adFree) return true;
    if (!payRecord.adTempUse || payRecord.adTempTimes <= 0) return false;
    payRecord.adTempTimes--;
    return true;
  }

  private end() {
    const advert = this.waiting;
    this.waiting = null;
    if (advert) {
      services.audio.resumeAll();
      services.audio.volumeMusic = this.musicVolume;
    }
    return advert;
  }
}
