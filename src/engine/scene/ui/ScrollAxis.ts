import type { Node } from '../Node';

/** What moves in which view. */
interface Scrolled {
  readonly node: Node;
  readonly content: Node;
}

const names = {
  x: { size: 'width', anchor: 'anchorX' },
  y: { size: 'height', anchor: 'anchorY' },
} as const;

/** One direction of a scroll view. Content starts at the left and at the top. */
export class ScrollAxis {
  private speed = 0;
  /** The way since the last frame, while a finger moves the content. */
  private dragged = 0;
  /** The content's size when last seen. */
  private length = 0;

  constructor(
    private readonly axis: 'x' | 'y',
    private readonly view: Scrolled,
  ) {}

  toStart(): void {
    const { axis, view } = this;
    const { size, anchor } = names[axis];
    const { node, content } = view;
    this.speed = 0;
    this.length = content[size];
    if (axis === 'x') content.x = -node.width * node.anchorX + this.length * content.anchorX;
    else content.y = node[size] * (1 - node[anchor]) - this.length * (1 - content[anchor]);
  }

  /** Puts what lies this far from the start into the middle of the view, where possible. */
  toMiddle(distance: number): void {
    this.toStart();
    const way = Math.max(0, distance - this.view.node[names[this.axis].size] / 2);
    this.view.content[this.axis] += this.axis === 'x' ? -way : way;
    this.toLimit();
  }

  /** Leaves no room between the content's end and the view's. */
  toLimit(): void {
    this.view.content[this.axis] += this.excess();
  }

  /** Content that changes its size does so at its end; what is in view stays. */
  keepStart(): boolean {
    const { axis, view } = this;
    const { size, anchor } = names[axis];
    const { content } = view;
    const grown = content[size] - this.length;
    if (!grown) return false;
    this.length += grown;
    content[axis] += axis === 'x' ? grown * content[anchor] : -grown * (1 - content[anchor]);
    return true;
  }

  stop(): void {
    this.speed = 0;
    this.dragged = 0;
  }

  drag(way: number): void {
    this.view.content[this.axis] += way * (this.excess() ? 0.4 : 1);
    this.dragged += way;
  }

  /** A frame under the finger: its speed is what the content goes on with. */
  hold(dt: number): void {
    this.speed = this.speed * 0.6 + (this.dragged / dt) * 0.4;
    this.dragged = 0;
  }

  /** A frame without a finger; true when the content moved. */
  glide(dt: number): boolean {
    const excess = this.excess();
    if (!this.speed && !excess) return false;
    const back = Math.abs(excess) < 0.5 ? excess : excess * Math.min(1, dt * 12);
    this.view.content[this.axis] += (excess ? 0 : this.speed * dt) + back;
    this.speed *= 0.04 ** dt;
    if (excess || Math.abs(this.speed) < 8) this.speed = 0;
    return true;
  }

  /** What the content must move to cover the view again. */
  private excess(): number {
    const { axis, view } = this;
    const { size, anchor } = names[axis];
    const { node, content } = view;
    const viewLow = -node[size] * node[anchor];
    const viewHigh = viewLow + node[size];
    const low = content[axis] - content[size] * content[anchor];
    const high = low + content[size];
    // Content shorter than the view stays at its start.
    if (high - low <= node[size]) return axis === 'x' ? viewLow - low : viewHigh - high;
    if (low > viewLow) return viewLow - low;
    return high < viewHigh ? viewHigh - high : 0;
  }
}
