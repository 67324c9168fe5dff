import { beforeAll, beforeEach, expect, test } from 'vitest';
import { shown, startGame } from '../../test/playGame';
import { newGame } from '../account/save/newGame';
import { HostApp } from '../account/testing/HostApp';
import { RewardType } from '../core/enums/CommonEnum';
import type { Opening } from '../core/screens/ScreenArguments';
import { services } from '../core/services';
import { smc } from '../core/smc';
import { UIID } from '../core/UIID';
import type { Headless } from '../engine/headless/Headless';
import { tree } from '../engine/scene/SceneTree';
import { nativeBridge } from '../engine/services/nativeBridge';
import { GameMgr } from '../restaurant/game/GameMgr';

let game: Headless;

beforeAll(async () => {
  // The game listens to the app that is there when it starts.
  new HostApp();
  game = await startGame({}, () => {
    const map = newGame();
    // Behind all lessons, so that none interferes.
    map.user.guideStep = 9999;
    map.user.mainTaskId = 5;
    return map;
  });
}, 30_000);

beforeEach(async () => {
  nativeBridge.connect(null);
  services.gui.popup.clear(true);
  await game.run(1);
  Object.assign(account(), { copper: 0, gold: 0 });
});

const account = () => smc.account.AccountModel;

async function open<S extends UIID>(screen: S, ...opening: Opening<S>): Promise<void> {
  services.gui.popup.clear(true);
  services.gui.open(screen, ...opening);
  await game.run(0.5);
}

async function takeRewards(): Promise<void> {
  await game.run(1);
  await game.tapAt(0, -tree.root.height / 2 + 40);
  await game.run(0.5);
}

test('each advert for copper brings more than the one before, five times a day', async () => {
  const paid: number[] = [];
  for (let i = 0; i < 5; i++) {
    const before = account().copper;
    await open(UIID.AddMoneyView, RewardType.Copper);
    await game.tap(shown('btnGet')!);
    await takeRewards();
    paid.push(account().copper - before);
  }
  expect(paid).toEqual([676, 743, 811, 878, 946]);
  await open(UIID.AddMoneyView, RewardType.Copper);
  expect([!!shown('btnGet'), !!shown('btnEnd')]).toEqual([false, true]);
  account().resetSaveDay();
  await open(UIID.AddMoneyView, RewardType.Copper);
  expect(!!shown('btnGet')).toBe(true);
  account().usr.totalCopperAdNum = 100;
  await open(UIID.AddMoneyView, RewardType.Copper);
  expect(!!shown('btnGet')).toBe(false);
});

test('an advert for gold pays what the player has seen, also when the pop-up is closed by then', async () => {
  const host = new HostApp();
  await open(UIID.AddMoneyView, RewardType.Gold);
  await game.tap(shown('btnGet')!);
  await game.tap(shown('btn_close')!);
  expect(account().usr.todayGoldAdNum).toBe(0);
  host.say('AdSuccess');
  await takeRewards();
  expect([account().gold, account().usr.todayGoldAdNum, account().usr.totalGoldAdNum]).toEqual([5, 1, 1]);
});

test('the lucky cat doubles the income: once a day for free, then for three adverts', async () => {
  const { usr } = account();
  const starts: [isFree: boolean, income: number][] = [];
  for (let i = 0; i < 4; i++) {
    await open(UIID.DoubleBenefitView);
    const isFree = !shown('video');
    await game.tap(shown('btnGet')!);
    expect(services.gui.has(UIID.DoubleBenefitView)).toBe(false);
    await game.run(1);
    starts.push([isFree, GameMgr.Instance.shopBenefitMult]);
    await open(UIID.DoubleBenefitView);
    expect([!!shown('btnGet'), !!shown('timeNode')]).toEqual([false, true]);
    game.now += 360_000;
  }
  expect(starts).toEqual([
    [true, 2],
    [false, 2],
    [false, 2],
    [false, 2],
  ]);
  await open(UIID.DoubleBenefitView);
  await game.tap(shown('btnGet')!);
  expect([usr.catUseNum, GameMgr.Instance.shopBenefitMult]).toEqual([3, 1]);
  expect(services.gui.has(UIID.DoubleBenefitView)).toBe(true);
  account().resetSaveDay();
  await open(UIID.DoubleBenefitView);
  expect(shown('video')).toBeNull();
});
