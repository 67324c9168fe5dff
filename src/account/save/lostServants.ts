import type { AdventureInfo } from './AdventureInfo';

/** Earlier versions could send servants to a reward that was gone already, from where nobody called them back. */
export function findLostServants({ servants, selfTerritory, beLootRobots }: AdventureInfo): void {
  const slots = [...selfTerritory, ...beLootRobots.flatMap(({ territoryInfos }) => territoryInfos)];
  const busy = new Set(slots.flatMap(({ isNull, owner }) => (isNull ? [] : owner)));
  for (const servant of servants) servant.isWork &&= busy.has(servant.id);
}
