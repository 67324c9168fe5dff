/** The configuration asset "config" of the resources bundle. */
export interface GameConfig {
  httpServer: string;
  /** Milliseconds. */
  httpTimeout: number;
  localDataKey: string;
  localDataIv: string;
  frameRate: number;
  languagePathJson: string;
  languagePathTexture: string;
  bundleServer: string;
  version: string;
}
