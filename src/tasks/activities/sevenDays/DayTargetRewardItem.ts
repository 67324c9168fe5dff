/*
 * Shows one milestone of the seven days and pays it when tapped. DayNodeCtr hands it a place and a
 * table row through SetData, and calls refreshUI after each claimed task. SetData has to come
 * first, since refreshUI and onItemClick both read the cfg it stores.
 */
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { services } from '../../../core/services';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import type { RewardCell } from '../../../goods/Cell';
import { showPrize } from '../../../popups/itemCard/showPrize';
import { ActivityRewardConfigData } from '../../../tables/ActivityRewardConfigData';
import { isMilestoneClaimable, takeMilestone } from '../activities';

/** A reward for so many claimed tasks, and the way to it from the one before. */
export class DayTargetRewardItem extends Component {
  cell!: RewardCell;
  /** Beckons while the reward can be claimed. */
  selected!: Node;
  targetNum!: Label;
  progress!: Sprite;
  /** Its place among the milestones, from 0 on. */
  index = 0;
  cfg!: ActivityRewardConfigData;

  SetData(index: number, row: ActivityRewardConfigData): void {
    this.index = index;
    this.cfg = row;
    this.targetNum.text = row.limitValue;
    const { count } = this.cell.show(row.rewards[0]);
    this.cell.numLabel.text = `x${count}`;
    this.refreshUI();
  }

  refreshUI(): void {
    const { index, cfg, map } = this;
    const claimed = map.sevenDayTask.rewardGetList.length;
    // The bar covers only the stretch from the previous milestone, found by the id before this
    // one. With limits 6 and 12 and 9 tasks claimed, it fills (9 - 6) / (12 - 6) = 0.5; the clamp
    // keeps it empty below 6 and full above 12.
    const from = index ? (ActivityRewardConfigData.getDataById(cfg.id - 1)?.limitValue ?? 0) : 0;
    this.progress.fillRange = Math.min(1, Math.max(0, (claimed - from) / (cfg.limitValue - from)));
    this.cell.isTaken = map.sevenDayTask.targetRewardGetList.includes(index);
    this.selected.active = isMilestoneClaimable(map, cfg, index);
  }

  onItemClick(): void {
    const { index, cfg, map } = this;
    // When nothing can be taken, the tap shows the reward's card instead.
    if (!takeMilestone(map, cfg, index)) {
      showPrize(cfg.rewards[0]);
      return;
    }
    services.audio.playEffect(AudioType.Sound_2);
    smc.account.AccountModel.GetCommonReward(cfg.reward);
    this.refreshUI();
    // Sent after the milestone is taken, so that listeners work out their dots from the new state.
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  }

  private get map() {
    return smc.account.AccountModel.map;
  }
}
