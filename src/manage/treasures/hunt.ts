import type { AccountModelComp } from '../../account/AccountModelComp';
import { owns } from '../../account/owned';
import { pay } from '../../account/pay';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { RewardType } from '../../core/enums/CommonEnum';
import { DropType } from '../../core/enums/DropType';
import { GameTool } from '../../core/GameTool';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { sum } from '../../tables/lists';
import { RewardRankConfigData } from '../../tables/RewardRankConfigData';
import { rewardOf } from '../../tables/rewards';
import { TreasureConfigData } from '../../tables/TreasureConfigData';
import { heirloom } from './huntLesson';

/** What was dug up, and the light that the chest gives off: 1 to 4. */
export interface Find {
  rewards: CommonRewardData[];
  rank: number;
}

/** How often the player digs at one tap, and for how many tools. */
export const hunts = { one: { draws: 1, price: 1 }, ten: { draws: 10, price: 9 } };
export type Hunt = (typeof hunts)['one'];

export function payHunt(account: AccountModelComp, { price }: Hunt): boolean {
  if (account.treasureTool < price) return false;
  account.treasureTool -= price;
  return true;
}

/** In gold. */
export const priceOfTools = (count: number): number => count * GlobalConfigData.getTreasureToolPrice();

export function buyTools(account: AccountModelComp, count: number): boolean {
  if (!pay(RewardType.Gold, priceOfTools(count))) return false;
  account.treasureTool += count;
  return true;
}

/** What can lie in the garden. It's settled when the player comes, with the treasures that are open by then. */
export class Ground {
  private readonly itemRewardList = GlobalConfigData.getHuntItems();
  private readonly itemWeightList = GlobalConfigData.getHuntItemWeights();
  private readonly itemTotalWeight = sum(this.itemWeightList);
  private readonly treasureDataList = TreasureConfigData.getAllData().filter(({ getLimit }) =>
    smc.account.AccountModel.checkUnlockByLimit(getLimit),
  );
  private readonly treasureWeightList = this.treasureDataList.map(({ getRandom }) => getRandom);
  private readonly treasureTotalWeight = sum(this.treasureWeightList);

  dig(): Find {
    return this.draw([]);
  }

  /** The light of many finds tells nothing about them. */
  digTen(): Find {
    const rank = GameTool.randInt(1, 4);
    const rewards: CommonRewardData[] = [];
    for (let i = 0; i < hunts.ten.draws; i++) rewards.push(...this.draw(rewards).rewards);
    return { rewards, rank };
  }

  /** A treasure that the player has, or has just found, becomes treasure gold. */
  private draw(before: readonly CommonRewardData[]): Find {
    const account = smc.account.AccountModel;
    if (account.RandomWeight([this.treasureTotalWeight, this.itemTotalWeight])) {
      const item = rewardOf(this.itemRewardList[account.RandomWeight(this.itemWeightList)]);
      const reward = new CommonRewardData(item.type, 0, item.rewardNum);
      return { rewards: [reward], rank: RewardRankConfigData.getRankByReward(reward) };
    }
    const { id, rank, repeat } = this.treasureDataList[account.RandomWeight(this.treasureWeightList)];
    const isRepeated =
      owns(account.map, DropType.treasure, id) || before.some(({ rewardId }) => rewardId === id);
    const treasure = new CommonRewardData(DropType.treasure, id, 1, !isRepeated);
    const instead = new CommonRewardData(DropType.treasureGold, 1, repeat);
    return { rewards: isRepeated ? [treasure, instead] : [treasure], rank };
  }
}

/** The first find of all lies ready. */
export function firstFind(): Find {
  return { rewards: [new CommonRewardData(DropType.treasure, heirloom, 1)], rank: 3 };
}
