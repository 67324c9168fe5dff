/*
 * Plays the chef screen in a headless game by tapping its nodes, and checks both the save and what
 * is shown. One street with the first stall open serves all tests; before each of them the screens
 * are closed and the first chef gets two skins with one star and no shards. Tests may therefore
 * change the save freely, but have to open the screen themselves.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { shown, textOf } from '../../../test/playGame';
import { SaveChefSkin } from '../../account/save/restaurant';
import { account } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { skeleton } from '../../engine/services/skeletons';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { openStreet, stallAt } from '../../restaurant/testing/openStreet';
import { ChefView } from './ChefView';

/**
 * Ids of two skins of the first stall; the second one is the card at index 1, which the lesson
 * also points at.
 */
const [base, better] = [1, 101];
let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});
// Time runs on after the screens are removed, so that leftovers of the last test can settle. The
// guide step is set to one at which the lesson about skins does not start.
beforeEach(async () => {
  services.gui.popup.clear(true);
  for (const screen of [UIID.ChefView, UIID.GuideView, UIID.AddItemTipsView]) services.gui.remove(screen);
  await game.run(0.5);
  account().usr.guideStep = 12;
  const chef = account().map.chefs[0];
  chef.curSkin = base;
  chef.skins = [base, better].map((id) => Object.assign(new SaveChefSkin(id), { startLevel: 1, chips: 0 }));
});

/**
 * Waits longer than the 0.1 seconds before the list is filled and the 0.5 before the lesson
 * starts.
 */
const open = async () => {
  services.gui.open(UIID.ChefView, 1);
  await game.run(0.7);
  return shown('ChefView')!.getComponent(ChefView)!;
};

// toBe compares identity, so the stall has to hold the very skeleton object of the new skin, not
// just a different one.
it('puts another cook behind the counter at once', async () => {
  const { memberList } = await open();
  const cook = () => stallAt(1).view.chefSpineDown.data;
  const before = cook();
  await game.tap(memberList.cellAt(1)!.find('btnChange')!);
  await game.run(0.3);
  expect(account().map.chefs[0].curSkin).toBe(better);
  expect(cook()).not.toBe(before);
  expect(cook()).toBe(skeleton('spine/chef/1/am_chef1_1/am_chef1_1_down'));
  expect(memberList.cellAt(1)!.find('btnUsing')!.active).toBe(true);
  expect(memberList.cellAt(0)!.find('btnChange')!.active).toBe(true);
});

// The price is read from the label, the part after the slash. One shard too few opens the tips
// with the number held; the exact price leaves 0 shards and star 2. With plenty of shards three
// more taps lead to star 5, where the upgrade button gives way to the mark for the last star.
it('raises a star for exactly its shards, up to the last one', async () => {
  await open();
  const [skin] = account().map.chefs[0].skins;
  const cost = Number(textOf('progressLabel')!.split('/')[1]);
  skin.chips = cost - 1;
  await game.tap(shown('btnUpgrade')!);
  expect(services.gui.paramsOf(UIID.AddItemTipsView)).toEqual([[DropType.chefShard, cost - 1]]);
  services.gui.remove(UIID.AddItemTipsView);
  await game.run(0.5);
  skin.chips = cost;
  await game.tap(shown('btnUpgrade')!);
  expect([skin.startLevel, skin.chips]).toEqual([2, 0]);
  skin.chips = 1e6;
  for (let star = 2; star < 5; star++) await game.tap(shown('btnUpgrade')!);
  expect([skin.startLevel, !!shown('btnMax'), shown('btnUpgrade')]).toEqual([5, true, null]);
});

// The fourth card is a skin that the chef was not given, so the price and the upgrade button of
// the skin shown before must be gone.
it('shows a skin that is not there without the numbers of the last one', async () => {
  const { memberList } = await open();
  await game.tap(memberList.cellAt(3)!.find('card')!);
  expect([shown('priceNow'), shown('btnUpgrade'), !!shown('btngoUnlock')]).toEqual([null, null, true]);
  expect(memberList.cellAt(3)!.find('btnChange')!.active).toBe(false);
});

// The second skin is taken away first, which leaves 1 of 2 stars. The screen is not opened again
// after the rewards, so its texts can only be right if it hears about them.
it('knows at once a skin and its shards that are won while the screen lies below', async () => {
  account().map.chefs[0].skins.pop();
  const { memberList } = await open();
  await game.tap(memberList.cellAt(1)!.find('card')!);
  expect([!!shown('btngoUnlock'), textOf('collectProgress')]).toEqual([true, '1/2']);
  account().dealReward(new CommonRewardData(DropType.chefSkin, better, 1));
  account().dealReward(new CommonRewardData(DropType.chefShard, better, 3));
  expect(textOf('progressLabel')).toMatch(/^3\//);
  expect(textOf('collectProgress')).toBe('2/2');
  expect(memberList.cellAt(1)!.find('btnChange')!.active).toBe(true);
});

// Two skins with one star each make 2/2. The second stall is locked, so its tab only brings up the
// message.
it('counts the stars of open stalls only, and says why a tab stays closed', async () => {
  await open();
  expect(textOf('collectProgress')).toBe('2/2');
  await game.tap(shown('nav2')!);
  expect(textOf('notify')).toBe('请先解锁摊位！');
});

// Both ways have to end at the same step; only with the second skin does the cook change.
it.each([
  ['teaches to change the cook', true],
  ['has nothing to teach without a second skin', false],
])('%s', async (_, isOwned) => {
  if (!isOwned) account().map.chefs[0].skins.pop();
  account().usr.guideStep = 8802;
  GameMgr.Instance.isGuiding = true;
  await open();
  // Taps the talk if there is one, otherwise the ring, until the guide is over. The limit makes a
  // lesson that hangs fail with its step instead of looping forever.
  for (let taps = 0; GameMgr.Instance.isGuiding; taps++) {
    expect(taps, `taps until step ${account().guideStep}`).toBeLessThan(15);
    const next = shown('talkNode') ?? shown('ring');
    if (next) await game.tap(next);
    await game.run(0.7);
  }
  expect([account().guideStep, account().map.chefs[0].curSkin]).toEqual([8807, isOwned ? better : base]);
});
