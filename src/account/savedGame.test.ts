/*
 * Tests how a saved game survives restarts, damage and older versions. The first group starts the
 * whole game on a simulated device and looks at the account, the storage and the dialogs; the
 * second calls readSave directly on documents made from a late game. Each test gets a new device
 * and a clock that stands still, so that saved times can be compared exactly.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { tree } from '../engine/scene/SceneTree';
import { setWallClock } from '../engine/services/wallClock';
import { joinAccount, neighbours } from './neighbours';
import { Robots } from './save/arena';
import { readSave } from './save/readSave';
import { serializeSave } from './save/serializeSave';
import { smc } from './smc';
import { Device } from './testing/device';
import { lateGame } from './testing/lateGame';

/**
 * Months count from 0, so this is noon on 6 May 2026 in local time.
 */
const noon = new Date(2026, 4, 6, 12).getTime();

let device: Device;
beforeEach(() => {
  setWallClock(() => noon);
  // Some tests feed in broken documents on purpose; errors logged on the way would only clutter
  // the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  device = new Device();
});
// The clock and the spies belong to shared modules, so they would carry over into the next test if
// they were not reset.
afterEach(() => {
  setWallClock();
  vi.restoreAllMocks();
});

/** A late game's document after a change that the game itself would never make. */
function documentWith(change: (document: ReturnType<typeof JSON.parse>) => void): string {
  // Going through text gives a plain copy, so the change can delete fields or put wrong types
  // where the save classes would not allow it.
  const document = JSON.parse(serializeSave(lateGame()));
  change(document);
  return JSON.stringify(document);
}

describe('A start of the game', () => {
  test('begins a new game once and goes on with it from then on', async () => {
    const first = await device.start();
    expect(first.map.registTime).toBe(noon);
    // The filter drops foods with 0 in stock; what remains are the default amounts of the table.
    expect(first.map.foods.filter(({ num }) => num).map(({ id, num }) => [id, num])).toEqual([
      [2, 15],
      [6, 15],
      [7, 25],
    ]);
    expect(first.map.guests.filter(({ isUnlock }) => isUnlock).map(({ id }) => id)).toEqual([1, 999]);
    expect(first.map.saveKeeper.workingKeeper).toEqual([{ posIndex: 1, kepperId: 7 }]);

    // The fraction is there to show that copper is saved in whole numbers: 120.9 comes back as
    // 120.
    first.copper += 120.9;
    services.message.dispatchEvent('app-left');
    const second = await device.start();
    // A different object shows that the second account was read from the storage and not simply
    // handed out again.
    expect(second).not.toBe(first);
    expect(second.copper).toBe(120);
  });

  test('keeps an unreadable document aside, in full and in part', async () => {
    await device.start();
    // The text breaks off in the middle, so parsing fails and nothing of it can be used.
    services.storage.set('login', '{"user":{"copper":12');
    // The start is not awaited yet: it waits for the player to confirm the dialog, and awaiting it
    // here would block the test.
    const asked = device.start();
    await vi.waitUntil(() => device.opened.length);
    expect(device.opened[0].argument).toMatchObject({ tips: 'common.save_lost' });
    (device.opened[0].argument as { confirm(): void }).confirm();
    expect((await asked).copper).toBe(0);
    expect([...device.items.keys()].some((name) => name.endsWith('.aside'))).toBe(true);

    // Here the text parses and only two values are wrong, so the start asks nothing and replaces
    // just those. The late game's gold stays, the recipes come from a new game, and the whole text
    // is kept as login.original.
    const damaged = documentWith((document) => {
      document.menus = 'none';
      document.markets[0].discount = null;
    });
    services.storage.set('login', damaged);
    const { map } = await device.start();
    expect(map.user.gold).toBe(48_210);
    expect(map.menus.length).toBeGreaterThan(90);
    expect(map.markets[0].discount).toBe(100);
    expect(services.storage.get('login.original')).toBe(damaged);
  });

  test('a cleared game does not come back when the page closes', async () => {
    const account = await device.start();
    account.copper = 500;
    smc.api.clearGame();
    // Leaving normally saves the running game. After clearGame it must not, or the 500 copper
    // would be written back.
    services.message.dispatchEvent('app-left');
    expect((await device.start()).copper).toBe(0);
  });

  test('starts the street after the log-in, and makes the opponents once', async () => {
    // A copy of the members, taken before joinAccount replaces two of them, so that they can be
    // put back at the end.
    const before = { ...neighbours };
    const initRobots = vi.fn(() => new Robots([]));
    // The expectation runs inside the call, so it checks the order: the log-in event must already
    // have been sent when the street starts.
    const startGame = vi.fn(() => expect(device.events).toContain(GameEvent.LoginSuccess));
    joinAccount({
      game: { ...neighbours.game, startGame },
      adventure: { ...neighbours.adventure, initRobots },
    });
    // The second round finds the opponents of the first in the storage. That is why startGame is
    // counted twice at the end but initRobots only once.
    for (const _ of [1, 2]) {
      const account = await device.start();
      // The opponents appear only while the scene tree advances, so each try steps it by a tenth
      // of a second and then looks for them on the account and in the storage.
      await vi.waitFor(() => {
        tree.step(0.1);
        expect(account.robots && services.storage.get('robot')).toBeTruthy();
      });
    }
    joinAccount(before);
    expect(startGame).toHaveBeenCalledTimes(2);
    expect(initRobots).toHaveBeenCalledTimes(1);
  });
});

