/*
 * Starts a chef skin at star 1 with 100 shards and raises it until refused: the steps cost 5, 8,
 * 10 and 15, and it ends at star 5 with 62 left.
 */
import { expect, test } from 'vitest';
import { SaveChefSkin } from '../../account/save/restaurant';
import { Device } from '../../account/testing/device';
import { raiseStar } from './rules';

test('each star of a chef has its price in shards, up to the last one', async () => {
  await new Device().start();
  const skin = Object.assign(new SaveChefSkin(1), { startLevel: 1, chips: 100 });
  const left: number[] = [];
  while (raiseStar(skin)) left.push(skin.chips);
  expect([left, skin.startLevel]).toEqual([[95, 87, 77, 62], 5]);
});
