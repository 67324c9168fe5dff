/*
 * Runs in the browser: parses the game it is given, then changes and stores it 100 times, timing
 * only the call that stores. The pauses and changes fall outside the measured time.
 */
import type { SaveUserData } from '../src/account/save/SaveUserData';
import { PageStore } from '../src/engine/browser/PageStore';
import { LocalStore } from '../src/engine/services/LocalStore';

const saves = 100;
const pause = () => new Promise((resolve) => setTimeout(resolve, 50));

/** Saves again and again, with what a second of play changes in between; answers the milliseconds of each. */
export async function measure(document: string): Promise<number[]> {
  const map = JSON.parse(document) as SaveUserData;
  const store = new LocalStore(await PageStore.open('bench', () => {}));
  store.init('key', 'vector');
  const times: number[] = [];
  for (let second = 0; second < saves; second++) {
    playOneSecond(map, second);
    await pause();
    const start = performance.now();
    if (!store.set('login', map)) throw new Error('The game was not saved');
    times.push(performance.now() - start);
  }
  // The first ten saves only warm up, which leaves 90 times.
  return times.slice(10);
}

function playOneSecond(map: SaveUserData, second: number): void {
  map.offlineTime += 1000;
  map.user.copper += 5000;
  map.adventureInfo.idleTime++;
  map.menus[second % map.menus.length].sellNum++;
  map.guests[second % map.guests.length].exp++;
  map.foods[second % map.foods.length].num--;
  // One list grows with each save, so the document gets longer: after 100 saves, facilities 0 to 3
  // have 17 new entries, 4 and 5 have 16.
  map.facilites[second % 6].coinSaveList.push({ mult: 1, num: second });
  map.saveTask[second % 5].taskData[0].progress++;
}
