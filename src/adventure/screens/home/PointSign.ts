/*
 * Shows the number of the current point and either the start button or a tip about the running
 * fight. Everything is derived anew from the saved game and the adventure's idle state, at the
 * start and on RefreshAdvPointLv.
 */
import { smc } from '../../../account/smc';
import { GameEvent } from '../../../core/GameEvent';
import { Hearing } from '../../../core/screens/Hearing';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { GameMgr } from '../../../restaurant/game/GameMgr';

const bossEvery = 5;

/** The point that is due: a button to start it, or what goes on in it. */
export class PointSign extends Hearing {
  pointNumLabel!: Label;
  startPointBtn!: Node;
  pointTips!: Node;
  tipsLabel!: Label;
  bossTips!: Node;

  override onLoad(): void {
    this.hear(GameEvent.RefreshAdvPointLv, this.refreshTopLv);
  }
  override start(): void {
    this.refreshTopLv();
  }

  private refreshTopLv(): void {
    const { pointId } = smc.account.AccountModel.map.adventureInfo;
    // Without an adventure the hero counts as idle, so the start button shows.
    const isIdle = GameMgr.Instance.adventure?.AdventureModel.isIdleModel ?? true;
    // Points 5, 10 and 15 are boss points; 12 leaves a remainder of 2 and is not.
    const isBoss = pointId % bossEvery === 0;
    this.pointNumLabel.text = pointId;
    this.startPointBtn.active = isIdle;
    this.pointTips.active = !isIdle;
    this.bossTips.active = isBoss;
    this.tipsLabel.text = services.language.getLangByID(
      isBoss ? 'adventure.bossTips' : 'adventure.challengeTips',
    );
  }
}
