/*
 * Plays whole purchases through SdkMgr: the host app speaks for the shop, the test server checks
 * receipts and marks deliveries, and the device records screens, toasts and events. A purchase
 * runs from payProduct over a payOver message to CheckOrderOver, and its rewards count only once
 * takeRewards has closed their pop-up. Settling runs on in the background, so the tests wait for
 * its traces before they go on. Device, server and host are made anew for each test, while the
 * native bridge is shared and has to be disconnected afterwards.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GameEvent } from '../../core/GameEvent';
import type { RewardItem } from '../../core/RewardItem';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { tree } from '../../engine/scene/SceneTree';
import { nativeBridge } from '../../engine/services/nativeBridge';
import { SdkMgr } from '../SdkMgr';
import { account } from '../smc';
import { Device } from '../testing/device';
import { GameServer } from '../testing/GameServer';
import { HostApp } from '../testing/HostApp';

/** 120 gold for 0.99. */
const gold = '202';

let device: Device;
let server: GameServer;
let host: HostApp;

beforeEach(async () => {
  // Each failed attempt is logged through console.error. The spy keeps that out of the test output
  // and lets a test count the failures.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  device = new Device();
  server = new GameServer();
  await server.open();
  host = new HostApp();
  // The one receipt that the server knows from the start; a test that needs others adds them
  // itself.
  server.payments['receipt 1'] = { orderId: 'order 1', productId: gold };
  await device.start();
});
afterEach(() => {
  server.close();
  nativeBridge.connect(null);
  vi.restoreAllMocks();
});

/** The server is a real one, and a busy machine lets it wait. */
const soon = (check: () => void) => vi.waitFor(check, { timeout: 20_000 });

/** The player closes every reward pop-up, which grants what it shows. */
function takeRewards(): void {
  for (;;) {
    const popup = device.opened.find(({ screen }) => screen === UIID.CommonRewardGetView);
    if (!popup) return;
    // The pop-up has to go before the next search, or the loop would find the same one for ever.
    services.gui.remove(popup.screen);
    const { reward, callback } = popup.argument as { reward: RewardItem[]; callback(): void };
    // Granting comes before the callback, because the callback empties the order's rewards and
    // saves: the other way round, that save would lack the goods.
    for (const item of reward) account().dealReward(item);
    callback();
  }
}

/** The game is closed without a word, and started again. */
async function restart(): Promise<void> {
  // Open pop-ups die with the game, and their rewards are not granted here.
  device.opened.length = 0;
  await device.start();
}

test('a purchase is checked, counted, granted and reported', async () => {
  // The limited-time total grows only while its remaining time is above zero.
  account().map.cumulativeRechargeSave.remainTime = 60;
  SdkMgr.payProduct(gold, 2);
  expect(host.told('BuyProduct')).toEqual([gold]);
  expect(device.opened.map(({ screen }) => screen)).toEqual([UIID.Netinstable]);
  host.say('payOver', 'receipt 1');
  // CheckOrderOver is sent after the receipt was checked, the rewards handed out and the delivery
  // marked, so waiting for it covers all three.
  await soon(() => expect(host.told('CheckOrderOver')).toEqual(['order 1']));
  takeRewards();
  expect(device.opened).toEqual([]);
  // The multiplier doubles the goods, 120 * 2 = 240, but not the price, which is counted once as
  // 0.99.
  expect(account().gold).toBe(240);
  expect([account().map.recharge, account().map.cumulativeRechargeSave.recharge]).toEqual([0.99, 0.99]);
  expect(account().map.openOrders).toEqual([]);
  expect(account().map.freeGift.giftBuyRecored).toEqual([{ adType: 202, adNumn: 1 }]);
  expect(device.events).toContain(GameEvent.RefreshGiftItemShow);
});

