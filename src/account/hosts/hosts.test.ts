/*
 * Runs the game on a simulated device with a stubbed host object in the global scope, and checks
 * what each platform class does with it. Each test goes through startOn, which picks the host and
 * starts the device; advert stands in for the host's rewarded video.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { InitPlatformSystem } from '../../boot/InitPlatformSystem';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { tree } from '../../engine/scene/SceneTree';
import { type Host, platform } from '../../engine/services/platform';
import { smc } from '../smc';
import { Device } from '../testing/device';
import { TTPlatform } from './TTPlatform';
import type { WeixinPlatform } from './WeixinPlatform';

// The host and the globals are shared by all tests here, so one test's platform would otherwise
// leak into the next.
afterEach(() => {
  platform.host = 'browser';
  vi.unstubAllGlobals();
});

async function startOn(host: Host, name: string, object: object): Promise<Device> {
  // All of this comes before the start because TTPlatform reads the global and the advert unit
  // while it is constructed.
  platform.host = host;
  vi.stubGlobal(name, object);
  services.config.game = { ...services.config.game, miniGameAdvert: 'unit' };
  const device = new Device();
  await device.start();
  return device;
}

/** An advert of which the host says what the test wants. */
function advert(load: () => Promise<void>, isEnded: boolean) {
  let closed: (result: { isEnded: boolean }) => void = () => {};
  return {
    load,
    // Closing waits for a later task, so show has resolved before the listener hears the result.
    show: async () => void setTimeout(() => closed({ isEnded })),
    onClose(listener: typeof closed) {
      closed = listener;
    },
    offClose() {},
  };
}

test('in WeChat the game can be shared, and an advert says whether it was watched', async () => {
  const wx = {
    showShareMenu: vi.fn(),
    onShareAppMessage: vi.fn(),
    createRewardedVideoAd: () => advert(async () => {}, true),
  };
  const device = await startOn('weixin', 'wx', wx);
  new InitPlatformSystem().entityEnter(smc.initialize);
  expect(wx.showShareMenu).toHaveBeenCalledOnce();
  expect(wx.onShareAppMessage).toHaveBeenCalledOnce();

  const host = smc.initialize.platform as WeixinPlatform;
  const watching = host.createRewardedVideoAd('unit');
  // Looked at before awaiting: the waiting screen opens synchronously, ahead of the first await in
  // createRewardedVideoAd.
  expect(device.opened.map(({ screen }) => screen)).toEqual([UIID.Netinstable]);
  expect(await watching).toBe(true);
  wx.createRewardedVideoAd = () => advert(async () => {}, false);
  expect(await host.createRewardedVideoAd('unit')).toBe(false);
  expect(device.opened).toEqual([]);

  // This load never settles, so the call never answers and must not be awaited; only the timer can
  // take the waiting screen away.
  wx.createRewardedVideoAd = () => advert(() => new Promise(() => {}), true);
  void host.createRewardedVideoAd('unit');
  // A step of 11 goes past the loading time of 10.
  tree.step(11);
  expect(device.opened).toEqual([]);
});

test('in the ByteDance app the game can be filmed', async () => {
  const recorder = { start: vi.fn(), stop: vi.fn(), pause: vi.fn(), resume: vi.fn() };
  const tt = { createRewardedVideoAd: vi.fn(), getGameRecorderManager: () => recorder };
  await startOn('bytedance', 'tt', tt);
  expect(smc.initialize.platform).toBeInstanceOf(TTPlatform);
  expect(tt.createRewardedVideoAd).toHaveBeenCalledWith({ adUnitId: 'unit' });
  services.message.dispatchEvent('RecorderStart');
  services.message.dispatchEvent('RecorderStop');
  expect([recorder.start.mock.calls.length, recorder.stop.mock.calls.length]).toEqual([1, 1]);
});

test('elsewhere there is no such host', async () => {
  // The wx object is present on purpose: the platform is chosen by platform.host, not by which
  // global exists.
  await startOn('android', 'wx', {});
  expect(smc.initialize.platform).toBeNull();
});
