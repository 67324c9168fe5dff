import { ownedSkin } from '../../account/chefSkins';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import type { ChefConfigData } from '../../tables/ChefConfigData';

const clothId = 5;

/** What winning a skin gives: the skin itself, shards of one that is there already, and cloth for a complete one. */
function skinReward(skin: ChefConfigData, isMet = false): CommonRewardData {
  const owned = ownedSkin(smc.account.AccountModel.map, skin);
  if (owned && owned.startLevel >= skin.maxStars) {
    return new CommonRewardData(DropType.cloth, clothId, skin.overflow);
  }
  return owned || isMet
    ? new CommonRewardData(DropType.chefShard, skin.id, skin.repeat)
    : new CommonRewardData(DropType.chefSkin, skin.id, 1);
}

/** Sells a skin for cloth; answers what the player gets, or nothing when there is too little cloth. */
export function buyForCloth({ adventureInfo }: SaveUserData, skin: ChefConfigData): CommonRewardData | null {
  if (adventureInfo.cloth < skin.price) return null;
  adventureInfo.cloth -= skin.price;
  return skinReward(skin);
}

/** What a round of draws brings, in its order. For cloth, the skin that it comes of is shown beside it. */
export function drawRewards(skins: readonly ChefConfigData[]): CommonRewardData[] {
  const met = new Set<number>();
  return skins.flatMap((skin) => {
    const reward = skinReward(skin, met.has(skin.id));
    met.add(skin.id);
    if (reward.type !== DropType.cloth) return [reward];
    return [new CommonRewardData(DropType.chefSkin, skin.id, 1, false), reward];
  });
}
