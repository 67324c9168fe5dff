import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';
import { type Activity, rewardWaits } from './activities';

/** The tab of an activity, with a dot while a reward waits there. */
export class ActivityNavCtr extends Hearing {
  index!: Activity;
  selected!: Node;
  redpoint!: Node;

  override onLoad(): void {
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
    this.refreshRedPoint();
  }

  private refreshRedPoint(): void {
    this.redpoint.active = rewardWaits[this.index](smc.account.AccountModel.map);
  }
}
