import type { SaveUserData } from './SaveUserData';

type Change = (moment: number) => number;

function rewrite<K extends string>(change: Change, key: K, ...records: Record<K, number>[]): void {
  for (const record of records) record[key] = change(record[key]) as Record<K, number>[K];
}

/** Rewrites the saved moments from which something lasts that the player has. */
export function changeBeginnings({ user, freeGift, guestEvent }: SaveUserData, change: Change): void {
  rewrite(change, 'doubleFreeTime', user);
  rewrite(change, 'monthCardTime', freeGift);
  rewrite(change, 'openTime', ...guestEvent);
}

/** The same, and those after which the player waits for something. When the player began is none of them. */
export function changeMoments(map: SaveUserData, change: Change): void {
  changeBeginnings(map, change);
  rewrite(change, 'signTime', map.saveSign);
  rewrite(change, 'time', map.saveKeeper);
  rewrite(change, 'initTime', ...map.adventureInfo.selfTerritory);
}
