/*
 * Checks the conditions behind the red dots on an account started from a new Device. The setup
 * before each test puts the account in a state where the dots of the table are off; each case then
 * makes one change and expects its dot to go from false to true. The tests after the table take
 * the other side: what is out of reach, run out or already collected must leave the dot off or put
 * it out.
 */
import { beforeEach, describe, expect, it, test } from 'vitest';
import type { AccountModelComp } from '../../account/AccountModelComp';
import { firstChargeWaits } from '../../account/firstCharge';
import { SaveChefSkin } from '../../account/save/restaurant';
import { Device } from '../../account/testing/device';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { signInWaits } from '../../tasks/sign/rules';
import { activitiesWait } from './activities';
import { treasuresWait, warehouseWaits } from './belongings';
import { guestEventsWait, toutingWaits } from './clockDots';
import { chefsWait, guestsWait, keepersWait } from './people';
import { recipesWait } from './recipes';

/**
 * Assigned anew before each test, while the table of cases is built once and earlier. Its
 * functions must therefore read this variable when they run, not when they are defined.
 */
let account: AccountModelComp;
beforeEach(async () => {
  account = await new Device().start();
  account.usr.mainTaskId = 10;
  account.usr.shopLevel = 1;
  account.map.saveKeeper.exp = -1e9;
  // Opens a recipe for research.
  account.map.guests[0].level = 2;
  // An idle shopkeeper lights a dot too, and one case switches this off, so it is set again before
  // every test.
  GameMgr.Instance.isKeeperWorking = true;
});

type Case = [what: string, waits: (account: AccountModelComp) => unknown, change: () => void];

const openRecipes = () => account.map.menus.filter(({ isUnlock }) => isUnlock);

/** Each change alone must light a dot that was off. */
const cases: Case[] = [
  [
    'a recipe that can be raised',
    recipesWait,
    () => {
      account.usr.totalHeartNum = 1e6;
    },
  ],
  [
    'a full recipe collection',
    recipesWait,
    () => {
      for (const menu of openRecipes()) menu.level = 300;
    },
  ],
  [
    'a recipe that can be researched',
    recipesWait,
    () => {
      account.usr.copper = 1e9;
      account.usr.inspiration = 1e6;
    },
  ],
  [
    'a guest with a full box',
    guestsWait,
    () => {
      account.map.guests[0].exp = 1e6;
    },
  ],
  [
    'a chef with chips for a star',
    chefsWait,
    () => {
      const chef = account.map.chefs[0];
      chef.isUnlock = true;
      const skin = new SaveChefSkin(1);
      skin.chips = 1e6;
      chef.skins = [skin];
    },
  ],
  [
    'an idle shopkeeper',
    keepersWait,
    () => {
      GameMgr.Instance.isKeeperWorking = false;
    },
  ],
  [
    'a shopkeeper to hire',
    keepersWait,
    () => {
      account.usr.gold = 1e6;
    },
  ],
  [
    'an extension of the warehouse',
    warehouseWaits,
    () => {
      account.usr.bag = 1e6;
    },
  ],
  [
    'a treasure with gold for a star',
    treasuresWait,
    () => {
      account.map.saveTreasure[0].isUnlock = true;
      account.usr.treasureGold = 1e6;
    },
  ],
  [
    'a day of the first charge',
    () => firstChargeWaits(account.map),
    () => {
      account.map.payRecord.firstCharge = true;
    },
  ],
  [
    'a free level of the game pass',
    activitiesWait,
    () => {
      account.usr.shopLevel = 3;
      // The level reached, 2, lies one above hasFreeGetId, and the pass still has time left, so a
      // free level waits.
      Object.assign(account.usr.gamePassSave, { lv: 2, hasFreeGetId: 1, remainTime: 5 });
    },
  ],
  [
    'a level of touting',
    toutingWaits,
    () => {
      account.map.saveLanke.exp = 1e6;
    },
  ],
];

test.each(cases)('%s lights its dot', (_, waits, change) => {
  // toutingWaits is also true when canUseNum is above 0 and the cooldown is over. At 0, only a
  // level can light that dot.
  account.map.saveLanke.canUseNum = 0;
  // Without this check a dot that was lit from the start would pass. It is strict: a null from
  // warehouseWaits would fail here.
  expect(waits(account)).toBe(false);
  change();
  expect(waits(account)).toBe(true);
});

describe('No dot for what can no longer be had', () => {
  it('leaves the later extensions of the warehouse unannounced', () => {
    account.usr.bag = 1e6;
    // 23 is the first number past the last announced extension, 22, so the answer is false
    // although the bag has plenty for it.
    account.usr.bagUpgradeNum = 23;
    expect(warehouseWaits(account)).toBe(false);
    account.usr.bagUpgradeNum = 41;
    // At 41 nextExtension finds nothing more, and null is told apart from false: it leaves the dot
    // alone instead of putting it out.
    expect(warehouseWaits(account), 'stays as it was').toBeNull();
  });

  it('offers no level to the best crew, however many abacuses there are', () => {
    // The setup has the shopkeepers at work, so idleness plays no part; neither raising nor hiring
    // may light the dot at level 20.
    Object.assign(account.map.saveKeeper, { level: 20, gold: 1e6 });
    expect(keepersWait(account)).toBe(false);
  });

  it('forgets what a top-up would have brought in time', () => {
    account.usr.shopLevel = 3;
    const event = account.map.cumulativeRechargeSave;
    event.remainTime = 1;
    expect(activitiesWait(account)).toBe(true);
    // Nothing but remainTime changes between the two checks, so the end of the event alone puts
    // the dot out.
    event.remainTime = 0;
    expect(activitiesWait(account)).toBe(false);
  });

  it('forgets a guest event that has run out', () => {
    const event = account.map.guestEvent[0];
    event.isUnlock = true;
    // Opened a full day ago, 86,400,000 ms. The event stays unlocked, so isUnlock is not what
    // keeps the dot off.
    event.openTime = Date.now() - 86_400_000;
    expect(guestEventsWait(account)).toBe(false);
  });

  it('asks for one sign-in a day', () => {
    expect(signInWaits(account.map.saveSign)).toBe(true);
    account.map.saveSign.signTime = Date.now();
    expect(signInWaits(account.map.saveSign)).toBe(false);
  });
});

it('remembers the milestones of the seven days by their place', () => {
  account.usr.shopLevel = 2;
  const event = account.map.sevenDayTask;
  event.remainTime = 100;
  event.unlockDayIndex = 0;
  // With these rewards entered as taken the dot is still lit, which leaves the milestones as what
  // waits.
  event.rewardGetList = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
  expect(activitiesWait(account)).toBe(true);
  // Places count from 0, so this fills in 0 to 19; a list that began at 1 would miss the first
  // milestone.
  event.targetRewardGetList = Array.from({ length: 20 }, (_, place) => place);
  expect(activitiesWait(account)).toBe(false);
});
