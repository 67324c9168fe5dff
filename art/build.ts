/*
 * Turns the drawn, sounding and tabular sources into bundle folders, each with its own index.json.
 * The steps run first and give lists of parts by bundle name; for each bundle these are merged
 * into one part, written to disk and counted for the report. The indexes are gathered along the
 * way, because the search for missing art needs them all together. Run as a script, it builds and
 * prints the report; imported, it only offers buildAssets.
 */
import { existsSync, readdirSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { BundleIndex } from '../src/engine/services/BundleIndex';
import { missingArt } from './check';
import { peopleTables, tableFile } from './kit/tables';
import { type BundlePart, emptyPart } from './pipeline/BundlePart';
import { dataParts } from './pipeline/data';
import { filesBelow, root, writeWhole } from './pipeline/files';
import { runStep } from './pipeline/step';

export interface Report {
  seconds: number;
  /**
   * By bundle name. The bytes are the summed lengths of the bundle's files; index.json is written
   * separately and not counted.
   */
  bundles: Record<string, { pictures: number; pages: number; bytes: number }>;
  /** Pictures and figures that the game asks for and nobody has drawn. */
  missing: string[];
}

/**
 * A step's output under a name that is not listed here is dropped.
 */
const BUNDLES = ['resources', 'home', 'game', 'maps', 'animations', 'audio'];
/** Files of an older build go only after this time: another build may just be writing its own. */
const KEEP_MS = 60_000;

/** Writes all bundles below `out`; only what has changed since the last build is made anew. */
export async function buildAssets({ out = join(root, 'public/bundles') } = {}): Promise<Report> {
  const start = performance.now();
  const steps = [
    dataParts(join(root, 'assets')),
    runStep('./draw.ts', drawingSources()),
    runStep('./sounds.ts', [
      ...filesBelow(join(root, 'art/sound')).filter(isSource),
      join(root, 'src/engine/services/random.ts'),
      join(root, 'package.json'),
    ]),
  ];
  const report: Report = { seconds: 0, bundles: {}, missing: [] };
  const indexes: BundleIndex[] = [];
  for (const bundle of BUNDLES) {
    // A step that has nothing for this bundle adds no part.
    const part = merge(steps.flatMap((step) => step[bundle] ?? []));
    writeBundle(join(out, bundle), part);
    indexes.push(part.index);
    report.bundles[bundle] = {
      pictures: Object.keys(part.index.frames).length,
      pages: part.index.atlases.length,
      bytes: Object.values(part.files).reduce((sum, file) => sum + file.length, 0),
    };
  }
  // Waits for the last bundle, since a picture counts as drawn whichever bundle holds it.
  report.missing = missingArt(indexes);
  report.seconds = (performance.now() - start) / 1000;
  return report;
}

const isSource = (file: string) => !file.endsWith('.test.ts');

/**
 * Takes whatever lies below art except paths beginning with art/sound or art/gallery, and adds the
 * inputs from outside that folder.
 */
function drawingSources(): string[] {
  const others = ['art/sound', 'art/gallery'].map((folder) => join(root, folder));
  const own = filesBelow(join(root, 'art')).filter(
    (file) => isSource(file) && !others.some((folder) => file.startsWith(folder)),
  );
  return [
    ...own,
    ...peopleTables.map(tableFile),
    join(root, 'src/engine/scene/skeleton/sharedAnimations.ts'),
    join(root, 'package.json'),
  ];
}

/** Only one step makes pictures, so atlas numbers need no care. */
function merge(parts: BundlePart[]): BundlePart {
  const whole = emptyPart();
  for (const { index, files } of parts) {
    // The empty part decides which sections exist. Atlases are appended, the others are merged by
    // key, and on a duplicate key the later part wins.
    for (const key of Object.keys(whole.index) as (keyof BundleIndex)[]) {
      if (key === 'atlases') whole.index.atlases.push(...index.atlases);
      else Object.assign(whole.index[key], index[key]);
    }
    Object.assign(whole.files, files);
  }
  return whole;
}

function writeBundle(folder: string, { index, files }: BundlePart): void {
  const now = new Date();
  for (const [name, content] of Object.entries(files)) {
    const path = join(folder, name);
    // A file that exists is not compared or rewritten, so a name must change with its content. The
    // fresh time keeps another build from removing the file as old.
    if (existsSync(path)) utimesSync(path, now, now);
    else writeWhole(path, content);
  }
  // Comes after the files, so that the new index never names one that is still to be written.
  writeWhole(join(folder, 'index.json'), JSON.stringify(index));
  for (const name of readdirSync(folder)) {
    const path = join(folder, name);
    // A file that has vanished meanwhile counts as time 0 and so as old; the forced removal then
    // does nothing. One touched 90 s ago is old, one touched 30 s ago stays.
    const old = now.getTime() - (statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0) > KEEP_MS;
    if (old && name !== 'index.json' && !files[name]) rmSync(path, { force: true });
  }
}

function print({ seconds, bundles, missing }: Report): void {
  for (const [name, { pictures, pages, bytes }] of Object.entries(bundles)) {
    const size = `${(bytes / 1024).toFixed(0)} KB`;
    console.log(`${name.padEnd(11)}${size.padStart(9)}  ${pictures} pictures on ${pages} pages`);
  }
  if (missing.length > 0) console.log(`not drawn yet (${missing.length}):\n  ${missing.join('\n  ')}`);
  console.log(`built in ${seconds.toFixed(2)} s`);
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) print(await buildAssets());
