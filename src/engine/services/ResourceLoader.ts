import type { Prefab } from '../scene/prefab/Prefab';
import type { AnimationData, SkeletonData } from '../scene/skeleton/SkeletonData';
import { type PackedSkeleton, unpackSkeleton } from '../scene/skeleton/sharedAnimations';
import { askOnce } from './askOnce';
import { type AudioClip, audioOutput } from './audio/audioOutput';
import type { BundleIndex } from './BundleIndex';
import {
  type AtlasPage,
  addPictures,
  type Pictures,
  pagesOf,
  picture,
  picturesOf,
  type SpriteFrame,
} from './pictures';
import { addSkeleton, skeleton } from './skeletons';

export interface Assets {
  json: unknown;
  prefab: Prefab;
  spriteFrame: SpriteFrame;
  skeleton: SkeletonData;
  audio: AudioClip;
}
export type AssetKind = keyof Assets;

/** A bundle's prefabs come as a chunk of code. */
export type PrefabChunks = Record<string, () => Promise<{ prefabs: Record<string, Prefab> }>>;

/** Where bundles come from: a web server, or the disk in tests. */
export interface AssetSource {
  /** Prefixed to all file names. */
  readonly root: string;
  json(url: string): Promise<unknown>;
  /** Brings a page of pictures to the screen's memory. */
  page(page: AtlasPage): Promise<void>;
  /** A bundle's prefabs by path. */
  prefabs(bundle: string): Promise<Record<string, Prefab>>;
}

/** The asset does not exist; callers know it by its message. */
export class MissingAsset extends Error {
  constructor(readonly asset: string) {
    super('404');
    console.error(`There is no ${asset}`);
  }
}

export interface Bundle {
  name: string;
  folder: string;
  index: BundleIndex;
  prefabs: Record<string, Prefab>;
}

/** What a bundle brings with it, before the game knows of it. */
interface Content {
  bundle: Bundle;
  pictures: Pictures;
  figures: [path: string, figure: SkeletonData][];
}

/** A while until what failed is tried again. */
const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 5000));

/** Loads bundles, and what lies in them by bundle and path. What is loaded once stays. */
export class ResourceLoader {
  private readonly bundles = new Map<string, Promise<Bundle>>();
  private readonly contents = new Map<string, Promise<Content>>();
  private readonly opened = new Map<string, Bundle>();
  private readonly files = new Map<string, Promise<Record<string, unknown>>>();
  private readonly clips = new Map<string, AudioClip>();
  private readonly pages = new Map<AtlasPage, Promise<void>>();
  private readonly arrived = new Set<AtlasPage>();

  constructor(private readonly source: AssetSource) {}

  /** Loads a bundle's pictures, figures and prefabs; a failed load can be tried again. */
  loadBundle(name: string): Promise<Bundle> {
    return askOnce(this.bundles, name, () => this.open(name));
  }

  /** Lets the network bring what bundles hold while the ones before them are still being opened. */
  bringAhead(names: readonly string[]): void {
    for (const name of names) {
      // Whoever opens the bundle tries again, and hears of it.
      this.bring(name).catch(() => {});
    }
  }

  async load<K extends AssetKind>(bundleName: string, path: string, kind: K): Promise<Assets[K]> {
    const bundle = await this.loadBundle(bundleName);
    const asset = kind === 'json' ? await this.data(bundle, path) : this.find(bundle, path, kind);
    if (asset === undefined || asset === null) throw new MissingAsset(`${kind} ${path} in ${bundleName}`);
    if (kind === 'spriteFrame') await this.page((asset as SpriteFrame).page);
    if (kind === 'audio') await audioOutput().load(asset as AudioClip);
    return asset as Assets[K];
  }

  /** The prefab of this path in the bundle named, or in any, if it is loaded. */
  prefab(path: string, bundleName?: string): Prefab | null {
    for (const { name, prefabs } of this.opened.values()) {
      if (prefabs[path] && (!bundleName || name === bundleName)) return prefabs[path];
    }
    return null;
  }

