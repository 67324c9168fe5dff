/*
 * Plays the recipe screens in a headless game: research, upgrades, the collection's box and the
 * lessons that teach them. One game is started for all the tests and its account lives on between
 * them, so each test sets the recipes, money and guide step it depends on, and some restore what
 * they changed. Most tests open a screen, tap its nodes, let game time run, and then compare both
 * the account and what is shown.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { shown, textOf } from '../../../test/playGame';
import { account } from '../../account/smc';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { Label } from '../../engine/scene/ui/Label';
import { seededChance, setRandomSource } from '../../engine/services/random';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { StallState } from '../../restaurant/stalls/StallState';
import { openStreet, stallAt } from '../../restaurant/testing/openStreet';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';
import { MenuInfoView } from './MenuInfoView';
import { MenuItemCtr } from './MenuItemCtr';
import { MenuStudyView } from './MenuStudyView';
import { MenuView } from './MenuView';
import { recipesOf, researchChance } from './rules';

const [friedRice, greensRice, porkWrap] = [1003, 1002, 1004];
const screens = [UIID.MenuView, UIID.MenuInfoView, UIID.MenuStudyView, UIID.AddItemTipsView, UIID.GuideView];

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});
// Clears popups and the recipe screens left by the test before, then lets half a second pass so
// that they are gone when the next one starts. Recipes, copper and hearts are not reset here.
beforeEach(async () => {
  services.gui.popup.clear(true);
  for (const screen of screens) services.gui.remove(screen);
  await game.run(0.5);
  account().usr.guideStep = 12;
  account().map.guests[3].isUnlock = true;
});

/**
 * Hands back the account's own record, so writing to the result changes the game's state directly.
 */
const recipe = (id: number) => account().getSaveMenuInfoById(id)!;
/**
 * The number is a recipe for two of the screens but a stall for MenuView. The 0.6 seconds outlast
 * MenuView's 0.1-second delay before it fills its page.
 */
const openAt = async (screen: UIID.MenuView | UIID.MenuInfoView | UIID.MenuStudyView, id: number) => {
  services.gui.open(screen, id);
  await game.run(0.6);
};

// The rows fit a sum in percent: 10 for each failure, 50 for food 2 and 2 for food 1. So [1] after
// 2 failures gives 20 + 2 = 22, and [2, 1] gives 52. Further foods on top of 2 and 7 leave the
// chance at 100.
it.each([
  [[2, 7], 0, 100],
  [[2, 1], 0, 52],
  [[1], 2, 22],
  [[], 3, 30],
  [[2, 7, 1, 3], 0, 100],
])('makes %j after %i failures a chance of %i percent', (picked, failNum, chance) => {
  recipe(greensRice).failNum = failNum;
  expect(researchChance(account(), MenuConfigData.getDataById(greensRice)!, picked)).toBe(chance);
  // The record is shared with the later tests, so the failures are taken back.
  recipe(greensRice).failNum = 0;
});

it('keeps a stall without its own recipe off the page until the stall has opened', () => {
  recipe(friedRice).isUnlock = false;
  expect(recipesOf(account(), 1).map(({ id }) => id)).not.toContain(friedRice);
  recipe(friedRice).isUnlock = true;
  const page = recipesOf(account(), 1);
  expect(page.map(({ id }) => id)).toContain(friedRice);
  expect(page.at(-1)!.openOrder).toBe(999);
});

/**
 * Foods count from one and the list's children from zero, so food 2 is children[1]. Tapping a
 * picked food again takes it out, which makes repeated numbers meaningful.
 */
const tapFood = async (...foods: number[]) => {
  for (const food of foods) await game.tap(shown('materialList')!.find('content')!.children[food - 1]);
};

const pickedFoods = () =>
  shown('MenuStudyView')!
    .getComponent(MenuStudyView)!
    .pickedIcons.filter(({ active }) => active).length;

