/** The configuration asset "config" of the resources bundle. */
export interface GameConfig {
  httpServer: string;
  /** Milliseconds. */
  httpTimeout: number;
  /** Signs the requests. */
  httpKey: string;
  localDataKey: string;
  localDataIv: string;
  /** The rewarded advert's id on the mini-game host. */
  miniGameAdvert: string;
  frameRate: number;
  /** Shows the buttons of those who try the game out. */
  isTrial: boolean;
  languagePathJson: string;
  languagePathTexture: string;
  bundleServer: string;
  version: string;
}
