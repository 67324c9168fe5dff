/*
 * Plays the adventure's screens in a game without a display: taps go to nodes that are shown, time
 * passes through `game.run`, and the checks read the save and the screen. One game and one field
 * serve all tests, and the save is carried from each test to the next. So a test sets the values
 * it depends on, and some build on gear that an earlier one left on the hero. Between tests popups
 * are closed and spies are taken back, but the save is not reset.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { shown, textOf } from '../../../test/playGame';
import { SdkMgr } from '../../account/SdkMgr';
import { SaveSuperGift } from '../../account/save/offers';
import { SaveChefSkin } from '../../account/save/restaurant';
import { account } from '../../account/smc';
import { GiftType } from '../../account/superGifts';
import { untakenRewards } from '../../account/untakenRewards';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameSceneType } from '../../core/enums/GameSceneType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { tree } from '../../engine/scene/SceneTree';
import { mainScreen } from '../../hud/main/mainScreen';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';
import type { Adventure } from '../battle/Adventure';
import { AdventureMgr } from '../rules/AdventureMgr';
import { drawRewards } from '../rules/skinRewards';
import { gear, openField } from '../testing/openField';
import { AdventureView } from './home/AdventureView';
import { AdventureIdleRewardView } from './idle/AdventureIdleRewardView';

let game: Headless;
let field: Adventure;
/**
 * A function, so that each use reads the account as it is at that moment.
 */
const info = () => account().map.adventureInfo;

// The first number of `gear` is the part of the body, the second its `baseAtt1`; later tests read
// them back as such. The scene is changed after the field exists, and the setup may take up to
// thirty seconds.
beforeAll(async () => {
  ({ game, field } = await openField([gear(1, 40, 400)]));
  AdventureMgr.Instance.passIdleGuide = true;
  account().refrshUnlockStateByLimit();
  mainScreen.running!.changeScene(GameSceneType.SceneAdventure);
  await game.until(() => shown('btn_openBox'), 'the adventure');
}, 30_000);
// An open popup would take the taps of the next test. The two screens are removed by name besides
// the clearing of popups, and half a second passes before the test begins.
beforeEach(async () => {
  services.gui.popup.clear(true);
  for (const screen of [UIID.EquipGetView, UIID.AdventureDrawCardView]) services.gui.remove(screen);
  // What is sold here must not bring a new level, with its packs.
  info().boxExp = 0;
  await game.run(0.5);
});
afterEach(() => vi.restoreAllMocks());

/**
 * Waits for the view to appear first; otherwise the loop would find nothing to close and end at
 * once.
 */
const closeReward = async () => {
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  // A new thing is presented first.
  while (shown('CommonRewardGetView')) {
    await game.run(1);
    await game.tapAt(0, 640);
  }
};

// Two pots and two quick taps: the second tap must open nothing, so one pot is left, and one piece
// lies in `tempEquips` before the question is even shown.
test('one pot opens at a time; its piece is safe from the first moment and is sold once', async () => {
  account().boxNum = 2;
  await game.tap(shown('btn_openBox')!);
  await game.tap(shown('btn_openBox')!);
  expect([account().boxNum, info().tempEquips.length, info().openBoxTimes]).toEqual([1, 1, 1]);
  await game.until(() => shown('sellBtn'), 'the choice');
  await game.run(0.3);
  const { silver } = account();
  await game.tap(shown('sellBtn')!);
  // The piece leaves the list with the tap itself. The silver is looked at two seconds later, when
  // the question must be gone too.
  expect(info().tempEquips).toEqual([]);
  await game.run(2);
  expect(account().silver).toBeGreaterThan(silver);
  expect(shown('EquipGetView')).toBeNull();
});