// Follows two attempts at one recipe, a failure and a success, while an order for it waits at the
// stall. Each attempt costs 80 copper and 1 inspiration, so 160 and 2 pay for exactly two.
it('settles an attempt before its scene, serves who waits, and leads back to the choice', async () => {
  Object.assign(recipe(greensRice), { isUnlock: false, failNum: 0 });
  account().map.facilites[0].menuList = [friedRice];
  const { stall, view } = stallAt(1);
  view.CancleCooking();
  stall.StallModel.hasMaterialChance = true;
  services.message.dispatchEvent(GameEvent.GuestFoodAdd, [1, 0, greensRice]);
  // The stall cannot cook the dish yet, so the order leaves it asleep. The same order must set it
  // to work once the recipe is found.
  expect(view.curState).toBe(StallState.sleep);
  account().copper = 160;
  account().inspiration = 2;
  await openAt(UIID.MenuStudyView, greensRice);
  await tapFood(2);
  // Food 2 alone gives 50 percent, so a roll this high fails. It stays in force for the second
  // attempt, which succeeds only because its chance is full.
  setRandomSource(() => 0.999);
  await game.tap(shown('btnStudy')!);
  // Checked straight after the tap, before the result board is up: the price and the failure are
  // booked first, so leaving the scene cannot undo them.
  expect([account().copper, account().inspiration]).toEqual([80, 1]);
  expect(recipe(greensRice)).toMatchObject({ isUnlock: false, failNum: 1 });
  // Closing while the scene plays still leads to the board with the result.
  await game.tap(shown('MenuStudyView')!.find('btn_close')!);
  await game.until(() => shown('btnFail'), 'the bad news');
  // Lets the board finish its 0.25-second growth before its button is tapped.
  await game.run(0.3);
  await game.tap(shown('btnFail')!);

  // As it was; the second tap takes an ingredient out again.
  expect(pickedFoods()).toBe(1);
  await tapFood(2);
  expect(pickedFoods()).toBe(0);
  await tapFood(2);
  // Choosing the recipe anew, even the same one, empties the picked ingredients.
  await game.tap(shown('menuNode')!);
  await game.tap(shown('MenuStudyItem')!);
  expect(pickedFoods()).toBe(0);
  // Food 7 goes in, out and in again, so 2 and 7 remain and the chance is 100.
  await tapFood(2, 7, 7, 7);
  await game.tap(shown('btnStudy')!);
  expect([account().copper, account().inspiration]).toEqual([0, 0]);
  expect(recipe(greensRice).isUnlock).toBe(true);
  expect(account().map.facilites[0].menuList).toEqual([friedRice, greensRice]);
  expect(view.curState, 'the order that waited').toBe(StallState.Work);
  // Gives the later tests a repeatable source again in place of the fixed high roll.
  setRandomSource(seededChance(1));
  await game.until(() => shown('btnFinish'), 'the good news');
  await game.run(0.3);
  await game.tap(shown('btnFinish')!);
  expect([shown('btnStudy'), !!shown('btnChooseMenu')]).toEqual([null, true]);
});

it('asks for what an attempt lacks, and takes nothing', async () => {
  recipe(porkWrap).isUnlock = false;
  account().copper = 1e6;
  account().inspiration = 0;
  await openAt(UIID.MenuStudyView, porkWrap);
  // Ingredients and inspiration are both lacking at this tap, and the notice is about the
  // ingredients: that check comes first. Only with a food picked does the missing inspiration come
  // up.
  await game.tap(shown('btnStudy')!);
  expect(textOf('notify')).toBe('请至少选择一种食材');
  await tapFood(1);
  await game.tap(shown('btnStudy')!);
  expect(services.gui.paramsOf(UIID.AddItemTipsView)).toEqual([[DropType.inspiration, 0]]);
  expect(account().copper).toBe(1e6);
  recipe(porkWrap).isUnlock = true;
});

it('raises a recipe for exactly its hearts, up to the cap of the shop', async () => {
  Object.assign(recipe(greensRice), { isUnlock: true, level: 1 });
  account().usr.shopLevel = 1;
  await openAt(UIID.MenuView, 1);
  // Takes whichever recipe the page puts first, and reads its costs from the card rather than
  // assuming them.
  const card = shown('memberList')!.find('content')!.children[0];
  const { cfg } = card.getComponent(MenuItemCtr)!;
  Object.assign(recipe(cfg!.id), { isUnlock: true, level: 1 });
  const counted = vi.spyOn(TaskMgr.Instance, 'saveTaskDaTa');
  const cost = cfg!.baseUPConsume + cfg!.levelUpConsume;
  // One heart short must be refused, and the exact cost accepted with 0 left. Together the two
  // taps pin down the limit.
  account().totalHeart = cost - 1;
  await game.tap(card);
  await game.run(0.5);
  const info = shown('MenuInfoView')!.getComponent(MenuInfoView)!;
  await game.tap(info.btnUplevel);
  expect(services.gui.paramsOf(UIID.AddItemTipsView)).toEqual([[DropType.energy, cost - 1]]);
  services.gui.remove(UIID.AddItemTipsView);
  await game.run(0.5);
  expect(card.getComponent(MenuItemCtr)!.redPoint.active).toBe(false);
  account().totalHeart = cost;
  // No game time passes between setting the hearts and this check, so the card's red point has to
  // follow the change at once.
  expect(card.getComponent(MenuItemCtr)!.redPoint.active).toBe(true);
  await game.tap(info.btnUplevel);
  expect([recipe(cfg!.id).level, account().totalHeart]).toEqual([2, 0]);
  // Compared before the next upgrade, so the refused tap has counted nothing and the paid one
  // exactly once.
  expect(counted.mock.calls).toEqual([[TaskKind.RecipeUpgrades, 1]]);
  account().totalHeart = 1e6;
  await game.tap(info.btnUplevel);
  // Hearts are plentiful now, so it is the shop that sets the limit: at shop level 1 a recipe
  // stops at level 3, and the upgrade button gives way to the one for the maximum.
  expect([recipe(cfg!.id).level, info.btnUplevel.active, info.btnMax.active]).toEqual([3, false, true]);
  counted.mockRestore();
});

