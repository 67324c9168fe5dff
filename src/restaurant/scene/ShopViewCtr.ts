import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';

/** A touch becomes a drag with the move after these. */
const movesOfATap = 3;

/** Lets the street be dragged up and down, and tells drags from taps. */
export class ShopViewCtr extends Hearing {
  /** By how much the street is taller than the screen, below zero. */
  maxY = 0;
  /** Where the street lies with its bottom on the screen. */
  minY = 0;
  /** The moves of the present touch, and whether they have become a drag. */
  private touchMoveCount = 0;
  private isDrag = false;
  /** Where the player had the street before a lesson took it. */
  private lentAt: number | null = null;
  /** Where a wheel is bringing the street. */
  private rollsTo: number | null = null;

  override start(): void {
    // The street sees a touch before its parts do, since buttons keep theirs from what lies below.
    this.node.parent!.intercept = (event) => this.onTouch(event);
    this.node.parent!.onWheel = (_right, down) => this.roll(down);
    this.measure();
    this.node.y = this.minY;
    this.hear('app-resized', this.resize);
  }

  private measure(): void {
    this.minY = this.node.height * this.node.anchorY - tree.root.height / 2;
    this.maxY = tree.root.height - this.node.height;
  }

  /** What lies at the screen's bottom stays there: a browser's bars come and go. */
  private resize(): void {
    const fromBottom = this.node.y - this.minY;
    this.measure();
    this.node.y = this.within(this.minY + fromBottom);
  }

  /** For a lesson that is going to move the street; `takeBack` follows its end. */
  lend(): this {
    this.lentAt ??= this.node.y;
    return this;
  }

  takeBack(): void {
    if (this.lentAt !== null) this.moveTo(this.within(this.lentAt));
    this.lentAt = null;
  }

  moveScreenToNode(node: Node): void {
    const { x, y } = node.worldPosition;
    this.moveTo(this.within(-this.node.toLocal(x, y).y));
  }

  moveScreenToTop(): void {
    this.moveTo(this.minY + this.maxY);
  }

  moveScreenToBottom(): void {
    this.moveTo(this.minY);
  }

  private moveTo(y: number): void {
    tween(this.node).to(0.1, { x: 0, y }, { easing: 'sineOut' }).start();
  }

  private within(y: number): number {
    return Math.max(Math.min(y, this.minY), this.minY + this.maxY);
  }

  /** Turned on while the street still glides, the wheel adds to the way. */
  private roll(down: number): void {
    this.lentAt = null;
    this.rollsTo = this.within((this.rollsTo ?? this.node.y) + down);
    stopTweens(this.node);
    tween(this.node)
      .to(0.2, { y: this.rollsTo }, { easing: 'quadOut' })
      .call(() => {
        this.rollsTo = null;
      })
      .start();
  }

  private onTouch(event: TouchEvent): void {
    if (event.type !== 'touch-move') {
      this.isDrag = false;
      this.touchMoveCount = 0;
      return;
    }
    if (++this.touchMoveCount > movesOfATap && !this.isDrag) {
      this.isDrag = true;
      this.lentAt = null;
      // The button below the finger must not take this for a tap.
      tree.touches.capture(event.id, this.node.parent!);
    }
    this.node.y = this.within(this.node.y + event.deltaY);
  }
}
