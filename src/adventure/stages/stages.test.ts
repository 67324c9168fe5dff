/*
 * Plays the mine and its tickets in a headless game, by taps as a player would. One game and one
 * main field serve the whole file, so the stage number and the tickets are set back before each
 * test. The worn gear decides whether a stage is won or lost, and therefore has to be put on
 * before the stage is entered from the list of contests.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { shown } from '../../../test/playGame';
import { account } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import type { Adventure } from '../battle/Adventure';
import { AdventureMgr } from '../rules/AdventureMgr';
import { gear, openField } from '../testing/openField';
import { AdventurePveViewComp } from './AdventurePveViewComp';

let game: Headless;
let field: Adventure;
const info = () => account().map.adventureInfo;
const stage = () => shown('adventurePve')?.getComponent(AdventurePveViewComp);

beforeAll(async () => {
  ({ game, field } = await openField([gear(1, 1, 1)]));
});
beforeEach(() => {
  Object.assign(info(), { pve_kuangdongPointId: 10_001, ticket_kuangdong: 5 });
});

/**
 * Writes the same numbers into parts 1 and 3 of the saved game. Since that goes past the usual way
 * of putting gear on, the totals have to be worked out again by hand.
 */
function wear(attack: number, hp: number): void {
  Object.assign(info(), { part1_equip: gear(1, attack, hp), part3_equip: gear(3, attack, hp) });
  AdventureMgr.Instance.setTotalAttNum();
}

/** From the list of contests, by taps. */
async function enterMine(): Promise<void> {
  services.gui.open(UIID.PvpRootView);
  await game.until(() => shown('contest0'));
  await game.run(0.5);
  await game.tap(shown('contest0')!);
  await game.until(() => shown('btn_start'));
  await game.run(0.5);
  await game.tap(shown('btn_start')!);
  await game.until(() => stage() && !services.gui.has(UIID.PvpKuangdongRoot));
}

test('a stage is won, paid once, and leaves nothing behind', async () => {
  wear(500, 1e5);
  const before = { listeners: services.message.count(), silver: account().silver };
  await enterMine();
  const { countdown, advData } = stage()!;
  // Cuts the minutes off, so "00:51" gives 51; this reading holds for clocks below one minute.
  const left = () => Number(countdown.timeLabel.text.slice('00:'.length));
  expect(left()).toBe(51);

  await game.tap(stage()!.node.find('equip1')!);
  await game.until(() => shown('AdventureEquipInfoView'), 'the gear in detail');
  await game.run(0.5);
  await game.tapAt(0, 600);
  await game.run(0.5);
  const slowly = left();

  await game.tap(shown('addSpeedBtn')!);
  await game.tap(shown('addSpeedBtn')!);
  expect(advData.getPointSpeed()).toBe(4);
  await game.run(10);
  // Ten seconds at fourfold speed would take 40 off a clock that followed the speed. The bound of
  // 12 lets the ten real seconds pass, with a little slack.
  expect(left(), 'the clock keeps its pace').toBeGreaterThan(slowly - 12);
  const walking = advData.targets.find((monster) => !monster.MonsterModel.hasAttack)!;
  const { x } = walking.MonsterView!.node;
  await game.run(0.1);
  // The way made in 0.1 seconds, divided by 0.1, is the speed per second. Asking for more than
  // twice the base speed proves the speed-up without needing the exact factor.
  expect(Math.abs(walking.MonsterView!.node.x - x) / 0.1).toBeGreaterThan(2 * walking.MonsterModel.moveSpeed);

  await game.until(() => services.gui.has(UIID.CommonRewardGetView), 'the reward', 200);
  expect(advData.model.killMonsterNum).toBe(37);
  await game.run(1);
  await game.tapAt(0, -600);
  await game.until(() => !stage(), 'the way back');
  // A reward paid twice would show here as 200.
  expect(account().silver).toBe(before.silver + 100);
  expect(info().pve_kuangdongPointId).toBe(10_002);
  await game.run(5);
  // The main field goes on meanwhile, so its idle monsters are taken off the count before it is
  // compared with the one from before the stage.
  expect(services.message.count() - field.model.idle_monsterArrayAll.length).toBeLessThanOrEqual(
    before.listeners,
  );
});

test('a lost stage does not touch the point that is fought on the main field', async () => {
  wear(1, 1);
  await enterMine();
  // Kept in a variable because the stage can't be found by its node any more once the screen is
  // closed.
  const lost = stage()!.advData;
  wear(500, 1e6);
  field.PointPassFail();
  field.startPoint();
  await game.until(() => lost.model.isDecided, 'the end', 200);
  const monsters = lost.model.monstersArray;
  const seen = monsters.length;
  await game.run(20);
  expect(monsters, 'nobody comes or goes any more').toHaveLength(seen);
  await game.tap(shown('btn_close')!);
  expect(stage()).toBeFalsy();
  // The same array is looked at as before closing, so it has to be emptied in place.
  expect(monsters).toEqual([]);
  expect(info().pve_kuangdongPointId).toBe(10_001);
  await game.until(() => field.model.tempPointEndShow === 1, 'the point won', 100);
});

test('a ticket buys the last stage won once more', async () => {
  // With 10_003 as the next stage the ticket pays for 10_002. The second tap finds no ticket left
  // and must open no reward.
  Object.assign(info(), { pve_kuangdongPointId: 10_003, ticket_kuangdong: 1 });
  const { silver } = account();
  services.gui.open(UIID.PvpKuangdongRoot);
  await game.until(() => shown('btn_sangdang'));
  await game.run(0.5);
  await game.tap(shown('btn_sangdang')!);
  await game.run(1);
  await game.tapAt(0, -600);
  expect(account().silver).toBe(silver + 120);
  await game.run(0.5);
  await game.tap(shown('btn_sangdang')!);
  expect(services.gui.has(UIID.CommonRewardGetView)).toBe(false);
  expect(info()).toMatchObject({ pve_kuangdongPointId: 10_003, ticket_kuangdong: 0 });
  services.gui.remove(UIID.PvpKuangdongRoot);
});

test('above the last stage there is only the ticket', async () => {
  info().pve_kuangdongPointId = 10_071;
  services.gui.open(UIID.PvpKuangdongRoot);
  await game.until(() => shown('btn_sangdang'));
  expect(shown('btn_start')).toBeNull();
  services.gui.remove(UIID.PvpKuangdongRoot);
});
