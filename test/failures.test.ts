import { expect, it, vi } from 'vitest';
import { bootGame, builtAssets, shown } from './playGame';

it('says when a table or a bundle is missing, and goes on once it is there', async () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  let broken = /tables/;
  const game = await bootGame(undefined, {
    ...builtAssets,
    json: async (url) => {
      if (broken.test(url)) throw new Error('no network');
      return builtAssets.json(url);
    },
  });
  await game.until(() => shown('failure'), 'the message about a table');
  expect(shown('starBtn')).toBeNull();

  broken = /bundles\/maps/;
  await game.tap(shown('btn_retry')!);
  await game.until(() => shown('failure'), 'the message about a bundle');

  broken = /nothing/;
  await game.tap(shown('btn_retry')!);
  await game.until(() => shown('starBtn'), 'the start button');
  expect(shown('failure')).toBeNull();
  expect(errors).toHaveBeenCalled();
});
