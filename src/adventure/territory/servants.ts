import type { AccountModelComp } from '../../account/AccountModelComp';
import { ServantInfo, type TerritoryInfo, type TerritoryRobot } from '../../account/save/territory';
import { adventureInfo } from '../../account/smc';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { TerritoryRoleConfigData } from '../../tables/TerritoryRoleConfigData';
import { startRobotCheckTrigger } from './looting';
import { freeServants, refreshDis, relaxedServants, startRace } from './race';
import { leaveOpponent, settleRaces } from './settlement';

/** What servants are paid from. */
const purses = { [DropType.silver]: 'silver', [DropType.gold]: 'gold' } as const;

/** The servant who can be hired next; none when all are here. */
export const nextServant = ({ map }: AccountModelComp): TerritoryRoleConfigData | undefined =>
  TerritoryRoleConfigData.getAllData()[map.adventureInfo.servants.length];

export function canHireServant(account: AccountModelComp): boolean {
  const next = nextServant(account);
  return !!next && account[purses[next.consumeType as keyof typeof purses]] >= next.price;
}

export function hireServant(account: AccountModelComp): boolean {
  if (!canHireServant(account)) return false;
  const { id, consumeType, price } = nextServant(account)!;
  account.map.adventureInfo.servants.push(new ServantInfo(id));
  account[purses[consumeType as keyof typeof purses]] -= price;
  return true;
}

/** The first servants at rest join those on the slot. The opponent is who owns it, or null for an own slot. */
export function sendServants(slot: TerritoryInfo, count: number, robot: TerritoryRobot | null): void {
  const team = relaxedServants().slice(0, count);
  for (const servant of team) {
    servant.isWork = true;
    slot.owner.push(servant.id);
  }
  const adventure = adventureInfo();
  adventure.territoryPower -= team.length;
  startRace(slot);
  if (robot) {
    startRobotCheckTrigger(slot);
    if (!adventure.beLootRobots.includes(robot)) adventure.beLootRobots.push(robot);
  }
  services.message.dispatchEvent(GameEvent.AdventureTerritoryRedDot);
}

/**
 * Calls all servants of a slot back. Looters who are there go on alone, but nobody is paid for a race he left.
 * Servants whose race is over bring home what they have won.
 */
export function territoryCallBack(slot: TerritoryInfo): void {
  if (slot.needTime === 0) {
    settleRaces([slot]);
    return;
  }
  refreshDis(slot);
  freeServants(slot);
  slot.needTime = -1;
  if (slot.isSelf && slot.isTriggerLoot) startRace(slot);
  leaveOpponent(slot);
  services.message.dispatchEvent(GameEvent.AdventureTerritoryRedDot);
}
