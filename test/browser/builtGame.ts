/*
 * Builds the game into a new temporary folder and serves it from there over HTTP on the local
 * machine. Each request is mapped from its path below the game's folder to a file of the build,
 * read afresh, and sent with a type chosen by its extension. The caller gets the address to open
 * and must call close, which ends the server and deletes the build.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
};

/** The game lies in a folder of a server that has other things too. */
const folder = '/games/street/';

/** Builds the game as players get it, and serves it as any plain web server does: files, and texts compressed. */
export async function serveGame(): Promise<{ address: string; close(): Promise<void> }> {
  const outDir = mkdtempSync(join(tmpdir(), 'game-'));
  await build({ logLevel: 'error', build: { outDir, emptyOutDir: true } });
  const server = createServer((request, answer) => {
    const path = decodeURIComponent(new URL(request.url!, 'http://game').pathname);
    try {
      if (!path.startsWith(folder)) throw new Error('Nothing of the game lies here');
      const file = join(outDir, path.slice(folder.length) || 'index.html');
      const type = types[extname(file)] ?? 'application/octet-stream';
      const body = readFileSync(file);
      answer.setHeader('content-type', type);
      // Pictures, fonts and sounds go out as they are, since they are compressed already.
      if (!/text|json/.test(type)) return answer.end(body);
      answer.setHeader('content-encoding', 'gzip');
      answer.end(gzipSync(body));
    } catch {
      // Paths outside the folder and files that cannot be read both end here.
      answer.writeHead(404).end();
    }
  });
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}${folder}`,
    close: async () => {
      // Connections a browser keeps alive would otherwise hold the server open after close.
      server.closeAllConnections();
      server.close();
      rmSync(outDir, { recursive: true, force: true });
    },
  };
}
