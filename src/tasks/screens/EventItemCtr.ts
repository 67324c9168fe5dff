/*
 * Fills one row in the task list of a guests' event and picks its mark from the saved event and
 * the task's state. SetData gives the row its task and event; later events redraw it from these
 * ids. The saved event is looked up anew each time, so a claim or the end of its time shows at the
 * next refresh.
 */
import type { SaveGuestEvent } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { byId } from '../../tables/lists';
import { TaskConfigData } from '../../tables/TaskConfigData';
import { claimEventTask } from '../claims';
import { TaskMgr } from '../TaskMgr';
import { TaskRow } from './TaskRow';

/** One task of a guests' event. */
export class EventItemCtr extends TaskRow {
  redPoint!: Node;
  taskId = 0;
  eventId = 0;

  override onLoad(): void {
    // The end of the time changes only the mark and the dot, so the words and progress are left
    // alone.
    this.hear(GameEvent.EventTimeOver, () => this.refreshBtn());
    this.hear(GameEvent.RefreshMainMenuTask, () => this.refreshUI());
  }

  SetData(taskId: number, eventId: number): void {
    this.taskId = taskId;
    this.eventId = eventId;
    this.refreshUI();
  }

  refreshUI(): void {
    const task = TaskConfigData.getDataById(this.taskId);
    if (task) this.showTask(task);
    this.refreshBtn();
  }

  refreshBtn(): void {
    const mark = this.markOf(this.eventInfo);
    this.showMark(mark);
    this.redPoint.active = mark === 'btnGetReward';
  }

  private get eventInfo(): SaveGuestEvent | undefined {
    return byId(smc.account.AccountModel.map.guestEvent, this.eventId);
  }

  private markOf(event: SaveGuestEvent | undefined): string {
    // The order matters: a task claimed in time keeps its btnFinish stamp after the event is over,
    // while one that was done but not claimed turns to btnTimeOver.
    if (event?.finishList.includes(this.taskId)) return 'btnFinish';
    if (event?.isTimeOver) return 'btnTimeOver';
    return TaskMgr.Instance.checkTaskState(this.taskId) ? 'btnGetReward' : 'btnJump';
  }

  onBtnRewardClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { eventInfo, taskId } = this;
    if (eventInfo) claimEventTask(smc.account.AccountModel, eventInfo, TaskConfigData.getDataById(taskId)!);
    // Redraws the mark directly after the claim, without waiting for an event.
    this.refreshBtn();
  }

  onBtnJumpClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.remove(UIID.GuestEventView);
    TaskMgr.Instance.jump(TaskConfigData.getDataById(this.taskId)!.taskJump);
  }
}
