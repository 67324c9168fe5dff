/*
 * Shows one task of the chosen day, with its progress and either a go button, a claim button or a
 * stamp. Claiming goes through takeDayTask, then pays the reward and tells the rest of the panel
 * by events.
 */
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { TaskConfigData } from '../../../tables/TaskConfigData';
import { TaskRow } from '../../screens/TaskRow';
import { TaskMgr } from '../../TaskMgr';
import { takeDayTask } from '../activities';

const met = '#68a92e';
const open = '#965a44';

/** One task of a day. */
export class DayTaskItem extends TaskRow {
  cfg!: TaskConfigData;
  isFinish = false;

  SetData(_: number, task: TaskConfigData): void {
    this.cfg = task;
    // Set before the task is drawn, because showProgress picks its colour from it.
    this.isFinish = TaskMgr.Instance.checkTaskState(task.id);
    this.showTask(task);
    const mark = smc.account.AccountModel.map.sevenDayTask.rewardGetList.includes(task.id)
      ? 'btnGoted'
      : 'btnGetReward';
    // Whether the reward was claimed matters only for a finished task; an unfinished one shows
    // btnGo in any case.
    this.showMark(this.isFinish ? mark : 'btnGo');
  }

  protected override showProgress(current: number, target: number): void {
    this.labelProgress.text = `(${current}/${target})`;
    this.labelProgress.color = this.isFinish ? met : open;
  }

  onBtnRewardClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    // A refused claim ends here, before any payment or event.
    if (!takeDayTask(account.map, this.cfg)) return;
    account.GetCommonReward(this.cfg.taskReward);
    // Makes DayNodeCtr count the claimed tasks again and redraw the milestones.
    services.message.dispatchEvent(GameEvent.DayRewardGet);
    this.showMark('btnGoted');
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  }

  onBtnGoClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.remove(UIID.ActivityView);
    TaskMgr.Instance.jump(this.cfg.taskJump);
  }
}
