import { Component } from '../Component';
import type { Node } from '../Node';
import { tree } from '../SceneTree';
import type { TouchEvent } from '../touch/TouchEvent';
import { tween } from '../tween/Tween';
import { tweens } from '../tween/TweenSystem';
import { ScrollAxis } from './ScrollAxis';

/** How far a finger moves before a tap becomes a drag. */
const dragStart = 12;
/** Seconds without which a wheel is still in the same spin, which turns one page. */
const spin = 0.2;

/** Moves its content node under the finger, with a swing after it and a soft stop at the ends. */
export class ScrollView extends Component {
  /** The node that moves; the first child when not set. */
  content!: Node;
  horizontal = false;
  vertical = true;
  onScroll: (() => void) | null = null;
  /** The finger has let go; told how far from its start the content will come to rest. */
  onRelease: ((x: number, y: number) => void) | null = null;
  /** A wheel turns a view of pages by one: -1 back, 1 on. */
  onTurn: ((way: number) => void) | null = null;
  /** When the wheel last moved. */
  private rolledAt = -spin;
  private readonly alongX = new ScrollAxis('x', this);
  private readonly alongY = new ScrollAxis('y', this);
  private finger = -1;
  private dragging = false;
  /** Whether the view stands where it should; until then it goes to the start when it loads. */
  protected isPlaced = false;

  override onLoad(): void {
    this.content ??= this.node.children[0];
    this.node.intercept = (event) => this.onTouch(event);
    this.node.onWheel = (right, down) => this.roll(right, down);
    if (!this.isPlaced) this.toStart();
    this.isPlaced = true;
  }

  /** By now the content has its size. */
  override start(): void {
    this.keepStart();
  }

  override onDisable(): void {
    this.letGo();
    this.stop();
  }

  override onDestroy(): void {
    this.node.intercept = null;
    this.node.onWheel = null;
  }

  /** Shows the content's top left. */
  toStart(): void {
    for (const axis of this.axes) axis.toStart();
    this.onScroll?.();
  }

  /** Moves a part of the content, given by its distance from the top left, into the middle where possible. */
  scrollTo(x: number, y: number): void {
    this.isPlaced = true;
    if (this.horizontal) this.alongX.toMiddle(x);
    if (this.vertical) this.alongY.toMiddle(y);
    this.onScroll?.();
  }

  /** Scrolls softly until the content stands this far from its start; a finger stops it. */
  glideTo(x: number, y: number, seconds: number): void {
    this.isPlaced = true;
    this.stop();
    const place = {
      x: this.horizontal ? this.alongX.placeAt(x) : this.content.x,
      y: this.vertical ? this.alongY.placeAt(y) : this.content.y,
    };
    tween(this.content)
      .to(seconds, place, { easing: 'quadOut', onUpdate: () => this.onScroll?.() })
      .start();
  }

  private stop(): void {
    for (const axis of this.axes) axis.stop();
    tweens.stopAll(this.content);
  }

  override update(dt: number): void {
    this.keepStart();
    if (!dt) return;
    let moved = false;
    for (const axis of this.axes) {
      if (this.dragging) axis.hold(dt);
      else if (this.finger < 0 && axis.glide(dt)) moved = true;
    }
    if (moved) this.onScroll?.();
  }

  /** Follows content that has changed its size. */
  protected keepStart(): void {
    let moved = false;
    for (const axis of this.axes) if (axis.keepStart()) moved = true;
    if (moved) this.onScroll?.();
  }

  /** Shows the content's end at once where it has become too short for the place that is in view. */
  protected toLimit(): void {
    if (!this.dragging) for (const axis of this.axes) axis.toLimit();
  }

  private get axes(): readonly ScrollAxis[] {
    if (this.horizontal && this.vertical) return [this.alongX, this.alongY];
    return this.horizontal ? [this.alongX] : this.vertical ? [this.alongY] : [];
  }

  /** Most wheels turn up and down only, also over what scrolls sideways. */
  private roll(right: number, down: number): void {
    if (this.onTurn) {
      const isSameSpin = tree.time - this.rolledAt < spin;
      this.rolledAt = tree.time;
      if (!isSameSpin) this.onTurn(Math.sign(right || down));
      return;
    }
    tweens.stopAll(this.content);
    if (this.vertical) this.alongY.push(down / this.scale);
    if (this.horizontal) this.alongX.push(-(right || (this.vertical ? 0 : down)) / this.scale);
  }

  private get scale(): number {
    return Math.abs(this.node.toWorld(1, 0).x - this.node.toWorld().x) || 1;
  }

  private letGo(): void {
    this.finger = -1;
    this.dragging = false;
  }

  private onTouch(event: TouchEvent): void {
    if (!this.isRunning) return;
    if (event.type === 'touch-start') {
      if (this.finger >= 0) return;
      this.finger = event.id;
      this.stop();
    } else if (event.id !== this.finger) return;
    else if (event.type === 'touch-move') this.drag(event);
    else {
      this.letGo();
      this.onRelease?.(this.alongX.landing, this.alongY.landing);
    }
  }

  private drag(event: TouchEvent): void {
    if (!this.dragging) {
      const far =
        (this.horizontal && Math.abs(event.x - event.startX) > dragStart) ||
        (this.vertical && Math.abs(event.y - event.startY) > dragStart);
      if (!far) return;
      this.dragging = true;
      tree.touches.capture(event.id, this.node);
    }
    const { scale } = this;
    if (this.horizontal) this.alongX.drag(event.deltaX / scale);
    if (this.vertical) this.alongY.drag(event.deltaY / scale);
    this.onScroll?.();
  }
}