// A fast and a slow rhythm, for the buttons of the question appear while the player is still
// tapping.
test.each([0.2, 0.6])(
  'who taps the pot every %f s sees what came out of it, and gives nothing away',
  async (beat) => {
    const [first, second] = [gear(1, 5, 5), gear(1, 6, 6)];
    // The first piece is fixed and far weaker than the one worn. A stray tap on either button
    // would thus show: putting it on changes the 5000, selling it empties the list.
    vi.spyOn(AdventureMgr.Instance, 'getNewEquipByBox').mockReturnValueOnce(first);
    info().part1_equip = gear(1, 5000, 5000);
    account().boxNum = 3;
    // Pressing and resting together last one beat: 0.08 and 0.12 seconds for a beat of 0.2.
    const drum = async (x: number, y: number) => {
      tree.touches.down(1, x, y);
      await game.run(0.08);
      tree.touches.up(1, x, y);
      await game.run(beat - 0.08);
    };
    let seen = 0;
    for (let time = 0; time < 6; time += beat) {
      // Adds up how long the piece is in view without the question. The total must exceed 0.3
      // seconds, which takes two beats of 0.2 or a single one of 0.6.
      if (shown('showEquipSp') && !shown('EquipGetView')) seen += beat;
      // Where the pot is, and where the question's buttons will lie.
      await drum(120, -330);
    }
    expect(seen).toBeGreaterThan(0.3);
    expect(shown('EquipGetView')).not.toBeNull();
    // Of three pots one was opened in all that time, and its piece still waits for an answer.
    expect([info().part1_equip?.baseAtt1, info().tempEquips, account().boxNum]).toEqual([5000, [first], 2]);

    // A second piece joins while the question is about the first. The double tap must not sell it
    // as well.
    info().tempEquips.push(second);
    await game.doubleTap(shown('sellBtn')!);
    expect(info().tempEquips, 'one tap settles one piece').toEqual([second]);
    await game.run(1);
    await game.tap(shown('sellBtn')!);
    expect(info().tempEquips).toEqual([]);
  },
);

// Waits for the question over a real pot button and measures sideways only: with widths of 100 and
// 140 the centres must lie at least 120 apart.
test('the question lays no button over the pot, for those who tap in a slow rhythm', async () => {
  info().tempEquips.push(gear(1, 5, 5));
  await game.tap(shown('btn_openBox')!);
  await game.until(() => shown('sellBtn'), 'the question');
  const pot = shown('btn_openBox')!;
  for (const button of [shown('sellBtn')!, shown('useBtn')!]) {
    const distance = Math.abs(button.worldPosition.x - pot.worldPosition.x);
    expect(distance).toBeGreaterThanOrEqual((button.width + pot.width) / 2);
  }
  await game.tap(shown('sellBtn')!);
  expect(info().tempEquips).toEqual([]);
});

// Another screen covers the adventure while the pot opens. The piece is already in the save after
// five seconds, but the question must hold back until that screen is gone.
test('a piece that comes while the player is at the door asks afterwards', async () => {
  account().boxNum = 1;
  await game.tap(shown('btn_openBox')!);
  services.gui.open(UIID.AdventureDrawCardView);
  await game.run(5);
  expect([info().tempEquips.length, shown('EquipGetView')]).toEqual([1, null]);
  services.gui.remove(UIID.AdventureDrawCardView);
  await game.until(() => shown('sellBtn'), 'the choice');
  await game.run(0.3);
  await game.tap(shown('sellBtn')!);
  expect(info().tempEquips).toEqual([]);
});

test('the better piece is put on, the old one sold, and the next one asked about', async () => {
  // The pieces go straight into the save and there is no pot, so the two questions can come only
  // from these two.
  info().tempEquips = [gear(1, 90, 900), gear(2, 5, 5)];
  account().boxNum = 0;
  // Leaving for the shop and coming back makes the adventure look at the waiting pieces.
  mainScreen.running!.changeScene(GameSceneType.SceneShop);
  mainScreen.running!.changeScene(GameSceneType.SceneAdventure);
  await game.until(() => shown('useBtn'), 'the choice');
  await game.run(0.3);
  expect(textOf('upTipsNode')).not.toBe('');
  await game.tap(shown('useBtn')!);
  expect(info().part1_equip?.baseAtt1).toBe(90);
  await game.until(() => shown('useBtn'), 'the next choice');
  expect(shown('curNode'), 'nothing is worn there').toBeNull();
  await game.run(0.7);
  // Something is now worn in a place behind the button. If the second half of the double tap fell
  // through the closing question, the info view of that piece would open.
  info().part6_equip = gear(6, 5, 5);
  await game.doubleTap(shown('useBtn')!);
  expect([info().part2_equip?.baseAtt1, info().tempEquips.length]).toEqual([5, 0]);
  await game.run(0.5);
  expect(shown('AdventureEquipInfoView'), 'what is worn behind the button').toBeNull();
});

