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

it('fights on while the player is at the stalls, and pays the victory once', async () => {
  const run = await spatula();
  const { game, account, shown, services } = run;
  const tap = async (name: string) => {
    await game.until(() => shown(name) && !shown('Loading2'), name);
    await game.run(0.5);
    await game.tap(shown(name)!);
  };
  await tap('tab2');
  await tap('idleDropItem');
  await game.until(() => account.silver === 5, 'the silver');
  await tap('btnStart');
  await game.run(3);
  await tap('btnBack');
  await game.run(1);
  expect(!!shown('AdventureView'), 'back at the stalls').toBe(false);
  await game.run(60);
  await tap('tab2');
  await tap('btn_get');
  await game.until(() => account.map.adventureInfo.pointId === 2, 'the next point');
  for (let taps = 0; account.silver < 55 && taps < 10; taps++) {
    await game.run(1);
    await besideBoard(game);
  }
  const { silver } = account;
  expect(silver).toBe(55);

  services.message.dispatchEvent('app-left');
  const again = await start(game.items);
  expect(again.account.map.adventureInfo.pointId).toBe(2);
  expect(again.account.silver).toBe(silver);
}, 60_000);
