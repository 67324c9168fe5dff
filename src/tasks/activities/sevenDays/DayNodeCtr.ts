/*
 * Controls the seven-day panel: the list of the chosen day's tasks, the number of claimed tasks
 * and the row of milestones. A day tab's RefreshDayTask changes the list, and a claimed task's
 * DayRewardGet redraws the number and the milestones.
 */
import { smc } from '../../../account/smc';
import { GameEvent } from '../../../core/GameEvent';
import { Hearing } from '../../../core/screens/Hearing';
import type { Label } from '../../../engine/scene/ui/Label';
import type { ListView } from '../../../engine/scene/ui/ListView';
import type { TaskConfigData } from '../../../tables/TaskConfigData';
import { dayOf, isClaimable, milestones, sevenDayTasks } from '../activities';
import type { DayTargetRewardItem } from './DayTargetRewardItem';
import { DayTaskItem } from './DayTaskItem';

/** Seven days with six tasks each, and rewards on the way. */
export class DayNodeCtr extends Hearing {
  taskFinishNum!: Label;
  memberList!: ListView;
  readonly targetRewardCtr: DayTargetRewardItem[] = [];
  currentDay = 1;
  taskData: readonly TaskConfigData[] = [];

  override start(): void {
    this.hear(GameEvent.RefreshDayTask, (_, day) => this.showDay(day));
    this.hear(GameEvent.DayRewardGet, () => this.refreshProgress());
    // Set before showDay first gives the list its length, because the rows get their tasks through
    // this callback.
    this.memberList.onRender = (row, index) =>
      row.getComponent(DayTaskItem)!.SetData(index, this.taskData[index]);
    const rows = milestones();
    // Pairs milestones by position, and must precede refreshProgress, whose refreshUI calls need
    // the cfg set here.
    for (const [i, milestone] of this.targetRewardCtr.entries()) milestone.SetData(i, rows[i]);
    this.refreshProgress();
    this.showDay(smc.account.AccountModel.map.sevenDayTask.unlockDayIndex);
  }

  private showDay(day: number): void {
    this.currentDay = day;
    // Replaced before numItems is set, so that rows rendered for the new length read the new day's
    // tasks.
    this.taskData = sevenDayTasks().filter((task) => dayOf(task) === day);
    this.memberList.numItems = this.taskData.length;
    this.memberList.toStart();
    const { map } = smc.account.AccountModel;
    const claimable = this.taskData.findIndex((task) => isClaimable(map, task));
    // Without a claimable task findIndex gives -1, and the list stays at its start.
    if (claimable >= 0) this.memberList.scrollToIndex(claimable);
  }

  private refreshProgress(): void {
    this.taskFinishNum.text = smc.account.AccountModel.map.sevenDayTask.rewardGetList.length;
    for (const milestone of this.targetRewardCtr) milestone.refreshUI();
  }
}