it('pays the box of the collection one level a tap, and spends no stars', async () => {
  account().usr.menuStarLevel = 1;
  account().inspiration = 0;
  await openAt(UIID.MenuView, 1);
  await game.tap(shown('btnGot')!);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  await game.run(1);
  await game.tap(shown('CommonRewardGetView')!.find('beside')!);
  expect([account().usr.menuStarLevel, account().inspiration]).toEqual([2, 1]);
  account().usr.menuStarLevel = 28;
  // The level was written straight into the account, so the open screen is told to redraw.
  shown('MenuView')!.getComponent(MenuView)!.RefreshUI();
  await game.run(0.5);
  await game.tap(shown('btnGot')!);
  expect(account().usr.menuStarLevel, 'past the last level').toBe(28);
});

it('introduces a new guest, and teaches to research what he loves', async () => {
  const { map, usr } = account();
  Object.assign(recipe(greensRice), { isUnlock: false, failNum: 0 });
  for (const guest of map.guests) guest.isUnlock = [1, 999].includes(guest.id);
  // Leaves greensRice as the only recipe still to be found, so the lesson has no other to lead to.
  for (const menu of map.menus) if (menu.id !== greensRice) menu.isUnlock = true;
  // 80 copper and 1 inspiration are the price of a single attempt, so the lesson must succeed at
  // the first.
  Object.assign(usr, { mainTaskId: 11, copper: 80, inspiration: 1 });
  map.facilites[0].state = 1;
  account().refrshUnlockStateByLimit();
  await game.until(() => shown('GuestUnlockView'), 'the guest');
  await game.run(0.5);
  await game.tap(shown('btnGet')!);
  // Plays the lesson as a player would, tapping the talk if there is one and otherwise the ringed
  // spot. A round may find neither and just let time pass. The limit of 40 turns a lesson that is
  // stuck into a failure naming its step.
  for (let taps = 0; usr.guideStep !== 201; taps++) {
    expect(taps, `taps until step ${usr.guideStep}`).toBeLessThan(40);
    await game.run(0.7);
    const talk = shown('talkNode');
    const hole = shown('ring');
    if (talk) await game.tap(talk);
    else if (hole) await game.tap(hole);
  }
  expect(recipe(greensRice).isUnlock).toBe(true);
  expect(GameMgr.Instance.isGuiding).toBe(false);
});

it('goes on with the lesson for its own ingredients only, after the player has left it', async () => {
  recipe(greensRice).isUnlock = false;
  account().usr.guideStep = 107;
  await openAt(UIID.MenuStudyView, greensRice);
  // Food 3 is not part of the lesson, so the step stays at 107 and no ring appears.
  await tapFood(3);
  expect([account().guideStep, shown('ring')]).toEqual([107, null]);
  // The first tap takes food 3 out again and the second puts in food 2, which moves the lesson on
  // to 108.
  await tapFood(3, 2);
  await game.run(0.2);
  expect([account().guideStep, !!shown('ring')]).toEqual([108, true]);
});

it('begins the lesson with the ingredients for who has chosen a recipe in the book', async () => {
  recipe(greensRice).isUnlock = false;
  account().usr.guideStep = 103;
  await openAt(UIID.MenuStudyView, greensRice);
  // One tap on the ringed ingredient is enough to get from step 103 to 108.
  await game.tap(shown('ring')!);
  expect([account().guideStep, !!shown('ring')]).toEqual([108, true]);
});

