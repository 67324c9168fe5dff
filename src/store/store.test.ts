/*
 * Plays the store as a player would, by taps in a headless game, and checks what the account holds
 * and what the screens show. A single game serves all tests: before each one the bridge to the
 * app, the pop-ups, the store, copper and gold are reset, while other changes to the account stay.
 * A test therefore sets the state it relies on, and `open` brings up its screen afresh. Most
 * purchases are followed by `takeRewards`, which waits for the rewards and taps them away.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { shown, startGame } from '../../test/playGame';
import { newGame } from '../account/save/newGame';
import { SaveSuperGift } from '../account/save/offers';
import { account } from '../account/smc';
import { HostApp } from '../account/testing/HostApp';
import { RewardType } from '../core/enums/CommonEnum';
import { GameEvent } from '../core/GameEvent';
import type { Opening } from '../core/screens/ScreenArguments';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import type { Headless } from '../engine/headless/Headless';
import type { Node } from '../engine/scene/Node';
import { tree } from '../engine/scene/SceneTree';
import { Button } from '../engine/scene/ui/Button';
import { Label } from '../engine/scene/ui/Label';
import { Sprite } from '../engine/scene/ui/Sprite';
import { nativeBridge } from '../engine/services/nativeBridge';
import { GameMgr } from '../restaurant/game/GameMgr';
import { GiftPage } from './page/GiftPage';
import { SuperGiftPanel1 } from './superGifts/SuperGiftView';

let game: Headless;

beforeAll(async () => {
  // The game listens to the app that is there when it starts.
  new HostApp();
  // The second argument makes the save with which the game starts.
  game = await startGame({}, () => {
    const map = newGame();
    // Behind all lessons, so that none interferes.
    map.user.guideStep = 9999;
    map.user.mainTaskId = 5;
    return map;
  });
}, 30_000);

beforeEach(async () => {
  // Without an app connected an advert pays at once, as the copper test relies on. Tests that
  // decide for themselves when an advert ends make their own `HostApp`.
  nativeBridge.connect(null);
  services.gui.popup.clear(true);
  services.gui.remove(UIID.GiftView);
  await game.run(1);
  Object.assign(account(), { copper: 0, gold: 0 });
});

/**
 * Closes what is open first, so that the screen starts anew with its arguments and reads the
 * account as it is now.
 */
async function open<S extends UIID>(screen: S, ...opening: Opening<S>): Promise<void> {
  services.gui.popup.clear(true);
  // The inner `screen` hides the parameter only within this loop; the one opened below is again
  // the screen asked for.
  for (const screen of [UIID.GuestUnlockView, UIID.GiftView, UIID.FirstChargeView])
    services.gui.remove(screen);
  await game.run(0.5);
  services.gui.open(screen, ...opening);
  await game.run(0.5);
}

/**
 * The first wait lets the rewards appear, the last lets them go. The tap lands 40 above the
 * screen's lower edge, in the middle.
 */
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
    // The difference is taken in each round, since the copper adds up over the five.
    paid.push(account().copper - before);
  }
  // Each step adds 67 or 68, about a tenth of the first 676.
  expect(paid).toEqual([676, 743, 811, 878, 946]);
  await open(UIID.AddMoneyView, RewardType.Copper);
  expect([!!shown('btnGet'), !!shown('btnEnd')]).toEqual([false, true]);
  account().resetSaveDay();
  await open(UIID.AddMoneyView, RewardType.Copper);
  expect(!!shown('btnGet')).toBe(true);
  // The day's count is fresh from the reset, so it is the total of 100 that takes the button away
  // here.
  account().usr.totalCopperAdNum = 100;
  await open(UIID.AddMoneyView, RewardType.Copper);
  expect(!!shown('btnGet')).toBe(false);
});

