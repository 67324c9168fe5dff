/*
 * Finds the rarity of a reward, starting from the row whose id is the reward's type. Copper is
 * ranked by amount, chef rewards by the chef's own row, gear by a number carried in the reward,
 * and other types by the first entry of `rankArray`.
 */
import { DropType } from '../core/enums/DropType';
import type { RewardItem } from '../core/RewardItem';
import { ChefConfigData } from './ChefConfigData';
import { LangData } from './LangData';
import { numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableRewardRank extends tableRow('RewardRank', {
  interval: text,
  type: number,
  rankValue: text,
  name: number,
  jump1: text,
  jump1Desc: text,
  jump2: text,
  jump2Desc: text,
  adReward: number,
  adTimes: number,
}) {}

export class RewardRankConfigData extends TableRewardRank {
  readonly numArray = numberList(this.interval);
  readonly rankArray = numberList(this.rankValue);

  /** The rarity whose frame a reward wears; 0 for the kinds that have none. */
  static getRankByReward(reward: RewardItem): number {
    const row = RewardRankConfigData.getDataById(reward.type);
    if (!row) return 1;
    switch (reward.type) {
      case DropType.copper: {
        // The last threshold exceeded decides, so the thresholds must ascend. An amount that
        // exceeds none gives -1, which is raised to 0 to take the first rank.
        const passed = row.numArray.findLastIndex((threshold) => reward.rewardNum > threshold);
        return row.rankArray[Math.max(passed, 0)];
      }
      case DropType.chefShard:
      case DropType.chefSkin:
        return ChefConfigData.getDataById(reward.rewardId)?.rank ?? 1;
      // Two equipment ranks share a frame.
      case DropType.assignedEquip:
        // The rank stands in `rewardNum` for this type, but in `rewardId` for the next: 1 and 2
        // give 1, 3 and 4 give 2.
        return Math.round(reward.rewardNum / 2);
      case DropType.randomEquipByType:
        return Math.round(reward.rewardId / 2);
      default:
        return row.rankArray[0];
    }
  }

  getName(): string {
    return new LangData(this.name).getDesc();
  }

  getDesc1(): string {
    return new LangData(Number(this.jump1Desc)).getDesc();
  }

  getDesc2(): string {
    return new LangData(Number(this.jump2Desc)).getDesc();
  }
}
