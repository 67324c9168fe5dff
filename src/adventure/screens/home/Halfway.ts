import { Component } from '../../../engine/scene/Component';
import { tree } from '../../../engine/scene/SceneTree';

const lowest = 1334;

/** Keeps to the middle between the field, which stays where it is, and the foot of the screen, which sinks. */
export class Halfway extends Component {
  private stop: (() => void) | null = null;

  override onEnable(): void {
    this.place();
    this.stop = tree.onResize(() => this.place());
  }
  override onDisable(): void {
    this.stop?.();
  }

  private place(): void {
    this.node.y = (lowest - tree.root.height) / 4;
  }
}