describe('A document', () => {
  test('of a full late game comes back letter by letter', () => {
    const text = serializeSave(lateGame());
    expect(readSave(text)).toMatchObject({ spoiled: [] });
    // Comparing text also catches a changed order of fields or entries, which a comparison of
    // objects would let pass.
    expect(serializeSave(readSave(text)!.map)).toBe(text);
  });

  test('of an older version gets what came later, and keeps what this version does not know', () => {
    const { map, spoiled } = readSave(
      documentWith((document) => {
        delete document.saveStory;
        delete document.saveDecorate;
        delete document.saveSign.isFirstRound;
        delete document.user.isMergeGuideFinish;
        delete document.adventureInfo.pvpInfo;
        delete document.adventureInfo.rewardRefreshCount;
        delete document.facilites[3].nowShowStar;
        delete document.chefs[2].curSkin;
        document.guests = document.guests.filter(({ id }: { id: number }) => id !== 5);
        document.user.lanternFestival = { lit: 3 };
      }),
    )!;
    // A field that is absent is filled in silently; only values that are present but unusable are
    // reported.
    expect(spoiled).toEqual([]);
    expect(map).toMatchObject({
      saveStory: [],
      saveDecorate: { unlockList: [1], nowId: 1 },
      saveSign: { isFirstRound: true },
      user: { isMergeGuideFinish: false, lanternFestival: { lit: 3 } },
      adventureInfo: { pvpInfo: { selfGrade: 1000, ticket: 5 }, rewardRefreshCount: 10 },
    });
    expect(map.facilites[3].nowShowStar).toBe(0);
    // The default comes from the matching chef of a new game, so the third chef wears skin 3 and
    // not the 0 of a blank record.
    expect(map.chefs[2].curSkin).toBe(3);
    // Guest 5 is added at the end and then sorted by id, which puts it back at index 4.
    expect(map.guests[4]).toMatchObject({ id: 5, isUnlock: false });
  });

  // The last text lacks its closing brace and fails in parsing; the others parse or are empty, but
  // have no user record.
  test.each(['', 'null', '[]', '{}', '{"user":[]}', '{"user":{}'])('%j is no saved game', (text) => {
    expect(readSave(text)).toBeNull();
  });

  test('keeps to numbers that the game can count to, and to things that its tables know', () => {
    const { map, spoiled } = readSave(
      documentWith(({ user, facilites, saveKeeper, adventureInfo: info, guests }) => {
        Object.assign(user, { energyLevel: 9e15, shopLevel: -9e15 });
        guests[1].level = 9e15;
        // JSON cannot write Infinity, so a marker is put in and replaced in the finished text by
        // 1e999, which parses to Infinity. Copper then falls back to 0.
        user.copper = 'HUGE';
        Object.assign(facilites[0], { level: 1e300, starLv: 9e15, nowShowStar: -3 });
        saveKeeper.level = 2.5;
        saveKeeper.workingKeeper[0].kepperId = 77;
        Object.assign(info, { openBoxTimes: 1e300, pointId: -1, hasUnlockPartId: [1, 9e15, 2] });
        info.part1_equip.id = 999_999;
        info.tempEquips[0].rank = 1e9;
        guests[2].id = 1e9;
      }).replace('"HUGE"', '1e999'),
    )!;
    expect(map).toMatchObject({
      user: { energyLevel: 20, shopLevel: 1, copper: 0 },
      saveKeeper: { level: 2 },
      adventureInfo: { openBoxTimes: 1e6, pointId: 1, hasUnlockPartId: [1, 2], part1_equip: null },
    });
    expect(map.facilites[0]).toMatchObject({ level: 200, starLv: 3, nowShowStar: 0 });
    // Keeper 77 has no row, so the entry at position 1 is dropped, and the new game's keeper takes
    // the empty place.
    expect(map.saveKeeper.workingKeeper.map(({ posIndex }) => posIndex)).toEqual([1, 2, 3]);
    expect(map.adventureInfo.tempEquips).toHaveLength(9);
    // The record with the id 1e9 is dropped, which leaves guest 3 missing, so it is added as in a
    // new game.
    expect(map.guests.map(({ id }) => id)).toContain(3);
    expect(map.guests[1].level).toBeLessThan(100);
    // One report for each of the fifteen values changed above, whether it was cut to a bound,
    // replaced or dropped with its record.
    expect(spoiled).toHaveLength(15);
  });

  test('an opponent in several lists is one record again', () => {
    const { robots, beLootRobots } = readSave(serializeSave(lateGame()))!.map.adventureInfo;
    // Identity matters here, not equality: a change to the opponent in one list must show in the
    // other.
    expect(beLootRobots[1]).toBe(robots[1]);
    expect(robots[1]).not.toBe(robots[0]);
  });

  test('lets servants rest who stand nowhere', () => {
    const saved = lateGame();
    const { servants, selfTerritory } = saved.adventureInfo;
    // A slot with isNull set no longer gives its servants a place, and servant 7 is set to work
    // without standing at any slot. Reading must send both kinds to rest, which leaves 1 and 3.
    selfTerritory[1].isNull = true;
    servants[6].isWork = true;
    const read = readSave(serializeSave(saved))!.map.adventureInfo;
    expect(read.servants.filter(({ isWork }) => isWork).map(({ id }) => id)).toEqual([1, 3]);
  });
});
