/*
 * Checks what the type checker can't see because it is joined by name: prefabs with their parts,
 * screens with their prefabs, and text keys with their words. Each test collects its failures in a
 * list and compares that with an empty one, so a single run reports them all.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { chunks } from '../src/bundles/chunks';
import { LanguageLabel } from '../src/core/looks/lang';
import { UIConfigData } from '../src/core/UIConfigData';
import { instantiate } from '../src/engine/scene/prefab/Prefab';
import { startGame } from './playGame';

const root = new URL('../', import.meta.url).pathname;
/** The packs of all languages have the same keys. */
const pack: Record<string, Record<string, string>> = JSON.parse(
  readFileSync(join(root, 'assets/language/json/zh.json'), 'utf8'),
);

/**
 * Takes keys of the form 'group.name'. An unknown group, a missing name and an empty text all
 * count as having no words.
 */
function hasWords(key: string): boolean {
  const [group, name] = key.split('.');
  return !!pack[group]?.[name];
}

test('every prefab can be built: each part finds its field, each tap its method, each text its words', async () => {
  await startGame();
  const broken: string[] = [];
  for (const load of Object.values(chunks)) {
    for (const [path, prefab] of Object.entries((await load()).prefabs)) {
      try {
        // The list grows while it is walked: for...of also visits nodes pushed during the loop, so
        // the whole tree is reached without recursion.
        const below = [instantiate(prefab)];
        for (const node of below) {
          below.push(...node.children);
          const key = node.getComponent(LanguageLabel)?.key;
          if (key && !hasWords(key)) broken.push(`${path}: no text "${key}"`);
        }
      } catch (error) {
        broken.push(`${path}: ${(error as Error).message}`);
      }
    }
  }
  expect(broken).toEqual([]);
});

test('every screen of the list has a prefab in its bundle', async () => {
  const missing: string[] = [];
  for (const { prefab, bundle = 'resources' } of Object.values(UIConfigData)) {
    // An unknown bundle yields an empty object, so its screens are listed as missing instead of
    // stopping the test.
    const { prefabs } = (await chunks[bundle]?.()) ?? {};
    if (!prefabs?.[prefab]) missing.push(`${bundle}: ${prefab}`);
  }
  expect(missing).toEqual([]);
});

test('every text key that the code names has words', () => {
  const groups = Object.keys(pack).join('|');
  // The first branch takes any literal given to getLangByID, so a misspelt group is caught too.
  // The second takes other quoted strings, but only if they begin with a known group, which keeps
  // ordinary dotted strings out.
  const named = new RegExp(`getLangByID\\(\\s*'(\\w+\\.\\w+)'|'((?:${groups})\\.\\w+)'`, 'g');
  const keys = new Set<string>();
  for (const file of readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })) {
    // Accepts .ts and .tsx but not tests: the lookbehind rejects 'a.test.ts' and lets 'a.ts' pass.
    if (!/(?<!\.test)\.tsx?$/.test(file)) continue;
    for (const [, asked, other] of readFileSync(join(root, 'src', file), 'utf8').matchAll(named))
      keys.add(asked ?? other);
  }
  // Guards the check itself: if the pattern stopped matching, the empty set would pass below.
  expect(keys.size).toBeGreaterThan(100);
  // Says that the texts themselves did not come, so it lies in the code.
  keys.delete('loadingTips.netLoadError');
  expect([...keys].filter((key) => !hasWords(key))).toEqual([]);
});
