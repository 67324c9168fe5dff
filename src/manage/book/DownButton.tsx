import { Component } from '../../engine/scene/Component';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { ListView } from '../../engine/scene/ui/ListView';
import { restBelow } from './scrollOn';

/** Less than this below the view is no more than the last row's edge. */
const least = 20;

/** Shows its button while the list beside it goes on below. */
class MoreBelow extends Component {
  override update(): void {
    const list = this.node.parent!.getComponentInChildren(ListView)!;
    this.node.children[0].active = restBelow(list) > least;
  }
}

/** Shows that a list goes on below. */
export function DownButton({ x, y, ...rest }: NodeProps): Element {
  return (
    <node x={x} y={y} use={MoreBelow}>
      <sprite name="btnDown" picture="texture/ui/round_cream" w={80} h={84} active={false} {...rest}>
        <sprite picture="texture/ui/arrow" y={2} w={30} h={34} angle={90} />
      </sprite>
    </node>
  );
}
