import { loadPage } from '../render/textures';
import { fetchFile } from '../services/fetchFile';
import type { AssetSource, PrefabChunks } from '../services/ResourceLoader';

/** How often a request is sent before it counts as failed; phones lose their network for moments. */
const tries = 3;

/** Bundles from the web server that the page came from. */
export function webAssets(root: string, chunks: PrefabChunks): AssetSource {
  return {
    root,
    json: (url) => patiently(async () => (await fetchFile(url)).json()),
    page: (page) => patiently(() => loadPage(page)),
    prefabs: async (bundle) => (chunks[bundle] ? (await patiently(chunks[bundle])).prefabs : {}),
  };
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
