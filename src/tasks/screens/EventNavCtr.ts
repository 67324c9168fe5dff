import { smc } from '../../account/smc';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { EventConfigData } from '../../tables/EventConfigData';
import { byId } from '../../tables/lists';

export enum NavView {
  Plain,
  /** Named after a guests' event, and there only while that one has something to give. */
  GuestEvent,
}

/** A tab that knows when it is the chosen one. */
export class EventNavCtr extends Component {
  id = 0;
  view = NavView.Plain;
  selectedNode!: Node;
  labelTitle!: Label;

  override start(): void {
    if (this.view !== NavView.GuestEvent) return;
    this.labelTitle.text = EventConfigData.getDataById(this.id)?.getName() ?? '';
    const saved = byId(smc.account.AccountModel.map.guestEvent, this.id);
    this.node.active = !!saved?.isUnlock && !saved.isRewardGet;
  }

  RefreshUI(selectedId: number): void {
    this.selectedNode.active = this.id === selectedId;
  }
}
