import type { SaveUserData } from './SaveUserData';

/**
 * Saved moments that have not come yet date from a clock that ran ahead. They become the present:
 * otherwise what waits for them, such as the end of a boost, would wait for years. It may as well be
 * that the clock is behind now; so what was paid for, and when the player began, stay as they are.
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
  past('uploadTime', map);
  past('marketColdTime', user);
  past('doubleFreeTime', user);
  past('signTime', map.saveSign);
  past('time', map.saveKeeper, ...adventure.recordInfos);
  past('upStartTime', adventure);
  past('initTime', ...adventure.selfTerritory, ...robots.flatMap(({ territoryInfos }) => territoryInfos));
}