describe('a paid purchase arrives once when the game is closed', () => {
  test('before the receipt is checked', async () => {
    // The request arrives but gets no answer, so the order stays in the saved game with a receipt
    // and no order id.
    server.trouble.iosPay = 'silent';
    SdkMgr.payProduct(gold);
    host.say('payOver', 'receipt 1');
    await soon(() => expect(server.heard).toEqual(['iosPay']));
    delete server.trouble.iosPay;
    await restart();
  });

  test('before the player takes the rewards and the delivery is marked', async () => {
    server.trouble.updateStatus = 'silent';
    SdkMgr.payProduct(gold);
    host.say('payOver', 'receipt 1');
    // The order id is known by now, so the next start skips the check, shows the saved rewards
    // again and only repeats the marking.
    await soon(() => expect(server.heard).toEqual(['iosPay', 'updateStatus']));
    delete server.trouble.updateStatus;
    await restart();
  });

  test('after the rewards were taken, before the delivery is marked', async () => {
    server.trouble.updateStatus = 'silent';
    SdkMgr.payProduct(gold);
    host.say('payOver', 'receipt 1');
    await soon(() => expect(server.heard).toEqual(['iosPay', 'updateStatus']));
    // The order outlives its emptied rewards, because it is not marked yet.
    takeRewards();
    delete server.trouble.updateStatus;
    await restart();
  });

  test('before the shop answers, which it does at the next start, twice', async () => {
    SdkMgr.payProduct(gold);
    device.opened.length = 0;
    const starting = device.start();
    host.say('payOver', 'receipt 1');
    // The first message makes an order from the unpaid offer; the second finds that order by its
    // receipt and is turned away while it is under way.
    host.say('payOver', 'receipt 1');
    await starting;
  });

  afterEach(async () => {
    await soon(() => expect(host.told('CheckOrderOver')).toEqual(['order 1']));
    takeRewards();
    // The shop may tell of it once more.
    host.say('payOver', 'receipt 1');
    // The finished order is gone, so the receipt is checked afresh. Its order id is among the
    // delivered ones, so it is marked again but brings no second gold.
    await soon(() => expect(host.told('CheckOrderOver')).toEqual(['order 1', 'order 1']));
    await restart();
    await soon(() => expect(account().map.openOrders).toEqual([]));
    takeRewards();
    expect(account().gold).toBe(120);
    expect(account().map.recharge).toBe(0.99);
  });
});

test('a purchase of old that the shop reports in between leaves the new one its double amount', async () => {
  server.payments['receipt 2'] = { orderId: 'order 2', productId: gold };
  server.payments['receipt of old'] = { orderId: 'order 0', productId: '102' };
  SdkMgr.payProduct(gold);
  host.say('payOver', 'receipt 1');
  await soon(() => expect(host.told('CheckOrderOver')).toEqual(['order 1']));
  takeRewards();
  SdkMgr.payProduct(gold, 2);
  // Receipt 1 is known as delivered and leaves the offer alone. The old one turns out to be
  // product 102, which takes multiplier 1 and clears only unpaid offers of 102. So receipt 2 still
  // finds the doubled gold.
  for (const [i, receipt] of ['receipt 1', 'receipt of old', 'receipt 2'].entries()) {
    host.say('payOver', receipt);
    await soon(() => expect(host.told('CheckOrderOver')).toHaveLength(2 + i));
    takeRewards();
  }
  expect(account().gold).toBe(120 + 240);
  expect(account().map.openOrders).toEqual([]);
});

test('while the server is away the purchase waits, and is tried again', async () => {
  server.trouble.iosPay = 'down';
  SdkMgr.payProduct(gold);
  host.say('payOver', 'receipt 1');
  await soon(() => expect(device.toasts).toEqual(['product.tips5']));
  expect(device.opened).toEqual([]);
  // Only who waits for it is told.
  tree.step(31);
  await soon(() => expect(server.heard).toEqual(['iosPay', 'iosPay']));
  // The next attempt is scheduled in the same step that logs the failure. Without this wait the
  // clock could move on before there is anything to fire.
  await soon(() => expect(console.error).toHaveBeenCalledTimes(2));
  expect(device.toasts).toEqual(['product.tips5']);
  delete server.trouble.iosPay;
  // 31 seconds are just past the 30 that the game waits between attempts.
  tree.step(31);
  await soon(() => expect(server.marked).toEqual(['order 1']));
  takeRewards();
  expect(account().gold).toBe(120);
});

