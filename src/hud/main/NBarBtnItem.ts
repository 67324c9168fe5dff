import { Feature, isOpen } from '../../account/features';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameMgr } from '../../restaurant/game/GameMgr';

const chosen = { color: '#ffff00', size: 30 };
const resting = { color: '#f2c89d', size: 25 };

/** One tab of the navigation: under lock until its feature opens. */
export class NBarBtnItem extends Hearing {
  Title!: Label;
  lockedNode!: Node;
  /** Holds the red dot: there is nothing to do behind a lock. */
  news!: Node;
  /** The feature that the tab leads to; 0 for none. */
  funckId: Feature | 0 = 0;

  override onLoad(): void {
    this.refreshUI();
    this.hear(GameEvent.RefreshNave, this.refreshUI);
  }
  refreshUI(): void {
    if (!this.funckId) return;
    const isMissing = this.funckId === Feature.adventure && !GameMgr.Instance.hasAdventure;
    this.lockedNode.active = isMissing || !isOpen(this.funckId);
    this.news.active = !this.lockedNode.active;
  }

  SetSelect(isChosen: boolean): void {
    this.Title.look = isChosen ? chosen : resting;
  }
}
