/*
 * Launches a saved game at three stages of progress, lets a follower chase the red dots and then
 * checks two records it keeps: the buttons it followed and the faults it met. The save makers come
 * from the launch itself, so the saves are built from the same freshly loaded modules as the game.
 */
import { expect, test } from 'vitest';
import type { SaveUserData } from '../../src/account/save/SaveUserData';
import { launch, type SaveMakers } from './launch';

function early({ newGame, taught }: SaveMakers): SaveUserData {
  const map = newGame();
  Object.assign(map.user, taught, { shopLevel: 2, mainTaskId: 30, levelStartTaskId: 28, copper: 9000 });
  return map;
}

/** Something waits behind every button. */
function middle({ midGame, SaveChefSkin }: SaveMakers): SaveUserData {
  const map = midGame();
  const cuttingStation = 10;
  // Station ids start at 1 but the list starts at 0, so station 10 sits at index 9.
  map.facilites[cuttingStation - 1].level = 50;
  Object.assign(map.user, { gold: 9000, bag: 12, treasureGold: 900, treasureTool: 2 });
  Object.assign(map.payRecord, { firstCharge: true, firstChargeRewardNum: 2 });
  for (const guest of map.guests.slice(0, 3)) guest.exp = 1e4;
  map.chefs[0].skins = [Object.assign(new SaveChefSkin(101), { chips: 60 })];
  map.saveKeeper.gold = 700;
  map.saveLanke.exp = 1e4;
  // The servants are soon tired.
  Object.assign(map.adventureInfo, { openBoxTimes: 300, territoryPower: 3 });
  return map;
}

const street =
  'btnActivity btnGift btnSign btnCat btnLanke btnDailyTask btnWarehouse btnGuestEvent btnCEO tab0';

test.each<[string, (makers: SaveMakers) => SaveUserData, string]>([
  ['an early', early, 'btnActivity btnGift btnSign btnCat btnLanke'],
  ['a middle', middle, `${street} catCushion btnFirstCharge btnTreasure tab1 tab3`],
  ['a late', ({ lateGame }) => lateGame(), `${street} tab2`],
])(
  'in %s game every red dot asks for something, and goes when that is done',
  async (_, save, callers) => {
    const { game, shown, GameMgr, follower: player } = await launch({}, save);
    await game.run(2);
    // What guests bring while he looks would light new ones.
    GameMgr.Instance.shop.stopCreateGueset(true);
    await player.followAll();
    // Other buttons may have been followed too; only a missing name from the list fails.
    expect([...player.followed]).toEqual(expect.arrayContaining(callers.split(' ')));
    // The adventure gets a round of its own, unless it is already on screen or its tab is still
    // locked.
    if (!shown('AdventureView') && !shown('tab2')!.find('locked')!.active) {
      await game.tap(shown('tab2')!);
      await game.until(() => shown('AdventureView') && !shown('Loading2'), 'the adventure');
      await game.run(1);
      await player.followAll();
    }
    expect([...player.faults]).toEqual([]);
  },
  120_000,
);
