import { expect, test } from 'vitest';
import { chunks } from '../src/bundles/chunks';
import { instantiate } from '../src/engine/scene/prefab/Prefab';
import { startGame } from './playGame';

test('every prefab can be built: each part finds its field, each tap its method', async () => {
  await startGame();
  const broken: string[] = [];
  for (const load of Object.values(chunks)) {
    for (const [path, prefab] of Object.entries((await load()).prefabs)) {
      try {
        instantiate(prefab);
      } catch (error) {
        broken.push(`${path}: ${(error as Error).message}`);
      }
    }
  }
  expect(broken).toEqual([]);
});
