import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { hop } from '../hop';

/** Keeps the plates or bowls on it in neat stacks. They hop to their places. */
export class Pile extends Component {
  /** How many stand side by side, and how far apart. */
  columns = 1;
  gap = 40;
  /** How much higher each one in a stack lies. */
  rise = 8;
  /** The size that things get on it; without it they keep their own. */
  scale?: number;
  /** What has its place, in the order of the places. */
  private placed: Node[] = [];

  override update(): void {
    const { children } = this.node;
    const { columns, gap, rise, scale, placed } = this;
    for (let i = 0; i < children.length; i++) {
      if (placed[i] === children[i]) continue;
      placed[i] = children[i];
      hop(children[i], { x: gap * (i % columns), y: rise * Math.floor(i / columns), scale });
    }
    placed.length = children.length;
  }
}
