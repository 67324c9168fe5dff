import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { StarCtr } from './StarCtr';

interface Props extends NodeProps {
  /** The list field that gets each star's `StarCtr`. */
  stars: string;
  count: number;
  size?: number;
}

/** A row of stars, each empty or full. */
export function StarRow({ stars, count, size = 40, ...rest }: Props): Element {
  return (
    <layout gap={2} {...rest}>
      {Array.from({ length: count }, () => (
        <sprite name="starItem" picture="texture/common/star_0" w={size} h={size} use={StarCtr} bind={stars}>
          <sprite
            name="front"
            picture="texture/common/star_1"
            type="filled"
            w={size}
            h={size}
            bindNode="front"
          />
        </sprite>
      ))}
    </layout>
  );
}
