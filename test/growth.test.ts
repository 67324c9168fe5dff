/*
 * Starts one copper task short of a finished shop level, buys a star and follows the reward. The
 * level must rise first, while the gold is paid only after its board is closed and the reward is
 * tapped.
 */
import { expect, it } from 'vitest';
import { account } from '../src/account/smc';
import { openStreet } from '../src/restaurant/testing/openStreet';
import { shown } from './playGame';

it('a first star completes the first level of the shop, whose reward comes when it was announced', async () => {
  const game = await openStreet([1], ({ user, facilites }) => {
    Object.assign(user, {
      mainTaskId: 27,
      copper: 400,
      shoplevelTaskList: Array.from({ length: 26 }, (_, i) => i + 1),
    });
    facilites[0].level = 50;
  });
  const tap = async (name: string) => {
    await game.until(() => shown(name), name);
    await game.run(0.5);
    await game.tap(shown(name)!);
  };
  // Copied before the star is bought, so the later checks compare differences: unchanged gold at
  // level 2, then 5 more gold and 10 more cards.
  const { gold, refreshCardNumn } = account();
  for (const name of ['counter', 'btnStar', 'btnGold']) await tap(name);
  expect(account().map.facilites[0].nowShowStar).toBe(1);
  for (const name of ['doneMark', 'CommonRewardGetView']) await tap(name);
  await game.until(() => shown('ShopUpgradeView'), 'the new level');
  expect([account().shopLevel, account().gold]).toEqual([2, gold]);
  for (const name of ['btn_close', 'CommonRewardGetView']) await tap(name);
  expect([account().gold - gold, account().refreshCardNumn - refreshCardNumn]).toEqual([5, 10]);
});
