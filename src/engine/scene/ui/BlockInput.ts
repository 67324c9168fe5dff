import { Component } from '../Component';
import type { TouchEvent } from '../touch/TouchEvent';

const types = ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'] as const;
const swallow = (event: TouchEvent): void => event.stopPropagation();

/** Keeps touches within the node's area from whatever lies below it. */
export class BlockInput extends Component {
  override onEnable(): void {
    for (const type of types) this.node.on(type, swallow, this);
  }
  override onDisable(): void {
    for (const type of types) this.node.off(type, swallow, this);
  }
}
