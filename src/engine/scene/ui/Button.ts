import { Component } from '../Component';
import { dissolve } from '../dissolve';
import type { Node } from '../Node';
import { glance, pause, type TapRun } from '../touch/TapRuns';
import type { TouchEvent } from '../touch/TouchEvent';
import { stopTweens, tween } from '../tween/Tween';
import { Sprite } from './Sprite';

/** Seconds in which what a tap has changed takes the place of what was there. */
const meltTime = 0.14;

const melts = (node: Node | null): boolean => !!node && (node.melts || melts(node.parent));

/** Makes a node answer a tap: it gives way under the finger and calls `onClick` when the finger leaves it inside. */
export class Button extends Component {
  onClick: ((event: TouchEvent) => void) | null = null;
  /** Whether who taps on in one place means it once only. */
  isSingle = false;
  /** Whether it is meant also by who taps on in its place since something else lay there. */
  isEager = false;
  private _interactable = true;
  private restScale = { x: 1, y: 1 };
  private pressed = false;
  /** The press is animated on an object of its own, so that it never ends the node's own tweens. */
  private readonly press = { depth: 0 };

  get interactable(): boolean {
    return this._interactable;
  }
  set interactable(value: boolean) {
    this._interactable = value;
    if (!value) this.letGo();
  }

  override isPressable(): boolean {
    return this.enabled && this._interactable;
  }

  override onLoad(): void {
    const { node } = this;
    if (!node.width) {
      const sprite = node.getComponentInChildren(Sprite);
      if (sprite) node.setSize(sprite.node.width, sprite.node.height);
    }
    node.on('touch-start', this.onStart, this);
    node.on('touch-move', this.onMove, this);
    node.on('touch-end', this.onEnd, this);
    node.on('touch-cancel', this.letGo, this);
  }

  override onDisable(): void {
    this.pressed = false;
    stopTweens(this.press);
    // A tap often hides the button at once: it must not come back half pressed.
    if (!this.press.depth) return;
    this.press.depth = 0;
    this.show(0);
  }

  override onDestroy(): void {
    const { node } = this;
    node.off('touch-start', this.onStart, this);
    node.off('touch-move', this.onMove, this);
    node.off('touch-end', this.onEnd, this);
    node.off('touch-cancel', this.letGo, this);
  }

  /** A run of taps belongs to what it began on. A way out lets everybody out, but one step at a time. */
  private isMeant({ origin, taps, time, leftAt }: TapRun): boolean {
    if (time - leftAt <= (this.node.isWayOut ? glance : pause)) return false;
    if (origin === this.node) return taps === 1 || !this.isSingle;
    return this.isEager || this.node.isWayOut;
  }

  private onStart(event: TouchEvent): void {
    event.stopPropagation();
    if (!this.isPressable() || this.pressed || !this.isMeant(event.run)) return;
    if (!this.press.depth) this.restScale = { x: this.node.scaleX, y: this.node.scaleY };
    this.pressed = true;
    this.moveTo(1, 0.06);
  }

  private onMove(event: TouchEvent): void {
    event.stopPropagation();
    if (this.pressed && !this.node.contains(event.x, event.y)) this.letGo();
  }

  private onEnd(event: TouchEvent): void {
    event.stopPropagation();
    if (!this.pressed) return;
    this.letGo();
    if (this.node.isWayOut) event.run.leftAt = event.run.time;
    // A board that is left goes in its own way.
    if (!this.node.isWayOut && melts(this.node)) dissolve(meltTime);
    this.onClick?.(event);
  }

  private letGo(): void {
    if (!this.pressed) return;
    this.pressed = false;
    this.moveTo(0, 0.16);
  }

  private moveTo(depth: number, duration: number): void {
    stopTweens(this.press);
    tween(this.press)
      .to(
        duration,
        { depth },
        { easing: depth ? 'quadOut' : 'backOut', onUpdate: () => this.show(this.press.depth) },
      )
      .start();
  }

  private show(depth: number): void {
    const scale = 1 - 0.08 * depth;
    this.node.scaleX = this.restScale.x * scale;
    this.node.scaleY = this.restScale.y * scale;
  }
}
