import { StringUtil } from '../../core/StringUtil';
import type { SaveUserData } from './SaveUserData';

/**
 * Saved moments that have not come yet date from a clock that ran ahead. They become the present:
 * otherwise what waits for them, such as the next day or the end of a boost, would wait for years.
 */
export function pastMoments(map: SaveUserData, now: number): void {
  const past = <K extends string>(key: K, ...records: Record<K, number>[]) => {
    for (const record of records) if (record[key] > now) record[key] = now as Record<K, number>[K];
  };
  const { user, adventureInfo: adventure } = map;
  const robots = [
    ...adventure.robots,
    ...adventure.beLootRobots,
    ...adventure.recordInfos.flatMap(({ robot }) => robot ?? []),
  ];
  // The day that the clock ran ahead to is over: today begins anew.
  if (!StringUtil.isSameDay(map.offlineTime, now) && map.offlineTime > now) {
    map.offlineTime = StringUtil.getCurDataInitTimeByNum(now) - 1;
  }
  past('offlineTime', map);
  past('registTime', map);
  past('uploadTime', map);
  past('marketColdTime', user);
  past('doubleFreeTime', user);
  past('startTime', user.gamePassSave, map.cumulativeRechargeSave, map.sevenDayTask);
  past('signTime', map.saveSign);
  past('time', map.saveKeeper, ...adventure.recordInfos);
  past('openTime', ...map.guestEvent);
  past('monthCardTime', map.freeGift);
  past('upStartTime', adventure);
  past('initTime', ...adventure.selfTerritory, ...robots.flatMap(({ territoryInfos }) => territoryInfos));
}
