import type { AccountModelComp } from '../../account/AccountModelComp';
import { GameMgr } from '../../restaurant/game/GameMgr';

/** New offers are due at the first look, and when none of these is needed though something else is. */
export function areOffersDue(account: AccountModelComp): boolean {
  if (GameMgr.Instance.marketColdTime === -1) return true;
  const needed = [...account.shortFoodMetarialList, ...account.allNeedFoodMetarialList];
  return needed.length > 0 && !account.GetRestockData().some(({ id }) => needed.includes(id));
}

/** Brings new offers for a card. */
export function refreshOffers(account: AccountModelComp): void {
  if (account.refreshCardNumn <= 0) return;
  account.refreshCardNumn--;
  account.RefreshRestockData();
}
