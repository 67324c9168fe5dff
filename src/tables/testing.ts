import { readFileSync } from 'node:fs';
import { JsonUtil } from './JsonUtil';

const folder = new URL('../../assets/config/game/', import.meta.url);

/** Puts the named design tables in place straight from the disk: for tests and tools. */
export function loadTables(...names: readonly string[]): void {
  for (const name of names)
    JsonUtil.put(name, JSON.parse(readFileSync(new URL(`${name}.json`, folder), 'utf8')));
}
