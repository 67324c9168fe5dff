import type { TerritoryInfo, TerritoryRobot } from '../../account/save/territory';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { startRobotCheckTrigger } from './looting';
import { freeServants, racePlace, relaxedServants, startRace, territories } from './race';
import { leaveOpponent, settleRaces } from './settlement';

/** The first servants at rest join those on the slot. The opponent is who owns it, or null for an own slot. */
export function sendServants(slot: TerritoryInfo, count: number, robot: TerritoryRobot | null): void {
  const team = relaxedServants().slice(0, count);
  for (const servant of team) {
    servant.isWork = true;
    slot.owner.push(servant.id);
  }
  const adventure = territories();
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
  if (slot.needTime > 0) slot.dis = racePlace(slot);
  freeServants(slot);
  slot.needTime = -1;
  if (slot.isSelf && slot.isTriggerLoot) startRace(slot);
  leaveOpponent(slot);
  services.message.dispatchEvent(GameEvent.AdventureTerritoryRedDot);
}
