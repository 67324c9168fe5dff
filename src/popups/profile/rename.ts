import type { AccountModelComp } from '../../account/AccountModelComp';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

/** In gold; the first new name is free. */
const renamePrice = ({ usr }: AccountModelComp): number =>
  usr.hasChangeName ? GlobalConfigData.getChangeNamePrice() : 0;

/** False when there is too little gold. */
export function rename(account: AccountModelComp, name: string): boolean {
  const price = renamePrice(account);
  if (account.gold < price) return false;
  if (price) account.gold -= price;
  Object.assign(account.usr, { name, hasChangeName: true });
  return true;
}
