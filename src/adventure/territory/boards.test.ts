/*
 * Plays the territory screens in a headless game, by taps and passing time, and checks both the
 * saved data and what is on screen. One game is started for all tests and is never reset, so their
 * order matters: the second and third go on from the screens that the test before them left open.
 * Later ones start from a cleared screen through open(), often with slots made by races().
 */
import { beforeAll, expect, test } from 'vitest';
import { shown, shownParts, startGame, textOf } from '../../../test/playGame';
import { newGame } from '../../account/save/newGame';
import { ServantInfo, TerritoryInfo, TerritoryRecordInfo } from '../../account/save/territory';
import { account, smc } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { tree } from '../../engine/scene/SceneTree';
import { setRandomSource } from '../../engine/services/random';
import { AdventureMgr } from '../rules/AdventureMgr';
import { RecordRow } from './AdventureTerritoryRecordView';
import { OpponentRow } from './AdventureTerritorySearchView';
import { checkLoot } from './looting';
import { randomOpponent } from './opponents';
import { TugOfWar } from './TugOfWar';
import { WorkRow } from './WorkRow';

let game: Headless;
type TerritoryScreen =
  | UIID.AdventureTerritoryView
  | UIID.AdventureServantView
  | UIID.AdventureTerritorySearchView
  | UIID.AdventureTerritoryRecordView;
const afterLessons = 9999;
const info = () => smc.account.AccountModel.map.adventureInfo;
const tap = (name: string) => game.tap(shown(name)!);

/** Opens a screen of the territory anew, over nothing else. */
async function open(screen: TerritoryScreen, slots = info().selfTerritory): Promise<void> {
  services.gui.popup.clear(true);
  await game.run(0.5);
  // Put in place before the screen opens, because the territory screen hands this array to its
  // board as it starts.
  info().selfTerritory = slots;
  services.gui.open(screen);
  await game.run(1);
}
/** Own rewards at which one servant each pulls, with so many seconds to go. */
function races(...needTimes: number[]): TerritoryInfo[] {
  // races(60, 90) gives two slots, the first pulled by servant 1 for 60 seconds and the second by
  // servant 2 for 90.
  const all = needTimes.map((needTime, i) =>
    Object.assign(new TerritoryInfo(3, true), { needTime, realEffect: 100, owner: [i + 1] }),
  );
  // Replaces the whole staff, with ids that match the owners above. After races(60) the player has
  // a single servant.
  info().servants = all.map((_, i) => new ServantInfo(i + 1, true));
  return all;
}

beforeAll(async () => {
  game = await startGame({}, () => {
    const map = newGame();
    map.user.guideStep = afterLessons;
    map.user.mainTaskId = 5;
    map.adventureInfo.servants = [1, 2, 3].map((id) => new ServantInfo(id));
    // Cloth: 0.07 seconds a point of the way for each servant.
    map.adventureInfo.selfTerritory = [1, 2, 3, 4, 5, 6].map(() => new TerritoryInfo(3, true));
    return map;
  });
}, 30_000);

test('servants bring a reward in while the player watches, and it is paid once', async () => {
  await services.gui.open(UIID.AdventureTerritoryView);
  await game.run(1);
  await tap('lane-1');
  await game.run(0.5);
  await tap('addBtn');
  await tap('getBtn');
  await game.run(0.5);
  // The pop-up was opened for lane 1, the second slot, and one tap on addBtn made the team two
  // strong.
  expect(info().selfTerritory[1].owner).toEqual([1, 2]);
  // Two of the three servants are at work, so one is free.
  expect(textOf('managerTips')).toContain('1');
  const item = shown('track')!.children[1];
  const start = item.y;
  await game.run(3);
  // The servants stand at the lower end, so a reward that they win moves towards smaller y.
  expect(item.y).toBeLessThan(start - 50);
  const { cloth } = info();
  await game.run(12);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  await game.run(1);
  await tap('CommonRewardGetView');
  await game.run(1);
  // The board settles races in every frame, so a race that was not marked as paid would show up
  // here as more than one cloth.
  expect(info().cloth).toBe(cloth + 1);
  expect(info().recordInfos).toHaveLength(1);
  // The slot is empty after the payment, and its lane is hidden until the refresh below fills it
  // again.
  expect(item.active).toBe(false);

  await tap('refreshBtn');
  await game.run(1);
  expect(item.active).toBe(true);
  expect(info().rewardRefreshCount).toBe(9);
});

