/*
 * Plays the stretch in which a friendship reward leads to a new dish, from a save prepared just
 * before it. The player opens the box, follows the guide until the dish is cooking, and reloads at
 * that moment. What was paid and gained must survive, and the task and the sale of the dish must
 * go on from there.
 */
import { expect, test } from 'vitest';
import { playFrom, useBrowser } from './useBrowser';

useBrowser();

/** The first guest's friendship box is full, and the main task asks to open it. */
const prepare = `(({ map }) => {
  Object.assign(map.user, { guideStep: 12, mainTaskId: 10, levelStartTaskId: 1, copper: 100, unlimitFoodTime: 1e6 });
  map.facilites[0].state = 1;
  map.chefs[0].isUnlock = true;
  map.guests[0].exp = 5;
  smc.api.saveGame(map);
})(smc.account.AccountModel)`;

test('a friend brings the first new dish, also to a player who leaves while it is tried out', async () => {
  const player = await playFrom(prepare);

  await player.tapOnce('taskNode');
  await player.tapOnce('btnBox');
  await player.takeReward();
  expect([await player.account('inspiration'), await player.account('map.guests[0].level')]).toEqual([1, 2]);
  // Below the book.
  await player.page.mouse.click(206, 900);
  await player.pass(0.5);
  await player.tapOnce('taskNode');
  await player.takeReward();
  await player.tapOnce('btnGet');

  // Reads on, and taps what the hand points at, until the dish is in the pan.
  const copper = (await player.account('copper')) as number;
  // The guide may need any mix of talk and taps, so the loop reacts to what is visible and gives
  // up at 60 rounds, naming the step it was stuck at.
  for (let taps = 0; !(await player.place('cooking')); taps++) {
    expect(taps, `taps until step ${await player.account('guideStep')}`).toBeLessThan(60);
    if (await player.place('talkNode')) await player.tap('talkNode');
    else if (await player.place('ring')) await player.tap('ring');
    else await player.pass(0.3);
  }
  // The dish has cost 80 copper and the one inspiration gained from the box.
  expect([await player.account('copper'), await player.account('inspiration')]).toEqual([copper - 80, 0]);
  await player.reload();
  // The reload came during the cooking, yet the dish must already be unlocked.
  expect(await player.account('getSaveMenuInfoById(1002).isUnlock')).toBe(true);
  await player.tapOnce('taskNode');
  await player.takeReward();
  expect(await player.account('usr.mainTaskId')).toBe(12);
  // A count of 0 is falsy, so this waits for the first sale, for up to 400 seconds of game time.
  await player.until(
    () => player.account('getSaveMenuInfoById(1002).sellNum'),
    'a guest who has eaten it',
    400,
  );
  expect(player.failures).toEqual([]);
}, 240_000);
