import type { EntityComponent } from '../../engine/services/entities/Entity';
import type { pathData } from '../../restaurant/shop/pathData';
import type { AdventureMonsterGroupData } from '../../tables/AdventureMonsterGroupData';
import type { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import type { Monster } from '../monsters/Monster';

/** Three lanes from the right to the hero, and on the main field the area in which idle monsters wander. */
export interface MonsterPaths {
  readonly rootPath: readonly (readonly pathData[])[];
}

/** How a battle stands. */
export class BattleModel implements EntityComponent {
  /** The hero's full and present hit points; leech may lift the latter above the former. */
  base_hp = 0;
  realHp = 0;
  monsterPaths: MonsterPaths = { rootPath: [] };
  monsterPoint!: AdventurePointConfigData;
  monsterGroupCfgs: readonly AdventureMonsterGroupData[] = [];
  /** All monsters that came to fight and are still to be seen, and those of them that can be hit. */
  monstersArray: Monster[] = [];
  monstersEnableArray: Monster[] = [];
  killMonsterNum = 0;
  curPointMaxMonsterNum = 0;
  /** Won or lost: whatever is still in the air changes nothing. */
  isDecided = false;
  /** The hero has fallen: who dies now stays where it is. */
  pause = false;
  /** The parts whose gear is ready to strike, the next one first. */
  waiteAttackPart: number[] = [];

  reset(): void {}
}