test('what is paid for is not charged again while it is under way, nor what it holds', async () => {
  server.payments['receipt 1'] = { orderId: 'order 1', productId: '1501' };
  server.trouble.iosPay = 'down';
  SdkMgr.payProduct('1501');
  host.say('payOver', 'receipt 1');
  await soon(() => expect(device.toasts).toEqual(['product.tips5']));
  delete server.trouble.iosPay;
  // Product 1501 covers both of these. Instead of charging, the game shows a toast and settles the
  // waiting order at once, without the timer.
  SdkMgr.payProduct('401');
  SdkMgr.payProduct('601');
  expect(host.told('BuyProduct')).toEqual(['1501']);
  expect(device.toasts).toEqual(['product.tips5', 'product.tips5', 'product.tips5']);
  await soon(() => expect(host.told('CheckOrderOver')).toEqual(['order 1']));
  takeRewards();
  expect([account().gold, account().map.payRecord.adFree]).toEqual([688 + 188, true]);
  // Gold can be bought as often as the player likes, whatever waits.
  server.trouble.iosPay = 'down';
  SdkMgr.payProduct(gold);
  host.say('payOver', 'receipt 2');
  SdkMgr.payProduct(gold);
  expect(host.told('BuyProduct')).toEqual(['1501', gold, gold]);
  await soon(() => expect(device.toasts).toHaveLength(4));
});

test('a paid master who came another way meanwhile is paid out in silk, and a restore pays nothing more', () => {
  account().map.adventureInfo.skins.push(4);
  SdkMgr.dealPayReward('704');
  takeRewards();
  const { silk } = account();
  expect(silk).toBeGreaterThan(0);
  // The master is owned already, so the restore skips the gift instead of paying silk again.
  host.say('restoreSuccess', '704');
  takeRewards();
  expect(account().silk).toBe(silk);
});

test('a receipt that the server refuses brings nothing, and a cancelled purchase leaves nothing', async () => {
  SdkMgr.payProduct(gold);
  host.say('payOver', 'forged');
  await soon(() => expect(device.toasts).toEqual(['product.tips2']));
  // The offer behind the refused receipt is still noted as unpaid. This purchase replaces it, and
  // the cancellation then clears the new one.
  SdkMgr.payProduct(gold);
  host.say('payFaile');
  expect(device.opened).toEqual([]);
  expect([account().gold, account().map.openOrders, account().map.freeGift.giftBuyRecored]).toEqual([
    0,
    [],
    [],
  ]);
});

test('prices add up to the very threshold that they reach', () => {
  nativeBridge.connect(null);
  const topUp = account().map.cumulativeRechargeSave;
  // Three times 0.99 leads over 27.01 and 28 to 28.99. Each sum is rounded, so no floating-point
  // remainder is left.
  Object.assign(topUp, { remainTime: 60, recharge: 26.02 });
  for (let i = 0; i < 3; i++) SdkMgr.payProduct(gold);
  expect(topUp.recharge).toBe(28.99);
});

test('what was bought for good is restored, and pays its rewards only once', () => {
  for (let i = 0; i < 2; i++) {
    host.say('restoreSuccess', '301,401,601,1501');
    // The skin has to be granted before the second round, which looks at what the player owns.
    takeRewards();
  }
  const { payRecord, recharge } = account().map;
  expect([payRecord.adFree, payRecord.monthCard, recharge]).toEqual([true, true, 0]);
  // Products 401 and 601 bring these two amounts; 1501 is then skipped, as both rights are in
  // force. Nothing is added to the recharge total by a restore.
  expect(account().gold).toBe(688 + 188);
  expect(account().map.chefs[0].skins[1]).toMatchObject({ id: 103, chips: 0 });
});

/** Without a host the product comes at once. */
test.each<[string, string, () => unknown, unknown]>([
  ['shop gold', '102', () => account().copper > 0, true],
  ['a chef skin', '301', () => account().map.chefs[0].skins.map(({ id }) => id), [1, 103]],
  ['temporary passes', '502', () => account().map.payRecord.adTempTimes, 25],
  ['both cards', '1501', () => account().gold, 688 + 188],
  ['a master', '704', () => account().map.adventureInfo.skins, [1, 4]],
  ['cloth', '804', () => account().map.adventureInfo.cloth, 30],
  ['a pack with a shopkeeper', '1004', () => account().map.saveKeeper.unlockKeeper, [7, 8]],
  [
    'a pack with pots and a master',
    '1102',
    () => [account().boxNum, account().map.adventureInfo.skins],
    [288, [1, 6]],
  ],
  ['the first charge', '1201', () => account().map.payRecord.isDenglongGet, true],
  ['the game pass', '1301', () => account().map.payRecord.gamePass, true],
])('a gift holds %s', (_, id, read, expected) => {
  nativeBridge.connect(null);
  SdkMgr.payProduct(id);
  // Some products only set a right and open no pop-up; then this does nothing.
  takeRewards();
  expect(read()).toEqual(expected);
  expect(account().map.recharge).toBeGreaterThan(0);
});
