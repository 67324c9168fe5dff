// Runs before the game is started or tested: brings the packages that the lock file names, when they are not there.
import { execSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const changed = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

if (changed('node_modules/.package-lock.json') < changed('package-lock.json')) {
  execSync('npm ci --no-audit --no-fund', { stdio: 'inherit' });
}
