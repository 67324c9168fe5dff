import { Component } from '../../engine/scene/Component';

/** Turns slowly for as long as it is seen, such as the rays behind a prize. */
export class Turning extends Component {
  /** Degrees a second, clockwise. */
  speed = 14;

  override update(dt: number): void {
    this.node.angle = (this.node.angle - this.speed * dt) % 360;
  }
}
