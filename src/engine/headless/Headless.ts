import { existsSync, readFileSync } from 'node:fs';
import type { Node } from '../scene/Node';
import { tree } from '../scene/SceneTree';
import { newBoards } from '../scene/ui/FirstMoment';
import { memoryStore, setPlainStore } from '../services/plainStore';
import type { AssetSource, PrefabChunks } from '../services/ResourceLoader';
import { seededChance, setRandomSource } from '../services/random';
import { setWallClock } from '../services/wallClock';
import { middleOf } from './middleOf';

/** Loads under way; the game's time stands still for them. */
let loading = 0;

async function awaited<T>(load: Promise<T>): Promise<T> {
  loading++;
  try {
    return await load;
  } finally {
    loading--;
  }
}

/** Bundles from the disk, at once: what a screen needs is there before the next frame. */
export function diskAssets(root: string, chunks: PrefabChunks): AssetSource {
  return {
    root,
    async json(url) {
      if (!existsSync(url)) throw new Error(`${url}: there is no such file; has the art been built?`);
      return JSON.parse(readFileSync(url, 'utf8'));
    },
    async page() {},
    prefabs: async (bundle) => (chunks[bundle] ? (await awaited(chunks[bundle]())).prefabs : {}),
  };
}

export interface HeadlessOptions {
  /** The wall clock at the begin, in milliseconds. */
  now?: number;
  seed?: number;
  /** What the device has stored. */
  items?: Map<string, string>;
}

/** The platform without a screen: the same scene tree, moved on by whoever holds this. */
export class Headless {
  readonly items: Map<string, string>;
  readonly store;
  /** Milliseconds since the epoch; runs with the tree, and can be set. */
  now: number;

  constructor({ now = Date.UTC(2026, 0, 5, 10), seed = 1, items = new Map() }: HeadlessOptions = {}) {
    this.now = now;
    this.items = items;
    this.store = memoryStore(items);
    setPlainStore(this.store);
    setWallClock(() => this.now);
    setRandomSource(seededChance(seed));
  }

  /** Plays for so many seconds. What was loaded or awaited is there before the next frame. */
  async run(seconds: number, step = 1 / 60): Promise<void> {
    const frames = Math.round(seconds / step);
    for (let frame = 0; frame < frames; frame++) {
      this.now += step * 1000;
      tree.step(step);
      await settled();
    }
  }

  /** Plays until something has come true; fails when that takes too long. */
  async until(isTrue: () => unknown, what = String(isTrue), seconds = 60): Promise<void> {
    for (let waited = 0; !isTrue(); waited += 0.1) {
      if (waited > seconds) throw new Error(`Waited ${seconds} seconds for ${what}`);
      await this.run(0.1);
    }
  }

  /** A finger on the middle of a node, through whatever lies over it. */
  async tap(node: Node): Promise<void> {
    await this.look();
    const { x, y } = middleOf(node);
    await this.press(x, y);
  }

  async tapAt(x: number, y: number): Promise<void> {
    await this.look();
    await this.press(x, y);
  }

  /** Two taps on the place where the node is at first, faster than anyone looks. */
  async doubleTap(node: Node): Promise<void> {
    await this.look();
    const { x, y } = middleOf(node);
    await this.press(x, y);
    await this.press(x, y);
  }

  /** Who looks at what has just opened finds it ready for his tap. */
  private async look(): Promise<void> {
    while (newBoards.size) await this.run(0.1);
  }

  private async press(x: number, y: number): Promise<void> {
    tree.touches.down(1, x, y);
    await this.run(0.1);
    tree.touches.up(1, x, y);
    await this.run(0.1);
  }
}

/** Lets everything that is ready to go on do so. */
async function settled(): Promise<void> {
  do {
    await new Promise((resolve) => (loading ? setTimeout(resolve, 1) : setImmediate(resolve)));
  } while (loading);
}
