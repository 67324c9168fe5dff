/** The road to the native host: adverts, purchases, sign-in and tracking. */
export class SdkMgr {
  static initGame(): void {}
  static TrackLogin(_isFirstStart: boolean): void {}
}
