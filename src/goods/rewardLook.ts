/*
 * Turns a reward into the icon, name, rarity and count with which it is shown. A table keyed by
 * drop type holds the kinds that differ from the rest; an entry returns only the fields it
 * overrides. rewardLook fills the others from the general drop icon, the kind's row in
 * RewardRankConfigData and the reward's own number. Names and counts are looked up at each call,
 * so they follow the account as it is then.
 */
import { copperWorth } from '../account/copperWorth';
import { smc } from '../account/smc';
import { DropType } from '../core/enums/DropType';
import type { RewardItem } from '../core/RewardItem';
import { services } from '../core/services';
import { AdventureEquipConfigData } from '../tables/AdventureEquipConfigData';
import { AdventureMasterConfigData } from '../tables/AdventureMasterConfigData';
import { ChefConfigData } from '../tables/ChefConfigData';
import { FoodConfigData } from '../tables/FoodConfigData';
import { RewardRankConfigData } from '../tables/RewardRankConfigData';
import { ShopKeeperConfigData } from '../tables/ShopKeeperConfigData';
import { TreasureConfigData } from '../tables/TreasureConfigData';
import { GameResPath } from './GameResPath';

/** How one reward shows itself. */
export interface RewardLook {
  icon: string;
  name: string;
  /** The rarity, 1 to 5, that colours its frame. */
  rank: number;
  count: number;
}

/** What a kind of reward shows differently from the rest. */
type Special = (item: RewardItem) => Partial<RewardLook>;

/**
 * Both are called without GameResPath in front, so neither may count on it as `this`.
 */
const { getDropIcByType, getDropNameByType } = GameResPath;

/** Kinds without a rarity of their own: recipes, masters and shopkeepers are precious. */
const precious = 4;

/**
 * One piece is one piece: rewardNum never shows as an amount here. An id without a row leaves the
 * name undefined, and the kind's general name steps in.
 */
const equipment: Special = ({ type, rewardId }) => ({
  icon: getDropIcByType(type, [rewardId]),
  name: AdventureEquipConfigData.getDataById(rewardId)?.getName(),
  count: 1,
});

const specials: Partial<Record<DropType, Special>> = {
  [DropType.chefShard]: ({ type, rewardId }) => ({
    icon: getDropIcByType(type) + rewardId,
    name: services.language.getLangByID('common.tips7', ChefConfigData.getDataById(rewardId)?.getName()),
  }),
  [DropType.chefSkin]: ({ type, rewardId }) => ({
    icon: getDropIcByType(type) + rewardId,
    name: ChefConfigData.getDataById(rewardId)?.getName(),
    count: 1,
  }),
  [DropType.menu]: ({ rewardId }) => ({ icon: `texture/foodIcon/food_${rewardId}` }),
  [DropType.guestSkin]: ({ rewardId }) => ({
    name: AdventureMasterConfigData.getDataById(rewardId)?.getName(),
    count: 1,
  }),
  [DropType.randomEquipByLevel]: (item) => ({ name: getDropNameByType(item), count: 1 }),
  [DropType.assignedEquip]: equipment,
  [DropType.guideEquip]: equipment,
  // rewardNum helps to pick the picture here instead of telling an amount, hence the fixed count
  // of 1.
  [DropType.randomEquipByType]: (item) => ({
    icon: getDropIcByType(item.type, [item.rewardNum]),
    name: getDropNameByType(item),
    count: 1,
  }),
  // rewardNum is a multiplier: if copperWorth gives 50 for the current map, a rewardNum of 3 shows
  // as 150.
  [DropType.shopGold]: ({ rewardNum }) => ({ count: rewardNum * copperWorth(smc.account.AccountModel.map) }),
  [DropType.shopKeeper]: ({ type, rewardId, rewardNum }) => ({
    icon: getDropIcByType(type, [rewardNum, rewardId]),
    name: ShopKeeperConfigData.getDataById(rewardId)?.getName(),
    count: 1,
  }),
  [DropType.denglong]: () => ({ count: 1 }),
  // Picture names have at least two digits: id 7 ends in "07", id 12 in "12".
  [DropType.shicai]: ({ type, rewardId }) => ({
    icon: getDropIcByType(type) + String(rewardId).padStart(2, '0'),
    name: FoodConfigData.getDataById(rewardId)?.getName(),
  }),
  [DropType.treasure]: ({ type, rewardId }) => ({
    icon: getDropIcByType(type) + rewardId,
    name: TreasureConfigData.getDataById(rewardId)?.getName(),
    rank: TreasureConfigData.getDataById(rewardId)?.rank,
  }),
};

export function rewardLook(item: RewardItem): RewardLook {
  const { type, rewardId, rewardNum } = item;
  const special = specials[type]?.(item);
  // Only undefined or null falls through `??`, so a count of 0 stays 0. The rank uses `||` as
  // well, so a rank of 0 becomes 4.
  return {
    icon: special?.icon ?? getDropIcByType(type, [rewardId, rewardNum]),
    name: special?.name ?? RewardRankConfigData.getDataById(type)?.getName() ?? '',
    rank: (special?.rank ?? RewardRankConfigData.getRankByReward(item)) || precious,
    count: special?.count ?? rewardNum,
  };
}
