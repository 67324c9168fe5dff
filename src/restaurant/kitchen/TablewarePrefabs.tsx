import type { Element } from '../../engine/scene/prefab/Prefab';

/** A plate of cut food for one dish. */
export const PreparFoodPrefab = (): Element => (
  <sprite name="preparFood" picture="texture/street/preparedPlate" fades />
);

/** An empty bowl on the belt, and one that waits for washing. */
export const DirtyBowlPrefab = (): Element => (
  <sprite name="dirtyBowl" picture="texture/street/dirtyBowl" fades />
);
export const DirtyBowlShowPrefab = (): Element => (
  <sprite name="dirtyBowlShow" picture="texture/street/dirtyBowl" />
);

export const CleanBowlPrefab = (): Element => <sprite name="cleanBowl" picture="texture/street/cleanBowl" />;

/** What guests leave on a stall's table. */
export const CoinPrefab = (): Element => <sprite name="coin" picture="texture/street/coin" fades />;
