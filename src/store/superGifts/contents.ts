/*
 * Turns a pack's rewards into display data by joining each reward with its look and a short amount
 * text; the order of the rewards is kept.
 */
import { superGiftRewards } from '../../account/sdk/openGift';
import type { RewardItem } from '../../core/RewardItem';
import { StringUtil } from '../../core/StringUtil';
import { type RewardLook, rewardLook } from '../../goods/rewardLook';
import type { GiftConfigData } from '../../tables/GiftConfigData';

interface Content extends RewardLook {
  reward: RewardItem;
  amount: string;
}

/** The things in a pack, as they are shown. */
export function contentsOf(gift: GiftConfigData): Content[] {
  return superGiftRewards(gift).map((reward) => {
    const look = rewardLook(reward);
    // The amount is formatted from the look's count, not from the reward.
    return { reward, ...look, amount: `x${StringUtil.numberToThousand(look.count)}` };
  });
}
