import { Component } from '../../engine/scene/Component';

/** Keeps the plates or bowls on it in neat stacks. */
export class Pile extends Component {
  /** How many stand side by side, and how far apart. */
  columns = 1;
  gap = 40;
  /** How much higher each one in a stack lies. */
  rise = 8;

  override update(): void {
    const { children } = this.node;
    const { columns, gap, rise } = this;
    for (let i = 0; i < children.length; i++) {
      children[i].setPosition(gap * (i % columns), rise * Math.floor(i / columns));
    }
  }
}
