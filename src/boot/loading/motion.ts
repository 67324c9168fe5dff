import { Component } from '../../engine/scene/Component';
import { tween } from '../../engine/scene/tween/Tween';
import { random } from '../../engine/services/random';

/** Lets a sign hang in the evening air. */
export class Sway extends Component {
  override start(): void {
    const { node } = this;
    const easing = 'sineInOut';
    tween(node)
      .to(1.8, { y: node.y + 10 }, { easing })
      .to(1.8, { y: node.y }, { easing })
      .repeatForever()
      .start();
  }
}

/** Carries a cloud across the sky, again and again. */
export class Drift extends Component {
  override start(): void {
    const { node } = this;
    const edge = 480;
    tween(node).set({ x: -edge }).to(70, { x: edge }).repeatForever().start();
    node.x = -edge;
  }
}

/** Lets a sky lantern rise from behind the hills, again and again; small ones are far away and slow. */
export class Rise extends Component {
  override start(): void {
    const { node } = this;
    const [bottom, top] = [0, 920];
    const pace = 60 * node.scale;
    const again = tween(node)
      .set({ y: bottom })
      .to((top - bottom) / pace, { y: top })
      .repeatForever();
    tween(node)
      .to((top - node.y) / pace, { y: top })
      .call(() => again.start())
      .start();
  }
}

/** Lets a lantern swing about its hook, each in its own time. */
export class Swing extends Component {
  override start(): void {
    const { node } = this;
    const time = 1.5 + random() * 0.8;
    const easing = 'sineInOut';
    node.angle = -4;
    tween(node)
      .to(time, { angle: 4 }, { easing })
      .to(time, { angle: -4 }, { easing })
      .repeatForever()
      .start();
  }
}

/** Walks from one side of the street to the other and back, at the pace of the figure's steps. */
export class Stroll extends Component {
  /** Design points a second. */
  speed = 60;

  override start(): void {
    const { node, speed } = this;
    const end = 470;
    const size = node.scaleY;
    const time = (2 * end) / speed;
    // Figures look to the left.
    const there = tween(node).set({ scaleX: size }).to(time, { x: -end });
    there.set({ scaleX: -size }).to(time, { x: end }).repeatForever();
    const toTheLeft = (node.x + end) / speed;
    tween(node)
      .to(toTheLeft, { x: -end })
      .set({ scaleX: -size })
      .to(time, { x: end })
      .call(() => there.start())
      .start();
  }
}
