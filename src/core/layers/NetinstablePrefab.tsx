import { Component } from '../../engine/scene/Component';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Shade } from '../looks/Panel';

/** Degrees a second, clockwise. */
const speed = 220;

class Turning extends Component {
  override update(dt: number): void {
    this.node.angle = (this.node.angle - speed * dt) % 360;
  }
}

/** Shown while the game waits for an answer from outside. */
export function Netinstable(): Element {
  return (
    <node name="netinstable" edges={{ left: 0, right: 0, top: 0, bottom: 0 }} blocks>
      <Shade />
      <sprite picture="texture/loading/splashLantern" use={Turning} />
    </node>
  );
}
