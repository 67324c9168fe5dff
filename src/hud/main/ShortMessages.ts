/*
 * Shows a passing message on the main screen when an event brings its text. The flag `isToast`
 * ties the parts together: it is set when a message starts, turns on the check for covering
 * screens on each update, and is cleared when the tween ends.
 */
import { GameEvent } from '../../core/GameEvent';
import { isCovered } from '../../core/guide/guide';
import { Hearing } from '../../core/screens/Hearing';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import { GameMgr } from '../../restaurant/game/GameMgr';

const toastTime = 1.5;

/** Tells what happens in the restaurant, one short message at a time. */
export class ShortMessages extends Hearing {
  tipsNode!: Node;
  labelTips!: Label;
  isToast = false;

  override onLoad(): void {
    this.hear(GameEvent.ShowMainToast, this.showTips);
  }

  /** What lies over the street would leave half a message in sight. */
  override update(): void {
    if (this.isToast) this.tipsNode.isDrawn = !isCovered(this.tipsNode, UIID.StallUpgradeView);
  }

  private showTips(_: string, text: string): void {
    const { isGuiding, isInShopPart } = GameMgr.Instance;
    // A message that comes while another is up is dropped, not queued.
    if (this.isToast || isGuiding || !isInShopPart) return;
    this.isToast = true;
    this.tipsNode.active = true;
    this.labelTips.text = text;
    Object.assign(this.tipsNode, { opacity: 0, scale: 0.8 });
    // The delay is 1.5 - 0.15 = 1.35, so the message starts to leave 1.5 seconds after it came and
    // is gone at 1.8.
    tween(this.tipsNode)
      .to(0.15, { opacity: 1, scale: 1 }, { easing: 'backOut' })
      .delay(toastTime - 0.15)
      .to(0.3, { x: 0, y: 250, opacity: 0 })
      .call(() => {
        this.tipsNode.active = false;
        this.isToast = false;
        // The tween ends at y 250, and `showTips` resets only opacity and scale.
        this.tipsNode.setPosition(0, 0);
      })
      .start();
  }
}
