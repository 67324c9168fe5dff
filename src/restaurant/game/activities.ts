import { type Run, runsOf } from '../../account/save/clock';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { ActivityConfigData } from '../../tables/ActivityConfigData';

const dayLength = 86_400_000;
/** `openType` of activities that begin a number of days after the player did. */
const sinceRegistration = 2;

/** Begins the activities that are due, and waits for those that will be. */
export function checkActivity(map: SaveUserData): void {
  for (const [id, run] of runsOf(map)) {
    const row = ActivityConfigData.getDataById(id);
    if (row) follow(run, row, map.registTime);
  }
}

function follow(run: Run, row: ActivityConfigData, registTime: number): void {
  const start = row.openType === sinceRegistration ? registTime + row.openTime * dayLength : row.openTime;
  const begin = (passed: number) => {
    run.startTime = start;
    run.remainTime = Math.max(0, row.duration - passed);
  };
  const passed = Math.floor((now() - start) / 1000);
  if (passed >= 0) {
    if (run.startTime <= 0) begin(passed);
  } else if (run.startTime !== start) {
    // One that has begun already only seems to be ahead, by a clock that is behind.
    services.timer.scheduleOnce(() => begin(0), -passed);
  }
}
