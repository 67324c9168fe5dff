import { GiftConfigData } from '../../tables/GiftConfigData';

/** The gift's id. */
export const firstCharge = 1201;

/** What one of its three days brings, as a reward string. */
export const rewardOfDay = (day: number): string =>
  GiftConfigData.getDataById(firstCharge)?.reward.split(',')[day - 1] ?? '';