test('an advert for gold pays what the player has seen, also after a second tap and when the pop-up is closed', async () => {
  const host = new HostApp();
  await open(UIID.AddMoneyView, RewardType.Gold);
  await game.tap(shown('btnGet')!);
  await game.tap(shown('btnGet')!);
  // The second tap comes while the first advert is still running and must not ask the app for
  // another.
  expect(host.told('playReward')).toHaveLength(1);
  await game.tap(shown('btn_close')!);
  // Closing the pop-up neither pays nor counts the advert. Both happen only when the app reports
  // its success, although the pop-up is gone by then.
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
    // The picture of a video stands on the button only when an advert is the price.
    const isFree = !shown('video');
    await game.tap(shown('btnGet')!);
    expect(services.gui.has(UIID.DoubleBenefitView)).toBe(false);
    await game.run(1);
    starts.push([isFree, GameMgr.Instance.shopBenefitMult]);
    await open(UIID.DoubleBenefitView);
    expect([!!shown('btnGet'), !!shown('timeNode')]).toEqual([false, true]);
    // Six minutes on, the doubling has run out and the next round can start another.
    game.now += 360_000;
  }
  const isGray = () => shown('btnGet')!.getComponent(Sprite)!.grayscale;
  expect(starts).toEqual([
    [true, 2],
    [false, 2],
    [false, 2],
    [false, 2],
  ]);
  await open(UIID.DoubleBenefitView);
  expect(isGray()).toBe(true);
  await game.tap(shown('btnGet')!);
  // Four starts leave `catUseNum` at 3, so the free one isn't counted. The fifth try changes
  // nothing: the income stays single and the pop-up stays open.
  expect([usr.catUseNum, GameMgr.Instance.shopBenefitMult]).toEqual([3, 1]);
  expect(services.gui.has(UIID.DoubleBenefitView)).toBe(true);
  account().resetSaveDay();
  await open(UIID.DoubleBenefitView);
  expect([shown('video'), isGray()]).toEqual([null, false]);
});

/** The button of this name on the n-th card of the list that is shown. */
const cardPart = (list: string, n: number, part: string) => {
  // Hidden cards are left out before counting, so `n` is the place among the visible ones, from 0.
  // A place beyond the last card throws, which fails the test.
  const found = shown(list)!
    .find('content')!
    .children.filter(({ active }) => active)
    [n].find(part)!;
  // A part may exist and yet be hidden, by itself or by a parent; both count as absent.
  return found.activeInHierarchy ? found : null;
};
const text = (node: Node | null) => node?.getComponentInChildren(Label)?.text;

test('the store opens on the page that was asked for, and each tab shows its own', async () => {
  const pages = () => ['adNode', 'goldNode', 'ticketNode', 'heishiNode'].filter((name) => shown(name));
  // The spy sits on the services that all tests share, hence the restore at the end.
  const sounds = vi.spyOn(services.audio, 'playEffect');
  await open(UIID.GiftView, GiftPage.artifact);
  expect(pages()).toEqual(['ticketNode']);
  for (const [tab, page] of [
    ['adBtn', 'adNode'],
    ['heishi', 'heishiNode'],
    ['goldBtn', 'goldNode'],
  ]) {
    await game.tap(shown(tab)!);
    expect(pages()).toEqual([page]);
  }
  // One sound for each tap on a tab; opening the store makes none.
  expect(sounds).toHaveBeenCalledTimes(3);
  sounds.mockRestore();
});

