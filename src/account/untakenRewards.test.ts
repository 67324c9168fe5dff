/*
 * Checks that rewards still on the screen when the game closes come back at the next start, and
 * stop coming once their pop-up is gone. A Device plays the machine and records the screens that
 * were opened. Each restart saves, empties that record and starts again, so the expectations see
 * only what the new start has opened.
 */
import { expect, test } from 'vitest';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { neighbours } from './neighbours';
import { SdkMgr } from './SdkMgr';
import { smc } from './smc';
import { Device } from './testing/device';

/** What the reward pop-ups on the screen hold. */
const shownBy = ({ opened }: Device) =>
  opened
    .filter(({ screen }) => screen === UIID.CommonRewardGetView)
    .map(({ argument }) =>
      (argument as { reward: { rewardNum: number }[] }).reward.map((item) => item.rewardNum),
    );

test('rewards that were shown when the game was closed wait at the next start, and only until taken', async () => {
  const device = new Device();
  const restart = async () => {
    smc.api.saveGame(smc.account.AccountModel.map);
    device.opened.length = 0;
    await device.start();
  };
  const account = await device.start();
  // A lesson that begins behind the pop-up, as after a main task, changes nothing.
  neighbours.game.isGuiding = true;
  account.GetCommonReward('1-0-100|2-0-5');
  account.GetCommonReward('1-0-20');
  await restart();
  // Two pop-ups come back as one, because their rewards are joined into a single list before it is
  // cut into pages.
  expect(shownBy(device)).toEqual([[100, 5, 20]]);
  await restart();
  expect(shownBy(device)).toEqual([[100, 5, 20]]);
  // Closing the pop-up stands for taking the rewards: the next save finds none on the screen.
  services.gui.remove(UIID.CommonRewardGetView);
  await restart();
  expect(shownBy(device)).toEqual([]);

  // 120 gold, which the purchase itself keeps.
  SdkMgr.dealPayReward('202');
  await restart();
  expect(shownBy(device)).toEqual([[120]]);
});

test('more rewards than the pop-up has room for come one page after the other', async () => {
  const device = new Device();
  const account = await device.start();
  account.GetCommonReward(Array(20).fill('1-0-1').join('|'));
  // Makes 22 rewards in all, so the first page takes 20 and the second the remaining two.
  account.GetCommonReward('1-0-2|1-0-3');
  smc.api.saveGame(account.map);
  device.opened.length = 0;
  await device.start();
  expect(shownBy(device)).toEqual([Array(20).fill(1), [2, 3]]);
});
