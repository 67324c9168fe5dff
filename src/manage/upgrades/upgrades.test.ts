/*
 * Plays the upgrade screens in a headless game: it taps buttons, lets time run and compares the
 * account with what is on the screen. One game and one account serve all the tests, so what one of
 * them buys or leaves open is still there for the next, and the tests set the levels, stars and
 * copper they depend on. The helper open builds a board for a chosen state; the star screen and
 * the sale of a stall are also opened straight through the gui.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { shown } from '../../../test/playGame';
import { SdkMgr } from '../../account/SdkMgr';
import { StateEnum } from '../../account/save/restaurant';
import { account, smc } from '../../account/smc';
import { DropType } from '../../core/enums/DropType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { Label } from '../../engine/scene/ui/Label';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { openStreet } from '../../restaurant/testing/openStreet';
import { byId } from '../../tables/lists';
import { StallUpgradeView } from './StallUpgradeView';

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});

/**
 * Star 0 and shop level 1 are written when left out, so neither carries over from the test before.
 * The old view is removed first, because a board takes its facility only when it is added.
 * Facilities are picked by place, id 12 from index 11.
 */
async function open(id: number, level: number, starLv = 0, shopLevel = 1): Promise<StallUpgradeView> {
  Object.assign(account().map.facilites[id - 1], { level, starLv });
  account().usr.shopLevel = shopLevel;
  services.gui.remove(UIID.StallUpgradeView);
  services.gui.open(UIID.StallUpgradeView, [{ x: -182, y: -80 }, id]);
  await game.run(0.2);
  return shown('StallUpgradeView')!.getComponent(StallUpgradeView)!;
}

/**
 * One of these shows at a time. btnRaise is not among them, since it accompanies the first two.
 */
const buttons = ['btnLevel', 'btnStar', 'btnMax', 'btnTips'] as const;

// Level 71 with star 1 is 21 past the threshold of 50; at 10 levels a step that makes two full
// markers and a share of 0.1.
it.each([
  ['a step under way', { level: 9 }, 'btnLevel', 0, 0.9],
  ['the threshold of the first star', { level: 50 }, 'btnStar', 5, 0],
  ['just after the first star', { level: 51, star: 1, shop: 2 }, 'btnLevel', 0, 0.1],
  ['the cap of the shop level', { level: 70, star: 1, shop: 2 }, 'btnLevel', 2, 0],
  ['above that cap', { level: 71, star: 1, shop: 2 }, 'btnTips', 2, 0.1],
  ['the last star', { level: 200, star: 3, shop: 7 }, 'btnMax', 5, 1],
])('offers what comes next: %s', async (_, at: At, button, full, share) => {
  const panel = await open(1, at.level, at.star, at.shop);
  expect(buttons.filter((name) => panel[name].active)).toEqual([button]);
  // With the last star the board returns before it touches the markers, so their number is not
  // compared there.
  if (button !== 'btnMax') expect(panel.startList.filter(({ isFull }) => isFull)).toHaveLength(full);
  expect(panel.starProgress.fillRange).toBeCloseTo(share);
});
interface At {
  level: number;
  star?: number;
  shop?: number;
}

it('sells one level a tap, and pays for each step once, also when the panel closes at once', async () => {
  const panel = await open(1, 9);
  const { facilites } = account().map;
  account().copper = 1e6;
  const { gold } = account();
  // Going from 9 to 10 completes the first step, which pays 1 gold.
  await game.tap(panel.btnLevel);
  expect(facilites[0].level).toBe(10);
  // The reward opens 0.3 seconds after the sale, so at this point it is still to come.
  panel.close();
  // Nor is it lost when the game is closed before the reward shows.
  smc.api.saveGame(account().map);
  expect(account().map.untakenRewards).toMatchObject([{ type: DropType.gold, rewardNum: 1 }]);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  await game.run(1);
  await game.tap(shown('CommonRewardGetView')!.find('beside')!);
  expect(account().gold).toBe(gold + 1);
  // Level 10 has been paid for already, so opening the board at it must not bring a second reward.
  await open(1, 10);
  await game.run(1);
  expect(shown('CommonRewardGetView')).toBeNull();
});

