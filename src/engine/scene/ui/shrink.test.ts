/*
 * Checks when a text is broken in two lines and when it only gets smaller, with widths from the
 * estimate that needs no screen.
 */
import { expect, test } from 'vitest';
import { defaultLook } from './Label';
import { shrink } from './shrink';

const look = { ...defaultLook, size: 32 };

// A letter is 0.56 × 32 = 17.92 wide, so 17 of them need a scale of 0.43 in 130. Either break
// leaves a line of ten, 0.73, and the later one wins the tie. In a height of 28, two lines of
// 33.92 allow just 0.41.
test.each([
  ['fits as it is', 'Go to', { width: 200, height: 64 }, 'Go to'],
  ['is better read in two lines', 'Search for others', { width: 130, height: 64 }, 'Search for\nothers'],
  ['has no room for a second line', 'Search for others', { width: 130, height: 28 }, 'Search for others'],
  ['has no place to break', 'Procurement', { width: 100, height: 64 }, 'Procurement'],
])('a text that %s', (_, text, room, shown) => {
  const fitted = shrink(text, look, room);
  expect(fitted.text).toBe(shown);
  expect(fitted.scale).toBeLessThanOrEqual(1);
});

test('numbers and coloured texts stay in one line', () => {
  const room = { width: 60, height: 64 };
  expect(shrink('12 345', { ...look, ticking: true }, room).text).toBe('12 345');
  const rich = '<color=#ff0000>one two</color>';
  expect(shrink(rich, { ...look, rich: true }, room).text).toBe(rich);
});
