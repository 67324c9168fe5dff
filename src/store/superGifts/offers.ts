import type { SaveSuperGift } from '../../account/save/offers';

/** The gift types of packs that a level brings for a limited time. */
export enum SuperGiftType {
  ofShop = 10,
  ofAdventure = 11,
}

export const isOnOffer = ({ isBuy, nowTime }: SaveSuperGift): boolean => !isBuy && nowTime > 0;
