/*
 * Follows a chain of tasks around food: a stall stops for want of materials, the player buys some,
 * wins more in a market's challenge and enlarges the ice box. The task button drives the chain,
 * first leading to the place and later collecting the reward. Stock, power and task number are
 * compared before and after, and at the end the stored game must agree with the live one.
 */
import { expect, it } from 'vitest';

import type { SaveUserData } from '../src/account/save/SaveUserData';
import { smc } from '../src/account/smc';
import { midGame } from '../src/account/testing/midGame';
import { GameEvent } from '../src/core/GameEvent';
import { services } from '../src/core/services';
import { Label } from '../src/engine/scene/ui/Label';
import { CompoundView } from '../src/manage/challenge/CompoundView';
import { stallAt } from '../src/restaurant/testing/openStreet';
import { shown, startGame } from './playGame';

const saved = (): SaveUserData => JSON.parse(services.storage.get('login')!);

it('leads from an empty kitchen over the market and its challenge to a larger ice box', async () => {
  const game = await startGame({}, () => {
    const map = midGame();
    Object.assign(map.user, { mainTaskId: 12, copper: 2000 });
    for (const guest of map.guests) guest.isUnlock = true;
    // With no food at all, the first stall is bound to run out, which the wait below relies on.
    for (const food of map.foods) food.num = 0;
    return map;
  });
  const account = smc.account.AccountModel;
  const stock = () => account.map.foods.reduce((sum, { num }) => sum + num, 0);
  const tap = async (name: string) => {
    await game.until(() => shown(name), name, 20);
    await game.run(0.4);
    await game.tap(shown(name)!);
    await game.run(0.4);
  };
  // Taps beside a board to close it, with time before for it to open and after for it to go.
  const tapBeside = async () => {
    await game.run(0.8);
    await game.tapAt(0, 640);
    await game.run(0.5);
  };
  await game.until(() => stallAt(1).view.materialPoorNode.active, 'a stall without materials', 120);

  await tap('taskNode');
  await game.until(() => shown('restockItem'), 'the offers');
  const [first, second] = shown('restockContent')!.children[0].children;
  await game.tap(first);
  await game.tap(second);
  await tap('btnBuy');
  await tapBeside();
  expect(stock()).toBeGreaterThanOrEqual(12);
  await tapBeside();
  await tap('taskNode');
  await tapBeside();
  expect(account.usr.mainTaskId).toBe(13);
  await game.until(() => !stallAt(1).view.materialPoorNode.active, 'cooking');

  // Skips the tasks between by hand; the event makes the task display follow.
  account.usr.mainTaskId = 21;
  services.message.dispatchEvent(GameEvent.RefrshTask);
  const power = account.power;
  await tap('taskNode');
  await game.until(() => shown('MarketView'), 'the markets');
  await game.run(1);
  const pages = shown('marketContent')!.children;
  // The markets lie side by side, and the one whose x is within 1 of the middle is the one in
  // view. Buttons of the others would be off the screen.
  await game.tap(pages.find(({ worldPosition }) => Math.abs(worldPosition.x) < 1)!.find('btnChallenge')!);
  await game.until(() => shown('goodsItem') && !shown('Loading2'), 'the board');
  account.autoMergeToolNum = 9;
  const score = () => Number(shown('btnCombo')!.getComponentInChildren(Label)!.text);
  // Stops at the first score. The nine tools bound the loop, so a board that never scores ends it
  // and fails at the score check further down.
  while (!score() && account.autoMergeToolNum) {
    await tap('btnMergeAuto');
    await game.run(6);
  }
  const screen = shown('CompoundView')!.getComponent(CompoundView)!;
  // The round is left to run out, so the wait takes its limit from the screen's own time, with
  // three seconds to spare.
  await game.until(() => shown('successNode'), 'the end of the time', screen.gameTime + 3);
  const before = stock();
  await tap('btnClose');
  expect(stock()).toBeGreaterThan(before);
  expect(account.power).toBe(power - 1);
  await tap('taskNode');
  await tapBeside();

  await tap('taskNode');
  await tap('btnUpContent');
  await tap('taskNode');
  await tapBeside();
  await game.run(1.1);
  const { user, markets, foods } = saved();
  // Two tasks done since 21 give 23, and the stored ice box has its 15 more places.
  expect([user.mainTaskId, user.bag, user.iceboxUpNum]).toEqual([23, 0, 15]);
  expect(Math.max(...markets.map(({ maxScore }) => maxScore))).toBeGreaterThan(0);
  expect(foods).toEqual(account.map.foods);
}, 90_000);
