/*
 * Checks `lookForGold` with fixed random values, measuring the gold gained since the start after
 * each batch of guests.
 */
import { expect, test } from 'vitest';
import { joinAccount } from '../../account/neighbours';
import { Device } from '../../account/testing/device';
import { ShopkeeperSkill } from '../../core/enums/ShopkeeperSkill';
import { setRandomSource } from '../../engine/services/random';
import { GameMgr } from './GameMgr';
import { lookForGold } from './keeperFinds';

test('every twentieth guest may leave a piece of gold, up to a hundred a day', async () => {
  const account = await new Device().start();
  const game = GameMgr.Instance;
  joinAccount({ game });
  game.skillList = [ShopkeeperSkill.GoldDrop];
  const before = account.gold;
  const pass = (guests: number) => {
    for (let guest = 0; guest < guests; guest++) lookForGold(game);
    return account.gold - before;
  };
  // A draw above the chance: the five due guests of this hundred leave nothing.
  setRandomSource(() => 0.5);
  expect(pass(100)).toBe(0);
  setRandomSource(() => 0);
  // The guest count goes on from 100, so 19 more reach 119 and the next makes 120.
  expect([pass(19), pass(1), pass(20 * 200)]).toEqual([0, 1, 100]);
});
