import type { AdventureInfo } from './AdventureInfo';
import type { TerritoryRobot } from './territory';

/**
 * An opponent may stand in several lists and is one record there. The document holds it once for each list,
 * so that equal copies are one opponent again after reading; no two rolled opponents are equal.
 */
export function shareRobots(adventure: AdventureInfo): void {
  const known = new Map<string, TerritoryRobot>();
  const shared = (robot: TerritoryRobot): TerritoryRobot => {
    const text = JSON.stringify(robot);
    const same = known.get(text) ?? robot;
    known.set(text, same);
    return same;
  };
  adventure.robots = adventure.robots.map(shared);
  adventure.beLootRobots = adventure.beLootRobots.map(shared);
  for (const record of adventure.recordInfos) record.robot &&= shared(record.robot);
}
