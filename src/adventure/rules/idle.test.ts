/*
 * Checks idle income, the field of drops, longer idle limits and auto collecting on the save of a
 * newly started device. The tests call the rules directly on that save's adventureInfo and read
 * the changed fields back, while device.events tells how often an event was sent. A new device is
 * started before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import type { AdventureInfo } from '../../account/save/AdventureInfo';
import { Device } from '../../account/testing/device';
import { GameEvent } from '../../core/GameEvent';
import { setRandomSource } from '../../engine/services/random';
import { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { rollDrop } from '../battle/idleDrops';
import { isCollectingFree, startCollecting } from './autoCollect';
import { extendIdle, gainIdleTime, idleLimit, nextIdleExtension, takeIdleIncome } from './idle';

let device: Device;
let info: AdventureInfo;
beforeEach(async () => {
  device = new Device();
  info = (await device.start()).map.adventureInfo;
});

const amounts = () => info.idleBaseReward.map(({ rewardNum }) => rewardNum);
const count = (event: GameEvent) => device.events.filter((one) => one === event).length;

// Income is the hourly rate times the hours, rounded down: 100 in 7200 seconds means 50 an hour,
// so 71 seconds earn about 0.99 and pay 0. Time stops at the limit of 7200, so 90,000 seconds
// bring no more.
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
  // No second is added to a full chest, yet this call recounts the income for point 180, and
  // takeIdleIncome hands over that last count.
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

test('more time on the road is paid in clocks, of which the last one stays', () => {
  const before = idleLimit(info);
  const { upConsume, upNumber } = nextIdleExtension(info)!;
  // The price must be exceeded, not just met: with exactly upConsume clocks nothing happens, with
  // one more a single clock is left.
  const limits = [upConsume, upConsume + 1].map((clock) => {
    info.clock = clock;
    extendIdle(info);
    return [idleLimit(info) - before, info.clock];
  });
  expect(limits).toEqual([
    [0, upConsume],
    [upNumber * 3600, 1],
  ]);
  Object.assign(info, { clock: 1000, idleAddNum: 10 });
  extendIdle(info);
  expect([info.clock, info.idleAddNum]).toEqual([1000, 10]);
});

test('drops are collected each time of a day for longer, first for nothing', () => {
  const starts = Array.from({ length: 5 }, () => {
    // Asked before the start, because startCollecting raises the count that decides it.
    const isFree = isCollectingFree(info);
    startCollecting(info);
    return [isFree, info.autoCollectCds];
  });
  expect(starts).toEqual([
    [true, 900],
    [false, 1800],
    [false, 2700],
    [false, 3600],
    [false, 3600],
  ]);
});
