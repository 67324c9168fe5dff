/*
 * Keeps a PixiJS container in step with each drawn node of the scene tree. Screen makes the root's
 * view, which makes those of its children as it fills its container, and so on down. Later, Screen
 * calls sync on nodes that changed; the bits in node.changed decide how much is done again.
 * Whether a node's drawing stands alone or inside a holder can change at any sync, and then the
 * container is another one and the parent has to rebuild to take it in.
 */
import { Container, Graphics as PixiGraphics } from 'pixi.js';
import { Change } from '../scene/changes';
import type { Node } from '../scene/Node';
import { Cover } from '../scene/ui/Cover';
import { Graphics } from '../scene/ui/Graphics';
import { Label } from '../scene/ui/Label';
import { Skeleton } from '../scene/ui/Skeleton';
import { Sprite } from '../scene/ui/Sprite';
import { CoverDrawing } from './CoverDrawing';
import type { Drawing } from './Drawing';
import { Fading } from './Fading';
import { GraphicsDrawing } from './GraphicsDrawing';
import { LabelDrawing } from './LabelDrawing';
import { SkeletonDrawing } from './SkeletonDrawing';
import { SpriteDrawing } from './SpriteDrawing';

const RADIANS = Math.PI / 180;

function drawingOf({ drawable }: Node): Drawing | null {
  if (drawable instanceof Sprite) return new SpriteDrawing(drawable);
  if (drawable instanceof Label) return new LabelDrawing(drawable);
  if (drawable instanceof Cover) return new CoverDrawing(drawable);
  if (drawable instanceof Skeleton) return new SkeletonDrawing(drawable);
  if (drawable instanceof Graphics) return new GraphicsDrawing(drawable);
  return null;
}

/**
 * A node as PixiJS sees it. A node without children is its drawing alone;
 * one with children is a container that holds the drawing and them.
 */
export class NodeView {
  /** What stands in the parent's container. */
  container: Container;
  private drawing: Drawing | null;
  /**
   * While true, container and the drawing's display are the same object, so it must be scaled and
   * destroyed once, not twice.
   */
  private alone = false;
  private mask: PixiGraphics | null = null;
  readonly fading: Fading | null;

  constructor(private readonly node: Node) {
    node.view = this;
    this.drawing = drawingOf(node);
    this.fading = node.fades ? new Fading(node, () => this.container) : null;
    this.container = new Container();
    this.rebuild();
    this.place();
    this.form();
    this.show();
    // All has just been read from the node, so marks made before now need no second pass.
    node.changed = 0;
  }

  static of(node: Node): NodeView {
    return (node.view as NodeView | null) ?? new NodeView(node);
  }

  /** Follows what changed; true when the parent must take another container. */
  sync(): boolean {
    const { node } = this;
    const { changed } = node;
    node.changed = 0;
    // Without a view of the parent there is no container to hang in, so this view goes too.
    const isSeen = node.isDrawn && (!node.parent || node.parent.view);
    if (!node.isValid || !isSeen) {
      this.destroy();
      return false;
    }
    if (changed === Change.pose) {
      // Figures move in every frame, mostly with nothing else about them.
      this.drawing?.refresh();
      return false;
    }
    const before = this.container;
    const shown = this.drawing?.display;
    if (changed & Change.component) {
      shown?.destroy();
      this.drawing = drawingOf(node);
    } else if (changed & (Change.content | Change.pose)) {
      this.drawing?.refresh();
    }
    // A first child, clipping or an offset ends standing alone, even where the display stayed the
    // same.
    const same = shown === this.drawing?.display && this.fitsAlone() === this.alone;
    if (!same || changed & (Change.component | Change.children)) this.rebuild();
    if (changed & Change.content) this.drawMask();
    if (changed & ~Change.visibility) {
      this.place();
      this.form();
    }
    this.show();
    return this.container !== before;
  }

  private show(): void {
    if (this.fading) this.fading.follow();
    else this.container.visible = this.node.active;
  }

