import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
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

  private showTips(_: string, text: string): void {
    const { isGuiding, isInShopPart } = GameMgr.Instance;
    if (this.isToast || isGuiding || !isInShopPart) return;
    this.isToast = true;
    this.tipsNode.active = true;
    this.labelTips.text = text;
    tween(this.tipsNode)
      .delay(toastTime)
      .to(0.3, { x: 0, y: 250 })
      .call(() => {
        this.tipsNode.active = false;
        this.isToast = false;
        this.tipsNode.setPosition(0, 0);
      })
      .start();
  }
}
