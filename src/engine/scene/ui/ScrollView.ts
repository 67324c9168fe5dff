import { Component } from '../Component';
import type { Node } from '../Node';
import { tree } from '../SceneTree';
import type { TouchEvent } from '../touch/TouchEvent';

/** How far a finger moves before a tap becomes a drag. */
const dragStart = 12;

/** Moves its content node under the finger, with a swing after it and a soft stop at the ends. */
export class ScrollView extends Component {
  /** The node that moves; the first child when not set. */
  content!: Node;
  horizontal = false;
  vertical = true;
  onScroll: (() => void) | null = null;
  private finger = -1;
  private dragging = false;
  private speedX = 0;
  private speedY = 0;

  override onLoad(): void {
    this.content ??= this.node.children[0];
    this.node.intercept = (event) => this.onTouch(event);
    this.toStart();
  }

  /** Shows the content's top left. */
  toStart(): void {
    const { content, node } = this;
    this.speedX = 0;
    this.speedY = 0;
    if (this.horizontal) content.x = -node.width * node.anchorX + content.width * content.anchorX;
    if (this.vertical) content.y = node.height * (1 - node.anchorY) - content.height * (1 - content.anchorY);
    this.onScroll?.();
  }

  /** Moves a part of the content, given by its distance from the top left, into the middle where possible. */
  scrollTo(x: number, y: number): void {
    this.toStart();
    const { node } = this;
    if (this.horizontal) this.content.x -= Math.max(0, x - node.width / 2);
    if (this.vertical) this.content.y += Math.max(0, y - node.height / 2);
    if (this.horizontal) this.content.x += this.excess('x');
    if (this.vertical) this.content.y += this.excess('y');
    this.onScroll?.();
  }

  override update(dt: number): void {
    if (this.dragging || !dt) return;
    const slow = 0.04 ** dt;
    const moved =
      this.glide('x', this.horizontal, this.speedX, dt) || this.glide('y', this.vertical, this.speedY, dt);
    this.speedX *= slow;
    this.speedY *= slow;
    if (Math.abs(this.speedX) < 8) this.speedX = 0;
    if (Math.abs(this.speedY) < 8) this.speedY = 0;
    if (moved) this.onScroll?.();
  }

  private glide(axis: 'x' | 'y', allowed: boolean, speed: number, dt: number): boolean {
    if (!allowed) return false;
    const excess = this.excess(axis);
    if (!speed && !excess) return false;
    const back = Math.abs(excess) < 0.5 ? excess : excess * Math.min(1, dt * 12);
    this.content[axis] += (excess ? 0 : speed * dt) + back;
    return true;
  }

  /** What the content must move to cover the view again. */
  private excess(axis: 'x' | 'y'): number {
    const { node, content } = this;
    const size = axis === 'x' ? 'width' : 'height';
    const anchor = axis === 'x' ? 'anchorX' : 'anchorY';
    const viewLow = -node[size] * node[anchor];
    const viewHigh = viewLow + node[size];
    const low = content[axis] - content[size] * content[anchor];
    const high = low + content[size];
    // Content shorter than the view stays at its start: top or left.
    if (high - low <= node[size]) return axis === 'x' ? viewLow - low : viewHigh - high;
    if (low > viewLow) return viewLow - low;
    return high < viewHigh ? viewHigh - high : 0;
  }

  private onTouch(event: TouchEvent): void {
    if (!this.isRunning) return;
    if (event.type === 'touch-start') {
      if (this.finger >= 0) return;
      this.finger = event.id;
      this.dragging = false;
      this.speedX = 0;
      this.speedY = 0;
    }
    if (event.id !== this.finger) return;
    if (event.type === 'touch-move') this.drag(event);
    else if (event.type !== 'touch-start') {
      this.finger = -1;
      this.dragging = false;
    }
  }

  private drag(event: TouchEvent): void {
    const scale = Math.abs(this.node.toWorld(1, 0).x - this.node.toWorld().x) || 1;
    if (!this.dragging) {
      const far =
        (this.horizontal && Math.abs(event.x - event.startX) > dragStart) ||
        (this.vertical && Math.abs(event.y - event.startY) > dragStart);
      if (!far) return;
      this.dragging = true;
      tree.touches.capture(event.id, this.node);
    }
    const move = (axis: 'x' | 'y', delta: number) => {
      this.content[axis] += (delta / scale) * (this.excess(axis) ? 0.4 : 1);
      return (delta / scale) * 60;
    };
    if (this.horizontal) this.speedX = this.speedX * 0.6 + move('x', event.deltaX) * 0.4;
    if (this.vertical) this.speedY = this.speedY * 0.6 + move('y', event.deltaY) * 0.4;
    this.onScroll?.();
  }
}
