import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import { isRaceOver } from '../../account/territories';
import { canHireServant } from '../../adventure/territory/servants';

/** Servants stand idle, have won something, or another one can be hired. */
export function territoriesWait(account: AccountModelComp): boolean {
  const { territoryPower } = account.map.adventureInfo;
  const idle = neighbours.adventure.getRelaxServants();
  if (idle.length && territoryPower > 0) return true;
  return isRaceOver(account.map) || canHireServant(account);
}
