import type { AccountModelComp } from '../../account/AccountModelComp';
import { copperWorth } from '../../account/copperWorth';
import { RewardType } from '../../core/enums/CommonEnum';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

/** What the next advert for a currency pays. */
export interface TopUp {
  base: number;
  /** Comes on top, for the adverts watched so far. */
  bonus: number;
  /** By how much each advert raises the bonus; 0 once it has come to its end. */
  growth: number;
  watchedToday: number;
  perDay: number;
  isOver: boolean;
}

export function topUpOf(account: AccountModelComp, currency: RewardType): TopUp {
  const rates = GlobalConfigData.getSupplyCoinRate();
  const { usr, map } = account;
  if (currency === RewardType.Gold) {
    const [base, growth, perDay, inAll] = rates.slice(4);
    const counted = Math.min(usr.totalGoldAdNum, inAll);
    return topUp(Math.floor(base), growth * counted, growth, usr.todayGoldAdNum, perDay, counted >= inAll);
  }
  const [times, share, perDay, inAll] = rates;
  const base = copperWorth(map) * times;
  const counted = Math.min(usr.totalCopperAdNum, inAll);
  return topUp(base, base * counted * share, base * share, usr.todayCopperAdNum, perDay, counted >= inAll);
}

function topUp(
  base: number,
  bonus: number,
  growth: number,
  watchedToday: number,
  perDay: number,
  isFullyGrown: boolean,
): TopUp {
  return {
    base,
    bonus: Math.floor(bonus),
    growth: isFullyGrown ? 0 : Math.floor(growth),
    watchedToday,
    perDay,
    isOver: isFullyGrown || watchedToday >= perDay,
  };
}
