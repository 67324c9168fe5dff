/*
 * Plays the treasure features through the real screens of a headless game: the cabinet, the
 * garden, the star sale and the guided first hunt. One game is started for all tests, and
 * beforeEach closes its screens and resets treasures, currencies and the guide step, so each test
 * sets up just what it needs. Actions are taps on named nodes, followed by game time, and the
 * results are read from the account, the labels and the open screens.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { shown, startGame, textOf } from '../../../test/playGame';
import { newGame } from '../../account/save/newGame';
import { account, smc } from '../../account/smc';
import { midGame } from '../../account/testing/midGame';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Headless } from '../../engine/headless/Headless';
import type { Node } from '../../engine/scene/Node';
import { Label } from '../../engine/scene/ui/Label';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { seededChance, setRandomSource } from '../../engine/services/random';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { byId } from '../../tables/lists';
import { Ground } from './hunt';

let game: Headless;
/**
 * Looked up anew at each call, because beforeEach replaces the whole list and a kept entry would
 * be stale.
 */
const treasure = (id: number) => byId(account().map.saveTreasure, id)!;
/**
 * One entry for each open reward screen, so the length counts them.
 */
const rewardPopUps = () => services.gui.paramsOf(UIID.CommonRewardGetView);

beforeAll(async () => {
  game = await startGame({}, midGame);
}, 30_000);

// The screens go first and get a second of game time, so that what they still do on closing falls
// before the reset of the account.
beforeEach(async () => {
  services.gui.popup.clear(true);
  services.gui.clearWithOutView(UIID.Main);
  await game.run(1);
  account().map.saveTreasure = newGame().saveTreasure;
  Object.assign(account().usr, { treasureGold: 0, treasureTool: 0, gold: 0, guideStep: 520 });
});
// A random source set by one test must not reach the next.
afterEach(() => setRandomSource());

/** Closes the rewards, and before them whatever is presented by itself. */
async function takeRewards(): Promise<void> {
  // The limit of 30 lets a reward screen that never closes end in a failed expectation instead of
  // an endless loop.
  for (let i = 0; i < 30 && services.gui.has(UIID.CommonRewardGetView); i++) {
    await game.tapAt(0, -640);
    await game.run(0.5);
  }
}

it('counts treasure gold and brushes piece by piece, so that a small price is seen to go', async () => {
  Object.assign(account(), { treasureGold: 12_345, treasureTool: 1234 });
  services.gui.open(UIID.TreasureView);
  await game.run(0.5);
  expect(textOf('labelGold')).toBe('12345');
  account().treasureGold -= 10;
  // The label counts towards the new number, so it needs time to arrive at 12345 - 10 = 12335.
  await game.run(2);
  expect(textOf('labelGold')).toBe('12335');
  services.gui.open(UIID.TreasureHuntView, false);
  await game.run(0.5);
  expect(textOf('labelTool')).toBe('1234');
});

