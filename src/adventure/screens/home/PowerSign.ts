/*
 * Counts the power label from the old to the new number within a second and flashes a tip with the
 * gain or loss. Both come from the same event, which brings the power before, the change and the
 * power after.
 */
import { GameEvent } from '../../../core/GameEvent';
import type { GameEventMap } from '../../../core/GameEventMap';
import { Hearing } from '../../../core/screens/Hearing';
import type { Node } from '../../../engine/scene/Node';
import { stopTweens, tween } from '../../../engine/scene/tween/Tween';
import type { Label } from '../../../engine/scene/ui/Label';
import { AdventureMgr } from '../../rules/AdventureMgr';

/** The hero's power: runs to its new number when it changes, with the difference beside it. */
export class PowerSign extends Hearing {
  attackNumLabel!: Label;
  upTipsNode!: Node;
  downTipsNode!: Node;
  upNum!: Label;
  downNum!: Label;
  /**
   * The tween needs an object whose number it can move; keeping the same one lets stopTweens find
   * the previous run.
   */
  private readonly shown = { power: 0 };

  override onLoad(): void {
    this.hear(GameEvent.RefreshAdventurePower, this.refreshPower);
  }
  override start(): void {
    AdventureMgr.Instance.setTotalPower(false);
    this.attackNumLabel.text = AdventureMgr.Instance.getTotalPower();
  }

  private refreshPower(
    _: string,
    [before, change, after]: GameEventMap[GameEvent.RefreshAdventurePower],
  ): void {
    this.upNum.text = `+${change}`;
    // The sign is written by hand: a change of -25 is turned into 25 and reads -25.
    this.downNum.text = `-${-change}`;
    flash(this.upTipsNode, change > 0);
    flash(this.downTipsNode, change < 0);
    const { shown, attackNumLabel } = this;
    stopTweens(shown);
    shown.power = before;
    const tell = ({ power }: { power: number }) => {
      // The tween runs on a plain object rather than a node, so it may outlast the label; hence
      // the check.
      if (this.isValid) attackNumLabel.text = Math.ceil(power);
    };
    tween(shown).to(1, { power: after }, { onUpdate: tell }).start();
  }
}

/**
 * Called for both tips at each change, so a gain also hides a loss still on display, and a change
 * of 0 hides both.
 */
function flash(tip: Node, isMeant: boolean): void {
  stopTweens(tip);
  tip.active = isMeant;
  if (!isMeant) return;
  Object.assign(tip, { scale: 0.5, opacity: 1 });
  tween(tip)
    .to(0.25, { scale: 1 }, { easing: 'backOut' })
    .delay(1.2)
    .to(0.3, { opacity: 0 })
    .call(() => {
      tip.active = false;
    })
    .start();
}
