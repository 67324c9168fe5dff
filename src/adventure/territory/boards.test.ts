import { beforeAll, expect, test } from 'vitest';
import { shown, startGame, textOf } from '../../../test/playGame';
import { newGame } from '../../account/save/newGame';
import { ServantInfo, TerritoryInfo } from '../../account/save/territory';
import { smc } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { setRandomSource } from '../../engine/services/random';
import { AdventureMgr } from '../rules/AdventureMgr';
import { checkLoot } from './looting';

let game: Headless;
const afterLessons = 9999;
const info = () => smc.account.AccountModel.map.adventureInfo;
const tap = (name: string) => game.tap(shown(name)!);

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
  expect(info().selfTerritory[1].owner).toEqual([1, 2]);
  expect(textOf('managerTips')).toContain('1');
  const item = shown('track')!.children[1];
  const start = item.y;
  await game.run(3);
  expect(item.y).toBeLessThan(start - 50);
  const { cloth } = info();
  await game.run(12);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  await game.run(1);
  await tap('CommonRewardGetView');
  await game.run(1);
  expect(info().cloth).toBe(cloth + 1);
  expect(info().recordInfos).toHaveLength(1);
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
  expect(info().robots).toContain(robot);
  const slot = robot.territoryInfos[2];
  await game.tap(shown('AdventureTerritoryOtherView')!.find('lane-2')!);
  await game.run(0.5);
  await tap('backBtn');
  await game.run(1);
  expect(info().beLootRobots).toEqual([]);
  expect(slot.needTime).toBe(-1);
  expect(slot.dis).toBeLessThan(slot.baseDis);
  expect(AdventureMgr.Instance.getRelaxServants()).toHaveLength(3);
});

test('no servant is sent to a reward that looters take while the player still thinks about it', async () => {
  services.gui.removeByNode(shown('AdventureTerritoryOtherView')!, true);
  services.gui.remove(UIID.AdventureTerritorySearchView);
  const slot = Object.assign(new TerritoryInfo(1, true), { dis: 300 });
  info().selfTerritory[3] = slot;
  services.gui.remove(UIID.AdventureTerritoryView);
  services.gui.open(UIID.AdventureTerritoryView);
  await game.run(1);
  await tap('lane-3');
  await game.run(0.5);
  expect(shown('AdventureTerritoryRewardPopView')).toBeTruthy();
  setRandomSource(() => 0);
  expect(checkLoot(slot)).toBe(true);
  setRandomSource();
  slot.needTime = 1;
  await game.run(3);
  expect(slot.isNull).toBe(true);
  expect(shown('AdventureTerritoryRewardPopView')).toBeNull();
});
