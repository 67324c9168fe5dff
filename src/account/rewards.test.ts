/*
 * Hands rewards to a newly started account and compares the saved state, the bonuses and the
 * recorded events with what should follow. The table covers kinds that simply add up; the later
 * tests take things that are owned once, equipment that waits for a choice, reward strings and a
 * broken sum. A new device and account before every test keep the balances of one from reaching
 * the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { CommonRewardData } from '../core/CommonRewardData';
import { DropType } from '../core/enums/DropType';
import { GameEvent } from '../core/GameEvent';
import { UIID } from '../core/UIID';
import type { AccountModelComp } from './AccountModelComp';
import { joinAccount, neighbours } from './neighbours';
import { EquipInfo } from './save/AdventureInfo';
import { Device } from './testing/device';

let device: Device;
let account: AccountModelComp;
beforeEach(async () => {
  device = new Device();
  account = await device.start();
});

/**
 * The default amount of 3 is what the table below expects to read back, since its counters start
 * at 0.
 */
const give = (type: DropType, id = 0, n = 3) => account.dealReward(new CommonRewardData(type, id, n));

type Read = (account: AccountModelComp) => number;

// A row holds the kind, a reader for where the amount ends up, and the event it must cause, or
// null where none is checked. Power starts at 5, so its reader takes that off: 8 - 5 = 3.
test.each<[DropType, Read, GameEvent | null]>([
  [DropType.copper, ({ usr }) => usr.copper, GameEvent.CopperChange],
  [DropType.gold, ({ usr }) => usr.gold, GameEvent.GoldChange],
  [DropType.exp, ({ map }) => map.adventureInfo.boxExp, GameEvent.RefreshAdvLv],
  [DropType.silver, ({ usr }) => usr.silver, GameEvent.SilverChange],
  [DropType.cloth, ({ map }) => map.adventureInfo.cloth, null],
  [DropType.silk, ({ map }) => map.adventureInfo.silk, null],
  [DropType.pan, ({ map }) => map.adventureInfo.boxNum, null],
  [DropType.bag, ({ usr }) => usr.bag, GameEvent.RefreshBag],
  [DropType.refershCard, ({ usr }) => usr.refreshCardNumn, GameEvent.RefreshCard],
  [DropType.inspiration, ({ usr }) => usr.inspiration, GameEvent.InspirationChange],
  [DropType.marketPower, ({ usr }) => usr.power - 5, GameEvent.PowerChange],
  [DropType.marketToos1, ({ usr }) => usr.refreshToolsNum, GameEvent.CompondItemRefersh],
  [DropType.marketToos2, ({ usr }) => usr.autoMergeToolNum, GameEvent.CompondItemRefersh],
  [DropType.marketToos3, ({ usr }) => usr.timePauseToolNum, GameEvent.CompondItemRefersh],
  [DropType.clock, ({ map }) => map.adventureInfo.clock, null],
  [DropType.hammer, ({ usr }) => usr.hammerNum, null],
  [DropType.energy, ({ usr }) => usr.totalHeartNum, GameEvent.GoldChange],
  [DropType.treasureGold, ({ usr }) => usr.treasureGold, GameEvent.TreasureGoldChange],
  [DropType.treasureTool, ({ usr }) => usr.treasureTool, GameEvent.TreasureToolChange],
  [DropType.expBook, ({ map }) => map.saveKeeper.gold, GameEvent.keeperGoldChange],
  [DropType.gamePassExp, ({ usr }) => usr.gamePassSave.exp, null],
])('reward %i is added to what there is', (type, read, event) => {
  // Without this, an event from starting the account could satisfy the check below.
  device.events.length = 0;
  give(type);
  expect(read(account)).toBe(3);
  if (event) expect(device.events).toContain(event);
  expect(device.events.at(-1)).toBe(GameEvent.RefreshRedPoint);
});

// The first shards find no skin 101 and add nothing, then the skin arrives, the second shards
// bring its chips to 3, and the second skin changes nothing.
test('things are given once; what is owned already has its price in another currency', () => {
  give(DropType.chefShard, 101);
  give(DropType.chefSkin, 101);
  give(DropType.chefShard, 101);
  give(DropType.chefSkin, 101);
  expect(account.map.chefs.flatMap(({ skins }) => skins).filter(({ id }) => id === 101)).toEqual([
    { id: 101, startLevel: 1, chips: 3 },
  ]);

  give(DropType.guestSkin, 2);
  expect([account.map.adventureInfo.skins, account.silk]).toEqual([[1, 2], 0]);
  give(DropType.guestSkin, 2);
  expect([account.map.adventureInfo.skins, account.silk]).toEqual([[1, 2], 6]);

  give(DropType.treasure, 1102);
  expect([account.waitTimeAdd, account.treasureGold]).toEqual([400, 0]);
  give(DropType.treasure, 1102);
  expect(account.treasureGold).toBe(10);

  // The repeated keeper is listed once, behind the 7 that was there already.
  give(DropType.shopKeeper, 2);
  give(DropType.shopKeeper, 2);
  expect(account.map.saveKeeper.unlockKeeper).toEqual([7, 2]);

  give(DropType.menu, 1001);
  expect(account.getSaveMenuInfoById(1001)!.isUnlock).toBe(true);
  // The amount is a factor here: half of what copperWorth gives for this map comes to 84.
  give(DropType.shopGold, 0, 0.5);
  expect(account.copper).toBe(84);
  give(DropType.denglong);
  expect(account.getDenglongBuff(13)).toBe(3500);
});

test("an adventure treasure does not change the restaurant's bonuses", () => {
  give(DropType.treasure, 2402);
  expect(account.heartAdd).toBe(0);
});

test('equipment waits for the choice of the player', () => {
  const before = neighbours.adventure;
  // Builds the piece from its own arguments, which shows that the reward's id arrives as the rank,
  // 4, and its amount as the slot, 6.
  const getEquipByTypeAndRank = (rank: number, slot: number) => new EquipInfo(slot, 1, rank);
  joinAccount({ adventure: { ...before, getEquipByTypeAndRank } });
  give(DropType.randomEquipByType, 4, 6);
  // The neighbours are shared by the whole module, so the stub goes before an expectation can fail
  // and leave it in place.
  joinAccount({ adventure: before });
  expect(account.map.adventureInfo.tempEquips).toMatchObject([{ id: 6, rank: 4 }]);
});

// A vertical bar parts the entries, each written as kind, id and amount: 2-0-5 is 5 gold. The
// balance must still be 0 once the pop-up is open.
test('a reward string is shown first, and granted by the pop-up', () => {
  const done = () => {};
  account.GetCommonReward('2-0-5|9-0-10', done);
  expect(account.gold).toBe(0);
  const reward = [
    new CommonRewardData(DropType.gold, 0, 5),
    new CommonRewardData(DropType.refershCard, 0, 10),
  ];
  expect(device.opened.at(-1)).toEqual({
    screen: UIID.CommonRewardGetView,
    argument: { reward, callback: done },
  });
});

test('a sum that went wrong costs nothing', () => {
  account.copper = 70;
  const log = console.error;
  // Muted for this one sum and put back before the expectation, so a failing test can still
  // report.
  console.error = () => {};
  account.copper += Number.NaN;
  console.error = log;
  expect(account.copper).toBe(70);
});
