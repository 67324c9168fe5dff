import { smc } from '../../../account/smc';
import { GameEvent } from '../../../core/GameEvent';
import { StringUtil } from '../../../core/StringUtil';
import { Hearing } from '../../../core/screens/Hearing';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Skeleton } from '../../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import { AdventureMgr } from '../../rules/AdventureMgr';

/** Fills with the time that the hero has been on the road. */
export class IdleChest extends Hearing {
  idleBox!: Skeleton;
  idleTimePro!: Sprite;
  idleTimeLabel!: Label;

  override onLoad(): void {
    this.hear(GameEvent.RefreshIdleTime, this.refreshIdleBoxSpine);
    // After a collection the time stands at 0 without a tick.
    this.hear(GameEvent.RefreshAdvRedPoint, this.refreshIdleBoxSpine);
  }
  override start(): void {
    this.refreshIdleBoxSpine();
  }

  /** Comes each second: an animation that runs already goes on. */
  private refreshIdleBoxSpine(): void {
    const { idleTime } = smc.account.AccountModel.map.adventureInfo;
    const rules = AdventureMgr.Instance;
    const share = idleTime / rules.getIdleSilverLimit();
    const look = `reward${rules.getIdleRewardIntarval(100 * share) + 1}`;
    if (this.idleBox.current() !== look) this.idleBox.setAnimation(0, look, true);
    this.idleTimePro.fillRange = Math.min(1, share);
    this.idleTimeLabel.text = StringUtil.formatTime(idleTime);
  }
}
