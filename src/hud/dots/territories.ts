import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import { isRaceOver } from '../../account/territories';
import { DropType } from '../../core/enums/DropType';
import { TerritoryRoleConfigData } from '../../tables/TerritoryRoleConfigData';

/** Servants stand idle, have won something, or another one can be hired. */
export function territoriesWait(account: AccountModelComp): boolean {
  const { territoryPower, servants } = account.map.adventureInfo;
  const idle = neighbours.adventure.getRelaxServants();
  if (idle.length && territoryPower > 0) return true;
  if (isRaceOver(account.map)) return true;
  const next = TerritoryRoleConfigData.getAllData()[servants.length];
  if (!next) return false;
  return (next.consumeType === DropType.gold ? account.gold : account.silver) >= next.price;
}
