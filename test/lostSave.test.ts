/*
 * Damages the stored copies of a game and checks that the start asks before it begins a new one,
 * and that the damaged copies stay on the device.
 */
import { expect, it, vi } from 'vitest';
import { smc } from '../src/account/smc';
import { services } from '../src/core/services';
import { bootGame, shown } from './playGame';

it('asks before a new game takes the place of one that can not be read', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const game = await bootGame();
  await game.until(() => shown('starBtn'), 'the start button');
  services.storage.setUser('10088');
  const before = new Set(game.items.keys());
  // Storing twice leaves two copies. Both must be damaged, or the game could fall back on the
  // intact one.
  for (const copper of [1, 2]) services.storage.set('login', { user: { copper } });
  const copies = [...game.items.keys()].filter((name) => !before.has(name));
  expect(copies).toHaveLength(2);
  // Without its last nine characters the stored text is no longer complete JSON.
  for (const name of copies) game.items.set(name, game.items.get(name)!.slice(0, -9));

  await game.tap(shown('starBtn')!);
  await game.until(() => shown('BaseConfirmVIew'), 'the question');
  await game.run(2);
  expect(shown('mainMenu')).toBeNull();
  await game.tap(shown('btnConfirm')!);
  await game.until(() => shown('mainMenu') && !shown('Loading2'), 'the main screen');
  expect(smc.account.AccountModel.copper).toBe(0);
  // The two damaged copies and at least one of the new game.
  expect(game.items.size, 'the damaged copies are kept').toBeGreaterThanOrEqual(before.size + 3);
});
