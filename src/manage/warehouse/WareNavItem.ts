/*
 * Marks a tab as selected when its index equals the current one, and on a tap sends that index out
 * as WareNavClick, leaving it to the listener to call refreshUI on the tabs.
 */
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';

/** One of the warehouse's tabs. */
export class WareNavItem extends Component {
  selected!: Node;
  index = 0;

  refreshUI(current: number): void {
    this.selected.active = current === this.index;
  }

  onItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.message.dispatchEvent(GameEvent.WareNavClick, this.index);
  }
}