test('a free pack comes once a day, one for an advert as often as it says, and the first paid gold is doubled', async () => {
  const { freeGift } = account().map;
  await open(UIID.GiftView, GiftPage.gold);
  await game.tap(shown('kind1')!);
  expect(shown('shopRedPoint')).toBeTruthy();
  // The second round finds the free pack already taken. Copper therefore stays at 188, the amount
  // of one pack, and the mark on the tab is gone.
  for (let i = 0; i < 2; i++) {
    await game.tap(cardPart('scrollList', 0, 'btnFree')!);
    await takeRewards();
  }
  expect([account().copper, shown('shopRedPoint')]).toEqual([188, null]);

  await game.tap(shown('kind2')!);
  for (let i = 0; i < 2; i++) {
    await game.tap(cardPart('scrollList', 0, 'btnAd')!);
    await takeRewards();
  }
  // One advert was allowed, so two taps bring 5 gold once and the button shows that none is left.
  expect([account().gold, text(cardPart('scrollList', 0, 'btnAd'))]).toEqual([5, '0/1']);

  expect(cardPart('scrollList', 1, 'doubleNode')).toBeTruthy();
  const paid = () => cardPart('scrollList', 1, 'btnBuy')!;
  await game.tap(paid());
  await takeRewards();
  // The pack holds 120 gold and gives 240 the first time. With the 5 from the advert that makes
  // 245, and the second purchase adds the plain 120.
  expect([account().gold, cardPart('scrollList', 1, 'doubleNode')]).toEqual([5 + 240, null]);
  await game.tap(paid());
  await takeRewards();
  expect(account().gold).toBe(5 + 240 + 120);

  account().resetSaveDay();
  // A new day opens both again: the free pack and those for adverts.
  expect([freeGift.freeGift1, freeGift.adSave]).toEqual([false, []]);
});

test('an advert pays the pack that was tapped, whatever the list shows by then', async () => {
  const host = new HostApp();
  await open(UIID.GiftView, GiftPage.gold);
  await game.tap(shown('kind2')!);
  await game.tap(cardPart('scrollList', 0, 'btnAd')!);
  // The list changes to the copper packs while the advert runs. Gold must still come, because the
  // pack was settled by the tap and not by the place in the list.
  await game.tap(shown('kind1')!);
  host.say('AdSuccess');
  await takeRewards();
  expect([account().gold, account().copper]).toEqual([5, 0]);
});

test('a cook who is there can be bought again, for shards; a hero can not', async () => {
  const { adventureInfo, chefs } = account().map;
  await open(UIID.GiftView, GiftPage.gold);
  const buyCook = async () => {
    await game.tap(cardPart('scrollList', 0, 'btnBuy')!);
    // He is presented before he is taken.
    while (services.gui.has(UIID.CommonRewardGetView)) await takeRewards();
  };
  await buyCook();
  expect(cardPart('scrollList', 0, 'gotNode')).toBeTruthy();
  await buyCook();
  // The second purchase of the same cook turns into shards of his skin.
  expect(chefs[0].skins.find(({ id }) => id === 103)?.chips).toBeGreaterThan(0);

  // The hero is added before the tab is tapped, since showing a page refreshes its cards.
  adventureInfo.skins.push(4);
  await game.tap(shown('baowuBtn')!);
  const hero = cardPart('scrollList', 3, 'btnBuy')!;
  expect(hero.getComponent(Button)!.interactable).toBe(false);
});

test('the black market sells each offer once, for its price rounded down', async () => {
  const { map } = account();
  // The offer is fixed to 30 pieces at a discount of 0.7, so that the price doesn't depend on what
  // the day has brought.
  Object.assign(map.saveHeishiDay.find(({ id }) => id === 5)!, { num: 30, discount: 0.7 });
  await open(UIID.GiftView, GiftPage.heishi);
  const abacus = () => cardPart('memberList', 4, 'btnBuy')!;
  // One gold short of the price of 62: nothing may be sold.
  account().gold = 61;
  await game.tap(abacus());
  expect(account().gold).toBe(61);
  account().gold = 62;
  const before = map.saveKeeper.gold;
  // The first round spends 62 and gets 62 back. The second tap buys nothing, so another 62 is
  // added and 124 remain, with the 30 pieces received only once.
  for (let i = 0; i < 2; i++) {
    await game.tap(abacus());
    await takeRewards();
    account().gold += 62;
  }
  expect([account().gold, map.saveKeeper.gold - before]).toEqual([62 + 62, 30]);
  expect(cardPart('memberList', 4, 'getNode')).toBeTruthy();
  account().gold = 1000;
  await game.tap(cardPart('memberList', 3, 'btnBuy')!);
  // The rewards of this purchase are left open on purpose. The double tap aimed at the next card
  // lands on them, and must close them without also buying what lies beneath.
  await game.run(1);
  const { gold } = account();
  await game.doubleTap(cardPart('memberList', 2, 'btnBuy')!);
  expect([services.gui.has(UIID.CommonRewardGetView), account().gold], 'a double tap on the rewards').toEqual(
    [false, gold],
  );
  // The goods of the week are others.
  await game.tap(shown('week')!);
  expect(cardPart('memberList', 4, 'getNode')).toBeNull();

  await game.tap(shown('day')!);
  account().resetSaveDay();
  expect(cardPart('memberList', 4, 'getNode'), 'a new day brings new goods').toBeNull();
});