test('an opponent is found, attacked, left by recall, and his reward stays where it was', async () => {
  await tap('searchBtn');
  await game.run(1);
  await tap('goBtn');
  await game.run(1);
  await game.tap(shown('AdventureTerritoryOtherView')!.find('lane-2')!);
  await game.run(0.5);
  await tap('getBtn');
  await game.run(2);
  const [robot] = info().beLootRobots;
  // The attacked opponent is the same object in both lists, so his slots can be checked through
  // either.
  expect(info().robots).toContain(robot);
  const slot = robot.territoryInfos[2];
  // The same lane again, but now a race runs there, and the pop-up offers to call the servants
  // back.
  await game.tap(shown('AdventureTerritoryOtherView')!.find('lane-2')!);
  await game.run(0.5);
  await tap('backBtn');
  await game.run(1);
  expect(info().beLootRobots).toEqual([]);
  // A value of -1 stands for no race, unlike 0, which is a race that has ended and waits to be
  // settled.
  expect(slot.needTime).toBe(-1);
  // The way already won is kept: the reward does not slide back to where it began.
  expect(slot.dis).toBeLessThan(slot.baseDis);
  expect(AdventureMgr.Instance.getRelaxServants()).toHaveLength(3);
});

test('no servant is sent to a reward that looters take while the player still thinks about it', async () => {
  services.gui.removeByNode(shown('AdventureTerritoryOtherView')!, true);
  services.gui.remove(UIID.AdventureTerritorySearchView);
  const slot = Object.assign(new TerritoryInfo(1, true), { dis: 300 });
  info().selfTerritory[3] = slot;
  // The screen is closed and opened again so that its board starts with the new slot.
  services.gui.remove(UIID.AdventureTerritoryView);
  services.gui.open(UIID.AdventureTerritoryView);
  await game.run(1);
  await tap('lane-3');
  await game.run(0.5);
  expect(shown('AdventureTerritoryRewardPopView')).toBeTruthy();
  // A source of 0 gives the lowest roll, which lies below the looters' chance, so checkLoot cannot
  // fail by luck.
  setRandomSource(() => 0);
  expect(checkLoot(slot)).toBe(true);
  setRandomSource();
  // Cuts the race to its last second. With no servant in the slot, the looters win it.
  slot.needTime = 1;
  await game.run(3);
  expect(slot.isNull).toBe(true);
  // Nothing was tapped in the meantime, so the pop-up has closed by itself.
  expect(shown('AdventureTerritoryRewardPopView')).toBeNull();
});

test('servants called back from a race that they have won bring the reward home', async () => {
  await open(UIID.AdventureServantView, races(60));
  // Ends the race while its row is still in the list, so that the recall meets a won race that
  // nobody has paid yet.
  info().selfTerritory[0].needTime = 0;
  const { cloth } = info();
  await tap('callBackBtn');
  await game.run(1);
  await tap('CommonRewardGetView');
  await game.run(0.5);
  expect([info().cloth - cloth, AdventureMgr.Instance.getRelaxServants().length]).toEqual([1, 1]);
});

test('a race that ends while its servants are looked at leaves their list', async () => {
  await open(UIID.AdventureTerritoryView, races(4, 60));
  services.gui.open(UIID.AdventureServantView);
  await game.run(1);
  expect(shownParts(WorkRow)).toHaveLength(2);
  // Long enough for the race of 4 seconds to end and for the row, which looks at its slot once a
  // second, to have the list rebuilt.
  await game.run(6);
  expect(info().selfTerritory[0].isNull).toBe(true);
  expect(shownParts(WorkRow)).toHaveLength(1);
  services.gui.popup.clear(true);
});

