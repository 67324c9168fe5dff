/*
 * Plays the restocking and ice box screens in a headless game, by taps, and reads back the labels
 * and the account. One game serves all the tests, so the hook before each test closes the screens
 * and sets stock, money and room anew. For the tests that buy, openRestock puts chosen packs on
 * offer and hands back the open view.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { shown } from '../../../test/playGame';
import { RestockFoodInfo, SaveFood } from '../../account/save/restaurant';
import { account } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { Label } from '../../engine/scene/ui/Label';
import { ListView } from '../../engine/scene/ui/ListView';
import { now } from '../../engine/services/wallClock';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { openStreet } from '../../restaurant/testing/openStreet';
import { TaskKind } from '../../tables/TaskKind';
import { askForRoom, RestockItem } from './RestockItem';
import { RestockView } from './RestockView';

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});

/**
 * Food ids. The sums below take flour at 4 copper and cabbage at 5.
 */
const [flour, cabbage] = [2, 6];

beforeEach(async () => {
  services.gui.popup.clear(true);
  for (const screen of [UIID.RestockView, UIID.WarehouseView]) services.gui.remove(screen);
  await game.run(1.2);
  const { map, usr } = account();
  map.foods = [new SaveFood(flour, 10), new SaveFood(cabbage, 0)];
  // The ice box holds 60, so the 10 flour in stock leave room for 50. With bagUpgradeNum at 1,
  // nextExtension looks up row 1.
  Object.assign(usr, { iceboxContentNum: 60, iceboxUpNum: 0, bagUpgradeNum: 1, bag: 0, copper: 1000 });
  map.markets[0].discount = 100;
  map.user.mainTaskId = 12;
  // The lists are emptied and refilled in place, so whoever holds the arrays sees the new content.
  // Both foods are needed, but just cabbage is short.
  account().allNeedFoodMetarialList.splice(0, Infinity, flour, cabbage);
  account().shortFoodMetarialList.splice(0, Infinity, cabbage);
});

async function openRestock(...packs: [food: number, count: number][]): Promise<RestockView> {
  account().map.restockFoodList = packs.map(([id, num]) => new RestockFoodInfo(id, num));
  // At -1 areOffersDue would report that new offers are due. The time is set before the view
  // opens, so that the packs above can stay.
  GameMgr.Instance.marketColdTime = 60;
  services.gui.open(UIID.RestockView);
  await game.run(0.5);
  return shown('RestockView')!.getComponent(RestockView)!;
}
const cell = (view: RestockView, index: number) =>
  view.restockContent.cellAt(index)!.getComponent(RestockItem)!;
const beside = () => game.tap(shown('CommonRewardGetView')!.find('beside')!);

it('sells several packs on one bill, and delivers them when the player has seen them', async () => {
  const view = await openRestock([cabbage, 6], [flour, 10], [flour, 8]);
  // The two packs come to 70 copper; 5 % off makes 66.5, and 66 are charged.
  account().map.markets[0].discount = 95;
  // Counts as 0 when no bulk purchase task is running. The test compares with the value before the
  // purchase, since the shared game may have progress already.
  const counted = () =>
    account()
      .map.saveTask.flatMap(({ taskData }) => taskData)
      .find(({ type }) => type === TaskKind.BulkPurchase)?.progress ?? 0;
  const before = counted();
  await game.tap(cell(view, 0).node);
  await game.tap(cell(view, 1).node);
  await game.tap(shown('btnBuy')!);
  // 6 at 5 and 10 at 4, with 5 % off the sum.
  expect(account().copper).toBe(1000 - 66);
  // The task counts packs, not units: two packs with 16 units add 2.
  expect(counted()).toBe(before + 2);
  // The copper is gone but the stock is unchanged, because the packs arrive once the reward view
  // has been tapped away.
  expect(account().map.foods.map(({ num }) => num)).toEqual([10, 0]);
  expect([0, 1, 2].map((i) => cell(view, i).consumeNode.active)).toEqual([true, true, false]);

  await game.until(() => shown('CommonRewardGetView'), 'the packs');
  await game.run(1);
  await beside();
  // Flour goes from 10 to 20 and cabbage from 0 to 6, which makes the 26 before the slash in the
  // label.
  expect(account().map.foods.map(({ num }) => num)).toEqual([20, 6]);
  expect(view.iceBoxNum.text).toContain('26/');
  expect(cell(view, 0).needNowNode.active).toBe(false);
  await game.run(1);
  // What is bought can't be bought again.
  await game.tap(cell(view, 0).node);
  expect(view.nowSelectedFoodList).toEqual([]);
});