// Plays the lesson from step 205 to 210 and expects the recipe at level 2 with the task already
// reading (2/2).
it('teaches to raise the first recipe, which fulfils its main task at once', async () => {
  const { usr } = account();
  Object.assign(usr, { guideStep: 205, mainTaskId: 17, shopLevel: 1 });
  Object.assign(recipe(friedRice), { isUnlock: true, level: 1 });
  account().totalHeart = 100;
  GameMgr.Instance.isGuiding = true;
  const counted = vi.spyOn(TaskMgr.Instance, 'saveTaskDaTa');
  services.message.dispatchEvent(GameEvent.RefrshTask);
  services.message.dispatchEvent(GameEvent.GuideNext);
  for (let taps = 0; usr.guideStep !== 210; taps++) {
    expect(taps, `taps until step ${usr.guideStep}`).toBeLessThan(20);
    await game.run(0.7);
    const next = shown('talkNode') ?? shown('ring');
    if (next) await game.tap(next);
  }
  expect(recipe(friedRice).level).toBe(2);
  // Unlike an ordinary upgrade, which reports exactly this call, the lesson's upgrade must not be
  // counted this way.
  expect(counted).not.toHaveBeenCalledWith(TaskKind.RecipeUpgrades, 1);
  expect(shown('taskNode')!.find('labelDesc')!.getComponent(Label)!.text).toContain('(2/2)');
  counted.mockRestore();
});

it('leaves the first raised recipe in sight for a moment, or until the player closes it', async () => {
  const { usr } = account();
  Object.assign(usr, { guideStep: 207, mainTaskId: 17, shopLevel: 1 });
  Object.assign(recipe(friedRice), { isUnlock: true, level: 1 });
  account().totalHeart = 1000;
  services.gui.open(UIID.MenuView, 1);
  services.gui.open(UIID.MenuInfoView, friedRice);
  await game.until(() => shown('MenuInfoView'), 'the recipe');
  const view = shown('MenuInfoView')!.getComponent(MenuInfoView)!;
  // Keeps the promised price so that the text after the upgrade can be compared with it.
  const [before, promised] = [view.textPrice.text, view.textNextPrice.text];
  expect(before).not.toBe(promised);
  // A second tap is no second level.
  for (let taps = 0; taps < 2; taps++) view.OnBtnUpgradeClick();
  // Hearts and shop level would allow level 3, so the lesson itself must ignore the second tap.
  // The new price is already in place while the next talk has yet to appear.
  expect([recipe(friedRice).level, view.textPrice.text, shown('talkNode')]).toEqual([2, promised, null]);
  // Closing by hand moves the lesson to step 209 and clears both the recipe and the book from the
  // screen.
  view.close();
  await game.run(0.5);
  expect([usr.guideStep, !!shown('talkNode'), shown('MenuInfoView'), shown('MenuView')]).toEqual([
    209,
    true,
    null,
    null,
  ]);
});

// At shop level 1, level 3 is the cap; in the other row level 2 could still rise, but 10 hearts do
// not pay for it. Either way the lesson must end instead of waiting for an upgrade that cannot
// happen.
it.each([
  ['has as many levels as the shop allows', 3, 1000],
  ['costs more hearts than are left', 2, 10],
])('lets the player go whose first recipe %s', async (_, level, hearts) => {
  const { usr } = account();
  Object.assign(usr, { guideStep: 205, mainTaskId: 17, shopLevel: 1 });
  Object.assign(recipe(friedRice), { isUnlock: true, level });
  account().totalHeart = hearts;
  GameMgr.Instance.isGuiding = true;
  services.message.dispatchEvent(GameEvent.GuideNext);
  // A ring appears both on the way to the book and inside it, so each wait also checks whether
  // MenuView is there, to avoid tapping the wrong one.
  await game.until(() => shown('ring') && !shown('MenuView'), 'the way to the book');
  await game.tap(shown('ring')!);
  await game.until(() => shown('MenuView') && shown('ring'), 'the recipe');
  await game.tap(shown('ring')!);
  await game.run(1);
  // The lesson is over at step 210 and the guide is gone, yet the recipe stays open at the level
  // it had.
  expect([usr.guideStep, GameMgr.Instance.isGuiding, shown('GuideView')]).toEqual([210, false, null]);
  expect([recipe(friedRice).level, !!shown('MenuInfoView')]).toEqual([level, true]);
});
