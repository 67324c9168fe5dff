import { GameEvent } from '../core/GameEvent';
import { StringUtil } from '../core/StringUtil';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { GiftConfigData } from '../tables/GiftConfigData';
import { lessonLevel } from './lessons';
import { SaveSuperGift } from './save/offers';
import type { SaveUserData } from './save/SaveUserData';

/** The gift types of packs that a level brings for a limited time. */
export enum GiftType {
  OfShopLevel = 10,
  OfAdventureLevel = 11,
}

/** Whether a pack can still be bought. */
export const isOnOffer = ({ isBuy, nowTime }: SaveSuperGift): boolean => !isBuy && nowTime > 0;

export const giftsOnOffer = ({ saveSuperGift }: SaveUserData, wanted: GiftType): SaveSuperGift[] =>
  saveSuperGift.filter((gift) => gift.type === wanted && isOnOffer(gift));

export const isGiftOffered = (map: SaveUserData, wanted: GiftType): boolean =>
  giftsOnOffer(map, wanted).length > 0;

/** Puts the packs of a level on offer; answers whether there were any. */
function offer({ saveSuperGift }: SaveUserData, type: GiftType, level: number): boolean {
  const gifts = GiftConfigData.getAllData().filter(
    ({ giftType, trigger }) => giftType === type && Number(StringUtil.stringToArray6(trigger)[1]) === level,
  );
  for (const { id, limitTImes } of gifts) {
    saveSuperGift.push(new SaveSuperGift(id, type, limitTImes));
    services.message.dispatchEvent(GameEvent.RefreshSuperGift);
  }
  return gifts.length > 0;
}

export function offerShopGifts(map: SaveUserData): void {
  const level = map.user.shopLevel;
  // The lesson has the screen to itself.
  if (offer(map, GiftType.OfShopLevel, level) && level !== lessonLevel)
    services.gui.open(UIID.SuperGiftPanel1);
}

export function offerAdventureGifts(map: SaveUserData): void {
  if (offer(map, GiftType.OfAdventureLevel, map.adventureInfo.level)) services.gui.open(UIID.SuperGiftPanel2);
}

export function closeGift({ saveSuperGift }: SaveUserData, giftId: number): void {
  for (const gift of saveSuperGift) {
    if (gift.id !== giftId) continue;
    gift.nowTime = 0;
    gift.isBuy = true;
    services.message.dispatchEvent(GameEvent.RefreshSuperGift);
  }
}
