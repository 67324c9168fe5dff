import { timesOf } from '../../account/counts';
import { owns } from '../../account/owned';
import type { FreeGift } from '../../account/save/offers';
import type { SaveUserData } from '../../account/save/SaveUserData';
import type { GiftConfigData } from '../../tables/GiftConfigData';

type Flag = { [K in keyof FreeGift]: FreeGift[K] extends boolean ? K : never }[keyof FreeGift];

/** Where it is noted, by gift type, that today's free gift was taken. */
const freeFlags: Partial<Record<number, Flag>> = {
  1: 'freeGift1',
  2: 'freeGift2',
  8: 'freeGift3',
  9: 'freeGift4',
};

/** A pack's reward is written as type and count, or as type, id and count. */
export const countOf = ({ rewardList }: GiftConfigData): number => rewardList[rewardList.length > 2 ? 2 : 1];

export const advertsWatched = ({ freeGift }: SaveUserData, giftId: number): number =>
  timesOf(freeGift.adSave, giftId);

/** Whether the next purchase counts double. One that is paid for and under way was the first. */
export function isDoubled(
  { freeGift, openOrders }: SaveUserData,
  { id, fristDouble }: GiftConfigData,
): boolean {
  return (
    fristDouble > 0 &&
    !timesOf(freeGift.giftBuyRecored, id) &&
    !openOrders.some(({ receipt, productId }) => receipt && productId === String(id))
  );
}

export const isOwned = (map: SaveUserData, { rewardList: [type, id] }: GiftConfigData): boolean =>
  owns(map, type, id);

/** Today's free gift of this kind is gone. */
export function isFreeTaken({ freeGift }: SaveUserData, { giftType }: GiftConfigData): boolean {
  const flag = freeFlags[giftType];
  return !flag || freeGift[flag];
}

export function takeFree(map: SaveUserData, gift: GiftConfigData): boolean {
  if (isFreeTaken(map, gift)) return false;
  map.freeGift[freeFlags[gift.giftType]!] = true;
  return true;
}
