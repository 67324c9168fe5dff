import { readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import type { Plugin } from 'vite';
import type { BundleIndex } from '../src/engine/services/BundleIndex';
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

/** Lets the page ask at once for what the loading screen shows, not only when the code has come and started. */
export function firstSight(): Plugin {
  return {
    name: 'first-sight',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler(_, { bundle = {} }) {
        const folder = './bundles/resources/';
        const index: BundleIndex = JSON.parse(
          readFileSync(join(root, 'public', folder, 'index.json'), 'utf8'),
        );
        const files = [
          'index.json',
          ...index.atlases.map(({ file }) => file),
          ...['config', 'animations', 'language/json/zh'].map((path) => index.data[path]),
        ].map((file) => folder + file);
        const code = Object.values(bundle).find(({ name }) => name === 'resources');
        const isEntry = (file: string) => bundle[file]?.type === 'chunk' && bundle[file].isEntry;
        const chunks = code?.type === 'chunk' ? [code.fileName, ...code.imports] : [];
        // Behind the game's own code, without which nothing shows.
        const injectTo = 'head';
        return [
          ...chunks
            .filter((file) => !isEntry(file))
            .map((file) => {
              const attrs = { rel: 'modulepreload', crossorigin: '', href: `./${file}` };
              return { tag: 'link', attrs, injectTo } as const;
            }),
          // Not as preloads: Safari would fetch them again.
          { tag: 'script', children: askAhead(files), injectTo },
        ];
      },
    },
  };
}

/** Runs in the page; `fetchFile` takes the answers. */
const askAhead = (files: string[]) =>
  `window.askedAhead = new Map(${JSON.stringify(files)}.map((url) => [url, fetch(url).catch(() => null)]));`;
