import { Component } from '../engine/scene/Component';
import type { Node, Point } from '../engine/scene/Node';
import { tween } from '../engine/scene/tween/Tween';
import { Graphics } from '../engine/scene/ui/Graphics';
import { random as chance } from '../engine/services/random';

type Curve = readonly [start: Point, control1: Point, control2: Point, end: Point];

/** Flies nodes along a curve that four child nodes lay out: from "p1" to "p2", by way of "c1" and "c2". */
export class Bezier extends Component {
  /** What the ends of the curve follow when `updateTracker` is called. */
  p1Tracker: Node | null = null;
  p2Tracker: Node | null = null;
  /** Bends each flight anew, to either side. */
  random = false;
  /** Shows the curve. */
  debug = false;

  private markers: (Node | null)[] = [];
  private graphics: Graphics | null = null;

  override onLoad(): void {
    this.graphics = this.getComponent(Graphics);
    this.markers = ['p1', 'c1', 'c2', 'p2'].map((name) => this.node.getChildByName(name));
    for (const marker of this.markers) if (marker) marker.active = false;
  }

  override update(): void {
    if (this.debug) this.draw();
  }

  /** Without all four markers there is no curve, and nothing moves. */
  startMove<T>(
    target: Node | null,
    duration: number,
    callback?: (this: T, target: Node) => void,
    owner?: T,
  ): void {
    const curve = target && this.curveFor(target);
    if (!curve) return;
    target.setPosition(curve[0].x, curve[0].y);
    const onUpdate = (_: Node, share: number) =>
      target.setPosition(along(curve, 'x', share), along(curve, 'y', share));
    tween(target)
      .to(duration, {}, { easing: 'smooth', onUpdate })
      .call(() => callback?.call(owner as T, target))
      .start();
  }

  updateTracker(): void {
    const [p1, , , p2] = this.markers;
    for (const [marker, tracker] of [
      [p1, this.p1Tracker],
      [p2, this.p2Tracker],
    ])
      if (marker && tracker) marker.worldPosition = tracker.worldPosition;
  }

  draw(): void {
    const { graphics, markers } = this;
    if (!this.debug || !graphics) return;
    graphics.clear();
    if (!areAll(markers)) return;
    const [p1, c1, c2, p2] = markers;
    graphics.moveTo(p1.x, p1.y);
    graphics.bezierCurveTo(c1.x, c1.y, c2.x, c2.y, p2.x, p2.y);
    graphics.stroke();
  }

  /** The curve in the frame in which the target moves. */
  private curveFor(target: Node): Curve | null {
    const { markers } = this;
    if (!areAll(markers)) return null;
    const [start, control1, control2, end] = markers.map((marker) => {
      const { x, y } = marker.worldPosition;
      return target.parent ? target.parent.toLocal(x, y) : { x, y };
    });
    const bend = (control: Point) => (this.random ? towardsMirror(control, start, end, chance()) : control);
    return [start, bend(control1), bend(control2), end];
  }
}

function areAll(markers: (Node | null)[]): markers is Node[] {
  return markers.length === 4 && markers.every((marker) => marker?.isValid);
}

function along([p1, c1, c2, p2]: Curve, axis: 'x' | 'y', t: number): number {
  const s = 1 - t;
  return s ** 3 * p1[axis] + 3 * s * s * t * c1[axis] + 3 * s * t * t * c2[axis] + t ** 3 * p2[axis];
}

/** Moves a point a share of the way to its mirror image across the line from start to end. */
function towardsMirror(point: Point, start: Point, end: Point, share: number): Point {
  const length = Math.hypot(end.x - start.x, end.y - start.y) || 1;
  const [ux, uy] = [(end.x - start.x) / length, (end.y - start.y) / length];
  const foot = (point.x - start.x) * ux + (point.y - start.y) * uy;
  return {
    x: point.x + 2 * (start.x + ux * foot - point.x) * share,
    y: point.y + 2 * (start.y + uy * foot - point.y) * share,
  };
}
