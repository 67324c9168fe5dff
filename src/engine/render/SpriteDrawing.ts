/*
 * Draws a sprite with the PixiJS object that suits its type: a plain, nine-slice or tiling sprite,
 * or a single quad for a partly filled picture. A refresh works out the shape, builds a new
 * display only when the shape or the page of a cut-out changes, and then fills the display from
 * the sprite and its node. Size goes either into the display itself or into the scale fields,
 * depending on the shape.
 */
import { Container, NineSliceSprite, Sprite as PixiSprite, TilingSprite } from 'pixi.js';
import type { Sprite } from '../scene/ui/Sprite';
import type { SpriteFrame } from '../services/pictures';
import type { Drawing } from './Drawing';
import { Quads } from './Quads';
import { grayTextureOf, pageTexture, textureOf } from './textures';

type Shape = 'none' | 'plain' | 'sliced' | 'tiled' | 'part';

export class SpriteDrawing implements Drawing {
  display: Container = new Container();
  scaleX = 1;
  scaleY = 1;
  offsetX = 0;
  offsetY = 0;
  private shape: Shape = 'none';
  private page: object | null = null;

  constructor(private readonly sprite: Sprite) {
    this.refresh();
  }

  refresh(): void {
    const { frame, color } = this.sprite;
    const shape = shapeOf(this.sprite);
    // A cut-out belongs to its page; the other shapes take any texture.
    const page = shape === 'part' ? frame!.page : null;
    if (shape !== this.shape || page !== this.page) {
      this.display.destroy();
      this.display = make(shape, frame);
      this.shape = shape;
      this.page = page;
    }
    // Without a frame the display is already an empty container, so there is nothing to fill or
    // tint.
    if (!frame) return;
    this.fill(frame);
    this.display.tint = color;
  }

  private fill(frame: SpriteFrame): void {
    const { node, type, grayscale, fillRange } = this.sprite;
    const { width, height, anchorX, anchorY } = node;
    const { display } = this;
    // This object outlives its displays, so a stretch or shift left by an earlier shape must not
    // reach one that takes its size directly.
    this.scaleX = 1;
    this.scaleY = 1;
    this.offsetX = 0;
    if (display instanceof Quads) {
      this.cut(display, frame);
      return;
    }
    const texture = grayscale ? grayTextureOf(frame) : textureOf(frame);
    if (display instanceof PixiSprite) {
      display.texture = texture;
      // The node counts its anchor from the bottom and PixiJS from the top: 0.25 becomes 0.75.
      display.anchor.set(anchorX, 1 - anchorY);
      this.scaleX = width / frame.width;
      this.scaleY = height / frame.height;
      // The smaller factor keeps the proportions: a picture of 100 by 50 in a node of 200 by 200
      // gives 2 and 4, and is drawn at 2, as 200 by 100.
      if (type === 'contained') this.scaleX = this.scaleY = Math.min(this.scaleX, this.scaleY);
    } else if (display instanceof NineSliceSprite) {
      display.texture = texture;
      display.height = height;
      if (type === 'filled') {
        // A bar keeps its round ends however little is left in it; an empty one shows nothing.
        const [left, , right] = frame.slice!;
        display.renderable = fillRange > 0;
        // With ends of 10 each and a width of 200, a fill of 0.02 would give 4 but is held at 20;
        // a fill above 1 stays at 200.
        display.width = Math.max(left + right, width * Math.min(1, fillRange));
        display.anchor.set(0, 1 - anchorY);
        // The bar is anchored at its left end, so that it shrinks towards there; the shift puts
        // this end where the node's full width begins.
        this.offsetX = -width * anchorX;
      } else {
        display.width = width;
        display.anchor.set(anchorX, 1 - anchorY);
      }
    } else if (display instanceof TilingSprite) {
      display.texture = texture;
      display.width = width;
      display.height = height;
      display.anchor.set(anchorX, 1 - anchorY);
    }
  }

  /** Shows the share of the picture that the fill leaves, counted over the whole node. */
  private cut(quads: Quads, frame: SpriteFrame): void {
    const { node, fillRange, fillFrom } = this.sprite;
    const { x, y, cutWidth, cutHeight, offsetX, offsetY, page } = frame;
    const full = { width: frame.width * page.scale, height: frame.height * page.scale };
    const share = Math.max(0, Math.min(1, fillRange));
    // These edges are pixels of the untrimmed picture, counted from its top left corner. With a
    // width of 100 and a share of 0.5, filling from the left keeps 0 to 50 and from the right 50
    // to 100.
    let [left, top, right, bottom] = [0, 0, full.width, full.height];
    if (fillFrom === 'left') right *= share;
    else if (fillFrom === 'right') left = right * (1 - share);
    else if (fillFrom === 'top') bottom *= share;
    else top = bottom * (1 - share);
    // Only what trimming left of the picture can show.
    left = Math.max(left, offsetX);
    top = Math.max(top, offsetY);
    // A fill that ends within the trimmed margin gives an empty cut, never a negative width: with
    // an offset of 10 and a right edge of 5, both edges become 10.
    right = Math.max(left, Math.min(right, offsetX + cutWidth));
    bottom = Math.max(top, Math.min(bottom, offsetY + cutHeight));
    quads.cut(0, x + left - offsetX, y + top - offsetY, right - left, bottom - top);
    // Divides by the untrimmed size, so the margins count: pixel 10 of 100, with an anchor of 0.5
    // and a node width of 200, lies at -80.
    const toX = (pixel: number) => (pixel / full.width - node.anchorX) * node.width;
    const toY = (pixel: number) => (pixel / full.height - 1 + node.anchorY) * node.height;
    quads.corners.set([
      toX(left),
      toY(top),
      toX(right),
      toY(top),
      toX(right),
      toY(bottom),
      toX(left),
      toY(bottom),
    ]);
    quads.moved();
  }
}

/**
 * A filled sprite with slices is a nine-slice made shorter, one without them a cut-out. A sliced
 * sprite whose frame has no slices falls back to plain.
 */
function shapeOf({ frame, type }: Sprite): Shape {
  if (!frame) return 'none';
  if (frame.slice && (type === 'sliced' || type === 'filled')) return 'sliced';
  if (type === 'filled') return 'part';
  return type === 'tiled' ? 'tiled' : 'plain';
}

function make(shape: Shape, frame: SpriteFrame | null): Container {
  if (!frame || shape === 'none') return new Container();
  if (shape === 'part') return new Quads(pageTexture(frame.page), 1);
  const texture = textureOf(frame);
  if (shape === 'sliced') return new NineSliceSprite({ texture });
  return shape === 'tiled' ? new TilingSprite({ texture }) : new PixiSprite(texture);
}
