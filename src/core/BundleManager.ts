/*
 * Turns a bundle name, a key and an asset kind into a path and hands it to the resource loader in
 * services. The kind selects a folder, the folder a table inside BundleName, and the key the path
 * in that table. Loading and releasing share this lookup, so both address an asset by the same
 * path.
 */
import type { AssetKind, Assets } from '../engine/services/ResourceLoader';
import { BundleName } from './BundleName';
import { services } from './services';

type Folders = Readonly<Record<string, Readonly<Record<string, string>> | undefined>>;

const folderOf: Partial<Record<AssetKind, string>> = {
  prefab: 'prefab',
  audio: 'sound',
  spriteFrame: 'texture',
  json: 'data',
};

/** Loads assets by the keys of BundleName. */
export class BundleManager {
  /** The folder in which a bundle keeps assets of a kind; empty for kinds that have no keys. */
  static getAssetUrl(kind: AssetKind): string {
    const folder = folderOf[kind];
    if (!folder) console.error(`Assets of the kind ${kind} have no folder`);
    return folder ?? '';
  }

  static async loadAsset<K extends AssetKind>(bundle: string, key: string, kind: K): Promise<Assets[K]> {
    // A failed lookup has been logged by now; as the method is async, the throw reaches callers as
    // a rejection.
    const path = BundleManager.path(bundle, key, kind);
    if (!path) throw new Error(`There is no ${kind} ${key} in the bundle ${bundle}`);
    try {
      // Without the await, a rejected load would leave the method without passing through the
      // catch, and go unlogged.
      return await services.res.load(bundle, path, kind);
    } catch (error) {
      console.error(`Loading ${path} from the bundle ${bundle} failed`, error);
      throw error;
    }
  }

  static loadPrefab(bundle: string, key: string): Promise<Assets['prefab']> {
    return BundleManager.loadAsset(bundle, key, 'prefab');
  }

  static loadAudio(bundle: string, key: string): Promise<Assets['audio']> {
    return BundleManager.loadAsset(bundle, key, 'audio');
  }

  static loadTextre(bundle: string, key: string): Promise<Assets['spriteFrame']> {
    return BundleManager.loadAsset(bundle, key, 'spriteFrame');
  }

  static release(bundle: string, key: string, kind: AssetKind): void {
    const path = BundleManager.path(bundle, key, kind);
    // An unknown key is logged and otherwise ignored here, where loadAsset would reject. The
    // loader's release takes the path first, its load the bundle first.
    if (path) services.res.release(path, bundle);
  }

  private static path(bundle: string, key: string, kind: AssetKind): string | undefined {
    // The bundle is any string, so the lookup allows for a missing table at each level.
    const folders = (BundleName as Readonly<Record<string, unknown>>)[bundle] as Folders | undefined;
    const path = folders?.[BundleManager.getAssetUrl(kind)]?.[key];
    if (!path) {
      console.error(`The bundle ${bundle} has no ${kind} under the key ${key}`);
      return undefined;
    }
    // The loader is asked for the sprite frame beneath the image: texture/dropIc becomes
    // texture/dropIc/spriteFrame.
    return kind === 'spriteFrame' ? `${path}/spriteFrame` : path;
  }
}
