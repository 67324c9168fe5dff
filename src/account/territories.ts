import type { SaveUserData } from './save/SaveUserData';

/** All races for rewards that the player takes part in. */
export const territoriesOf = ({ adventureInfo: { selfTerritory, beLootRobots } }: SaveUserData) => [
  ...selfTerritory,
  ...beLootRobots.flatMap(({ territoryInfos }) => territoryInfos),
];

/** Servants wait beside a reward whose race is over. */
export const isRaceOver = (map: SaveUserData): boolean =>
  territoriesOf(map).some(({ needTime, owner }) => needTime === 0 && owner.length > 0);
