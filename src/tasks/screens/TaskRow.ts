import { Hearing } from '../../core/screens/Hearing';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { rewardLook } from '../../goods/rewardLook';
import { rewardOf } from '../../tables/rewards';
import type { TaskConfigData } from '../../tables/TaskConfigData';
import { TaskMgr } from '../TaskMgr';

/** What every row of a task list shows: words, the way to the goal, the reward, and one mark of how it stands. */
export abstract class TaskRow extends Hearing {
  labelDesc!: Label;
  /** Some lists tell the way in numbers alone. */
  progressPro: Sprite | null = null;
  labelProgress!: Label;
  rewardIcon!: Node;
  labelRewardNum!: Label;
  /** Buttons and stamps, of which one shows. */
  readonly marks: Node[] = [];

  protected showTask({ id, _rewardList }: TaskConfigData): void {
    const { icon, count } = rewardLook(rewardOf(_rewardList));
    this.labelDesc.text = TaskMgr.Instance.getTaskDesc(id);
    this.labelRewardNum.text = `x${count}`;
    ViewUtil.setSingleSpriteFrame(this.rewardIcon, icon, 'game');
    this.showProgress(...TaskMgr.Instance.getTaskProgress(id));
  }

  protected showProgress(current: number, target: number): void {
    this.labelProgress.text = `${current}/${target}`;
    if (this.progressPro) this.progressPro.fillRange = Math.min(1, current / target);
  }

  protected showMark(name: string): void {
    for (const mark of this.marks) mark.active = mark.name === name;
  }
}
