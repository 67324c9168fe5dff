import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import { tree } from '../../../engine/scene/SceneTree';

const lowest = 1334;
const lowWall = 330;
const slots = { top: -106, step: 112, rows: 3 };
/** Of the room that a taller screen gives, so much stays free above and below. */
const margin = 0.12;
/** The wall must be so much higher for pans to hang on it. */
const roomForPans = 90;

/** The field stays where it is and the foot of the screen sinks: the kitchen between them grows. */
export class TallBench extends Component {
  private stop: (() => void) | null = null;

  override onEnable(): void {
    this.place();
    this.stop = tree.onResize(() => this.place());
  }
  override onDisable(): void {
    this.stop?.();
  }

  private place(): void {
    const spare = Math.max(0, (tree.root.height - lowest) / 2);
    const growth = spare * (1 - 2 * margin);
    this.find('middle').y = margin * spare - spare;
    const wall = this.find('wall');
    wall.height = lowWall + growth;
    const rail = this.find('rail');
    rail.active = growth > roomForPans;
    rail.y = wall.y + wall.height - 76;
    for (const [i, slot] of this.find('boxRootNode').children.entries())
      slot.y = slots.top - margin * spare - (i % slots.rows) * (slots.step + growth / (slots.rows - 1));
  }

  private find(name: string): Node {
    return this.node.find(name)!;
  }
}
