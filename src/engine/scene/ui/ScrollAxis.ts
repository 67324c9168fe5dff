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

/** What a second leaves of the speed. */
const slowing = 0.04;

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
    this.speed = 0;
    this.length = view.content[names[axis].size];
    view.content[axis] = this.placeAt(0);
  }

  /** Where the content node stands when it is scrolled this far from its start. */
  placeAt(distance: number): number {
    const { axis, view } = this;
    const { size, anchor } = names[axis];
    const { node, content } = view;
    return axis === 'x'
      ? -node.width * node.anchorX + content.width * content.anchorX - distance
      : node[size] * (1 - node[anchor]) - content[size] * (1 - content[anchor]) + distance;
  }

  /** How far from its start the content will come to rest. */
  get landing(): number {
    const way = (this.view.content[this.axis] - this.placeAt(0)) * (this.axis === 'x' ? -1 : 1);
    return way + ((this.axis === 'x' ? -1 : 1) * this.speed) / -Math.log(slowing);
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

  /** Lets the content glide on by so much. */
  push(way: number): void {
    if (way * this.speed < 0) this.speed = 0;
    this.speed -= way * Math.log(slowing);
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
    this.speed *= slowing ** dt;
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
