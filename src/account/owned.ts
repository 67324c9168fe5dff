import { DropType } from '../core/enums/DropType';
import type { RewardItem } from '../core/RewardItem';
import type { SaveUserData } from './save/SaveUserData';

/** The kinds of things of which there is one each. */
const owned: Partial<Record<DropType, (map: SaveUserData, id: number) => boolean>> = {
  [DropType.chefSkin]: ({ chefs }, id) => chefs.some(({ skins }) => skins.some((skin) => skin.id === id)),
  [DropType.treasure]: ({ saveTreasure }, id) => saveTreasure.some((one) => one.id === id && one.isUnlock),
  [DropType.guestSkin]: ({ adventureInfo }, id) => adventureInfo.skins.includes(id),
  [DropType.shopKeeper]: ({ saveKeeper }, id) => saveKeeper.unlockKeeper.includes(id),
};

/** Whether the player has this very thing; false for all that can be had many times. */
export const owns = (map: SaveUserData, type: DropType, id: number): boolean =>
  owned[type]?.(map, id) ?? false;

/** There is one of each of this kind, and many of them make the hero stronger. */
export const isUnique = (type: DropType): boolean => type in owned;

/** A thing that the player gets for the first time is presented by itself. */
export const isFirstTime = (map: SaveUserData, { type, rewardId }: RewardItem): boolean =>
  isUnique(type) && !owns(map, type, rewardId);
