import type { FreeGift } from '../../account/save/offers';
import type { SaveUserData } from '../../account/save/SaveUserData';
import { DropType } from '../../core/enums/DropType';
import type { GiftConfigData } from '../../tables/GiftConfigData';

type Flag = { [K in keyof FreeGift]: FreeGift[K] extends boolean ? K : never }[keyof FreeGift];

/** Where it is noted, by gift type, that today's free gift was taken. */
export const freeFlags: Partial<Record<number, Flag>> = {
  1: 'freeGift1',
  2: 'freeGift2',
  8: 'freeGift3',
  9: 'freeGift4',
};

/** A pack's reward is written as type and count, or as type, id and count. */
export const countOf = ({ rewardList }: GiftConfigData): number => rewardList[rewardList.length > 2 ? 2 : 1];

export const advertsWatched = ({ freeGift }: SaveUserData, giftId: number): number =>
  freeGift.adSave.find(({ adType }) => adType === giftId)?.adNumn ?? 0;

/** Whether the next purchase counts double. One that is paid for and under way was the first. */
export function isDoubled(
  { freeGift, openOrders }: SaveUserData,
  { id, fristDouble }: GiftConfigData,
): boolean {
  return (
    fristDouble > 0 &&
    !freeGift.giftBuyRecored.some(({ adType }) => adType === id) &&
    !openOrders.some(({ receipt, productId }) => receipt && productId === String(id))
  );
}

export function isOwned({ chefs, adventureInfo }: SaveUserData, { rewardList }: GiftConfigData): boolean {
  const [type, id] = rewardList;
  if (type === DropType.chefSkin) return chefs.some(({ skins }) => skins.some((skin) => skin.id === id));
  return type === DropType.guestSkin && adventureInfo.skins.includes(id);
}
