/*
 * Carries a saved game to a fake server and back, and checks that it arrives whole or changes
 * nothing. Each test starts signed in with different gold at the two ends, so the amount tells
 * which game is in play. The server's trouble settings make single requests fail, and the restart
 * is a mock, so a test starts the device again by itself.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { services } from '../../core/services';
import { appLife } from '../../engine/services/appLife';
import { nativeBridge } from '../../engine/services/nativeBridge';
import { SdkMgr } from '../SdkMgr';
import { SaveOrder } from '../save/offers';
import { account, smc } from '../smc';
import { Device } from '../testing/device';
import { GameServer } from '../testing/GameServer';
import { HostApp } from '../testing/HostApp';
import { downloadSave, uploadSave } from './cloudSave';

let device: Device;
let server: GameServer;
let log: ReturnType<typeof vi.spyOn>;
const restarted = vi.fn();

/**
 * Reads what is stored, not what the account holds in memory; without a saved game it is
 * undefined.
 */
const storedGold = () => JSON.parse(services.storage.get('login') ?? '{}').user?.gold;

/** Signed in, with 500 gold in the cloud and 7 here. */
beforeEach(async () => {
  log = vi.spyOn(console, 'error').mockImplementation(() => {});
  restarted.mockClear();
  appLife.provideRestart(restarted);
  device = new Device();
  server = new GameServer();
  await server.open();
  const host = new HostApp();
  await device.start();
  SdkMgr.appleLoad();
  host.say('LoadingSuccess', 'jade');
  // SdkMgr doesn't wait for bindAccount, so the test has to wait until the account is bound.
  await vi.waitFor(() => expect(account().map.cloudId).toBe('uid of jade'), { timeout: 20_000 });
  account().gold = 500;
  await uploadSave();
  account().gold = 7;
  // Stores the 7 as well, so that memory and storage can both be checked later.
  smc.api.saveGame(account().map);
  // Drops the toasts of the preparation; the tests compare the whole list.
  device.toasts.length = 0;
});
afterEach(() => {
  server.close();
  nativeBridge.connect(null);
  // Also gives back the storage's own set, which one of the cases replaces.
  vi.restoreAllMocks();
});

test('the copy in the cloud takes the place of this game, and the game begins again with it', async () => {
  // Opened after the upload, so the copy in the cloud knows nothing of this order.
  const paid = Object.assign(new SaveOrder('202'), { receipt: 'on its way' });
  account().map.openOrders.push(paid);
  await downloadSave();
  expect(restarted).toHaveBeenCalledOnce();
  expect(device.toasts).toEqual(['setting.downSuccess']);
  // The page that ends saves once more.
  services.message.dispatchEvent('app-left');
  // With no answer about the payment the order stays open and can be compared after the start.
  server.trouble.iosPay = 'silent';
  await device.start();
  // The save on app-left still had 7 gold in memory and must not have replaced the downloaded
  // game.
  expect(account().gold).toBe(500);
  expect(account().map.cloudId).toBe('uid of jade');
  // The order comes from the game that was replaced: a download takes over the copy but keeps paid
  // orders.
  expect(account().map.openOrders).toMatchObject([{ receipt: 'on its way', productId: '202' }]);
});

describe('this game stays as it is, and the player hears why, when', () => {
  test.each<[string, string, () => void]>([
    [
      'one letter of the copy is wrong',
      'setting.badArchive',
      () => change((text) => text.replace('500', '900')),
    ],
    ['the copy is cut off', 'setting.badArchive', () => change((text) => text.slice(0, -900))],
    ['there is no copy', 'setting.noArchive', () => (server.archive = null)],
    ['the server can not be reached', 'common.net_fail', () => (server.trouble.getArchive = 'down')],
    ['the server answers nonsense', 'common.net_busy', () => (server.trouble.getArchive = 'garbled')],
    ['the server refuses', 'common.login_expired', () => (server.trouble.getArchive = 'refusing')],
    ['the key is wrong', 'common.login_expired', () => (services.http.key = 'guessed')],
    [
      'the answer does not come in time',
      'common.net_timeout',
      () => {
        // Shortened so that the silent server is given up on quickly.
        services.http.timeout = 50;
        server.trouble.getArchive = 'silent';
      },
    ],
    [
      'the device has no room',
      'common.storage_full',
      () => vi.spyOn(services.storage, 'set').mockReturnValue(false),
    ],
  ])('%s', async (_, word, trouble) => {
    trouble();
    await downloadSave();
    // Compared as sets: the same word may come more than once, but no other may.
    expect(new Set(device.toasts)).toEqual(new Set([word]));
    // First the gold in memory, then the gold in storage.
    expect([account().gold, storedGold()]).toEqual([7, 7]);
    expect(device.opened).toEqual([]);
    expect(restarted).not.toHaveBeenCalled();
    // The log must not give away the player's identity in the cloud.
    expect(JSON.stringify(log.mock.calls)).not.toMatch(/courier|uid of jade/);
  });

  // Alters the copy on the server itself, so the download meets it already damaged.
  function change(by: (text: string) => string): void {
    server.archive!.archive = by(server.archive!.archive);
  }
});

test('a failed upload says so and does not count as one', async () => {
  const { uploadTime } = account().map;
  server.trouble.userArchive = 'down';
  await uploadSave();
  expect(device.toasts).toEqual(['common.net_fail']);
  // Still the time of the upload made in the preparation, which is what the player sees as the
  // last one.
  expect(account().map.uploadTime).toBe(uploadTime);
});
