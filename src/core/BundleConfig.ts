import type { Bundle } from '../engine/services/ResourceLoader';
import { BundleName } from './BundleName';

/** The bundles that the game is made of, and those of them that are loaded. */
export default class BundleConfig {
  static readonly BundleName = BundleName;
  private static made: BundleConfig | undefined;

  static get instance(): BundleConfig {
    BundleConfig.made ??= new BundleConfig();
    return BundleConfig.made;
  }

  homeBundle: Bundle | null = null;
  animationsBundle: Bundle | null = null;
  gameBundle: Bundle | null = null;
  mapsBundle: Bundle | null = null;
  audioBundle: Bundle | null = null;
}
