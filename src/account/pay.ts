import { RewardType } from '../core/enums/CommonEnum';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { smc } from './smc';

/** Takes copper or gold from the player. One who has too little is led to more of it, and nothing is taken. */
export function pay(currency: RewardType, price: number): boolean {
  const account = smc.account.AccountModel;
  const purse = currency === RewardType.Gold ? 'gold' : 'copper';
  if (account[purse] < price) {
    services.gui.open(UIID.AddMoneyView, currency);
    return false;
  }
  account[purse] -= price;
  return true;
}
