import { GameTool } from '../../core/GameTool';
import { Component } from '../../engine/scene/Component';
import type { Node, Point } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import { tween } from '../../engine/scene/tween/Tween';
import { tweens } from '../../engine/scene/tween/TweenSystem';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { GameResPath } from '../../goods/GameResPath';
import type { Good } from './Baskets';

/** Points a second at which a refused good returns. */
const returnSpeed = 1600;
const inShade = '#9c8a80';

/** Who is told what the player does with a good. */
interface Hand {
  pickUp(item: GoodsItem): void;
  carry(item: GoodsItem): void;
  drop(item: GoodsItem): void;
}

/** A good that can be seen. Those at the front follow the finger. */
export class GoodsItem extends Component {
  icon!: Sprite;

  good!: Good;
  hand!: Hand;
  isFront = false;
  /** On its way without the player. */
  isFlying = false;
  private finger = -1;

  override onLoad(): void {
    this.node.on('touch-start', this.onTouchStart, this);
    this.node.on('touch-move', this.onTouchMove, this);
    this.node.on('touch-end', this.onTouchEnd, this);
    this.node.on('touch-cancel', this.onTouchEnd, this);
  }

  override isPressable(): boolean {
    return this.isFront;
  }

  SetData(good: Good, hand: Hand): void {
    this.good = good;
    this.hand = hand;
    this.icon.picture = GameResPath.getMaterialIcById(good.kind);
  }

  get isHeld(): boolean {
    return this.finger >= 0;
  }

  /** Goods behind look over those at the front, small and in the shade, until it is their turn. */
  refreshIcon(isFront: boolean, isNew: boolean): void {
    const { icon } = this;
    const hasCome = isFront && !this.isFront;
    this.isFront = isFront;
    icon.color = isFront ? '#ffffff' : inShade;
    const look = isFront ? { y: 0, scaleX: 1, scaleY: 1 } : { y: 36, scaleX: 0.8, scaleY: 0.8 };
    if (hasCome && !isNew) tween(icon.node).to(0.18, look, { easing: 'backOut' }).start();
    else Object.assign(icon.node, look);
  }

  /** Lies down in a layer of the board, with a little weight. */
  land(layer: Node, { x, y }: Point): void {
    const { node } = this;
    this.isFlying = false;
    layer.addChild(node);
    node.setPosition(x, y);
    node.scale = 1;
    tween(node)
      .to(0.07, { scaleX: 1.14, scaleY: 0.84 })
      .to(0.16, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' })
      .start();
  }

  fly(to: Point, seconds: number, then?: () => void): void {
    tweens.stopAll(this.node);
    this.isFlying = true;
    this.node.scale = 1;
    tween(this.node)
      .to(seconds, { x: to.x, y: to.y }, { easing: 'quadInOut' })
      .call(() => then?.())
      .start();
  }

  flyBack(to: Point, then: () => void): void {
    this.fly(to, GameTool.getDistance(this.node, to) / returnSpeed, then);
  }

  /** Melts into its two twins, and bursts with them. */
  vanish(to: Point): void {
    this.finger = -1;
    this.fly(to, 0.2);
    tween(this.icon.node)
      .delay(0.1)
      .to(0.1, { scale: 0.6 })
      .to(0.12, { scale: 1 }, { easing: 'quadOut' })
      .to(0.08, { scale: 0 })
      .call(() => this.node.destroy())
      .start();
  }

  private onTouchStart({ id }: TouchEvent): void {
    if (!this.isFront || this.isFlying || this.isHeld) return;
    this.finger = id;
    tweens.stopAll(this.node);
    tween(this.node).to(0.05, { scaleX: 1.4, scaleY: 1.4 }).start();
    this.hand.pickUp(this);
  }

  private onTouchMove({ id, deltaX, deltaY }: TouchEvent): void {
    if (id !== this.finger) return;
    this.node.setPosition(this.node.x + deltaX, this.node.y + deltaY);
    this.hand.carry(this);
  }

  private onTouchEnd({ id }: TouchEvent): void {
    if (id !== this.finger) return;
    this.finger = -1;
    tweens.stopAll(this.node);
    this.node.scale = 1;
    this.hand.drop(this);
  }
}
