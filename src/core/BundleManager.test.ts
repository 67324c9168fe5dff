/*
 * Checks how BundleManager turns a key into a path, using the real BundleName tables and a fake
 * loader. The loader answers with the bundle and path it was given, so the result of loadAsset
 * shows what was asked for.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ResourceLoader } from '../engine/services/ResourceLoader';
import { BundleManager } from './BundleManager';
import { services } from './services';

const load = vi.fn(async (bundle: string, path: string) => `${bundle}:${path}`);

beforeEach(() => {
  services.res = { load } as unknown as ResourceLoader;
  // Refusals log before they throw; the spy keeps the output quiet and lets the tests see that
  // something was logged.
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => {
  vi.restoreAllMocks();
});

// A key need not match its file: coin lies under prefab/icon in the game bundle, and type6_4Fx
// leads to type6_4FX.
it.each([
  ['game', 'coin', 'prefab', 'game:prefab/icon/coin'],
  ['home', 'coin', 'prefab', 'home:prefab/coin'],
  ['maps', 'guest', 'prefab', 'maps:prefab/guest'],
  ['maps', 'bullet10_3_Top', 'prefab', 'maps:prefab/adventure/bullet10_3_Top'],
  ['maps', 'type6_4Fx', 'prefab', 'maps:prefab/adventure/type6_4FX'],
  ['maps', 'monsterPath', 'json', 'maps:data/monsterPath'],
  ['home', 'dropIc', 'spriteFrame', 'home:texture/dropIc/spriteFrame'],
] as const)('finds %s %s as %s', async (bundle, key, kind, found) => {
  expect(await BundleManager.loadAsset(bundle, key, kind)).toBe(found);
});

it.each([
  ['maps', 'nothing', 'prefab'],
  ['animations', 'nothing', 'prefab'],
  ['nowhere', 'coin', 'prefab'],
  ['maps', 'shop1Path', 'skeleton'],
] as const)('refuses %s %s as %s', async (bundle, key, kind) => {
  // toThrow with a string looks for it within the message, so the error has to name the key.
  await expect(BundleManager.loadAsset(bundle, key, kind)).rejects.toThrow(key);
  expect(console.error).toHaveBeenCalled();
});

it('passes the failure of a load on', async () => {
  // The key must be a known one, or the call would be refused before it reached the loader.
  load.mockRejectedValueOnce(new Error('404'));
  await expect(BundleManager.loadPrefab('maps', 'monster')).rejects.toThrow('404');
});
