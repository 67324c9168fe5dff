/*
 * Boots the game with a loader whose JSON requests fail on demand, and checks the failure message,
 * the retry and a start without network. Both tests use the same `game`: the second goes on from
 * the start button that the first has reached, so their order matters.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { services } from '../src/core/services';
import type { Headless } from '../src/engine/headless/Headless';
import { bootGame, builtAssets, shown } from './playGame';

/** The files that the network does not bring. */
let broken: RegExp;
let game: Headless;

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

it('says when texts, a table or a bundle is missing, and goes on once it is there', async () => {
  broken = /zh\./;
  game = await bootGame(undefined, {
    ...builtAssets,
    json: async (url) => {
      // Looks at `broken` anew for each request, so a test can mend one file and break the next
      // while the game runs.
      if (broken.test(url)) throw new Error('no network');
      return builtAssets.json(url);
    },
  });
  await game.until(() => shown('failure'), 'the message about the texts');
  expect(shown('starBtn')).toBeNull();

  // Each retry gets past what failed before and stops at the next pattern, so the message has to
  // come three times in all.
  for (const next of [/tables/, /bundles\/maps/]) {
    broken = next;
    await game.tap(shown('btn_retry')!);
    await game.until(() => shown('failure'), `the message about ${next}`);
  }
  expect(services.language.current).toBe('zh');

  broken = /nothing/;
  await game.tap(shown('btn_retry')!);
  await game.until(() => shown('starBtn'), 'the start button');
  expect(shown('failure')).toBeNull();
});

it('opens the street without a network, on a device that stores nothing', async () => {
  broken = /./;
  game.store.setItem = () => {
    throw new Error('The device is full');
  };
  await game.run(0.7);
  await game.tap(shown('starBtn')!);
  await game.until(() => shown('mainMenu') && !shown('Loading2'), 'the main screen');
  expect(shown('shop')).toBeTruthy();
});
