/** The road to the native host: adverts, purchases, sign-in and tracking. */
export class SdkMgr {
  static initGame(): void {}
  static TrackLogin(_isFirstStart: boolean): void {}
  static TrackGuide(_step: number): void {}
  static TrackAdventureLevel(_level: number): void {}
  /** What the tracking knows of the player. */
  static setSuperProperties(_properties: Readonly<Record<string, string | number>>): void {}
}
