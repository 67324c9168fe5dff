/*
 * Plays the screen of timed guest events on a headless game: the countdown, the restart by an
 * advert, the box and the screen without events. One street is opened for all tests, so the saved
 * events are shared and put back before each of them.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { shown, textOf } from '../../../test/playGame';
import { SdkMgr } from '../../account/SdkMgr';
import type { SaveGuestEvent } from '../../account/save/restaurant';
import { account } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { tree } from '../../engine/scene/SceneTree';
import { openStreet } from '../../restaurant/testing/openStreet';
import { EventConfigData } from '../../tables/EventConfigData';

/**
 * In seconds; openTime and the game's clock count milliseconds, hence the factor 1000 below.
 */
const day = 86_400;
let game: Headless;
let [first, second]: SaveGuestEvent[] = [];
beforeAll(async () => {
  game = await openStreet([1]);
});
// The screen is removed first and opened again only after the events are reset, so that it starts
// from fresh data.
beforeEach(async () => {
  services.gui.popup.clear(true);
  services.gui.remove(UIID.GuestEventView);
  await game.run(0.5);
  [first, second] = account().map.guestEvent;
  for (const event of [first, second]) {
    Object.assign(event, {
      isUnlock: true,
      openTime: game.now,
      finishList: [],
      isTimeOver: false,
      isRewardGet: false,
    });
  }
  services.gui.open(UIID.GuestEventView);
  await game.run(0.5);
});

it('runs out in view, and starts anew by an advert that ends over another event', async () => {
  expect(textOf('labelTime')).toBe('24:00:00');
  // Leaves 5 seconds, less what opening the screen has taken: about 1.6 seconds in all have run by
  // the next look, which gives 4 or 3.
  game.now += (day - 5) * 1000;
  await game.run(1.1);
  expect(textOf('labelTime')).toMatch(/^00:00:0[34]$/);
  await game.run(5);
  expect([first.isTimeOver, textOf('labelTime'), !!shown('btnJump')]).toEqual([true, '已超时', false]);

  // Holds back the advert's reward, so that the test can pay it after the tap on nav2 has turned
  // to the second event.
  let end = () => {};
  const advert = vi.spyOn(SdkMgr, 'playRewardVideo').mockImplementation((_kind, grant) => {
    end = grant;
  });
  await game.tap(shown('btnReset')!);
  await game.tap(shown('nav2')!);
  const { openTime } = second;
  end();
  advert.mockRestore();
  expect([first.isTimeOver, second.openTime]).toEqual([false, openTime]);
  expect(game.now - first.openTime).toBeLessThan(1000);
});

it('tells what the box holds, and pays it once when all is done, even after the time', async () => {
  await game.tap(shown('btnBox')!);
  expect([!!shown('rewardTips'), first.isRewardGet]).toEqual([true, false]);
  // openEventBox compares only the number of claimed tasks with the list and never asks for the
  // time, so isTimeOver does not stop the payment.
  first.finishList = [...EventConfigData.getDataById(1)!.taskList];
  first.isTimeOver = true;
  services.message.dispatchEvent(GameEvent.EventTaskFinish);
  const { copper } = account();
  // The second tap must find isRewardGet set; otherwise the copper would grow by more than 8888.
  await game.doubleTap(shown('btnBox')!);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  await game.run(1);
  await game.tap(shown('CommonRewardGetView')!.find('beside')!);
  await game.run(1);
  expect(account().copper - copper).toBe(8888);
  expect([shown('CommonRewardGetView'), shown('btnReset'), first.isRewardGet]).toEqual([null, null, true]);
});

it('closes at once when there is no event, also under a finger that was quicker', async () => {
  services.gui.remove(UIID.GuestEventView);
  await game.run(0.5);
  for (const event of account().map.guestEvent) event.isUnlock = false;
  const screen = await services.gui.openAsync(UIID.GuestEventView);
  const { x, y } = screen!.find('btnBox')!.worldPosition;
  // Touches the box before another frame runs, while the screen without events is still there.
  tree.touches.down(1, x, y);
  tree.touches.up(1, x, y);
  await game.run(0.5);
  expect(shown('GuestEventView')).toBeNull();
});