test('the month card pays each day for thirty days, then it can be bought again', async () => {
  const { freeGift } = account().map;
  await open(UIID.GiftView, GiftPage.adCard);
  expect(shown('packNode')).toBeTruthy();
  await game.tap(shown('btnBuyCard')!);
  await takeRewards();
  expect([account().gold, shown('packNode'), shown('btnBuyCard')]).toEqual([188, null, null]);
  // The card pays 30 for the day at the first tap; the second brings nothing until another day.
  for (let i = 0; i < 2; i++) {
    await game.tap(shown('btnGetReward')!);
    await takeRewards();
  }
  expect([account().gold, shown('adRedPoint')]).toEqual([188 + 30, null]);
  // Moves the purchase back to one minute short of thirty days: the card still runs and can't be
  // bought. The further minute below completes the thirty days.
  freeGift.monthCardTime -= 30 * 86_400_000 - 60_000;
  await open(UIID.GiftView, GiftPage.adCard);
  expect(shown('btnBuyCard')).toBeNull();
  freeGift.monthCardTime -= 60_000;
  await open(UIID.GiftView, GiftPage.adCard);
  expect(shown('btnBuyCard')).toBeTruthy();
});

test('a few skipped adverts can be tried once, until all are skipped for good', async () => {
  const { payRecord } = account().map;
  await open(UIID.GiftView, GiftPage.adCard);
  await game.tap(shown('tempUseBtn')!);
  await game.run(0.5);
  // The page beneath has a `payBtn` of its own, so the button is looked up within the pop-up.
  await game.tap(shown('FreeAdTimeView')!.find('payBtn')!);
  await game.run(0.5);
  expect([payRecord.adTempTimes, services.gui.has(UIID.FreeAdTimeView)]).toEqual([25, false]);
  expect(shown('tempUseBtn')!.getComponent(Button)!.interactable).toBe(false);
  await game.tap(shown('payBtn')!);
  await takeRewards();
  // Skipping all adverts for good also brings 688 gold, and can't be bought twice.
  expect([payRecord.adFree, account().gold]).toEqual([true, 688]);
  expect(shown('payBtn')!.getComponent(Button)!.interactable).toBe(false);
});

