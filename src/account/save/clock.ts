import { ActivityConfigData } from '../../tables/ActivityConfigData';
import { changeBeginnings, changeMoments } from './moments';
import type { SaveUserData } from './SaveUserData';

/** An activity that ends, as the saved game keeps it. */
export interface Run {
  startTime: number;
  /** Seconds left. */
  remainTime: number;
}

/** The activities that end, by their rows. */
export const runsOf = ({ user, cumulativeRechargeSave, sevenDayTask }: SaveUserData): [number, Run][] => [
  [6001, user.gamePassSave],
  [6002, cumulativeRechargeSave],
  [6003, sevenDayTask],
];

/**
 * Mends what a wrong clock of the device has done, when the game goes on at this time. A clock that goes back
 * was ahead, or is behind now. Nobody can tell which, so each time the player gets the better of it.
 */
export function followClock(map: SaveUserData, time: number): void {
  const { offlineTime: last, freeGift } = map;
  // What the game has run past since is settled.
  const setBacks = map.setBacks.filter(({ from }) => from > last);
  if (time < last) {
    const earlier = setBacks.map(({ from, to }) => ({ from, to: Math.min(to, time) }));
    map.setBacks = [...earlier, { from: last, to: time }];
    changeMoments(map, (moment) => Math.min(moment, time));
    measureRuns(map, time, Math.max);
    return;
  }
  const mended = setBacks.filter(({ from }) => from <= time);
  map.setBacks = setBacks.filter(({ from }) => from > time);
  if (!mended.length) return;
  const latest = Math.max(...mended.map(({ from }) => from));
  const earliest = Math.min(...mended.map(({ to }) => to));
  const isNew = (moment: number) => moment >= earliest && moment <= last;
  const cardTime = freeGift.monthCardTime;
  changeBeginnings(map, (moment) => (isNew(moment) ? moment + latest - last : moment));
  // Nobody knows for how long the clock was behind before it was paid for: it begins with the latest day there is.
  if (cardTime > earliest && isNew(cardTime)) freeGift.monthCardTime = cardTime + time - last;
  // What runs out has lost no time while the clock was behind, beyond what was played.
  map.offlineTime = latest;
  measureRuns(map, latest, Math.min);
}

/** Works out anew how long the activities run, from their start; one that began by a clock ahead goes on as it is. */
function measureRuns(map: SaveUserData, time: number, choose: (a: number, b: number) => number): void {
  const { sevenDayTask } = map;
  for (const [id, run] of runsOf(map)) {
    const { duration = 0 } = ActivityConfigData.getDataById(id) ?? {};
    if (run.startTime <= 0 || run.startTime > time) continue;
    const left = Math.max(0, duration - Math.floor((time - run.startTime) / 1000));
    run.remainTime = choose(run.remainTime, left);
  }
  if (sevenDayTask.remainTime > 0) sevenDayTask.isEndRewardGet = false;
}
