import type { SaveUserData } from '../../account/save/SaveUserData';
import { DropType } from '../../core/enums/DropType';
import type { RewardItem } from '../../core/RewardItem';

/** Whether the player has this thing already, for the kinds of which there is one each. */
const owned: Partial<Record<DropType, (map: SaveUserData, id: number) => boolean>> = {
  [DropType.chefSkin]: ({ chefs }, id) => chefs.some(({ skins }) => skins.some((skin) => skin.id === id)),
  [DropType.treasure]: ({ saveTreasure }, id) => saveTreasure.some((one) => one.id === id && one.isUnlock),
  [DropType.guestSkin]: ({ adventureInfo }, id) => adventureInfo.skins.includes(id),
  [DropType.shopKeeper]: ({ saveKeeper }, id) => saveKeeper.unlockKeeper.includes(id),
};

/** A thing that the player gets for the first time is presented by itself. */
export function isFirstTime(map: SaveUserData, { type, rewardId }: RewardItem): boolean {
  const isOwned = owned[type];
  return !!isOwned && !isOwned(map, rewardId);
}