// The hero is made strong enough to win for certain, and the field has to take up the new values
// before the fight.
test('a point is fought by taps, and pays one of its rewards', async () => {
  Object.assign(info().part1_equip!, { baseAtt1: 1e6, baseAtt2: 1e6 });
  info().pointId = 1;
  field.refreshModel();
  await game.tap(shown('btnStart')!);
  expect(shown('btnStart'), 'only one fight at a time').toBeNull();
  await game.until(() => shown('btn_get'), 'the victory', 120);
  await game.run(0.5);
  // The spy keeps the grant instead of playing an advert, so the test decides when the advert
  // ends.
  let adverts = () => {};
  vi.spyOn(SdkMgr, 'playRewardVideo').mockImplementation((_, grant) => {
    adverts = grant;
  });
  // Starts the advert, then takes the small reward. The point moves from 1 to 2 once, and the late
  // grant must not move it to 3.
  await game.tap(shown('btn_AdGet')!);
  await game.tap(shown('btn_get')!);
  expect(info().pointId).toBe(2);
  adverts();
  expect(info().pointId, 'an advert that ends late').toBe(2);
  // Read before the reward is closed, so the 50 silver of the small offer is all that may be
  // added.
  const { silver } = account();
  await closeReward();
  expect(account().silver).toBe(silver + 50);
  await game.run(1);
  expect(shown('CommonRewardGetView')).toBeNull();
});

// The clock is moved by hand in place of waiting. The first cell must follow while the screen
// stays open, and the same 12 must then be in the reward.
test('the income of the road grows on the open screen, and is paid as shown, once', async () => {
  Object.assign(info(), { pointId: 4, idleTime: 0 });
  await game.tap(shown('idleBox')!);
  await game.until(() => shown('getBtn'), 'the income');
  game.now += 717_000;
  await game.run(1.5);
  const cells = shown('AdventureIdleRewardView')!.getComponent(AdventureIdleRewardView)!.memberList;
  expect(cells[0].numLabel.text).toBe('12');
  await game.tap(shown('getBtn')!);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  // The idle time starts again with the tap, not with the closing of the reward, or the same
  // income could be claimed twice.
  expect(info().idleTime, 'who closes the game here finds only the reward').toBeLessThan(5);
  // The reward is kept among the untaken ones until its view is closed; afterwards the list is
  // empty.
  expect(untakenRewards().map(({ rewardNum }) => rewardNum)).toEqual([12, expect.any(Number)]);
  await closeReward();
  expect(untakenRewards()).toEqual([]);
});

test('the pot takes silver and time for a level, and a late advert shortens no other', async () => {
  Object.assign(info(), { boxLevel: 1, upTime: 0 });
  // One silver less than the price of 285: the tap brings a toast, and no time starts to run.
  account().silver = 284;
  account().gold = 5;
  await game.tap(shown('upLevelBtn')!);
  await game.until(() => shown('btnUpLevel'), 'the odds');
  await game.run(0.7);
  const toast = vi.spyOn(services.gui, 'toast');
  await game.tap(shown('btnUpLevel')!);
  expect([info().upTime, toast.mock.calls]).toEqual([0, [['addmoney.tips15', true]]]);
  account().silver = 285;
  await game.run(0.7);
  const button = shown('btnUpLevel')!;
  await game.tap(button);
  const { x, y } = button.worldPosition;
  // The player goes on tapping where the button was, drifting to the right. There the gold button
  // has now appeared, and the 5 gold must not be spent by these taps.
  for (const drift of [20, 60, 100]) {
    await game.run(0.4);
    await game.tapAt(x + drift, y);
  }
  expect([account().silver, account().gold], 'who taps on hurries nothing').toEqual([0, 5]);
  // Thirty seconds, of which the taps have taken two.
  expect(info().upTime).toBeGreaterThanOrEqual(27);
  // The advert is held back once more. The gold finishes the rise to level 2 while the advert is
  // still open.
  let advert = () => {};
  vi.spyOn(SdkMgr, 'playRewardVideo').mockImplementation((_, grant) => {
    advert = grant;
  });
  await game.tap(shown('btnAd')!);
  await game.tap(shown('btnJewl')!);
  expect([info().boxLevel, account().gold]).toEqual([2, 0]);
  // Starts another rise, so that there is time which the old advert could wrongly shorten.
  account().silver = 1350;
  await game.tap(shown('btnUpLevel')!);
  const left = info().upTime;
  advert();
  expect(info().upTime).toBe(left);
});

