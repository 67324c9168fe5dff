import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { Shade } from '../looks/Panel';
import { Turning } from '../looks/Turning';

/** Shown while the game waits for an answer from outside. */
export function Netinstable(): Element {
  return (
    <node name="netinstable" edges={whole} blocks>
      <Shade />
      <sprite picture="texture/loading/splashLantern" use={component(Turning, { speed: 220 })} />
    </node>
  );
}