describe('the garden', () => {
  it('gives a treasure once; the second of ten finds is gold already', () => {
    // Always the first kind, and of it always the first thing.
    setRandomSource(() => 0);
    // The first draw gives the treasure alone. The other nine find it among the rewards before
    // them, and each gives the treasure with isDeal false plus 5 gold: 1 + 9 * 2 = 19 entries, of
    // which 1 + 9 = 10 are granted.
    const { rewards } = new Ground().digTen();
    const granted = rewards.filter(({ isDeal }) => isDeal);
    expect(granted.map(({ type, rewardId, rewardNum }) => [type, rewardId, rewardNum])).toEqual([
      [DropType.treasure, 1101, 1],
      ...Array(9).fill([DropType.treasureGold, 1, 5]),
    ]);
    expect(rewards).toHaveLength(19);
  });

  it('hides only what is open to the player, and nothing else when no treasure is', () => {
    const facilities = account().map.facilites;
    // Ground filters treasures by what is unlocked when it is built, so the facilities of a new
    // game must be in place before that. No treasure passes, their total weight is 0, and the draw
    // has to fall on items every time.
    account().map.facilites = newGame().facilites;
    setRandomSource(seededChance(5));
    const finds = Array.from({ length: 100 }, () => new Ground().dig().rewards[0]);
    // Put back before the expectation, so that a failure here does not leave later tests with a
    // new game's facilities.
    account().map.facilites = facilities;
    expect(finds.filter(({ type }) => type === DropType.treasure)).toEqual([]);
  });

  const open = async (): Promise<void> => {
    services.gui.open(UIID.TreasureHuntView, false);
    await game.run(0.5);
  };

  // Each case is one tool short: a single dig costs 1, ten digs cost 9.
  it.each([
    { tools: 0, button: 'btnDrawOne' },
    { tools: 8, button: 'btnDrawTen' },
  ])('offers more tools when $tools are too few', async ({ tools, button }) => {
    account().treasureTool = tools;
    await open();
    await game.tap(shown(button)!);
    // The tools stay as they were, and the hint gets the kind together with the number still held.
    expect([account().treasureTool, services.gui.paramsOf(UIID.AddItemTipsView)]).toEqual([
      tools,
      [[DropType.treasureTool, tools]],
    ]);
    // The way to gold leads back here, to the seller.
    await game.tap(shown('AddItemTipsView')!.find('btnJump')!);
    expect([!!shown('addGoldNode'), services.gui.has(UIID.AddItemTipsView)]).toEqual([true, false]);
  });

  it('loses nothing and pays once when the game is closed at any moment of a find', async () => {
    // Saves as the game would at this moment, then counts the rewards that are paid for but not
    // yet taken.
    const saved = () => {
      smc.api.saveGame(account().map);
      return account().map.untakenRewards.length;
    };
    setRandomSource(() => 0);
    // Exactly the price of ten digs, so a second payment could not go unnoticed as leftover tools.
    account().treasureTool = 9;
    await open();
    await game.tap(shown('btnDrawTen')!);
    // Paid and recorded already at the tap, before a reward screen is up: one treasure and nine
    // portions of gold.
    expect([account().treasureTool, saved(), rewardPopUps()]).toEqual([0, 10, []]);
    await game.tap(shown('btnSkip')!);
    await game.run(4);
    // Showing the rewards does not yet take them off the record.
    expect([saved(), rewardPopUps().length]).toEqual([10, 1]);
    await takeRewards();
    // Taking them empties the record and hands out 9 * 5 = 45 gold.
    expect([saved(), treasure(1101).isUnlock, account().treasureGold]).toEqual([0, true, 45]);
  });

  it('shows a find also when something else has closed the screen', async () => {
    account().treasureTool = 1;
    await open();
    await game.tap(shown('btnDrawOne')!);
    // Closes the hunt screen right after the tap, while the find is still on its way.
    services.gui.clearWithOutView(UIID.Main);
    await game.run(1);
    expect(rewardPopUps()).toHaveLength(1);
  });

  it('sells tools for gold', async () => {
    account().gold = 60;
    await open();
    await game.tap(shown('btnAddTool')!);
    const isGray = () => shown('btnBuy')!.getComponent(Sprite)!.grayscale;
    expect(isGray()).toBe(true);
    // These taps lead to three tools, for the single btnReduce further down leaves two. Three cost
    // 75, more than the 60 held, so the purchase is refused and changes nothing.
    for (const button of ['btnReduce', 'btnAdd', 'btnAdd', 'btnAdd']) await game.tap(shown(button)!);
    expect(isGray()).toBe(false);
    await game.tap(shown('btnBuy')!);
    expect([account().gold, account().treasureTool]).toEqual([60, 0]);
    // Clears what the refused purchase brought up, so that the next taps reach the seller again.
    services.gui.popup.clear(true);
    await game.run(0.5);
    await game.tap(shown('btnReduce')!);
    await game.tap(shown('btnBuy')!);
    // Two tools at 25 each take 50 of the 60 gold.
    expect([account().gold, account().treasureTool, shown('addGoldNode')]).toEqual([10, 2, null]);
  });
});

