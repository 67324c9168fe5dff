import { services } from '../../core/services';
import { hideWaiting, showWaiting } from '../sdk/waiting';
import { hostObject, type RewardedAdvert } from './miniGameHost';

interface ShareMessage {
  title: string;
  imageUrl?: string;
}

interface Weixin {
  createRewardedVideoAd(options: { adUnitId: string }): RewardedAdvert;
  showShareMenu(options: { menus: string[] }): void;
  onShareAppMessage(message: () => ShareMessage): void;
}

/** Seconds after which the player gets the game back although the advert did not come. */
const loadingTime = 10;

/** The WeChat mini-game host. */
export class WeixinPlatform {
  readonly host = hostObject<Weixin>('wx');

  /** Shows a rewarded advert; answers whether it was watched to its end. */
  async createRewardedVideoAd(adUnitId: string): Promise<boolean> {
    const advert = this.host.createRewardedVideoAd({ adUnitId });
    showWaiting();
    services.timer.scheduleOnce(hideWaiting, loadingTime);
    try {
      const closed = new Promise<boolean>((resolve) => {
        const listener = (result?: { isEnded: boolean }) => {
          advert.offClose(listener);
          // Old versions of the host say nothing, and close only what was watched.
          resolve(result?.isEnded ?? true);
        };
        advert.onClose(listener);
      });
      await advert.load();
      await advert.show();
      this.answered();
      return await closed;
    } catch (error) {
      console.error('The advert did not come', error);
      this.answered();
      return false;
    }
  }

  private answered(): void {
    services.timer.unschedule(hideWaiting);
    hideWaiting();
  }
}
