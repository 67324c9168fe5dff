import type { AdType } from '../../core/enums/AdType';
import { services } from '../../core/services';
import { nativeBridge } from '../../engine/services/nativeBridge';
import { now } from '../../engine/services/wallClock';
import { smc } from '../smc';

/** No advert lasts so long, in milliseconds: the host has lost the request. */
const givenUpAfter = 180_000;

/** Rewarded adverts, one at a time: the host answers without saying which one it means. */
export class Adverts {
  private waiting: { kind: AdType; grant: () => void; since: number } | null = null;
  private musicVolume = 1;

  play(kind: AdType, grant: () => void): void {
    if (!nativeBridge.isConnected || this.isSpared()) {
      grant();
      return;
    }
    // The clock may have been set back meanwhile.
    if (this.waiting && Math.abs(now() - this.waiting.since) < givenUpAfter) {
      services.gui.toast('common.adTips', true);
      return;
    }
    if (!this.waiting) this.musicVolume = services.audio.volumeMusic;
    this.waiting = { kind, grant, since: now() };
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
