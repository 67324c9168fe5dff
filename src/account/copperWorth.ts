import { ShopLevelConfigData } from '../tables/ShopLevelConfigData';
import type { SaveUserData } from './save/SaveUserData';

/** How much copper one piece of shop gold is at the shop's level. */
export const copperWorth = ({ user }: SaveUserData): number =>
  ShopLevelConfigData.getDataById(user.shopLevel)?.adGoldValue1 ?? 0;
