import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { priceOf, productOf } from '../product';

/** Leads to one of the packs on offer: a tab with its price, or a dot. */
export class GiftNavCtr extends Component {
  selectedBg!: Node;
  labelPrice: Label | null = null;
  /** Which page it is; a dot has one instead of the price. */
  labelNumber: Label | null = null;
  index = 0;

  refreshData(giftId: number, index: number): void {
    this.index = index;
    if (this.labelNumber) this.labelNumber.text = index + 1;
    if (this.labelPrice) this.labelPrice.text = priceOf(productOf(giftId));
  }

  refreshUI(shown: number): void {
    this.selectedBg.active = shown === this.index;
    if (!this.labelPrice) this.node.width = shown === this.index ? 71 : 32;
  }

  onItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.message.dispatchEvent(GameEvent.GiftNavClick, this.index);
  }
}
