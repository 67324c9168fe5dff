import type { TerritoryInfo, TerritoryRobot } from '../../account/save/territory';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { disarm, startRobotCheckTrigger } from './looting';
import { freeServants, racePlace, relaxedServants, startRace, territories } from './race';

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

/** Calls all servants of a slot back. Looters who are there go on alone, but nobody is paid for a race he left. */
export function territoryCallBack(slot: TerritoryInfo): void {
  const isOver = slot.needTime === 0;
  if (slot.needTime >= 0) slot.dis = racePlace(slot);
  freeServants(slot);
  if (!slot.isTriggerLoot) slot.needTime = -1;
  else if (!isOver) {
    slot.needTime = -1;
    if (slot.isSelf) startRace(slot);
  }
  leaveOpponent(slot);
  services.message.dispatchEvent(GameEvent.AdventureTerritoryRedDot);
}

/** An opponent is under attack only while servants stand on one of his slots. */
export function leaveOpponent(slot: TerritoryInfo): void {
  if (slot.isSelf) return;
  disarm(slot);
  const adventure = territories();
  adventure.beLootRobots = adventure.beLootRobots.filter(
    ({ territoryInfos }) =>
      !territoryInfos.includes(slot) || territoryInfos.some(({ owner }) => owner.length),
  );
}
