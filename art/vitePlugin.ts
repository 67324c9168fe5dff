import { join, sep } from 'node:path';
import type { Plugin } from 'vite';
import { buildAssets } from './build';
import { buildFonts } from './letters';
import { root } from './pipeline/files';

/** Builds the bundles before the game is built or served, and again while someone draws or changes a table. */
export function gameAssets(): Plugin {
  const build = async () => {
    const { seconds, missing } = await buildAssets();
    await buildFonts(join(root, 'public/bundles/fonts'));
    console.log(
      `assets built in ${seconds.toFixed(2)} s${missing.length > 0 ? `, ${missing.length} not drawn yet` : ''}`,
    );
  };
  return {
    name: 'game-assets',
    buildStart: build,
    configureServer({ watcher, ws, config }) {
      const folders = ['art', 'assets'].map((folder) => join(root, folder) + sep);
      watcher.add(folders);
      let waiting: ReturnType<typeof setTimeout> | undefined;
      const rebuild = async () => {
        try {
          await build();
          ws.send({ type: 'full-reload' });
        } catch (error) {
          // A half-typed drawing must not end the server.
          config.logger.error(String(error));
        }
      };
      watcher.on('all', (_, file) => {
        if (!folders.some((folder) => file.startsWith(folder))) return;
        clearTimeout(waiting);
        waiting = setTimeout(rebuild, 100);
      });
    },
  };
}
