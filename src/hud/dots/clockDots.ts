import type { AccountModelComp } from '../../account/AccountModelComp';
import { now } from '../../engine/services/wallClock';
import { canLevelUp } from '../../manage/touting/rules';
import { EventConfigData } from '../../tables/EventConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';

const events = [1, 2, 3];

/** An event that still runs has a task whose reward waits. */
export function guestEventsWait({ map }: AccountModelComp): boolean {
  return events.some((id) => {
    const event = map.guestEvent.find((one) => one.id === id);
    const row = EventConfigData.getDataById(id);
    if (!event?.isUnlock || !row || now() - event.openTime >= row.limitTimes * 1000) return false;
    return row.taskList.some(
      (task) => !event.finishList.includes(task) && TaskMgr.Instance.checkTaskState(task),
    );
  });
}

/** Touting can be started, or raised. */
export function toutingWaits({ map }: AccountModelComp): boolean {
  const { canUseNum, lankeColdTime } = map.saveLanke;
  return canLevelUp(map.saveLanke) || (canUseNum > 0 && lankeColdTime <= 0);
}
