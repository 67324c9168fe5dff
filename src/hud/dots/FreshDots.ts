import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';

/** What may light a red dot or put it out. Gold changes copper's counter too. */
const changes = [
  GameEvent.CopperChange,
  GameEvent.InspirationChange,
  GameEvent.TreasureGoldChange,
  GameEvent.TreasureToolChange,
  GameEvent.RefreshBag,
  GameEvent.RefreshHeartNum,
  GameEvent.keeperGoldChange,
  GameEvent.KeeperUnlock,
] as const;

/** Has all red dots look again after a change, once a frame at most. */
export class FreshDots extends Hearing {
  private areOld = false;

  override onLoad(): void {
    for (const change of changes) {
      this.hear(change, () => {
        this.areOld = true;
      });
    }
  }

  override update(): void {
    if (!this.areOld) return;
    this.areOld = false;
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  }
}
