/*
 * Plays the stalls on one headless street that is opened once, with stalls 1 and 2, and shared by
 * the tests below. A test sets up what a stall has or lacks, sends an event, a tap or coins, and
 * then compares signs, cook state, table and account. Orders are dropped after each test, but
 * plates, saved coins and account values carry over, so a test sets the ones it relies on or
 * builds on an earlier test. The game's clock moves only where a test runs it or waits for
 * something.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { shown } from '../../../test/playGame';
import { CoinInfo } from '../../account/save/restaurant';
import { account } from '../../account/smc';
import { FoodLevel } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { fingertip } from '../../core/looks/PointingHand';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import type { Node } from '../../engine/scene/Node';
import { TaskKind } from '../../tables/TaskKind';
import { pointAtBusyFacility } from '../../tasks/busyFacilities';
import { TaskMgr } from '../../tasks/TaskMgr';
import { GameMgr } from '../game/GameMgr';
import { Hint } from '../scene/Hint';
import { openStreet, sendGuest, stallAt } from '../testing/openStreet';
import { StallState } from './StallState';

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1, 2], (map) => {
    // The twelve piles belong to stall 2. They must lie untouched until the table test has counted
    // them, so tests before it leave that stall's table alone.
    map.facilites[1].coinSaveList = Array.from({ length: 12 }, () => new CoinInfo(1, 5));
  });
});
afterEach(() => {
  services.message.dispatchEvent(GameEvent.GusetDestroy);
  // This drops orders, queue and running dish. A plate is given up only if a served dish was still
  // holding it, so hasMaterialChance can be either value when the next test starts.
  for (const { StallView } of GameMgr.Instance.shop.ShopModel.stalls) StallView!.CancleCooking();
  Object.assign(GameMgr.Instance, { isKeeperWorking: false, shopBenefitMult: 1 });
});

/**
 * The order goes to stall 1 for guest 0. Nobody queues there, so a finished dish is served to no
 * one and only the stall's own state changes.
 */
const order = (recipe = 1003): void => services.message.dispatchEvent(GameEvent.GuestFoodAdd, [1, 0, recipe]);

describe('a stall cooks when nothing is missing', () => {
  // The rows follow the order of the checks in checkCreatFood. The first lacks all three things
  // and must still show the recipe sign alone.
  it.each([
    ['the recipe, before all else', { recipe: false, plate: false, food: false }, 'unlockTips'],
    ['the plate', { recipe: true, plate: false, food: false }, 'stopTips'],
    ['the food', { recipe: true, plate: true, food: false }, 'materialPoor'],
    ['nothing', { recipe: true, plate: true, food: true }, 'cookNode'],
  ])('missing: %s', (_, { recipe, plate, food }, sign) => {
    const { stall, view } = stallAt(1);
    const { usr, map } = account();
    // With no plate on the belt either, askForPlate shows stopTips; with one on its way it would
    // show btnAddSpeed.
    Object.assign(stall.StallModel, { hasMaterialChance: plate, isMaterialTransfer: false });
    account().getSaveMenuInfoById(1003)!.isUnlock = recipe;
    // The stocks are emptied below, so this value alone decides whether the dish has its food.
    usr.unlimitFoodTime = food ? 1e9 : 0;
    for (const stock of map.foods) stock.num = 0;
    order();
    const signs = ['unlockTips', 'stopTips', 'materialPoor', 'cookNode', 'btnAddSpeed'];
    expect(signs.filter((name) => view.node.find(name)!.active)).toEqual([sign]);
    expect(view.curState === StallState.Work).toBe(food);
    account().getSaveMenuInfoById(1003)!.isUnlock = true;
    usr.unlimitFoodTime = 1e9;
  });

  it('goes on as soon as food has come', () => {
    const { stall, view } = stallAt(1);
    stall.StallModel.hasMaterialChance = true;
    account().usr.unlimitFoodTime = 0;
    order();
    expect(view.curState).toBe(StallState.sleep);
    account().usr.unlimitFoodTime = 1e9;
    // refreshPoorState acts only while the material sign is up, which the order above has brought
    // about. It finds nothing missing now and starts the waiting order.
    services.message.dispatchEvent(GameEvent.RefreshStallPoorFood);
    expect(view.curState).toBe(StallState.Work);
  });

  it('is where the hint for work points while it lacks food, and leads to the seller', async () => {
    const { stall, view } = stallAt(1);
    stall.StallModel.hasMaterialChance = true;
    account().usr.unlimitFoodTime = 0;
    order();
    const { ShopView } = GameMgr.Instance.shop;
    await game.until(() => !ShopView!.isCutting && !ShopView!.isWashing, 'the end of all other work');
    pointAtBusyFacility();
    const open = vi.spyOn(services.gui, 'open').mockReturnValue(undefined as never);
    await game.tap(view.finger);
    expect(open).toHaveBeenCalledWith(UIID.RestockView);
    expect(view.finger.active).toBe(false);
    open.mockRestore();
    account().usr.unlimitFoodTime = 1e9;
  });
});

