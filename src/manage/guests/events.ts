import type { AccountModelComp } from '../../account/AccountModelComp';
import type { SaveGuestEvent } from '../../account/save/restaurant';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { EventConfigData } from '../../tables/EventConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';

const tasksOf = ({ id }: SaveGuestEvent): readonly number[] =>
  EventConfigData.getDataById(id)?.taskList ?? [];

/** Seconds until the event's time is over; 0 from then on. */
export function timeLeft({ id, openTime }: SaveGuestEvent): number {
  const { limitTimes = 0 } = EventConfigData.getDataById(id) ?? {};
  // A clock that was set back gives no more time than there is.
  const passed = Math.max(0, Math.floor((now() - openTime) / 1000));
  return Math.max(0, limitTimes - passed);
}

/** Notes on the event whether its time is over. */
export function followTime(event: SaveGuestEvent): void {
  const isOver = timeLeft(event) <= 0;
  if (event.isRewardGet || event.isTimeOver === isOver) return;
  event.isTimeOver = isOver;
  services.message.dispatchEvent(GameEvent.EventTimeOver);
}

const isClaimed = ({ finishList }: SaveGuestEvent, task: number): boolean => finishList.includes(task);
const isClaimable = (event: SaveGuestEvent, task: number): boolean =>
  !isClaimed(event, task) && TaskMgr.Instance.checkTaskState(task);

export const hasClaimable = (event: SaveGuestEvent): boolean =>
  tasksOf(event).some((task) => isClaimable(event, task));

export const isEventDone = (event: SaveGuestEvent): boolean =>
  event.finishList.length >= tasksOf(event).length;

/** What can be claimed comes first, what has been claimed last. */
export function tasksInOrder(event: SaveGuestEvent): number[] {
  const place = (task: number) => {
    if (!TaskMgr.Instance.checkTaskState(task)) return 1;
    return isClaimed(event, task) ? 2 : 0;
  };
  return [...tasksOf(event)].sort((a, b) => place(a) - place(b));
}

/** Takes the box of an event whose tasks are all claimed. */
export function openEventBox(account: AccountModelComp, event: SaveGuestEvent): boolean {
  if (event.isRewardGet || !isEventDone(event)) return false;
  event.isRewardGet = true;
  account.GetCommonReward(EventConfigData.getDataById(event.id)!.eventReward);
  return true;
}

/** The event's time begins anew; what has been claimed stays so. */
export function beginAgain(event: SaveGuestEvent): void {
  event.isTimeOver = false;
  event.openTime = now();
  services.message.dispatchEvent(GameEvent.EventTimeOver);
}
