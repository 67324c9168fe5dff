/*
 * Follows one saved game through several launches, to see that a fight goes on behind the stalls
 * and that its victory is paid a single time. Each launch is a new Run; what links them is
 * game.items, handed from one to the next after 'app-left' is sent. The steps build on each other,
 * so their order matters.
 */
import { expect, it } from 'vitest';
import { EquipInfo } from '../src/account/save/AdventureInfo';
import { CommonRewardData } from '../src/core/CommonRewardData';
import { DropType } from '../src/core/enums/DropType';
import { besideBoard, type Run, start } from './newPlayer';

/** A game past all lessons, with one good spatula, and silver that an idle monster has left. */
async function spatula(): Promise<Run> {
  const { account, services, game } = await start();
  Object.assign(account.usr, { guideStep: 520, isAdventGuideFinish: true, shopLevel: 3 });
  account.map.facilites[0].state = 1;
  account.map.adventureInfo.part1_equip = new EquipInfo(101, 1, 1, 80, 4000, [], 1);
  account.map.adventureInfo.idleReward = [new CommonRewardData(DropType.silver, 0, 5)];
  services.message.dispatchEvent('app-left');
  return start(game.items);
}

const restart = ({ game, services }: Run): Promise<Run> => {
  services.message.dispatchEvent('app-left');
  return start(game.items);
};

async function tap({ game, shown }: Run, name: string): Promise<void> {
  // The node may be there while the curtain still covers it, so both are waited for.
  await game.until(() => shown(name) && !shown('Loading2'), name);
  await game.run(0.5);
  await game.tap(shown(name)!);
}

it('fights on while the player is at the stalls, and pays the victory once, also to who was away before', async () => {
  const early = await spatula();
  await tap(early, 'tab2');
  await tap(early, 'idleDropItem');
  await early.game.until(() => early.account.silver === 5, 'the silver');
  await tap(early, 'btnStart');
  await early.game.run(3);
  await tap(early, 'btnBack');
  await early.game.run(1);
  expect(!!early.shown('AdventureView'), 'back at the stalls').toBe(false);
  // Long enough for the fight to be decided out of sight.
  await early.game.run(60);

  // The chest has been full for hours.
  early.account.map.adventureInfo.idleTime = 1e6;
  const run = await restart(early);
  expect(run.shown('redPoint', run.shown('tab2')!), 'news from the adventure').not.toBeNull();
  const { game, account } = run;
  await tap(run, 'tab2');
  await tap(run, 'btn_get');
  await game.until(() => account.map.adventureInfo.pointId === 2, 'the next point');
  // Up to ten boards are tapped away, one a second, until the silver has come.
  for (let taps = 0; account.silver < 55 && taps < 10; taps++) {
    await game.run(1);
    await besideBoard(game);
  }
  const { silver } = account;
  // The 5 from before and 50 more. The loop also ends above 55, so a double payment fails here.
  expect(silver).toBe(55);
  await tap(run, 'idleDropItem');
  await game.until(() => account.silver > silver, 'silver of the idle monsters');

  const after = account.silver;
  const again = await restart(run);
  // Another launch must neither move the point on nor pay again.
  expect(again.account.map.adventureInfo.pointId).toBe(2);
  expect(again.account.silver).toBe(after);
  await tap(again, 'tab2');
  await tap(again, 'btnStart');
}, 60_000);
