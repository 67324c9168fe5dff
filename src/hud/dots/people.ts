import type { AccountModelComp } from '../../account/AccountModelComp';
import { canRaiseStarAt } from '../../manage/chefs/rules';
import { isBoxFull } from '../../manage/guests/rules';
import { canHire, crewWaits } from '../../manage/keepers/rules';
import { isRegular } from '../../restaurant/guests/isRegular';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';

/** A guest's friendship box is full. */
export function guestsWait({ map }: AccountModelComp): boolean {
  return map.guests.some((guest) => isRegular(guest) && isBoxFull(guest));
}

/** A chef's skin has the chips for its next star. */
export function chefsWait(account: AccountModelComp): boolean {
  return account.map.chefs.some(({ id }) => canRaiseStarAt(account, id));
}

/** The shopkeepers stand idle, or can be raised or hired. */
export function keepersWait(account: AccountModelComp): boolean {
  return crewWaits(account) || ShopKeeperConfigData.getAllData().some((row) => canHire(account, row));
}
