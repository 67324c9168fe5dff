import type { RewardItem } from '../../../core/RewardItem';
import { Component } from '../../../engine/scene/Component';
import type { RewardCell } from '../../../goods/Cell';
import { showPrize } from '../../../popups/itemCard/showPrize';

/** A reward that shows its card, if it has one. */
export class LeijiItemCtr extends Component {
  cell!: RewardCell;
  rewardData!: RewardItem;

  setData(reward: RewardItem): void {
    this.rewardData = reward;
    this.cell.show(reward);
  }

  onItemClick(): void {
    showPrize(this.rewardData);
  }
}