test('a draw takes nothing before the door is open; the first one is the same for all', async () => {
  // No waiting time is left, so the draw is free.
  Object.assign(info(), { freeDrawCd: 0 });
  services.gui.open(UIID.AdventureDrawCardView);
  await game.until(() => shown('singleDraw'), 'the door');
  await game.run(0.3);
  await game.tap(shown('btn_tips')!);
  // The y coordinate counts from the middle, so this is 40 above the lower edge: -600 on a screen
  // 1280 high. The tap closes the odds but must leave the board open.
  await game.tapAt(0, 40 - tree.root.height / 2);
  expect([!!shown('tipsNode'), !!shown('singleDraw')], 'after a tap beside the odds and the board').toEqual([
    false,
    true,
  ]);
  await game.tap(shown('singleDraw')!);
  // Right after the tap nothing has been used up. The first draw and its waiting time count once
  // the reward has been through.
  expect([account().usr.isFirstDrawChef, info().freeDrawCd]).toEqual([true, 0]);
  await closeReward();
  expect(account().usr.isFirstDrawChef).toBe(false);
  expect(info().freeDrawCd).toBeGreaterThan(0);
  expect(account().map.chefs[0].skins.map(({ id }) => id)).toContain(101);
  // The free draw is now waiting, so this one costs the hammer, and that too is taken only after a
  // while.
  account().hammerNum = 1;
  await game.tap(shown('singleDraw')!);
  await game.until(() => account().hammerNum === 0, 'the open door');
});

test('a skin drawn again is worth shards, a complete one cloth', () => {
  const [skin, complete] = [202, 203].map((id) => ChefConfigData.getDataById(id)!);
  const { skins } = account().map.chefs[1];
  // This skin is owned with all its stars; the other one is not yet there when it is drawn the
  // first time.
  skins.push(Object.assign(new SaveChefSkin(203), { startLevel: complete.maxStars }));
  // Three draws give four rewards. One entry of type 13 has `isDeal` false, while the shards and
  // the cloth take their numbers from the skin's own data.
  const won = drawRewards([skin, skin, complete]).map(({ type, rewardNum, isDeal }) => [
    type,
    rewardNum,
    isDeal,
  ]);
  expect(won).toEqual([
    [13, 1, true],
    [10, skin.repeat, true],
    [13, 1, false],
    [5, complete.overflow, true],
  ]);
});

// There is no month card here, so the tap on the third toggle is undone, and the saved rules must
// say so.
test('automatic opening keeps what its rules ask for, and goes on once the player has chosen', async () => {
  info().level = 10;
  info().tempEquips = [];
  account().boxNum = 40;
  await game.tap(shown('autoBtn')!);
  await game.until(() => shown('startBtn'), 'the rules');
  await game.run(0.3);
  expect(shown('cardNote')).not.toBeNull();
  await game.tap(shown('condi3Toggle')!);
  await game.tap(shown('startBtn')!);
  expect(info().autoOpenBoxSetting, 'several at a time need the month card').toMatchObject({
    miniRank: 1,
    consumeEnable: false,
  });
  // The start opens the first pot by itself, and just one of the forty.
  expect([account().boxNum, info().tempEquips.length]).toEqual([39, 1]);
  await game.until(() => shown('sellBtn'), 'the choice', 10);
  // Five seconds without an answer must not cost another pot; the sale then opens the next one at
  // once.
  await game.run(5);
  expect(account().boxNum, 'waits for the player').toBe(39);
  await game.tap(shown('sellBtn')!);
  expect(account().boxNum).toBe(38);
  await game.until(() => shown('sellBtn'), 'the next choice', 10);
  await game.run(0.3);
  // Switched off before the last sale, so that the answer does not open a further pot in the tests
  // that follow.
  GameMgr.Instance.adv_isAutoOpenBox = false;
  await game.tap(shown('sellBtn')!);
});

