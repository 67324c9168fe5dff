import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { BundleIndex } from '../../src/engine/services/BundleIndex';
import { type BundlePart, emptyPart } from './BundlePart';
import { cache, hashOfFiles, root, writeWhole } from './files';

type Manifest = Record<string, { index: BundleIndex; files: string[] }>;

/**
 * Runs a script that makes bundle parts, or takes its last result while its sources are the same.
 * The script gets a process of its own, so that a long-lived dev server never draws with old modules.
 */
export function runStep(script: string, sources: string[]): Record<string, BundlePart> {
  const name = script.replace(/\W/g, '-');
  const manifest = join(cache, `steps/${name}.${hashOfFiles(sources)}.json`);
  if (!existsSync(manifest)) {
    const path = fileURLToPath(new URL(script, import.meta.url));
    execFileSync(process.execPath, ['--import', 'tsx', path, manifest], {
      cwd: root,
      stdio: ['ignore', 'inherit', 'inherit'],
    });
  }
  const parts: Record<string, BundlePart> = {};
  const made: Manifest = JSON.parse(readFileSync(manifest, 'utf8'));
  for (const [bundle, { index, files }] of Object.entries(made)) {
    parts[bundle] = emptyPart();
    parts[bundle].index = index;
    for (const file of files) parts[bundle].files[file] = readFileSync(join(cache, 'files', file));
  }
  return parts;
}

/** The script's side: keeps the parts where runStep looks for them. */
export function saveStep(manifest: string, parts: Record<string, BundlePart>): void {
  const made: Manifest = {};
  for (const [bundle, { index, files }] of Object.entries(parts)) {
    made[bundle] = { index, files: Object.keys(files) };
    for (const [file, bytes] of Object.entries(files)) {
      if (!existsSync(join(cache, 'files', file))) writeWhole(join(cache, 'files', file), bytes);
    }
  }
  writeWhole(manifest, JSON.stringify(made));
}