test('packs that a level has brought sell once each, while their time runs', async () => {
  const { map } = account();
  // The last number is the time left in seconds: a minute and a half for the first pack, three
  // hours for the second.
  map.saveSuperGift = [new SaveSuperGift(1001, 10, 90), new SaveSuperGift(1002, 10, 3 * 3600)];
  const page = () => shown('superGiftPanel1')!.getComponent(SuperGiftPanel1)!;
  await open(UIID.SuperGiftPanel1);
  expect([page().labelPrice.text, page().labelPer.text, shown('leftArrow')]).toEqual(['$0.59', '$3', null]);
  // A finger pushes the page on.
  const { x, y } = shown('pages')!.toWorld();
  tree.touches.down(1, x, y);
  // A push of 200 to the left is well over the 60 that turn a page, so the next pack comes into
  // view.
  tree.touches.move(1, x - 200, y);
  tree.touches.up(1, x - 200, y);
  await game.run(1);
  expect([page().labelPrice.text, page().labelPer.text]).toEqual(['$1.99', '$12']);
  await game.tap(shown('leftArrow')!);
  await game.run(1);
  expect(page().labelTime.text).toMatch(/00:01:\d\d/);
  // The first pack runs out while its page is still in view. Its button must then sell nothing,
  // though the page itself stays.
  await game.run(90);
  await game.tap(shown('btnBuy')!);
  expect(services.gui.has(UIID.CommonRewardGetView)).toBe(false);
  await game.tap(shown('rightArrow')!);
  await game.run(0.7);
  await game.tap(shown('btnBuy')!);
  await takeRewards();
  expect([services.gui.has(UIID.SuperGiftPanel1), account().copper]).toEqual([false, 60 * 169]);
  // After the sale of the second pack the screen closes, and the pack that ran out is marked like
  // the one bought.
  expect(map.saveSuperGift.every(({ isBuy }) => isBuy)).toBe(true);

  map.saveSuperGift = [new SaveSuperGift(1003, 10, 90)];
  await open(UIID.SuperGiftPanel1);
  expect([shown('priceTab'), shown('dot')], 'without another pack to turn to').toEqual([null, null]);
  services.gui.remove(UIID.SuperGiftPanel1);
});

test('the top-up offers the packs of the shop levels one after the other', async () => {
  account().map.saveSuperGift = [
    new SaveSuperGift(1101, 11, 900),
    new SaveSuperGift(1001, 10, 900),
    new SaveSuperGift(1004, 10, 900),
  ];
  await open(UIID.AddMoneyView, RewardType.Gold);
  // The pack 1101 stands first in the list but is passed over. The pop-up begins with 1001, and
  // once that is paid goes on to 1004 at $6.99.
  expect(text(shown('btnPay'))).toBe('$0.59');
  await game.tap(shown('btnPay')!);
  await game.run(0.5);
  expect(text(shown('btnPay'))).toBe('$6.99');
  account().map.saveSuperGift = [];
  await open(UIID.AddMoneyView, RewardType.Gold);
  // With no pack on offer the pop-up falls back to the advert.
  expect([shown('giftNode'), !!shown('btnGet')]).toEqual([null, true]);
});

test('the first charge brings its rewards over three days, and leaves the main screen after the last', async () => {
  const { payRecord } = account().map;
  account().usr.mainTaskId = 40;
  // The main screen looks at the changed task only when told to.
  services.message.dispatchEvent(GameEvent.RefreshNave);
  expect(shown('btnFirstCharge')).toBeTruthy();
  const claims = () => [1, 2, 3].filter((day) => shown(`day${day}`)!.find('claim')!.activeInHierarchy);
  await open(UIID.FirstChargeView);
  expect(claims()).toEqual([]);
  await game.tap(shown('btnBuy')!);
  await takeRewards();
  // The first day's rewards come with the purchase itself, so no day is left to claim yet.
  expect([payRecord.isDenglongGet, account().copper, shown('btnBuy'), claims()]).toEqual([
    true,
    8888,
    null,
    [],
  ]);

  // The screen stays open over the next days.
  await open(UIID.FirstChargeView);
  const { boxNum } = account();
  for (const day of [2, 3]) {
    game.now += 86_400_000;
    // Long enough for the open screen to notice the new day without being opened again.
    await game.run(1.5);
    expect(claims()).toEqual([day]);
    await game.tap(shown(`day${day}`)!.find('claim')!);
    await takeRewards();
  }
  // Days two and three together bring 100 for `boxNum` and 60 gold. It is compared with the number
  // before, as the account may already hold some.
  expect([account().boxNum - boxNum, account().gold, claims()]).toEqual([100, 60, []]);
  expect(shown('btnFirstCharge')).toBeNull();
});
