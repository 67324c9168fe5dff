import { tsImport } from 'tsx/esm/api';
import { defineConfig } from 'vite';

export default defineConfig({
  // Relative addresses: the built game runs from any folder of any web server.
  base: './',
  plugins: [
    tsImport('./art/vitePlugin.ts', import.meta.url).then(({ gameAssets, firstSight }) => [
      gameAssets(),
      firstSight(),
    ]),
  ],
  build: { target: 'es2022', assetsInlineLimit: 0, chunkSizeWarningLimit: 800 },
  server: { port: 5173 },
});
