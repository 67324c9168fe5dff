/*
 * Plays the native host against SdkMgr: a test calls SdkMgr, lets the fake host answer by message
 * name and then compares what the host was told, what the player saw and what the account holds.
 * Device and host are made anew before each test, and the host is there before the device starts,
 * because SdkMgr.initGame listens only to a connected one. The shared grant mock stands for the
 * reward and is cleared each time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AdType } from '../core/enums/AdType';
import { services } from '../core/services';
import { nativeBridge } from '../engine/services/nativeBridge';
import { setWallClock } from '../engine/services/wallClock';
import { SdkMgr } from './SdkMgr';
import { splitPrice } from './sdk/products';
import { smc } from './smc';
import { Device } from './testing/device';
import { HostApp } from './testing/HostApp';

let device: Device;
let host: HostApp;
const grant = vi.fn();

beforeEach(async () => {
  grant.mockClear();
  device = new Device();
  host = new HostApp();
  await device.start();
});
// The bridge outlives a test, so the host is taken off it.
afterEach(() => nativeBridge.connect(null));

const map = () => smc.account.AccountModel.map;

test('while an advert is awaited a tap for another hears so, and the music comes back as loud as it was', () => {
  const second = vi.fn();
  SdkMgr.playRewardVideo(AdType.gold, grant);
  SdkMgr.playRewardVideo(AdType.copper, second);
  // One request for two taps: the second advert is refused before the host hears of it.
  expect(host.told('playReward')).toEqual(['4']);
  expect(services.audio.volumeMusic).toBe(0);
  host.say('AdSuccess');
  host.say('AdFail');
  // The late AdFail changes nothing: the first grant ran once, the second never, and one advert
  // was counted.
  expect([grant.mock.calls.length, second.mock.calls.length, map().adTimes]).toEqual([1, 0, 1]);
  expect(host.told('gt_ad_show_endSuccess')).toEqual(['4']);
  // The single toast belongs to the second tap; AdFail after AdSuccess adds none.
  expect([device.toasts, services.audio.volumeMusic]).toEqual([['common.adTips'], 0.6]);
});

test.each([
  ['three minutes only', 180_000],
  ['no longer when the clock is set back', -3_600_000],
])('an advert that the host never answers bars the way to others for %s', (_, passed) => {
  SdkMgr.playRewardVideo(AdType.copper, vi.fn());
  // Taken before the clock is replaced, so the new clock stands still at this moment.
  const later = Date.now() + passed;
  setWallClock(() => later);
  SdkMgr.playRewardVideo(AdType.gold, grant);
  setWallClock();
  host.say('AdSuccess');
  // The answer pays for the gold advert, which took the place of the unanswered copper one.
  expect(grant).toHaveBeenCalledOnce();
  expect(services.audio.volumeMusic).toBe(0.6);
});

test('an advert that fails pays nothing and says so', () => {
  SdkMgr.playRewardVideo(AdType.gold, grant);
  host.say('AdFail');
  // A success that follows the failure finds no advert left to pay for.
  host.say('AdSuccess');
  expect(grant).not.toHaveBeenCalled();
  expect(device.toasts).toEqual(['common.adTips']);
  expect(services.audio.volumeMusic).toBe(0.6);
});

test('passes spare the adverts: the temporary ones until they are used up', () => {
  Object.assign(map().payRecord, { adTempUse: true, adTempTimes: 1 });
  SdkMgr.playRewardVideo(AdType.gold, grant);
  SdkMgr.playRewardVideo(AdType.gold, grant);
  // One pass for two plays: the first is granted at once, the second goes to the host and still
  // waits.
  expect([grant.mock.calls.length, host.told('playReward').length]).toEqual([1, 1]);
  map().payRecord.adFree = true;
  SdkMgr.playRewardVideo(AdType.gold, grant);
  nativeBridge.connect(null);
  map().payRecord.adFree = false;
  SdkMgr.playRewardVideo(AdType.gold, grant);
  // Two more grants without a request: one through adFree, even while an advert is awaited, and
  // one because no host is connected.
  expect([grant.mock.calls.length, host.told('playReward').length]).toEqual([3, 1]);
});

test("the shop's prices replace the table's, and what can not be read changes nothing", () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(host.told('GetProductsInfo')[0]).toMatch(/^101,102,.*,1501$/);
  host.say(
    'GetProductsInfo',
    JSON.stringify([{ id: '202', title: 'Gold', price: 'HK$8.00' }, { id: 'gone' }]),
  );
  host.say('GetProductsInfo', 'not a list');
  const { productData, currencySymbol } = smc.account.AccountModel;
  expect(productData.find(({ id }) => id === '202')).toMatchObject({
    title: 'Gold',
    price: '8.00',
    currencySymbol: 'HK$',
  });
  // Not in the host's list, so it keeps the price of the table.
  expect(productData.find(({ id }) => id === '203')?.price).toBe('4.99');
  expect(currencySymbol).toBe('HK$');
  // The unknown id and the text that is no JSON cause one logged error between them.
  expect(error).toHaveBeenCalledOnce();
  error.mockRestore();
});

test.each([
  ['$0.99', '0.99', '$'],
  ['US$1,234.50', '1234.50', 'US$'],
  ['1.234,50 €', '1234.50', '€'],
  ['¥6', '6', '¥'],
  ['₩1,300', '1300', '₩'],
])('the price %s is read', (text, price, currencySymbol) => {
  // The last separator decides: in "1.234,50" the comma starts the decimals, while in "1,300"
  // three digits follow it and it only groups thousands.
  expect(splitPrice(text)).toEqual({ price, currencySymbol });
});

test('the host hears how far the player is', () => {
  SdkMgr.TrackLogin(true);
  SdkMgr.TrackLogin(false);
  // Setting the step is enough to send guide_data; TrackGuide isn't called here.
  smc.account.AccountModel.guideStep = 12;
  SdkMgr.TrackShopLevel();
  SdkMgr.TrackAdventureLevel(9);
  // The host has heard other messages since the start, so only the last six count. TrackShopLevel
  // accounts for two of them.
  expect(host.heard.slice(-6)).toEqual([
    ['fbTrackRejest', 'guest'],
    ['fbLogin', 'guest'],
    ['guide_data', '12'],
    ['fb_level_achieved', '1'],
    ['ShopLevel', '{"level_type":1,"new_level":1}'],
    ['ShopLevel', '{"level_type":2,"new_level":9}'],
  ]);
});