  /** Brings the late pages one after the other; without a network they come when it is back. */
  async loadLatePages(): Promise<void> {
    for (const { name } of this.opened.values()) {
      for (const page of pagesOf(name)) {
        while (!this.has(page)) await this.page(page).catch(pause);
      }
    }
  }

  /** Whether a page can be drawn. */
  has(page: AtlasPage): boolean {
    return this.arrived.has(page);
  }

  /** Brings a page of pictures, unless it is there. */
  page(page: AtlasPage): Promise<void> {
    return askOnce(this.pages, page, () => this.source.page(page).then(() => void this.arrived.add(page)));
  }

  loadJson<T>(bundleName: string, path: string): Promise<T> {
    return this.load(bundleName, path, 'json') as Promise<T>;
  }

  /** All data below a folder; an empty folder is no error. */
  async loadDir(bundleName: string, folder: string): Promise<void> {
    const bundle = await this.loadBundle(bundleName);
    const paths = Object.keys(bundle.index.data).filter((path) => path.startsWith(`${folder}/`));
    await Promise.all(paths.map((path) => this.data(bundle, path)));
  }

  /** Data that takes room may be dropped; pictures and prefabs stay with their bundle. */
  release(path: string, bundleName = 'resources'): void {
    const bundle = this.opened.get(bundleName);
    if (bundle) this.files.delete(bundle.folder + bundle.index.data[path]);
  }

  private async open(name: string): Promise<Bundle> {
    const { bundle, pictures, figures } = await this.bring(name);
    // Only now: a screen must not find a picture whose page is still on its way.
    addPictures(name, pictures);
    for (const [path, data] of figures) addSkeleton(path, data);
    this.opened.set(name, bundle);
    return bundle;
  }

  private bring(name: string): Promise<Content> {
    return askOnce(this.contents, name, () => this.contentOf(name));
  }

  private async contentOf(name: string): Promise<Content> {
    const folder = `${this.source.root}bundles/${name}/`;
    const [index, prefabs] = await Promise.all([
      this.source.json(`${folder}index.json`) as Promise<BundleIndex>,
      this.source.prefabs(name),
    ]);
    const bundle = { name, folder, index, prefabs };
    const pictures = picturesOf(name, folder, index);
    const [figures] = await Promise.all([
      this.figures(bundle),
      ...pictures.pages.filter(({ isLate }) => !isLate).map((page) => this.page(page)),
    ]);
    return { bundle, pictures, figures };
  }

  private async figures(bundle: Bundle): Promise<[path: string, figure: SkeletonData][]> {
    const paths = Object.keys(bundle.index.data).filter((path) => path.startsWith('spine/'));
    const animations = (await this.data(bundle, 'animations')) as AnimationData[];
    return Promise.all(
      paths.map(async (path) => {
        const packed = (await this.data(bundle, path)) as PackedSkeleton;
        return [path, unpackSkeleton(packed, animations)] as [string, SkeletonData];
      }),
    );
  }

  private async data({ folder, index }: Bundle, path: string): Promise<unknown> {
    const file = index.data[path];
    if (!file) return undefined;
    const url = folder + file;
    const ask = () => this.source.json(url) as Promise<Record<string, unknown>>;
    return (await askOnce(this.files, url, ask))[path];
  }

  private find(bundle: Bundle, path: string, kind: Exclude<AssetKind, 'json'>): Assets[AssetKind] | null {
    if (kind === 'prefab') return bundle.prefabs[path] ?? null;
    if (kind === 'skeleton') return skeleton(path);
    if (kind === 'spriteFrame') return picture(path.replace(/\/spriteFrame$/, ''), bundle.name);
    return this.clip(bundle, path);
  }

  private clip({ folder, index }: Bundle, name: string): AudioClip | null {
    const sound = index.sounds[name];
    if (!sound) return null;
    const { file, ...loop } = sound;
    const url = folder + file;
    const clip = this.clips.get(url) ?? { name, url, duration: 0, ...loop };
    this.clips.set(url, clip);
    return clip;
  }
}
