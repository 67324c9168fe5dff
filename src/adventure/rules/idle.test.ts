import { beforeEach, expect, test } from 'vitest';
import type { AdventureInfo } from '../../account/save/AdventureInfo';
import { Device } from '../../account/testing/device';
import { GameEvent } from '../../core/GameEvent';
import { setRandomSource } from '../../engine/services/random';
import { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { rollDrop } from '../battle/idleDrops';
import { gainIdleTime, takeIdleIncome } from './idle';

let device: Device;
let info: AdventureInfo;
beforeEach(async () => {
  device = new Device();
  info = (await device.start()).map.adventureInfo;
});

const amounts = () => info.idleBaseReward.map(({ rewardNum }) => rewardNum);
const count = (event: GameEvent) => device.events.filter((one) => one === event).length;

test.each([
  { pointId: 1, seconds: 71, income: [0, 0] },
  { pointId: 4, seconds: 720, income: [12, 6] },
  { pointId: 1, seconds: 7200, income: [100, 50] },
  { pointId: 1, seconds: 90_000, income: [100, 50] },
])('$seconds seconds on the road at point $pointId bring $income', ({ pointId, seconds, income }) => {
  info.pointId = pointId;
  expect(gainIdleTime(info, seconds)).toBe(true);
  expect(amounts()).toEqual(income);
  expect(count(GameEvent.RefreshAdvRedPoint)).toBe(seconds < 7200 ? 0 : 1);
});

test('a full chest is worth what the point of now pays, and is paid once', () => {
  gainIdleTime(info, 7200);
  info.pointId = 180;
  expect(gainIdleTime(info, 1)).toBe(false);
  expect(takeIdleIncome(info).map(({ rewardNum }) => rewardNum)).toEqual([1890, 766]);
  expect([info.idleTime, ...amounts()]).toEqual([0, 0, 0]);
});

test('the player is told once that the field is full of drops, and again when it has been cleared', () => {
  setRandomSource(() => 0);
  const point = AdventurePointConfigData.getDataById(1)!;
  const fell = () => Array.from({ length: 30 }, () => rollDrop(point)).filter((drop) => drop).length;
  expect([fell(), fell(), count(GameEvent.ShowMainToast)]).toEqual([10, 0, 1]);
  info.idleReward = [];
  expect([fell(), count(GameEvent.ShowMainToast)]).toEqual([10, 2]);
});
