/*
 * Measures in two stages how long the design tables take: parsing the shipped texts into rows,
 * then asking the accessors for all their data. Modules are imported and files read from disk
 * before the clock starts, so neither counts.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { tableOrder } from '../src/boot/loading/tableOrder';
import type { BundleIndex } from '../src/engine/services/BundleIndex';
import { type TableColumns, toRows } from '../src/tables/columns';
import { JsonUtil, type TableJson } from '../src/tables/JsonUtil';

const bundle = join(import.meta.dirname, '../public/bundles/resources');
const tables = join(import.meta.dirname, '../src/tables');

interface Accessor {
  getAllData(): readonly unknown[];
}

/** Reading all design tables as they ship, and making all their rows. */
export default async function readTables(): Promise<string> {
  const accessors: Accessor[] = [];
  for (const file of readdirSync(tables)) {
    if (!/Data\.ts$/.test(file)) continue;
    const module: Record<string, Accessor> = await import(join(tables, file));
    // The row classes beside the accessors read the same tables.
    for (const [name, accessor] of Object.entries(module)) {
      if (/(Config|Group)Data$/.test(name)) accessors.push(accessor);
    }
  }
  const { data } = JSON.parse(readFileSync(join(bundle, 'index.json'), 'utf8')) as BundleIndex;
  // Several tables can lie in one file; the Set keeps such a file from being read and parsed more
  // than once.
  const texts = [...new Set(tableOrder.map((name) => data[JsonUtil.path + name]))].map((file) =>
    readFileSync(join(bundle, file), 'utf8'),
  );

  const start = performance.now();
  const shipped: Record<string, TableColumns> = Object.assign({}, ...texts.map((text) => JSON.parse(text)));
  // The rows have to be put in place before the accessors are asked for them below.
  for (const name of tableOrder) JsonUtil.put(name, toRows(shipped[JsonUtil.path + name]) as TableJson);
  const read = performance.now();
  // Making the rows is timed here on the assumption that getAllData does that work when called.
  for (const accessor of accessors) accessor.getAllData();
  const made = performance.now();
  return `All tables: ${(read - start).toFixed(0)} ms to read, ${(made - read).toFixed(0)} ms to make the rows`;
}