it('raises the star of a facility for its price, and gives it the look of that star', async () => {
  await open(1, 50);
  await game.tap(shown('btnStar')!);
  await game.until(() => shown('StallUpgradeStarView'), 'the star screen');
  await game.run(0.5);
  const stall = account().map.facilites[0];
  // One short of the price of 400. The refusal leaves the star screen open, so the same button
  // serves for the second try.
  account().copper = 399;
  await game.tap(shown('btnGold')!);
  await game.until(() => shown('AddMoneyView'), 'the offer of copper');
  expect([stall.starLv, account().copper]).toEqual([0, 399]);
  services.gui.remove(UIID.AddMoneyView);
  account().copper = 400;
  await game.tap(shown('btnGold')!);
  expect(account().copper).toBe(0);
  // The star brings a level along, 50 to 51.
  expect([stall.starLv, stall.nowShowStar, stall.level]).toEqual([1, 1, 51]);
  expect(shown('StallUpgradeStarView')).toBeNull();
});

it('raises one star when two adverts end', async () => {
  account().usr.shopLevel = 7;
  Object.assign(account().map.facilites[0], { level: 200, starLv: 2 });
  services.gui.open(UIID.StallUpgradeStarView, 1);
  await game.until(() => shown('StallUpgradeStarView'), 'the star screen');
  await game.run(0.5);
  // Grants are collected and not run, so that both adverts are still pending when the first one
  // ends.
  const grants: (() => void)[] = [];
  const advert = vi.spyOn(SdkMgr, 'playRewardVideo').mockImplementation((_, grant) => grants.push(grant));
  await game.tap(shown('btnVideo')!);
  await game.run(0.7);
  await game.tap(shown('btnVideo')!);
  advert.mockRestore();
  // The first grant raises star 2 to 3. The second finds no star due and changes nothing.
  for (const grant of grants) grant();
  expect([grants.length, account().map.facilites[0].starLv]).toEqual([2, 3]);
});

it('shows the lantern with its three gifts and nothing to buy', async () => {
  const panel = await open(12, 1);
  // nextRaise answers 'none' for the lantern whatever its level and star, and that leaves btnMax.
  expect(buttons.filter((name) => panel[name].active)).toEqual(['btnMax']);
  const rows = [panel.attItem, panel.attItem2, panel.attItem3].map(({ desc1 }) => desc1.text);
  expect(rows).toEqual(['来客数量 5', '备菜时间-35%', '洗碗时间-35%']);
  panel.close();
});

it('sells a stall for exactly its price, and opens it with its cook and first dish', async () => {
  await game.run(1);
  // One short of the price of 300, so the first tap must leave the stall locked.
  account().copper = 299;
  services.gui.open(UIID.CommonConfirmView, 2);
  await game.run(0.5);
  const yes = shown('btnVideo')!;
  // Opening is muted during the first tap, so nothing can come over the confirm view, whose button
  // is tapped again below. It has to work again before the second tap, which leads to the
  // announcement.
  const asked = vi.spyOn(services.gui, 'open').mockImplementation(() => {});
  await game.tap(yes);
  asked.mockRestore();
  const { facilites, menus, chefs } = account().map;
  expect(facilites[1].state).toBe(StateEnum.Lock);
  // Locked by hand, so that the check below proves that the purchase opens the dish.
  byId(menus, 2005)!.isUnlock = false;
  account().copper = 300;
  await game.tap(yes);
  expect(account().copper).toBe(0);
  expect([facilites[1].state, chefs[1].isUnlock]).toEqual([StateEnum.Unlock, true]);
  expect(menus.find(({ id }) => id === 2005)!.isUnlock).toBe(true);
  await game.until(() => shown('StallUnlockView'), 'the announcement');
  await game.run(0.5);
  expect(shown('StallUnlockView')!.find('textDesc')!.getComponent(Label)!.text).toBe('口口筋道爆锤摊');
  // The street was opened with stall 1 alone; the purchase adds stall 2 to the running shop.
  expect(GameMgr.Instance.shop.ShopModel.stalls.map(({ StallModel }) => StallModel.id)).toEqual([1, 2]);
});
