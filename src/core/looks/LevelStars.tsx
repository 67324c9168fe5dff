import { Component } from '../../engine/scene/Component';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { ViewUtil } from '../ViewUtil';

const count = 5;

/** Tells a level by five stars, which each further five levels fill anew in another colour. */
export class LevelStars extends Component {
  /** The pictures' path up to the number of the colour. */
  pictures = '';

  show(level: number): void {
    const lit = level > 0 ? ((level - 1) % count) + 1 : 0;
    const colour = Math.min(3, Math.max(1, Math.ceil(level / count)));
    for (const [i, star] of this.node.children.entries()) {
      ViewUtil.setSingleSpriteFrame(star, this.pictures + (i < lit ? colour : 0), 'game');
    }
  }
}

interface Props extends NodeProps {
  size?: number;
  pictures?: string;
}

/** `bind` hands over its `LevelStars`. */
export function LevelStarRow({ size = 32, pictures = 'texture/common/star_', ...rest }: Props): Element {
  return (
    <layout gap={2} use={component(LevelStars, { pictures })} {...rest}>
      {Array.from({ length: count }, () => (
        <sprite picture={`${pictures}0`} w={size} h={size} />
      ))}
    </layout>
  );
}
