/*
 * Checks how LanguageManager switches languages and fills texts, against a fake loader that knows
 * two packs. A new manager is made before each test, so no language is in force at its start, and
 * setLanguage turns the callback into a promise of whether anything changed.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { ResourceLoader } from '../../engine/services/ResourceLoader';
import { services } from '../services';
import { LanguageManager } from './LanguageManager';
import { LanguageEvent } from './LanguageString';

const packs: Record<string, unknown> = {
  'language/json/zh': { common: { time: '{0}分{1}秒' } },
  'language/json/en': { common: { time: '{0}m {1}s' } },
};
const loadJson = vi.fn(async (_: string, path: string) => {
  // Korean is a supported code without a pack here, so it gets past the code check and fails only
  // in loading.
  if (!packs[path]) throw new Error('404');
  return packs[path];
});

let language: LanguageManager;
const setLanguage = (code: string) => new Promise<boolean>((done) => language.setLanguage(code, done));

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  loadJson.mockClear();
  services.res = { loadDir: async () => {}, loadJson } as unknown as ResourceLoader;
  language = new LanguageManager();
  language.setAssetsPath('language/json', 'language/texture');
});

it('loads a language once and tells its listeners', async () => {
  const heard = vi.fn();
  language.on(LanguageEvent.CHANGE, heard);
  expect(await setLanguage('ZH')).toBe(true);
  expect(await setLanguage('zh')).toBe(false);
  expect(loadJson).toHaveBeenCalledTimes(1);
  expect(heard).toHaveBeenCalledExactlyOnceWith(LanguageEvent.CHANGE, 'zh');
  expect(language.getLangByID('common.time', 5, 7)).toBe('5分7秒');
});

it.each(['fr', ''])('takes Chinese for the code "%s"', async (code) => {
  await setLanguage(code);
  expect(language.current).toBe('zh');
});

// The pack and the code are replaced together, after loading, so a failure leaves both as they
// were.
it('keeps the earlier language when a pack does not load', async () => {
  await setLanguage('en');
  expect(await setLanguage('ko')).toBe(false);
  expect(language.current).toBe('en');
  expect(language.getLangByID('common.time', 5, 7)).toBe('5m 7s');
});

// The text is split before anything is filled in, so an argument that reads "{1}" stays as it is.
it('fills every place once, from the arguments alone', () => {
  expect(language.getLangString('{0}+{0}={1} {x}', '{1}', 2)).toBe('{1}+{1}=2 {x}');
  expect(language.getLangString('{0}{1} level, {2}%{3} min', 'Deep-fry', 1, 95, 5)).toBe(
    'Deep-fry 1 level, 95% 5 min',
  );
  expect(language.getLangString('{0}{1}级 x{2} {3}m', '炉子', 1, 2, 3)).toBe('炉子1级 x2 3m');
  expect(language.getLangString('{10}', ...'abcdefghijk')).toBe('k');
});

it('goes round the languages', () => {
  const next = (code: string) => {
    language.current = code;
    return language.getNextLang();
  };
  // The last code wraps round to the first; an unknown one has index -1, and -1 + 1 also gives the
  // first.
  expect(['zh', 'th', ''].map(next)).toEqual(['en', 'zh', 'zh']);
});