it('refuses what does not fit, enlarges the ice box with bags, and then sells it', async () => {
  const view = await openRestock([cabbage, 20], [flour, 30], [flour, 1]);
  await game.tap(cell(view, 0).node);
  await game.tap(cell(view, 1).node);
  // 10 in stock and 50 on the bill fill the ice box to its brim.
  expect(view.nowSelectedFoodList).toHaveLength(2);
  // All 60 places are spoken for, so even a pack of 1 is refused: it stays off the bill, and the
  // way to more bags opens instead.
  await game.tap(cell(view, 2).node);
  await game.until(() => shown('btnGotMagic'), 'the way to bags');
  expect(view.nowSelectedFoodList).toHaveLength(2);

  account().bag += 1;
  await game.run(0.5);
  await game.tap(shown('btnUpContent')!);
  expect(account().bag).toBe(0);
  expect(shown('WarehouseView')).toBeNull();
  // The first extension costs 1 bag and adds 15 places: 60 + 15 = 75.
  expect(view.iceBoxNum.text).toContain('75');
  await game.run(0.5);
  // The same pack fits now, as 10 in stock and 51 on the bill make 61 of 75.
  await game.tap(cell(view, 2).node);
  expect(view.nowSelectedFoodList).toHaveLength(3);
});

it('leaves off the bill what a shopkeeper buys first, and looks for room again', async () => {
  account().map.saveKeeper.time = now();
  GameMgr.Instance.isKeeperWorking = true;
  const view = await openRestock([flour, 10], [cabbage, 6], [flour, 30], [flour, 5]);
  const { copper, map } = account();
  // The three packs tapped here hold 46, which with the 10 in stock makes 56 of 60. The fourth
  // pack is never chosen.
  await game.tap(cell(view, 1).node);
  await game.tap(cell(view, 0).node);
  await game.tap(cell(view, 2).node);
  // As a stall does that has run out of cabbage.
  account().judgeAutoGetMetarial();
  // Just the cabbage has been paid for. Its pack leaves the selection and is marked as used, while
  // both flour packs stay on the bill.
  expect(copper - account().copper).toBe(6 * 5);
  expect([0, 1, 2].map((i) => cell(view, i).isSelected)).toEqual([true, false, true]);
  expect(cell(view, 1).consumeNode.active).toBe(true);

  // The cabbage lies where the flour was to go.
  map.foods[0].num = 15;
  // 15 flour and 6 cabbage leave 39 places, one too few for the 40 flour on the bill. The room is
  // checked again at the purchase, so nothing is charged.
  await game.tap(shown('btnBuy')!);
  await game.until(() => shown('btnGotMagic'), 'the way to more room');
  expect(copper - account().copper).toBe(6 * 5);
  services.gui.remove(UIID.WarehouseView);
  await game.run(0.5);
  // A second tap takes the pack of 30 off the bill. The remaining 10 fit, cost 40 copper and bring
  // the flour from 15 to 25.
  await game.tap(cell(view, 2).node);
  await game.tap(shown('btnBuy')!);
  expect(copper - account().copper).toBe(6 * 5 + 10 * 4);
  await game.until(() => shown('CommonRewardGetView'), 'the flour');
  await game.run(1);
  await beside();
  expect(map.foods.map(({ num }) => num)).toEqual([25, 6]);
});

it('says why the expansion opens, and nothing lies over the words', async () => {
  const words = () => shown('AddHouseNode')!.children.map((node) => node.getComponent(Label)?.text);
  askForRoom();
  await game.run(0.5);
  expect(words()).toContain(services.language.getLangByID('toast.tips1'));
  // The reason stands in the view itself, so no toast may cover it.
  expect(shown('notify')).toBeNull();
  services.gui.remove(UIID.WarehouseView);
  // Opened directly, without askForRoom, the same view gives a different text.
  services.gui.open(UIID.WarehouseView, true);
  await game.run(0.5);
  expect(words()).toContain(services.language.getLangByID('warehosue.tips14'));
});

it('shows all that the player holds, and no expansion when the ice box is as large as can be', async () => {
  const { usr, map } = account();
  // Row 40 is the last extension and costs 22 of the 30 bags. The counter then stands at 41, where
  // nextExtension finds no row, so the button is gone at the next opening.
  Object.assign(usr, { bag: 30, bagUpgradeNum: 40, hammerNum: 1500 });
  map.chefs[0].skins[0].chips = 7;
  services.gui.open(UIID.WarehouseView, true);
  await game.run(0.5);
  await game.tap(shown('btnUpContent')!);
  expect([usr.bag, usr.bagUpgradeNum]).toEqual([8, 41]);

  services.gui.open(UIID.WarehouseView, true);
  await game.run(0.5);
  expect(shown('btnUpContent')).toBeNull();
  await game.tap(shown('nav2')!);
  const list = shown('itemPage')!.getComponentInChildren(ListView)!;
  const read = (index: number) => list.cellAt(index)!.find('numLabel')!.getComponent(Label)!.text;
  // The 7 chips given to the first chef's skin above appear in the first cell.
  expect([list.numItems, read(0)]).toEqual([24, '7']);
  await game.tap(shown('nav3')!);
  list.scrollToIndex(12);
  // Large counts are shortened: the 1500 hammers read 1.50K.
  expect([list.numItems, read(12)]).toEqual([17, '1.50K']);
});
