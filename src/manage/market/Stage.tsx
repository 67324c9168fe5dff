import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';

const size = { w: 640, h: 340 };

/** A market's stall with its seller; `showStage` fills it. */
export function Stage(props: NodeProps): Element {
  return (
    <node {...size} {...props}>
      <sprite name="back" {...size} bind="back" />
      <skeleton name="spineRole" y={-108} scale={1.35} bind="spineRole" />
      <sprite name="front" {...size} bind="front" />
    </node>
  );
}
