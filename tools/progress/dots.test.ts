import { expect, test, vi } from 'vitest';
import type { SaveUserData } from '../../src/account/save/SaveUserData';

/** Each game runs on modules of its own, and so does what its save is made by. */
async function load() {
  vi.resetModules();
  const { startGame, shown } = await import('../../test/playGame');
  const { GameMgr } = await import('../../src/restaurant/game/GameMgr');
  const { DotFollower } = await import('./DotFollower');
  const { newGame } = await import('../../src/account/save/newGame');
  const { SaveChefSkin } = await import('../../src/account/save/restaurant');
  const { midGame, taught } = await import('../../src/account/testing/midGame');
  const { lateGame } = await import('../../src/account/testing/lateGame');
  return { startGame, shown, GameMgr, DotFollower, newGame, SaveChefSkin, midGame, taught, lateGame };
}
type Parts = Awaited<ReturnType<typeof load>>;

function early({ newGame, taught }: Parts): SaveUserData {
  const map = newGame();
  Object.assign(map.user, taught, { shopLevel: 2, mainTaskId: 30, levelStartTaskId: 28, copper: 9000 });
  return map;
}

/** Something waits behind every button. */
function middle({ midGame, SaveChefSkin }: Parts): SaveUserData {
  const map = midGame();
  const cuttingStation = 10;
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

test.each<[string, (parts: Parts) => SaveUserData, string]>([
  ['an early', early, 'btnActivity btnGift btnSign btnCat btnLanke'],
  ['a middle', middle, `${street} catCushion btnFirstCharge btnTreasure tab1 tab3`],
  ['a late', ({ lateGame }) => lateGame(), `${street} tab2`],
])(
  'in %s game every red dot asks for something, and goes when that is done',
  async (_, save, callers) => {
    const parts = await load();
    const { startGame, shown, GameMgr, DotFollower } = parts;
    const game = await startGame({ seed: 3 }, () => save(parts));
    await game.run(2);
    // What guests bring while he looks would light new ones.
    GameMgr.Instance.shop.stopCreateGueset(true);
    const player = new DotFollower(game);
    await player.followAll();
    expect([...player.followed]).toEqual(expect.arrayContaining(callers.split(' ')));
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