test('cloth buys a skin at once, and one for two taps when its picture comes late', async () => {
  // Enough for two purchases at 300, so that a second one would really go through and show as 100
  // instead of 400.
  info().cloth = 700;
  services.gui.open(UIID.AdventureClothChangeView);
  await game.until(() => shown('btn_change'), 'the offers');
  await game.run(0.3);
  // The picture counts as not loaded and takes half a second to come. The second tap falls into
  // that gap.
  vi.spyOn(services.res, 'has').mockReturnValue(false);
  vi.spyOn(services.res, 'page').mockImplementation(
    () => new Promise((come) => services.timer.scheduleOnce(() => come(), 0.5)),
  );
  await game.tap(shown('btn_change')!);
  await game.tap(shown('btn_change')!);
  expect(info().cloth).toBe(400);
  await closeReward();
  expect(account().map.chefs[0].skins.map(({ id }) => id)).toContain(102);

  // After one purchase 300 are left, enough for another. The double tap on the place of the button
  // may close the reward but must not spend them.
  info().cloth = 600;
  await game.tap(shown('btn_change')!);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  await game.doubleTap(shown('btn_change')!);
  await game.run(1);
  expect([info().cloth, shown('CommonRewardGetView')], 'a double tap closes, and buys nothing').toEqual([
    300,
    null,
  ]);
  // One short of the price: the tap changes nothing.
  info().cloth = 299;
  await game.tap(shown('btn_change')!);
  expect(info().cloth).toBe(299);
});

test('one clock more than a raise of the idle time costs must be there, and the ways to more are shown', async () => {
  Object.assign(info(), { clock: 1, idleAddNum: 0 });
  // Pairs of clocks held and raises expected. With one clock nothing is raised and the tips open
  // for one more; with two, one is spent and one stays. Both rounds therefore end with one clock.
  for (const [clocks, raises] of [
    [1, 0],
    [2, 1],
  ]) {
    info().clock = clocks;
    services.gui.open(UIID.AdventureAddIdleTimeView);
    await game.until(() => shown('btnAdd') ?? shown('btnGotMagic'), 'the clocks');
    await game.run(0.3);
    // Which of the two buttons is there depends on the clocks, so the test taps the one it finds.
    await game.tap((shown('btnAdd') ?? shown('btnGotMagic'))!);
    await game.run(0.5);
    expect([info().idleAddNum, info().clock]).toEqual([raises, 1]);
    expect(services.gui.paramsOf(UIID.AddItemTipsView)).toEqual(raises ? [] : [[DropType.clock, 1]]);
    services.gui.remove(UIID.AddItemTipsView);
  }
  expect(AdventureMgr.Instance.getIdleSilverLimit()).toBe(9000);
});

test('the dot on the packs stays until the player has looked, and comes back with a new pack', async () => {
  account().map.saveSuperGift = [new SaveSuperGift(1, GiftType.OfAdventureLevel, 900)];
  services.message.dispatchEvent(GameEvent.RefreshSuperGift);
  // Looked for within the adventure's own view, not in the whole tree.
  const button = shown('btnSuperGift2', shown('AdventureView')!)!;
  const hasDot = () => shown('redPoint', button) !== null;
  expect(hasDot()).toBe(true);
  await game.run(0.3);
  await game.tap(button);
  // Opening the packs clears the dot although the pack is still there; the next event about the
  // packs sets it again.
  expect(hasDot()).toBe(false);
  services.message.dispatchEvent(GameEvent.RefreshSuperGift);
  expect(hasDot()).toBe(true);
  services.gui.remove(UIID.SuperGiftPanel2);

  // The button gives way as soon as a fight for a point begins, and returns after a defeat as
  // well.
  field.startPoint();
  expect(button.active, 'over the fight for a point').toBe(false);
  field.PointPassFail();
  expect(button.active).toBe(true);
  // Emptied because the save lives on: later tests should not meet this pack.
  account().map.saveSuperGift = [];
});

