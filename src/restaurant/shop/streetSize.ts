import { smc } from '../../account/smc';

/** Up to this level the shop has the small street. */
const lastSmallLevel = 4;

export const isSmallStreet = (): boolean => smc.account.AccountModel.shopLevel <= lastSmallLevel;
export const stallCount = (): number => (isSmallStreet() ? 4 : 6);
