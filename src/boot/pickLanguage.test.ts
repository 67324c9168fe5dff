/*
 * Checks which language each device code leads to, by setting the shared platform object and
 * putting it back after each case.
 */
import { afterEach, expect, test } from 'vitest';
import { platform } from '../engine/services/platform';
import { pickLanguage } from './pickLanguage';

afterEach(() => Object.assign(platform, { host: 'browser', systemLanguage: '' }));

// The code zh-tw matches no entry and gets tw through the fallback, just as en-us does; in a
// browser the code is ignored.
test.each([
  ['android', 'zh-hans-cn', 'zh'],
  ['android', 'zh-cn', 'zh'],
  ['ios', 'zh-hant-cn', 'tw'],
  ['ios', 'zh-tw', 'tw'],
  ['ios', 'ko-kr', 'ko'],
  ['android', 'en-us', 'tw'],
  ['browser', 'en-us', 'zh'],
] as const)('on %s a device in %s plays in %s', (host, systemLanguage, language) => {
  Object.assign(platform, { host, systemLanguage });
  expect(pickLanguage()).toBe(language);
});
