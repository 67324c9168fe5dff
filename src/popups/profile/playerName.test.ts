/*
 * Checks that names are cut at a width of sixteen without splitting joined emoji or accented
 * letters, and that control and direction marks vanish while spaces stay.
 */
import { expect, test } from 'vitest';
import { playerName } from './playerName';

test.each([
  ['阿福的面馆', '阿福的面馆'],
  ['天下第一好吃的面馆', '天下第一好吃的面'],
  ['   ', '   '],
  ['<color=#ff0000>x</color>', '<color=#ff0000>x'],
  ['a'.repeat(200), 'a'.repeat(16)],
  // Four people and three joiners are one letter.
  ['👨‍👩‍👧‍👦'.repeat(20), '👨‍👩‍👧‍👦'.repeat(8)],
  ['e\u0301'.repeat(17), 'e\u0301'.repeat(16)],
  ['محل عمر', 'محل عمر'],
  ['a\nb\u202ec\u0000', 'abc'],
])('%j becomes the name %j', (typed, name) => {
  expect(playerName(typed)).toBe(name);
});
