/*
 * Plays the shop level screens in a headless game: the announcement, the upgrade by tasks, the
 * locked hero and the sale of skins. One game is opened for the whole file, and the tests change
 * its account directly, so each starts from what the ones before it left behind. They act by
 * tapping nodes and waiting for screens, then check both the texts shown and the account.
 */
import { beforeAll, expect, it } from 'vitest';
import { shown, shownParts, textOf } from '../../../test/playGame';
import { account } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { skeleton } from '../../engine/services/skeletons';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { openStreet } from '../../restaurant/testing/openStreet';
import { Opening } from './Opening';
import { ShopLevelAtt } from './ShopLevelAtt';
import { SkinCell } from './SkinCell';

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});

/**
 * The texts of the openings that a screen shows, in order.
 */
const opened = (screen: string) => shownParts(Opening, shown(screen)!).map(({ desc }) => desc.text);
/**
 * One line for each attribute: its name, its present value and, only while nextNode is active, the
 * next value.
 */
const bonuses = (screen: string) =>
  shownParts(ShopLevelAtt, shown(screen)!).map(({ labelDesc, labelValue, labelNext, nextNode }) =>
    [labelDesc.text, labelValue.text, nextNode.active ? labelNext.text : ''].join(' '),
  );

it('announces a new level and pays just what it showed, once it is closed', async () => {
  const { gold } = account();
  account().shopLevel = 2;
  await game.until(() => shown('ShopUpgradeView'), 'the announcement');
  await game.run(0.5);
  expect(bonuses('ShopUpgradeView')).toEqual(['总收入 +0% +5%', '来客数量 +6 +7']);
  expect(opened('ShopUpgradeView')).toEqual(['口口筋道爆锤摊', '顾客事件', '签到功能', '宝物']);
  const shownReward = textOf('numLabel');
  // The announcement only shows the reward; the gold must not have moved yet.
  expect(account().gold).toBe(gold);
  await game.tap(shown('btn_close')!);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  await game.run(1);
  await game.tap(shown('beside')!);
  // Measured against the balance from before the level rose, so a second payment would fail here
  // as well as a missing one.
  expect(account().gold - gold).toBe(Number(shownReward));
});

it('has nothing to open at the last level', async () => {
  // The level before goes into usr and the new one through account().shopLevel, so that the screen
  // compares 6 with 7.
  account().usr.shopLevel = 6;
  account().shopLevel = 7;
  await game.until(() => shown('ShopUpgradeView'), 'the announcement');
  await game.run(0.5);
  expect([bonuses('ShopUpgradeView')[0], opened('ShopUpgradeView')]).toEqual(['总收入 +35% +40%', []]);
  await game.tap(shown('btn_close')!);
});

/**
 * Clears the windows that an earlier test may have left, then opens the shop on the given tab and
 * gives it half a second to settle.
 */
const openShop = async (tab: number) => {
  services.gui.clearWithOutView(UIID.Main);
  await game.run(0.5);
  services.gui.open(UIID.ShopLevelView, [null, tab]);
  await game.until(() => shown('ShopLevelView'), 'the shop');
  await game.run(0.5);
};

it('raises the level once its tasks are done, and by one', async () => {
  const { usr } = account();
  // Only the length of the task list matters to the progress shown: 26 equal entries read as
  // 26/27, one short of the upgrade.
  Object.assign(usr, { shopLevel: 1, shoplevelTaskList: new Array(26).fill(1), mainTaskId: 30 });
  await openShop(1);
  expect([textOf('labelLv'), textOf('labelProgress'), shown('btnUpgrade')]).toEqual([
    '店铺Lv.1',
    '26/27',
    null,
  ]);
  expect(opened('ShopLevelView')).toEqual(['口口筋道爆锤摊', '顾客事件', '签到功能', '宝物']);
  await game.tap(shown('btn_close')!);
  // The 27th entry completes the level. The shop was closed before and is opened again to show it.
  usr.shoplevelTaskList.push(27);
  await openShop(1);
  // Kept in a variable because the node is looked at again below, once it is no longer active.
  const upgrade = shown('btnUpgrade')!;
  await game.tap(upgrade);
  // The level rises by one, the task list starts empty, and the current main task, 30, is noted as
  // the start of the new level.
  expect([usr.shopLevel, usr.shoplevelTaskList, usr.levelStartTaskId]).toEqual([2, [], 30]);
  expect([textOf('labelProgress'), upgrade.active]).toEqual(['0/22', false]);
  services.gui.remove(UIID.ShopUpgradeView);
  services.gui.remove(UIID.ShopLevelView);
});

it('keeps the hero under lock until the adventure opens, and tells when that is', async () => {
  // The level is still 2 from the test before, below the 3 that the notice names.
  await openShop(3);
  await game.tap(shown('btnNav2')!);
  expect([shown('avatarNode'), textOf('notify')]).toEqual([null, '经营3级开启']);
  await game.tap(shown('soundNode')!);
  expect(services.audio.switchEffect).toBe(false);
  // A second tap turns the sound on again, since the tests share the audio service.
  await game.tap(shown('soundNode')!);
  await game.tap(shown('btn_close')!);
});

it('sells a skin for silk and puts it on the hero, who wears it in the street at once', async () => {
  const info = account().map.adventureInfo;
  account().usr.shopLevel = 3;
  // The skin costs 128, as 200 less 72 shows below, so 127 is short by just one.
  account().silk = 127;
  await openShop(2);
  // Looked up anew on each call, so that the cells are those of the moment.
  const cells = () => shown('avatar_memberList')!.find('content')!.children;
  const names = cells().map((cell) => cell.getComponent(SkinCell)!.nameLabel.text);
  expect([names[0], names.at(-1)]).toEqual(['小东家', '大东家']);
  await game.tap(cells().at(-1)!);
  await game.tap(shown('payBtn')!);
  await game.until(() => shown('AddItemTipsView'), 'the ways to more silk');
  services.gui.remove(UIID.AddItemTipsView);
  account().silk = 200;
  await game.run(0.7);
  await game.tap(shown('payBtn')!);
  // Buying does not dress the hero: skin 2 is owned now, but skin 1 is still worn until changeBtn
  // is tapped.
  expect([account().silk, info.skins, info.curUseSkin]).toEqual([72, [1, 2], 1]);
  await game.run(0.7);
  await game.tap(shown('changeBtn')!);
  expect([info.curUseSkin, shown('ShopLevelView')]).toEqual([2, null]);
  expect(GameMgr.Instance.shop.ShopView.admin!.spine.data).toBe(skeleton('spine/am_master/am_master2'));
});
