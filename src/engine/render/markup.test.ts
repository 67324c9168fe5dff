/*
 * Pins down where markup sets a capital: past leading blanks and tags, but not before a digit, in
 * Chinese, or where the look has it switched off.
 */
import { expect, test } from 'vitest';
import { defaultLook } from '../scene/ui/Label';
import { markup } from './markup';

test.each([
  ['settings', 'Settings'],
  [' privilege ', ' Privilege '],
  ['<color=#ff0000>red</color> lamp', '<cff0000>Red</cff0000> lamp'],
  ['x3', 'x3'],
  ['设置', '设置'],
])('%s is drawn as %s', (written, drawn) => {
  expect(markup({ ...defaultLook, rich: written.startsWith('<') }, written)).toBe(drawn);
});

test('what a player has typed stays as it is', () => {
  expect(markup({ ...defaultLook, capital: false }, 'anna')).toBe('anna');
});