test('where all rewards are raced for, a refresh costs nothing and says why', async () => {
  await open(UIID.AdventureTerritoryView, races(60, 60, 60, 60, 60, 60));
  const { rewardRefreshCount } = info();
  for (const button of ['refreshBtn', 'superRefresh']) {
    // Gives the notice from the button before time to vanish, as the next line checks. Otherwise
    // the second button could pass on the first one's text.
    await game.run(2.5);
    expect(textOf('notify')).toBeUndefined();
    await tap(button);
    expect(textOf('notify')).toBe('奖励都在争夺中，无需刷新');
  }
  expect([info().rewardRefreshCount, shown('AdventureSuperRefreshView')]).toEqual([rewardRefreshCount, null]);
  // One slot without a race is enough to allow a reroll.
  info().selfTerritory[4].needTime = -1;
  await tap('superRefresh');
  await game.run(0.5);
  expect(shown('AdventureSuperRefreshView')).toBeTruthy();
});

test('whoever has no reward left is neither found nor fought back, and the latest race stands first', async () => {
  const [robbed, rich] = [randomOpponent(), randomOpponent()];
  for (const slot of robbed.territoryInfos) slot.isNull = true;
  info().robots = [robbed, rich];
  await open(UIID.AdventureTerritorySearchView);
  expect(shownParts(OpponentRow)).toHaveLength(1);
  await tap('goBtn');
  await game.run(1);
  expect(shownParts(TugOfWar)[0].rewardRoot.some(({ active }) => active)).toBe(true);

  info().recordInfos = [rich, robbed].map((robot) => new TerritoryRecordInfo(false, robot));
  await open(UIID.AdventureTerritoryRecordView);
  const rows = shownParts(RecordRow).sort((a, b) => b.node.y - a.node.y);
  // Sorted from the top down. The robbed opponent was recorded last and so stands first, without a
  // button to fight back.
  expect(rows.map(({ goBtn }) => goBtn.active)).toEqual([false, true]);
});

test('a double tap calls back one team, hires one servant and refreshes once', async () => {
  await open(UIID.AdventureServantView, races(90, 90, 90));
  // Once the first team is gone, the next row moves up under the finger. The second tap must not
  // recall that team too, which WorkRow prevents by ignoring taps on a row that has just been
  // filled.
  await game.doubleTap(shown('callBackBtn')!);
  expect(info().selfTerritory.map(({ needTime }) => needTime > 0)).toEqual([false, true, true]);
  // Waits until the row has been shown long enough to take a tap again. Two recalls out of three
  // then leave one race.
  await game.run(0.3);
  await tap('callBackBtn');
  expect(info().selfTerritory.filter(({ needTime }) => needTime > 0)).toHaveLength(1);

  // The second costs silver, the third gold.
  info().servants.length = 1;
  Object.assign(account(), { silver: 3000, gold: 50 });
  await open(UIID.AdventureServantView);
  await game.doubleTap(shown('addBtn')!);
  // The silver pays for exactly one servant. Untouched gold shows that the second tap did not hire
  // a third.
  expect([info().servants.length, account().silver, account().gold]).toEqual([2, 0, 50]);

  await open(UIID.AdventureTerritoryView);
  const { rewardRefreshCount } = info();
  await game.doubleTap(shown('refreshBtn')!);
  expect(info().rewardRefreshCount).toBe(rewardRefreshCount - 1);
});

test('two thumbs at once open one pop-up', async () => {
  services.gui.popup.clear(true);
  services.gui.open(UIID.AdventureTerritoryView);
  await game.run(1);
  const fingers = ['lane-1', 'searchBtn'].map((name) => shown(name)!.worldPosition);
  // Both fingers are down before either is lifted, so each button has a touch of its own when the
  // releases come. The lane's pop-up opens and the search does not.
  for (const [id, { x, y }] of fingers.entries()) tree.touches.down(id, x, y);
  await game.run(0.1);
  for (const [id, { x, y }] of fingers.entries()) tree.touches.up(id, x, y);
  await game.run(0.5);
  expect(shown('AdventureTerritoryRewardPopView')).not.toBeNull();
  expect(shown('AdventureTerritorySearchView')).toBeNull();
  services.gui.popup.clear(true);
});
