/*
 * Lays out the row for a task of a guests' event by giving the common row look its own set of
 * marks.
 */
import { RedDot } from '../../core/looks/Marks';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { EventItemCtr } from './EventItemCtr';
import { ClaimButton, TaskButton, TaskRowLook, TaskStamp } from './TaskRowLook';

/** The row of a guests' event's task list, filled by `SetData` of its `EventItemCtr`. */
export function EventTaskRow(): Element {
  // The mark names must match the strings from EventItemCtr's markOf. The dot is bound apart from
  // the marks, so showMark leaves it alone and refreshBtn switches it.
  return (
    <TaskRowLook use={EventItemCtr}>
      <TaskStamp name="btnTimeOver" label="guestEvent.tips4" icon="clock" />
      <TaskStamp name="btnFinish" label="guestEvent.tips3" icon="tick" />
      <ClaimButton label="guestEvent.tips2" />
      <TaskButton name="btnJump" label="guestEvent.tips5" click="onBtnJumpClick" accent="jade" />
      <RedDot x={284} y={40} bindNode="redPoint" />
    </TaskRowLook>
  );
}
