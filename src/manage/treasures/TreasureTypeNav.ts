/*
 * Marks one tab as chosen and lights its red point while some saved treasure of its type can get
 * its next star for the gold at hand. The choice is handed in through refreshUI; the red point is
 * worked out from the account.
 */
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';
import { TreasureConfigData } from '../../tables/TreasureConfigData';
import { TreasureType } from './attributes';
import { canRaise } from './stars';

/** A tab of the cabinet. */
export class TreasureTypeNav extends Hearing {
  type = TreasureType.Business;
  selectedImage!: Node;
  redpoint!: Node;

  override onLoad(): void {
    this.hear(GameEvent.RefreshRedPoint, this.refreshRedPoint);
    // The event tells of later changes, so the first state is worked out here.
    this.refreshRedPoint();
  }

  refreshUI(type: TreasureType): void {
    this.selectedImage.active = type === this.type;
  }

  refreshRedPoint(): void {
    const { map, treasureGold } = smc.account.AccountModel;
    this.redpoint.active = map.saveTreasure.some(
      (treasure) =>
        TreasureConfigData.getDataById(treasure.id)?.type === this.type && canRaise(treasure, treasureGold),
    );
  }
}
