import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { chromiumPath } from '../../tools/chromium';

/** A browser that keeps what its pages store in this folder. */
export const openBrowser = (folder: string) =>
  chromium.launchPersistentContext(folder, { executablePath: chromiumPath() });

/** Pages that are alone in their process get an exact clock. */
const headers = {
  'cross-origin-opener-policy': 'same-origin',
  'cross-origin-embedder-policy': 'require-corp',
};

/** Serves an empty page, from which the project's modules can be imported. */
export async function serveProject(): Promise<{ address: string; close(): Promise<void> }> {
  const server = await createServer({
    configFile: false,
    appType: 'custom',
    logLevel: 'error',
    server: { port: 0, hmr: false, headers },
    plugins: [
      {
        name: 'empty page',
        configureServer: ({ middlewares }) => {
          middlewares.use('/empty', (_, answer) => {
            answer.writeHead(200, { ...headers, 'content-type': 'text/html' }).end('<p>');
          });
        },
      },
    ],
  });
  await server.listen();
  return { address: `${server.resolvedUrls!.local[0]}empty`, close: () => server.close() };
}
