/*
 * Runs one day's row: start fills in the rewards, which stay the same, and refreshUI then switches
 * between claim button and stamp, on the event or after a tap. The prefab has to set dayIndex
 * before start.
 */
import { claimDay, isDayClaimed, isDayOpen, rewardOfDay } from '../../account/firstCharge';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { RewardCell } from '../../goods/Cell';
import { readRewards } from '../../tables/rewards';

/** One of the three days, with its two rewards. */
export class FirstItem extends Hearing {
  /**
   * Counts from 1, despite its name: rewardOfDay subtracts 1 to find the entry.
   */
  dayIndex = 0;
  /** With the button that claims the day. */
  selected!: Node;
  rewardGet!: Node;
  cells: RewardCell[] = [];
  itemNames: Label[] = [];

  override onLoad(): void {
    this.hear(GameEvent.RefreshGiftItemShow, () => this.refreshUI());
  }

  override start(): void {
    // The row has two cells and two name labels, so a day may bring two rewards at most; a third
    // would find no cell.
    for (const [i, reward] of readRewards(rewardOfDay(this.dayIndex)).entries()) {
      const { name, count } = this.cells[i].show(reward);
      this.cells[i].numLabel.text = `x${StringUtil.numberToThousand(count)}`;
      this.itemNames[i].text = name;
    }
    this.refreshUI();
  }

  private refreshUI(): void {
    const { map } = smc.account.AccountModel;
    const isOpen = isDayOpen(map, this.dayIndex);
    const isClaimed = isDayClaimed(map, this.dayIndex);
    // A day not yet open shows neither button nor stamp, an open one the button, and a claimed one
    // the stamp.
    this.selected.active = isOpen && !isClaimed;
    this.rewardGet.active = isOpen && isClaimed;
  }

  onItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    claimDay(smc.account.AccountModel, this.dayIndex);
    this.refreshUI();
  }
}