it('finishes a dish at a tap, and asks for the next plate', async () => {
  const { stall, view } = stallAt(1);
  const count = vi.spyOn(TaskMgr.Instance, 'saveTaskDaTa');
  stall.StallModel.hasMaterialChance = true;
  const { guest } = await sendGuest([1003]);
  await game.until(() => view.curState === StallState.Work, 'the cook');
  GameMgr.Instance.shop.ShopModel.needMaterialStallIdList.length = 0;
  // The level is random otherwise. Best would hold the plate until the Win animation ends, while
  // Good gives it up within the tap, as the checks below expect.
  vi.spyOn(view, 'getFoodLevel').mockReturnValue(FoodLevel.Good);
  await game.tap(view.cookNode);
  expect(guest.GuestModel.hasGetMenus).toEqual([1003]);
  expect(count).toHaveBeenCalledWith(TaskKind.SpeedUps, 1);
  expect(view.tipsCtr.node.active).toBe(true);
  expect(stall.StallModel.hasMaterialChance).toBe(false);
  expect(view.curState).toBe(StallState.sleep);
  // A tap that comes too late for the dish doesn't open the stall.
  const { x, y } = view.cookNode.worldPosition;
  await game.tapAt(x, y - 30);
  expect(shown('StallUpgradeView')).toBeFalsy();
  await game.until(() => stall.StallModel.hasMaterialChance, 'the next plate');
});

it('keeps an order that comes while the cook still triumphs over the last dish', async () => {
  const { stall, view } = stallAt(1);
  stall.StallModel.hasMaterialChance = true;
  vi.spyOn(view, 'getFoodLevel').mockReturnValue(FoodLevel.Best);
  order();
  view.btn_addSpeed();
  // The dish is done, but the state stays Work until Win ends, so checkCreatFood returns at once.
  // The order survives because foodMakeOver emptied the list before it came.
  order(1004);
  expect(view.curState).toBe(StallState.Work);
  await game.run(2);
  // The plate went with the first dish, so the new order waits here for the next one.
  expect(stall.StallModel.waiteToDoMenu).toEqual([[0, 1004]]);
  await game.until(() => view.curState === StallState.Work, 'the next dish');
});

it('teaches about plates only when that takes no paid game from the player', async () => {
  const { stall, view } = stallAt(2);
  const { usr } = account();
  usr.isCutGuideFinish = false;
  services.gui.open(UIID.CompoundView, 1);
  await game.until(() => shown('CompoundView'), 'the challenge');
  guide.close();
  const lack = () => {
    Object.assign(stall.StallModel, { hasMaterialChance: false, isMaterialTransfer: false });
    services.message.dispatchEvent(GameEvent.GuestFoodAdd, [2, 0, 2005]);
  };
  lack();
  // Both must hold: the lesson would clear the open windows, and setting the flag without teaching
  // would lose the lesson for good.
  expect([!!shown('CompoundView'), usr.isCutGuideFinish]).toEqual([true, false]);
  services.gui.remove(UIID.CompoundView);
  lack();
  expect(usr.isCutGuideFinish).toBe(true);
  await game.until(() => shown('cookBtn'), 'the lesson');
  stall.StallModel.hasMaterialChance = true;
  view.checkCreatFood();
  await game.run(2);
  // The plate is here, yet isAskedAbout keeps checkCreatFood from cooking while the lesson is
  // open.
  expect(view.curState, 'a stall that is asked why it does not cook').not.toBe(StallState.Work);
  guide.close();
  // goOn looks once a second, so 1.1 is enough for one look after the lesson has closed.
  await game.run(1.1);
  expect(view.curState).toBe(StallState.Work);
  usr.guideStep = 12;
});

