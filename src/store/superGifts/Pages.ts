import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';

/** How far a finger must have moved to turn the page. */
const turn = 60;

/** Pages side by side, of which one is in view: a finger pushes them on by one, whoever shows a page moves them. */
export class Pages extends Component {
  content!: Node;
  pageWidth = 0;
  /** Asks for the next page (1), the one before (-1), or the same again (0). */
  onTurn: (way: number) => void = () => {};

  override onLoad(): void {
    const { node } = this;
    node.on('touch-start', this.hold, this);
    node.on('touch-move', this.push, this);
    node.on('touch-end', this.letGo, this);
    node.on('touch-cancel', this.letGo, this);
  }

  /** Brings a page into view. */
  show(index: number): void {
    this.hold();
    tween(this.content)
      .to(0.3, { x: -index * this.pageWidth }, { easing: 'quadOut' })
      .start();
  }

  private hold(): void {
    stopTweens(this.content);
  }

  private push({ deltaX }: TouchEvent): void {
    this.content.x += deltaX;
  }

  private letGo({ x, startX }: TouchEvent): void {
    const way = x - startX;
    this.onTurn(Math.abs(way) < turn ? 0 : -Math.sign(way));
  }
}
