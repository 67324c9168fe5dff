import type { Container } from 'pixi.js';
import type { Node } from '../scene/Node';
import { tree } from '../scene/SceneTree';

const fadeTime = 0.12;

const fadings = new Set<Fading>();

const isSeen = ({ visible, parent }: Container): boolean => visible && (!parent || isSeen(parent));

/** Lets a node's picture come and go softly. For the game the node is there, or gone, at once. */
export class Fading {
  /** How much of it is seen. */
  private share = 0;
  private isOn = false;
  private wasSeen = false;
  private last = 0;

  constructor(
    private readonly node: Node,
    private readonly container: () => Container,
  ) {}

  /** Before the display follows the tree: what the player has not seen, as on a guest from the pool, goes at once. */
  recall(): void {
    this.wasSeen = isSeen(this.container());
  }

  /** The node may have come or gone. */
  follow(): void {
    const { active } = this.node;
    if (active !== this.isOn) {
      this.isOn = active;
      if (active || this.wasSeen) this.begin();
      else this.end();
    }
    this.container().visible = active || fadings.has(this);
  }

  private begin(): void {
    if (!fadings.has(this)) this.last = tree.time;
    fadings.add(this);
  }

  end(): void {
    fadings.delete(this);
    this.share = Number(this.isOn);
  }

  draw(): void {
    const { node, isOn } = this;
    const step = (tree.time - this.last) / fadeTime;
    this.last = tree.time;
    this.share = Math.max(0, Math.min(1, this.share + (isOn ? step : -step)));
    const container = this.container();
    container.alpha = node.opacity * this.share;
    container.visible = isOn || this.share > 0;
    if (this.share === Number(isOn)) this.end();
  }
}

/** Each frame, after the display has followed the tree. */
export function drawFadings(): void {
  for (const one of fadings) one.draw();
}