  destroy(): void {
    // Otherwise drawFadings would go on to set the alpha of a destroyed container.
    this.fading?.end();
    this.node.view = null;
    for (const { view } of this.node.children) (view as NodeView | null)?.destroy();
    this.container.removeFromParent();
    this.mask?.destroy();
    // A lone display is the container itself and goes with it below.
    if (!this.alone) this.drawing?.display.destroy();
    this.container.destroy();
  }

  private rebuild(): void {
    const { node } = this;
    const display = this.drawing?.display;
    const alone = this.fitsAlone();
    if (alone && display) {
      if (this.container !== display) {
        const old = this.container;
        display.removeFromParent();
        // Only a holder is destroyed here: an old lone container was the former drawing's display,
        // which sync destroys when the component changes.
        if (!this.alone) old.destroy();
        this.container = display;
      }
    } else {
      // A lone display can't become the holder, as it goes inside the new one. A mask kept from
      // earlier is dropped with the change; fill makes another if the node clips.
      if (this.alone || this.container.destroyed) {
        this.container = new Container({ isRenderGroup: node.isLayer });
        this.mask?.destroy();
        this.mask = null;
      }
      this.fill(display);
    }
    this.alone = alone;
  }

  private fitsAlone(): boolean {
    const { node, drawing } = this;
    // An offset needs a container of its own, because the position of a lone display is already
    // taken by the node's place.
    return !!drawing && !node.children.length && !node.clips && !drawing.offsetX && !drawing.offsetY;
  }

  private fill(display?: Container): void {
    const { node, container } = this;
    if (node.isLayer) container.isRenderGroup = true;
    const wanted: Container[] = display ? [display] : [];
    // A child that is inactive gets no view until it first comes; one that has a view keeps it,
    // hidden or still fading out.
    for (const child of node.children)
      if (child.view || (child.active && child.isDrawn)) wanted.push(NodeView.of(child).container);
    if (node.clips) {
      this.mask ??= new PixiGraphics();
      this.drawMask();
      wanted.push(this.mask);
      container.mask = this.mask;
    } else if (this.mask) {
      container.mask = null;
      this.mask.destroy();
      this.mask = null;
    }
    const { children } = container;
    // A view that stays only changes its place: taking it out and in again would cost as much as all that it carries.
    for (const [i, child] of wanted.entries()) if (children[i] !== child) container.addChildAt(child, i);
    // Wanted ones were put in front, so leftovers stand at the end: from A, B, C with A and C
    // wanted, C moves to 1 and B, now at 2, is taken out.
    if (children.length > wanted.length) container.removeChildren(wanted.length);
  }

  /**
   * The hem widens the clip on all sides: at width 200, anchorX 0.5 and hem 10 it runs from -110
   * to 110.
   */
  private drawMask(): void {
    const { width, height, anchorX, anchorY, hem } = this.node;
    this.mask
      ?.clear()
      .rect(-width * anchorX - hem, -height * (1 - anchorY) - hem, width + 2 * hem, height + 2 * hem)
      .fill('#ffffff');
  }

  moveTo(x: number, y: number): void {
    // The tree counts y upwards and PixiJS downwards, so y changes its sign here and the angle
    // does in turnTo.
    this.container.position.set(x, -y);
  }

  turnTo(angle: number): void {
    this.container.rotation = -angle * RADIANS;
  }

  private place(): void {
    const { node } = this;
    this.moveTo(node.x, node.y);
    this.turnTo(node.angle);
  }

  private form(): void {
    const { node, container, drawing } = this;
    // A fade under way sets this alpha again in the same frame, as drawFadings runs after the
    // syncs.
    container.alpha = node.opacity;
    if (drawing && this.alone) {
      // One object carries both scales here: a node at 2 with a label shrunk to 0.5 ends at 1.
      container.scale.set(node.scaleX * drawing.scaleX, node.scaleY * drawing.scaleY);
      return;
    }
    container.scale.set(node.scaleX, node.scaleY);
    if (!drawing) return;
    // In a holder the drawing's own scale stays on the display, so that the children don't shrink
    // or flip with it.
    drawing.display.scale.set(drawing.scaleX, drawing.scaleY);
    drawing.display.position.set(drawing.offsetX, -drawing.offsetY);
  }
}
