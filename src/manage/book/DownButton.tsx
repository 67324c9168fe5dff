import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';

/** Shows that a list goes on below. */
export function DownButton(props: NodeProps): Element {
  return (
    <sprite name="btnDown" picture="texture/ui/round_cream" w={80} h={84} {...props}>
      <sprite picture="texture/ui/arrow" y={2} w={30} h={34} angle={90} />
    </sprite>
  );
}
