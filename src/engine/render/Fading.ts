import type { Container } from 'pixi.js';
import type { Node } from '../scene/Node';
import { tree } from '../scene/SceneTree';

const fadeTime = 0.12;

const fadings = new Set<Fading>();

/** Lets a node's picture come and go softly. For the game the node is there, or gone, at once. */
export class Fading {
  /** How much of it is seen. */
  private share = 0;
  private last = tree.time;

  constructor(
    private readonly node: Node,
    private readonly container: () => Container,
  ) {
    this.follow();
  }

  /** The node has come or gone. */
  follow(): void {
    if (!fadings.has(this)) this.last = tree.time;
    fadings.add(this);
    this.container().visible = true;
  }

  get isRunning(): boolean {
    return fadings.has(this);
  }

  end(): void {
    fadings.delete(this);
  }

  draw(): void {
    const { node } = this;
    const step = (tree.time - this.last) / fadeTime;
    this.last = tree.time;
    this.share = Math.max(0, Math.min(1, this.share + (node.active ? step : -step)));
    const container = this.container();
    container.alpha = node.opacity * this.share;
    container.visible = this.share > 0 || node.active;
    if (this.share === Number(node.active)) this.end();
  }
}

/** Each frame, after the display has followed the tree. */
export function drawFadings(): void {
  for (const one of fadings) one.draw();
}
