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
  index = 0;

  refreshData(giftId: number, index: number): void {
    this.index = index;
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
