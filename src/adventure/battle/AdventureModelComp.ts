import { AdventureMonsterGroupData } from '../../tables/AdventureMonsterGroupData';
import type { Monster } from '../monsters/Monster';
import { BattleModel } from './BattleModel';

/** How the battle on the main field stands. */
export class AdventureModelComp extends BattleModel {
  static readonly entityName = 'AdventureModel';

  /** Nobody fights for a point: harmless monsters wander about. */
  isIdleModel = true;
  /** The idle monsters that can be hit, and all that are still to be seen. */
  idle_monsterArray: Monster[] = [];
  idle_monsterArrayAll: Monster[] = [];
  /** How a point ended while nobody looked: 1 won, -1 lost, 0 none. */
  tempPointEndShow = 0;
}

export const groupsOf = (ids: readonly number[]): AdventureMonsterGroupData[] =>
  ids.flatMap((id) => AdventureMonsterGroupData.getDataById(id) ?? []);
