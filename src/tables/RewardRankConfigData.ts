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

interface Reward {
  type: number;
  rewardId: number;
  rewardNum: number;
}

const copper = 1;
const chefShard = 10;
const chefSkin = 13;
const assignedEquip = 16;
const randomEquipByType = 21;

export class RewardRankConfigData extends TableRewardRank {
  readonly numArray = numberList(this.interval);
  readonly rankArray = numberList(this.rankValue);

  /** The rarity 1 to 4 whose frame a reward wears; 0 for the kinds that have none. */
  static getRankByReward(reward: Reward): number {
    const row = RewardRankConfigData.getDataById(reward.type);
    if (!row) return 1;
    switch (reward.type) {
      case copper: {
        const passed = row.numArray.findLastIndex((threshold) => reward.rewardNum > threshold);
        return row.rankArray[Math.max(passed, 0)];
      }
      case chefShard:
      case chefSkin:
        return ChefConfigData.getDataById(reward.rewardId)?.rank ?? 1;
      // Ten equipment ranks share the four frames two by two; the topmost two have the fifth step.
      case assignedEquip:
        return Math.round(reward.rewardNum / 2);
      case randomEquipByType:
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