describe('a treasure', () => {
  const open = async (id: number): Promise<void> => {
    services.gui.open(UIID.TreasureInfoView, id);
    await game.run(0.5);
  };

  it('gets its star for treasure gold, and the kitchen is faster at once', async () => {
    Object.assign(treasure(1301), { isUnlock: true, level: 1 });
    // The level was written straight into the save, past raise, so the sums must be renewed by
    // hand before they can serve as the starting value.
    account().refreshTreasureAttData();
    const before = account().cookingTimeReduce;
    // Exactly the price of the first star: the tap leaves 0, and the next one finds too little and
    // brings the hint instead of a star.
    account().treasureGold = 10;
    await open(1301);
    expect([textOf('textPrice'), textOf('textNextPrice')]).toEqual(['2%', '4%']);
    await game.tap(shown('btnUplevel')!);
    expect([treasure(1301).level, account().treasureGold]).toEqual([2, 0]);
    expect(account().cookingTimeReduce).toBeGreaterThan(before);
    await game.tap(shown('btnUplevel')!);
    expect([treasure(1301).level, services.gui.has(UIID.AddItemTipsView)]).toEqual([2, true]);
  });

  it('has no star to sell at its last level, nor where a price is missing', async () => {
    // The last level: the upgrade button gives way to the notice.
    Object.assign(treasure(1101), { isUnlock: true, level: 5 });
    await open(1101);
    expect([shown('btnUplevel'), !!shown('btnMax')]).toEqual([null, true]);
    services.gui.remove(UIID.TreasureInfoView);

    // Level 3 is below the last one, so here the missing button comes from the missing price
    // alone.
    Object.assign(treasure(1301), { isUnlock: true, level: 3 });
    const { getConsumeData } = ConsumeConfigData;
    // priceOfStar calls the function through this same object, so replacing the property reaches
    // it.
    Object.assign(ConsumeConfigData, { getConsumeData: () => undefined });
    await open(1301);
    // The real function returns before the expectation, so a failure cannot leave the table
    // without prices.
    Object.assign(ConsumeConfigData, { getConsumeData });
    expect(shown('btnUplevel')).toBeNull();
  });
});

it('leads from the first tool to the first treasure and its star', async () => {
  account().guideStep = 601;
  services.message.dispatchEvent(GameEvent.GuideNext);
  await game.run(1);
  await takeRewards();
  // Gathers the guide step after each stage, to be compared as one list at the end.
  const steps = [account().guideStep];
  const tap = async (name: string, within = 'mainMenu') => {
    // Waits for the button by name within its own screen, since the guide and the curtain take
    // time to clear the way.
    await game.until(() => !!shown(within)?.find(name), name);
    await game.tap(shown(within)!.find(name) as Node);
    await game.run(1);
    steps.push(account().guideStep);
  };
  await tap('btnTreasure');
  await tap('btnTreasureHunt', 'TreasureView');
  // The button exists before the curtain is gone, so both are awaited.
  await game.until(() => shown('btnDrawOne') && !shown('Loading2'), 'the garden');
  await game.run(1);
  await tap('btnDrawOne', 'TreasureHuntView');
  await game.until(() => shown('CommonRewardGetView'), 'the find');
  await game.run(1);
  await takeRewards();
  steps.push(account().guideStep);
  // Taps through the talk until the guide leaves this step, at most 20 times.
  for (let i = 0; i < 20 && account().guideStep === 607; i++) await game.tapAt(0, 0);
  await game.run(1);
  await tap('btnBack', 'TreasureHuntView');

  // Opening the cabinet leaves the step at 602; the hunt button, the dig, the taken reward and the
  // way back each move it on.
  expect(steps).toEqual([602, 602, 603, 605, 607, 610]);
  // The guided dig yields the heirloom and uses up the tool received at the start.
  expect([treasure(1301).isUnlock, account().treasureTool]).toEqual([true, 0]);
  const card = ViewUtil.findNodes(/^listItem$/, shown('TreasureView')!).find(
    (one) => one.find('labelName')?.getComponent(Label)?.text === '家传玉佩',
  );
  expect(card?.find('btnInfo')?.activeInHierarchy).toBe(true);
}, 30_000);
