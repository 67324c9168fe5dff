/*
 * Plays from a prepared save and checks that rewards reach the account exactly once. The first
 * part claims the last daily task and the box; the second claims from two activities and reloads
 * before the reward window is dismissed. Both parts share one player and one account, so later
 * sums include the earlier claims.
 */
import { expect, test } from 'vitest';
import { playFrom, useBrowser } from './useBrowser';

useBrowser();

/** Five daily tasks of the third shop level are claimed, and the sixth is done. */
const prepare = `(({ map }) => {
  const lessons = ['Menu', 'Heart', 'Cut', 'Advent', 'Event', 'Wash', 'Chef', 'CEO', 'Merge'];
  for (const lesson of lessons) map.user['is' + lesson + 'GuideFinish'] = true;
  Object.assign(map.user, { guideStep: 520, shopLevel: 3, mainTaskId: 62, levelStartTaskId: 62 });
  map.user.dailyTaskRewardId = [3001, 3002, 3003, 3004, 3005];
  map.saveTask.find(({ taskType }) => taskType === 2).taskData = [{ type: 38, progress: 1 }];
  for (const id of [1, 2, 3]) Object.assign(map.facilites[id - 1], { state: 2, level: 5 });
  // Guests who are due present themselves now rather than in between.
  smc.account.AccountModel.refrshUnlockStateByLimit();
  smc.api.saveGame(map);
})(smc.account.AccountModel)`;

test('what is claimed is paid once, also when the page is reloaded before the player has taken it', async () => {
  const player = await playFrom(prepare);

  await player.tap('btnDailyTask');
  await player.tapOnce('btnGetReward');
  await player.takeReward();
  await player.tapOnce('btnBox');
  await player.takeReward();
  expect(await player.account('usr.gamePassSave.lv')).toBe(3);
  await player.tap('btn_close');

  const riches = async () => [await player.account('copper'), await player.account('gold')] as number[];
  // The starting point for both sums below, taken after the daily rewards are in.
  const [copper, gold] = await riches();
  await player.tapOnce('btnActivity');
  await player.tapOnce('activity1');
  await player.tapOnce('btnGet');
  // The claim is made but the reward window not yet dismissed; takeReward then relies on the
  // window coming back after the reload.
  await player.reload();
  await player.takeReward();
  expect(await riches()).toEqual([copper + 1800, gold + 2]);

  await player.tapOnce('btnActivity');
  await player.tapOnce('activity2');
  await player.tapOnce('getBtn');
  await player.reload();
  await player.takeReward();
  // Counted from the same start: the second activity adds 5 gold to the 2 of the first, and no
  // copper.
  expect(await riches()).toEqual([copper + 1800, gold + 7]);
  // Once the reward has been taken, a further reload must not bring its window back.
  await player.reload();
  expect(await player.place('CommonRewardGetView')).toBeNull();
  expect(player.failures).toEqual([]);
}, 240_000);