describe('the table', () => {
  const coinsOn = (id: number) => stallAt(id).view.coinRoot.children;

  beforeEach(async () => {
    stallAt(1).view.btn_tableClick();
    // Gives the coins time to land, so that none is credited in the middle of the next test.
    await game.run(5);
  });

  it('shows the coins that were saved, in rows of five', () => {
    expect(coinsOn(2)).toHaveLength(12);
    // The last coin has eleven before it: row 11 / 5 rounded down is 2, so y is 2 × 5 = 10, and
    // column 11 % 5 is 1, so x is 27 × (2 - 1) = 27.
    expect(coinsOn(2)[11]).toMatchObject({ x: 27, y: 10 });
  });

  it('holds thirty piles, each with the income of its moment, until a tap sends them off', async () => {
    const { stall, view } = stallAt(1);
    const { copper, usr } = account();
    GameMgr.Instance.shopBenefitMult = 2;
    for (let i = 0; i < 31; i++) stall.getTempCoins(10);
    await game.run(0.1);
    expect(coinsOn(1)).toHaveLength(30);
    // Thirty piles of 10 × 2 make 600; the thirty-first call adds nothing.
    expect(usr.catGetGoldNum).toBe(600);
    view.btn_tableClick();
    expect([coinsOn(1).length, stall.record!.coinSaveList.length]).toEqual([0, 0]);
    await game.run(5);
    expect(account().copper).toBe(copper + 600);
  });

  it('is cleared by a shopkeeper at the eleventh pile', async () => {
    const { stall } = stallAt(1);
    GameMgr.Instance.isKeeperWorking = true;
    const left = Array.from({ length: 11 }, () => {
      stall.getTempCoins(1);
      return stall.record!.coinSaveList.length;
    });
    // dropCoins waits for its pool before it counts. By then the piles are gone, so it puts no
    // coin on the table.
    await game.run(0.1);
    expect(left).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 0]);
    expect(coinsOn(1)).toHaveLength(0);
  });
});

it('points its finger at what a task asks for, and leaves the coins in reach', async () => {
  const { stall, view } = stallAt(2);
  view.btn_tableClick();
  for (let pile = 0; pile < 5; pile++) stall.getTempCoins(1);
  services.message.dispatchEvent(GameEvent.ShowFinger, [4, 2]);
  await game.run(0.5);
  expect([stallAt(1).view.finger.active, view.finger.active]).toEqual([false, true]);
  view.foodMakeOver();
  const coins = [...view.coinRoot.children];
  const hand = view.finger.children[0];
  const { x, y } = hand.worldPosition;
  // Two boxes overlap when their centres are closer than half their summed sizes on both axes.
  const isUnderHand = (coin: Node) =>
    Math.abs(coin.worldPosition.x - x) < (hand.width + coin.width) / 2 &&
    Math.abs(coin.worldPosition.y - y) < (hand.height + coin.height) / 2;
  expect(coins.map(isUnderHand)).toEqual(coins.map(() => false));
  // A dish in the pan is hurried beside it.
  view.cookNode.active = true;
  // Both places are worked out before the first round moves the finger. A tap hides it, so each
  // round sends the hint anew.
  for (const place of [view.finger.worldPosition, view.finger.toWorld(fingertip.x, fingertip.y)]) {
    services.message.dispatchEvent(GameEvent.ShowFinger, [Hint.Upgrade, 2]);
    await game.tapAt(place.x, place.y);
    await game.until(() => shown('StallUpgradeView'), 'the upgrades');
    expect(view.finger.active).toBe(false);
    services.gui.remove(UIID.StallUpgradeView);
    await game.run(0.5);
  }
  view.cookNode.active = false;
});

it('shows where work can be hurried until the player can have seen it, however short the work was', async () => {
  const { view } = stallAt(2);
  services.message.dispatchEvent(GameEvent.ShowFinger, [Hint.SpeedUp, 2]);
  view.foodMakeOver();
  // letHintEnd doesn't hide the finger at once: it still shows after 2 and is gone by 5.
  await game.run(2);
  expect(view.finger.active).toBe(true);
  await game.run(3);
  expect(view.finger.active).toBe(false);
});

it('opens its upgrades at a tap on the roof, and on the cook once the coins before him are taken', async () => {
  const { stall, view } = stallAt(2);
  stall.getTempCoins(1);
  const place = view.table.worldPosition;
  // The table reaches 58 above its middle, so 120 is past it and on the area that opens the
  // upgrades.
  await game.tapAt(place.x, place.y + 120);
  await game.until(() => shown('StallUpgradeView'), 'the upgrades');
  services.gui.remove(UIID.StallUpgradeView);
  await game.run(0.5);
  await game.tapAt(place.x, place.y);
  expect(stall.record!.coinSaveList).toEqual([]);
  // The table is empty now, but a tap straight after the one that took the coins must not open the
  // upgrades; one after a pause does.
  await game.tapAt(place.x, place.y);
  expect(shown('StallUpgradeView')).toBeFalsy();
  await game.run(0.7);
  await game.tapAt(place.x, place.y);
  await game.until(() => shown('StallUpgradeView'), 'the upgrades');
  services.gui.remove(UIID.StallUpgradeView);
});

it('wears the new look of a star from the moment in which smoke hides it', async () => {
  const { view } = stallAt(1);
  const old = view.front.frame;
  account().StallUpgradeStar(1);
  // refreshUI is put off by underSmoke, so the old picture must still be there at 0.1 and be
  // replaced by 0.3.
  await game.run(0.1);
  expect(view.front.frame).toBe(old);
  await game.run(0.2);
  expect(view.front.frame).not.toBe(old);
});
