import { expect, test } from 'vitest';
import { playerName } from './playerName';

test.each([
  ['阿福的面馆', '阿福的面馆'],
  ['   ', '   '],
  ['<color=#ff0000>x', '<color=#ff0000'],
  ['a'.repeat(200), 'a'.repeat(14)],
  // Four people and three joiners are one letter.
  ['👨‍👩‍👧‍👦'.repeat(20), '👨‍👩‍👧‍👦'.repeat(14)],
  ['e\u0301'.repeat(15), 'e\u0301'.repeat(14)],
  ['محل عمر', 'محل عمر'],
  ['a\nb\u202ec\u0000', 'abc'],
])('%j becomes the name %j', (typed, name) => {
  expect(playerName(typed)).toBe(name);
});
