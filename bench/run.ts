import { readdirSync } from 'node:fs';

/** Runs every measurement of this folder, one after the other. */
for (const file of readdirSync(import.meta.dirname).sort()) {
  if (!file.endsWith('.bench.ts')) continue;
  const { default: measure } = (await import(`./${file}`)) as { default: () => Promise<string> };
  console.log(await measure());
}
process.exit();
