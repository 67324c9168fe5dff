/*
 * Packs the JSON assets into two bundle parts, 'resources' and 'maps'. dataParts() chooses which
 * sources share a file, and addFile() reads them, joins them under their paths and notes in the
 * index which file holds each path. A reader can therefore find content by path without knowing
 * how it was grouped.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { toColumns } from '../../src/tables/columns';
import type { TableJson } from '../../src/tables/JsonUtil';
import { type BundlePart, emptyPart } from './BundlePart';
import { filesBelow, hashOf } from './files';

/** The JSON assets: the design tables as one file, the language packs and the configuration one by one, the paths for the maps. */
export function dataParts(assets: string): Record<string, BundlePart> {
  const resources = emptyPart();
  const maps = emptyPart();
  const configuration = join(assets, 'config.json');
  // Only the configuration may be absent as a single file, so it alone is checked before reading.
  if (existsSync(configuration)) addFile(resources, 'config', assets, [configuration]);
  addFile(resources, 'tables', assets, filesBelow(join(assets, 'config')), (table) =>
    toColumns(table as TableJson),
  );
  for (const pack of filesBelow(join(assets, 'language'))) {
    // The file is named after the pack: language/en.json gives 'en'.
    addFile(resources, pack.slice(pack.lastIndexOf(sep) + 1, -'.json'.length), assets, [pack]);
  }
  addFile(maps, 'data', assets, filesBelow(join(assets, 'data')));
  return { resources, maps };
}

function addFile(
  part: BundlePart,
  name: string,
  assets: string,
  sources: string[],
  pack = (content: unknown) => content,
): void {
  const json = sources.filter((source) => source.endsWith('.json'));
  // Without JSON sources the part gets neither a file nor index entries.
  if (json.length === 0) return;
  const content: Record<string, unknown> = {};
  for (const source of json) {
    // The key is the path below assets with forward slashes on any system and no ending:
    // config/shop.json becomes 'config/shop'.
    const path = relative(assets, source).split(sep).join('/').slice(0, -'.json'.length);
    try {
      content[path] = pack(JSON.parse(readFileSync(source, 'utf8')));
    } catch (error) {
      // Names the source, since an error from parsing or packing would not tell which file it came
      // from.
      throw new Error(`${source}: ${error}`);
    }
  }
  const text = JSON.stringify(content);
  // The hash of the content is part of the name, so changed content gets a new name and the index
  // has to follow it.
  const file = `${name}.${hashOf(text)}.json`;
  part.files[file] = Buffer.from(text);
  for (const path of Object.keys(content)) part.index.data[path] = file;
}
