import { GameTool } from '../../core/GameTool';
import type { Point } from '../../engine/scene/Node';
import type { EntityComponent } from '../../engine/services/entities/Entity';
import type { Guest } from '../guests/Guest';
import { stallCount } from '../shop/streetSize';

/** What a stall works on. Nothing of it is saved. */
export class StallModelComp implements EntityComponent {
  static readonly entityName = 'StallModel';

  /** The facility's id. */
  id = 0;
  /** Orders of the guest at the head: only the first one is cooked. */
  waiteToDoMenu: [guestEntityId: number, recipeId: number][] = [];
  /** A cut plate is here, enough for one dish. */
  hasMaterialChance = true;
  /** A cut plate for this stall is on the belt. */
  isMaterialTransfer = false;
  /** Where guests queue, the head first. */
  queuePosList: Point[] = [];
  queueTfList: Guest[] = [];
  /** Running numbers of the guests that were sent to this stall. */
  hasGusetIdList: number[] = [];

  /** The stall's prefab: the last half of the stalls stands on the right. */
  getResName(): 'stall_left' | 'stall_right' {
    return this.id <= stallCount() / 2 ? 'stall_left' : 'stall_right';
  }

  releasePlace(guestId: number): void {
    GameTool.arrayDelete(this.hasGusetIdList, guestId);
  }

  reset(): void {}
}
