import { execSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { pathToFileURL } from 'node:url';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe'];

/** The browser that tests and measurements use: the one that CHROMIUM names, or the first on the PATH. */
function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  return (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(canRun);
}

export function chromiumPath(): string {
  const path = findChromium();
  if (!path)
    throw new Error('No Chromium found: install it, or name it in the environment variable CHROMIUM');
  return path;
}

function canRun(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** On Debian a missing browser is installed; elsewhere that is the player's own business. */
function ensureChromium(): void {
  if (findChromium()) return;
  if (existsSync('/etc/debian_version')) {
    const asRoot = process.getuid?.() === 0 ? '' : 'sudo ';
    execSync(`${asRoot}apt-get update -q && ${asRoot}apt-get install -y -q chromium`, { stdio: 'inherit' });
  }
  console.log(`Browser: ${chromiumPath()}`);
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) ensureChromium();