test('tasks lead to the pot, to the fight, and to what else they ask for', async () => {
  account().usr.shopLevel = 3;
  // Each jump starts from the shop, so it has to change the scene as well as open or point at
  // something.
  const reach = async (jump: string) => {
    mainScreen.running!.changeScene(GameSceneType.SceneShop);
    TaskMgr.Instance.jump(jump);
    await game.run(1.5);
  };
  await reach('9-1-0');
  const { finger } = shown('AdventureView')!.getComponent(AdventureView)!;
  expect(finger.worldPosition).toMatchObject({ x: 0, y: -316 });
  // Even a tap that can open no pot takes the pointing finger away.
  account().boxNum = 0;
  await game.tap(shown('btn_openBox')!);
  expect(finger.active).toBe(false);
  await reach('9-3-0');
  expect(shown('AdventureIdleRewardView')).not.toBeNull();
  services.gui.popup.clear(true);
  await reach('12-0-0');
  expect(shown('AdventureDrawCardView')).not.toBeNull();
});

test('a task points at the way into a fight only while there is none', async () => {
  const { finger } = shown('AdventureView')!.getComponent(AdventureView)!;
  // Makes the change, lets a tenth of a second pass and tells whether the finger is shown.
  const handAfter = async (change: () => void) => {
    change();
    await game.run(0.1);
    return finger.active;
  };
  const followTask = () => TaskMgr.Instance.jump('9-2-0');
  services.gui.popup.clear(true);
  // Four steps in order: a fight begins, a task is followed during it, the fight ends, the task is
  // followed again. Only the last may show the finger, so a task followed during a fight is not
  // remembered.
  expect(await handAfter(() => field.startPoint())).toBe(false);
  expect(await handAfter(followTask), 'during the fight').toBe(false);
  expect(await handAfter(() => field.PointPassFail()), 'after it').toBe(false);
  expect(await handAfter(followTask)).toBe(true);
  // The same holds for a pot that opens by itself. The flag is lowered afterwards, since it
  // outlives the test.
  GameMgr.Instance.adv_isAutoOpenBox = true;
  expect(await handAfter(() => TaskMgr.Instance.jump('9-1-0')), 'at a pot that opens by itself').toBe(false);
  GameMgr.Instance.adv_isAutoOpenBox = false;
});

// With strength and health of 1 the hero must lose. The totals are counted first, and then the
// field reads them; the other way round it would fight with the old ones.
test('who is too weak loses, and can try again', async () => {
  Object.assign(info().part1_equip!, { baseAtt1: 1, baseAtt2: 1 });
  AdventureMgr.Instance.setTotalAttNum();
  field.refreshModel();
  await game.tap(shown('btnStart')!);
  await game.until(() => shown('btn_close'), 'the defeat', 100);
  await game.run(0.3);
  await game.tap(shown('btn_close')!);
  // Closing the defeat has ended the fight, and the start button is back for another attempt.
  expect(field.model.isIdleModel).toBe(true);
  expect(shown('btnStart'), 'another try').not.toBeNull();
});

test('a treasure makes the hero stronger from the very next fight on', async () => {
  Object.assign(info().part1_equip!, { baseAtt2: 1000 });
  AdventureMgr.Instance.setTotalAttNum();
  field.refreshModel();
  // The health before the treasure, to compare with after it has been counted into the field.
  const bareHp = field.model.realHp;
  const id = 2102;
  const reward = [new CommonRewardData(DropType.treasure, id, 1)];
  // The treasure arrives through the usual reward view, and closing that view completes it.
  services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
  await closeReward();
  account().treasureGold = 1e4;
  services.gui.open(UIID.TreasureInfoView, id);
  await game.run(0.5);
  await game.tap(shown('btnUplevel')!);
  services.gui.remove(UIID.TreasureInfoView);
  await game.run(0.5);
  // The test does not refresh the field itself after the treasure is raised: the start of the
  // fight has to bring in the new strength.
  await game.tap(shown('btnStart')!);
  // 3 percent a star.
  expect(field.model.realHp).toBe(bareHp + 60);
  field.PointPassFail();
});
