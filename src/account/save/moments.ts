import type { SaveUserData } from './SaveUserData';

/** Rewrites the saved moments from which something lasts, or is waited for. When the player began is none of them. */
export function changeMoments(map: SaveUserData, change: (moment: number) => number): void {
  const rewrite = <K extends string>(key: K, ...records: Record<K, number>[]) => {
    for (const record of records) record[key] = change(record[key]) as Record<K, number>[K];
  };
  const { user, adventureInfo: adventure } = map;
  const robots = [
    ...adventure.robots,
    ...adventure.beLootRobots,
    ...adventure.recordInfos.flatMap(({ robot }) => robot ?? []),
  ];
  rewrite('uploadTime', map);
  rewrite('marketColdTime', user);
  rewrite('doubleFreeTime', user);
  rewrite('monthCardTime', map.freeGift);
  rewrite('signTime', map.saveSign);
  rewrite('openTime', ...map.guestEvent);
  rewrite('time', map.saveKeeper, ...adventure.recordInfos);
  rewrite('upStartTime', adventure);
  rewrite('initTime', ...adventure.selfTerritory, ...robots.flatMap(({ territoryInfos }) => territoryInfos));
}
