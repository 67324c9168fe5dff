/*
 * Fills one row of the task screen and picks the button or stamp that tells how its task stands.
 * DailyTaskView calls SetData when a list renders a row, and RefreshMainMenuTask redraws the row
 * for the same id. Claims go to the functions shared with the rest of the task code.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { TaskConfigData } from '../../tables/TaskConfigData';
import { claimAchievement, claimDailyTask } from '../claims';
import { TaskMgr } from '../TaskMgr';
import { TaskRow } from './TaskRow';
import { TaskList } from './taskLists';

/** One task of the task screen. */
export class DailyTaskItem extends TaskRow {
  taskId = 0;
  taskCfg: TaskConfigData | undefined;
  type: TaskList | 0 = 0;

  override onLoad(): void {
    this.hear(GameEvent.RefreshMainMenuTask, () => this.refreshUI());
  }

  SetData(taskId: number, type: TaskList): void {
    this.taskId = taskId;
    this.type = type;
    this.refreshUI();
  }

  refreshUI(): void {
    const { taskId } = this;
    this.taskCfg = TaskConfigData.getDataById(taskId);
    // An id without a table entry leaves the row's looks as they were, and the missing taskCfg
    // stops both claim and jump.
    if (!this.taskCfg) return;
    this.showTask(this.taskCfg);
    // A claimed task with a target of 5 reads 5/5 with a full bar, even if its counter has been
    // cleared since.
    if (this.isBehind) {
      const [, target] = TaskMgr.Instance.getTaskProgress(taskId);
      this.showProgress(target, target);
    }
    this.refreshBtn();
  }

  refreshBtn(): void {
    this.showMark(this.mark);
  }

  /** Its reward has been taken; what counts towards it may have begun anew. */
  private get isBehind(): boolean {
    // Daily tasks are looked up in the list of claimed ids, main tasks lie behind once mainTaskId
    // has passed them, and achievements give false.
    const { usr } = smc.account.AccountModel;
    if (this.type === TaskList.Daily) return usr.dailyTaskRewardId.includes(this.taskId);
    return this.type === TaskList.Main && this.taskId < usr.mainTaskId;
  }

  /**
   * With mainTaskId at 16, main task 15 gets btnFinished, 16 btnJump and 17 btnLocked. A main task
   * gets no claim button here even when done; its reward is taken at the main task's bar.
   */
  private get mark(): string {
    if (this.type === TaskList.Main) {
      if (this.isBehind) return 'btnFinished';
      return this.taskId === smc.account.AccountModel.usr.mainTaskId ? 'btnJump' : 'btnLocked';
    }
    if (this.isBehind) return 'btnGot';
    return TaskMgr.Instance.checkTaskState(this.taskId) ? 'btnGetReward' : 'btnJump';
  }

  onBtnRewardClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { taskCfg, type } = this;
    const account = smc.account.AccountModel;
    if (taskCfg && type === TaskList.Daily) claimDailyTask(account, taskCfg);
    if (taskCfg && type === TaskList.Achievement) claimAchievement(account, taskCfg);
  }

  onBtnJumpClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.remove(UIID.DailyTaskView);
    if (this.taskCfg) TaskMgr.Instance.jump(this.taskCfg.taskJump);
  }
}
