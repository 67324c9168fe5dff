/*
 * Shows a board with the old and the new level for about two seconds when the level-up event
 * arrives, then hides it. It pops up, waits, fades and blocks nothing by its own code.
 */
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { Hearing } from '../../../core/screens/Hearing';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import { stopTweens, tween } from '../../../engine/scene/tween/Tween';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Skeleton } from '../../../engine/scene/ui/Skeleton';

/** Celebrates a new adventure level, without standing in the player's way. */
export class LevelUp extends Hearing {
  uplevelTipsNode!: Node;
  upLevelFx!: Skeleton;
  labelLevelNow!: Label;
  labelLevelNext!: Label;

  override onLoad(): void {
    this.hear(GameEvent.AdventureUpLevelTips, this.toastUpLevel);
  }

  private toastUpLevel(): void {
    const { level } = smc.account.AccountModel.map.adventureInfo;
    // The saved level has already risen when the event comes: at level 8 the board reads Lv.7 and
    // Lv.8.
    this.labelLevelNow.text = `Lv.${level - 1}`;
    this.labelLevelNext.text = `Lv.${level}`;
    const { uplevelTipsNode: board, upLevelFx } = this;
    services.audio.playEffect(AudioType.Sound_5);
    // A second level-up may come while the board is fading; the old tween would otherwise hide it
    // too early.
    stopTweens(board);
    Object.assign(board, { active: true, scale: 0.6, opacity: 1 });
    upLevelFx.setAnimation(0, 'animation', false);
    tween(board)
      .to(0.3, { scale: 1 }, { easing: 'backOut' })
      .delay(1.4)
      .to(0.3, { opacity: 0 })
      .call(() => {
        board.active = false;
      })
      .start();
  }
}
