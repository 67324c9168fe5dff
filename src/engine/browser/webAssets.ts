import { loadPage } from '../render/textures';
import type { Prefab } from '../scene/prefab/Prefab';
import type { AssetSource } from '../services/ResourceLoader';

/** How often a request is sent before it counts as failed; phones lose their network for moments. */
const tries = 3;

/** A bundle's prefabs come as a chunk of code. */
export type PrefabChunks = Record<string, () => Promise<{ prefabs: Record<string, Prefab> }>>;

/** Bundles from the web server that the page came from. */
export function webAssets(root: string, chunks: PrefabChunks): AssetSource {
  return {
    root,
    json: (url) => patiently(() => loadJson(url)),
    page: (page) => patiently(() => loadPage(page)),
    prefabs: async (bundle) => (chunks[bundle] ? (await patiently(chunks[bundle])).prefabs : {}),
  };
}

async function loadJson(url: string): Promise<unknown> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
  return answer.json();
}

async function patiently<T>(load: () => Promise<T>): Promise<T> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await load();
    } catch (error) {
      if (attempt === tries) throw error;
      await new Promise((resolve) => setTimeout(resolve, 400 * attempt));
    }
  }
}
