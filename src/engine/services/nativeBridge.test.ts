/*
 * What comes before `listen` is queued and handed over first, so the order of arrival holds across
 * both ways.
 */
import { expect, it } from 'vitest';
import { nativeBridge } from './nativeBridge';

it('keeps what the app tells while the game still loads', () => {
  const heard: string[][] = [];
  nativeBridge.receive('payOver', 'receipt');
  nativeBridge.listen((...message) => heard.push(message));
  nativeBridge.receive('getIDFV', 'id');
  expect(heard).toEqual([
    ['payOver', 'receipt'],
    ['getIDFV', 'id'],
  ]);
});
