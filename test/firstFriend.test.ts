/*
 * Follows a new player from a guest with enough friendship to the sale of the dish unlocked with
 * the inspiration earned. The saved game is set just before that point, and from there the test
 * mostly taps what is on the screen. Each step waits for what the one before brings up, so the
 * order of the taps is fixed.
 */
import { expect, it } from 'vitest';
import { newGame } from '../src/account/save/newGame';
import { StateEnum } from '../src/account/save/restaurant';
import { smc } from '../src/account/smc';
import { services } from '../src/core/services';
import { GameMgr } from '../src/restaurant/game/GameMgr';
import { besideBoard, playUntil } from './newPlayer';
import { shown, startGame } from './playGame';

const newDish = 1002;

it('leads by taps from the first full friendship to the dish that a new guest loves', async () => {
  const game = await startGame({}, () => {
    const map = newGame();
    Object.assign(map.user, { guideStep: 12, mainTaskId: 10, copper: 100, unlimitFoodTime: 1e9 });
    map.facilites[0].state = StateEnum.Unlock;
    map.chefs[0].isUnlock = true;
    map.guests[0].exp = 5;
    return map;
  });
  const account = smc.account.AccountModel;
  const run = { game, account, services, shown, street: GameMgr.Instance.shop.ShopView };
  // Waits for the node, gives it 0.6 seconds more, and then looks it up again, so that the tap
  // goes to what is shown by then.
  const tap = async (name: string) => {
    await game.until(() => shown(name), name);
    await game.run(0.6);
    await game.tap(shown(name)!);
  };
  const takeReward = async () => {
    await game.until(() => shown('CommonRewardGetView'), 'the reward');
    await game.run(1);
    await besideBoard(game);
  };

  await tap('taskNode');
  await tap('btnBox');
  await takeReward();
  expect([account.inspiration, account.map.guests[0].level]).toEqual([1, 2]);
  await game.run(0.6);
  await besideBoard(game);
  await tap('taskNode');
  await takeReward();
  await game.until(() => shown('GuestUnlockView'), 'the new guest');

  // From here the player only reads on and taps what is pointed at.
  await playUntil(run, () => account.guideStep === 201);
  // The record is kept because its sellNum is read again at the end. The one inspiration earned
  // above is spent by now, hence the 0.
  const recipe = account.getSaveMenuInfoById(newDish)!;
  expect([recipe.isUnlock, account.inspiration]).toEqual([true, 0]);
  await game.run(1);
  for (let board = 0; shown('beside'); board++) {
    // Lets at most five boards be closed, so that one that keeps coming back fails the test
    // instead of looping for ever.
    expect(board).toBeLessThan(5);
    await besideBoard(game);
    await game.run(0.8);
  }
  await tap('taskNode');
  await takeReward();
  expect(account.usr.mainTaskId).toBe(12);
  await game.until(() => recipe.sellNum > 0, 'a guest who has eaten it', 600);
}, 60_000);
