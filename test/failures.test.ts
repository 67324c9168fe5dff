import { expect, it, vi } from 'vitest';
import { chunks } from '../src/bundles/chunks';
import { diskAssets } from '../src/engine/headless/Headless';
import { bootGame, shown } from './playGame';

const built = new URL('../public/', import.meta.url).pathname;

it('says when a table or a bundle is missing, and goes on once it is there', async () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const disk = diskAssets(built, chunks);
  let broken = /tables/;
  const game = await bootGame(undefined, {
    ...disk,
    json: async (url) => {
      if (broken.test(url)) throw new Error('no network');
      return disk.json(url);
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
