/*
 * Redraws one equipment slot when the equipment changes, and starts its cooldown only if the event
 * names its own part, since the slots hear the news of other parts too.
 */
import { GameEvent } from '../../../core/GameEvent';
import { AdventureMgr } from '../../rules/AdventureMgr';
import { GearSlot } from '../gear/GearSlot';

/** What the hero wears in one part. */
export class PartSlot extends GearSlot {
  override onLoad(): void {
    this.hear(GameEvent.RefreshAdventureEquips, this.refresh);
    this.hear(GameEvent.RefreshNave, this.refresh);
    this.hear(GameEvent.RefreshAdventureEquipPartCd, (_, part) => {
      if (part === this.part) this.coolDown();
    });
  }
  override start(): void {
    this.refresh();
  }

  private refresh(): void {
    this.show(AdventureMgr.Instance.getPartEquip(this.part));
  }
}
