/*
 * Connects the ByteDance host's screen recorder to the game's messages, so that whoever starts or
 * stops a film needs no reference to the platform.
 */
import { services } from '../../core/services';
import { hostObject, type RewardedAdvert } from './miniGameHost';

interface Recorder {
  start(options: { duration: number }): void;
  pause(): void;
  resume(): void;
  stop(): void;
}

interface ByteDance {
  createRewardedVideoAd(options: { adUnitId: string }): RewardedAdvert;
  getGameRecorderManager(): Recorder;
}

/** Seconds of the longest film. */
const duration = 300;

/** The ByteDance mini-game host. */
export class TTPlatform {
  readonly host = hostObject<ByteDance>('tt');
  /**
   * Fields are set in the order they are written, so host must stay above the two that use it, and
   * the game's config must be there before construction.
   */
  readonly advert = this.host.createRewardedVideoAd({ adUnitId: services.config.game.miniGameAdvert });
  readonly recorder = this.host.getGameRecorderManager();

  constructor() {
    const { message } = services;
    message.on('RecorderStart', () => this.recorder.start({ duration }), this);
    message.on('RecorderPause', () => this.recorder.pause(), this);
    message.on('RecorderResume', () => this.recorder.resume(), this);
    message.on('RecorderStop', () => this.recorder.stop(), this);
  }
}
