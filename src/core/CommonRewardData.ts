import type { DropType } from './enums/DropType';
import type { RewardItem } from './RewardItem';

/** One reward item as design tables and rules build it; granted unless it says otherwise. */
export class CommonRewardData implements RewardItem {
  constructor(
    public type: DropType,
    public rewardId: number,
    public rewardNum: number,
    public isDeal = true,
  ) {}
}
