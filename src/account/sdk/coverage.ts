import { DropType } from '../../core/enums/DropType';
import type { GiftConfigData } from '../../tables/GiftConfigData';

/** By the type of a paid gift: the types that bring nothing new beside it. */
const replaced: Record<number, readonly number[]> = {
  // The advert-free pass: also its trial, and the pack for those who have neither card.
  4: [4, 5, 15],
  5: [5],
  6: [6, 15],
  15: [4, 5, 6, 15],
};
/** Super gifts, the first charge, the game pass. */
const onceEach = [10, 11, 12, 13];

/** Whether the money for a gift would be lost, because this other one is paid for already. */
export function isCoveredBy(paid: GiftConfigData, wanted: GiftConfigData): boolean {
  if (replaced[paid.giftType]?.includes(wanted.giftType)) return true;
  const isOnce = onceEach.includes(wanted.giftType) || wanted.rewardList[0] === DropType.guestSkin;
  return isOnce && paid.id === wanted.id;
}
