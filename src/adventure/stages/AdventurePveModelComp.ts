import type { EquipInfo } from '../../account/save/AdventureInfo';
import { BattleModel } from '../battle/BattleModel';

/** How a stage against the clock stands. */
export class AdventurePveModelComp extends BattleModel {
  static readonly entityName = 'AdventurePveModel';

  /** What the hero wore in each part when he set out. */
  equips: readonly (EquipInfo | null)[] = [];
  /** How many times faster the monsters are. */
  pointSpeed = 1;
  /** Seconds until the last monster is due. */
  durationTime = 0;
}
