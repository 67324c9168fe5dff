/*
 * Adds the adventure level and its progress bar to the player's face. News of the level redraws
 * both from the saved game, while a change of power makes the icon jump.
 */
import { smc } from '../../../account/smc';
import { GameEvent } from '../../../core/GameEvent';
import { stopTweens, tween } from '../../../engine/scene/tween/Tween';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import { PlayerFace } from '../../../goods/PlayerFace';
import { AdventureLevelConfigData } from '../../../tables/AdventureLevelConfigData';

/** Who plays, and how far the adventure level has come. */
export class HeroCard extends PlayerFace {
  lvLabel!: Label;
  lvProBar!: Sprite;

  override onLoad(): void {
    super.onLoad();
    this.hear(GameEvent.RefreshAdvLv, this.refreshAdvLv);
    this.hear(GameEvent.RefreshAdventurePower, this.jump);
  }
  override start(): void {
    super.start();
    this.refreshAdvLv();
  }

  private refreshAdvLv(): void {
    const { level, boxExp } = smc.account.AccountModel.map.adventureInfo;
    this.lvLabel.text = `Lv.${level}`;
    // Experience beyond what the level needs still shows a full bar: 150 of 100 gives 1.5, cut to
    // 1. The level must have a row in the table.
    const fillRange = Math.min(1, boxExp / AdventureLevelConfigData.getDataById(level)!.exp);
    stopTweens(this.lvProBar);
    tween(this.lvProBar).to(0.25, { fillRange }, { easing: 'quadOut' }).start();
  }

  private jump(): void {
    tween(this.icon).to(0.1, { scale: 1.15 }).to(0.2, { scale: 1 }, { easing: 'backOut' }).start();
  }
}
