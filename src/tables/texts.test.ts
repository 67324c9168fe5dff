/*
 * Compares the language files under the assets folder with each other, so that no translation
 * loses a key, a placeholder or a colour mark. The first test covers the key packs, the second the
 * table of texts.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const assets = new URL('../../assets/', import.meta.url);
const read = (path: string) => JSON.parse(readFileSync(new URL(path, assets), 'utf8'));

/** What a translation must carry over: the placeholders and the colour marks, in any order. */
const marks = (text: string) => (text.match(/\{\d+\}|<[^>]*>/g) ?? []).sort().join(' ');

test('every key pack has the same keys with the same placeholders as the Chinese one', () => {
  // Each text becomes one line of group, key and marks. The lines are compared as lists, so the
  // keys must stand in the same order as well.
  const flat = (file: string) =>
    Object.entries<Record<string, string>>(read(`language/json/${file}`)).flatMap(([group, texts]) =>
      Object.entries(texts).map(([key, text]) => `${group}.${key} ${marks(text)}`),
    );
  const chinese = flat('zh.json');
  for (const file of readdirSync(new URL('language/json/', assets))) {
    expect(flat(file), file).toEqual(chinese);
  }
});

test('the languages of a table text take the same values', () => {
  // The marks of a row's languages are gathered in a set; more than one entry means that at least
  // two languages differ, and the row is listed with its id.
  const faults = Object.entries<Record<string, string>>(read('config/game/language.json')).filter(
    ([, row]) => new Set(Object.values(row).map(marks)).size > 1,
  );
  expect(faults).toEqual([]);
});
