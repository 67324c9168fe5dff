import { Component } from '../../engine/scene/Component';
import type { Point } from '../../engine/scene/Node';
import { designHeight, tree } from '../../engine/scene/SceneTree';
import type { Cover } from '../../engine/scene/ui/Cover';

const open = 1000;
const closed = 70;
const frames = 30;
/** The circle's middle in the mask's own frame. */
const posx = 280;

/** Closes the view over the street to a point, and opens it again after a dark moment. */
export class Iris extends Component {
  mask!: Cover;
  radius = open;
  readonly diff = (open - closed) / frames;
  isDrawing = false;
  isBack = false;
  posy = 0;
  /** While nothing can be seen. */
  onDark: () => void = () => {};
  onOpen: () => void = () => {};

  /** `centre` is a place on the screen. */
  draw(centre: Point): void {
    this.mask.node.active = true;
    this.posy = -120 - (tree.root.height - designHeight) / 2;
    this.mask.node.worldPosition = { x: centre.x - posx, y: centre.y - this.posy };
    this.isDrawing = true;
    this.cut();
  }

  override update(): void {
    if (this.isDrawing) {
      this.radius -= this.diff;
      if (this.radius > closed) {
        this.cut();
        return;
      }
      this.isDrawing = false;
      this.shake();
    } else if (this.isBack) {
      this.radius += this.diff;
      if (this.radius < open) {
        this.cut();
        return;
      }
      this.isBack = false;
      this.mask.node.active = false;
      this.onOpen();
    }
  }

  shake(): void {
    this.scheduleOnce(() => {
      this.mask.hole = null;
      this.onDark();
    }, 0.3);
    this.scheduleOnce(() => {
      this.isBack = true;
    }, 1.5);
  }

  private cut(): void {
    const { radius } = this;
    this.mask.hole = { x: posx, y: this.posy, width: 2 * radius, height: 2 * radius, radius };
  }
}
