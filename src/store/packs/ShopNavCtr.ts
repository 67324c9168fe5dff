/*
 * Runs one tab of a pack page. The page tells every tab which kind is listed, and each marks
 * itself if that is its own; the red dot follows the account on its own, through RefreshRedPoint.
 */
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';

const copperPacks = 1;

/** Chooses which packs the page shows. */
export class ShopNavCtr extends Hearing {
  giftType = 0;
  selectedNode!: Node;
  redpoint!: Node;

  override start(): void {
    this.refreshRedPoint();
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
  }

  refreshUI(listed: number): void {
    this.selectedNode.active = this.giftType === listed;
  }

  refreshRedPoint(): void {
    // The dot can light only on the tab of type 1, until freeGift1 is set.
    this.redpoint.active = this.giftType === copperPacks && !smc.account.AccountModel.map.freeGift.freeGift1;
  }
}
