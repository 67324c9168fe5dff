/*
 * Draws an empty frame with room for a picture and a star, which GearIcon fills and switches.
 */
import type { NodeProps } from '../../../engine/scene/prefab/elements';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { GearIcon } from './GearIcon';

const empty = 'texture/adventureBox/maoxian_common_djdi_06';

/** The place of a piece of equipment; `bind` gives its `GearIcon`. */
export function GearCell({ w = 104, ...rest }: NodeProps): Element {
  // The inner sizes are shares of w, so a cell of 120 holds a picture of 91.2 and a star of 43.2.
  return (
    <sprite picture={empty} type="simple" w={w} h={w} use={GearIcon} {...rest}>
      <sprite name="sp" type="contained" w={w * 0.76} h={w * 0.76} bindNode="icon" />
      <sprite
        name="star"
        picture="texture/common/star_1"
        x={w * 0.34}
        y={w * 0.34}
        w={w * 0.36}
        h={w * 0.36}
        bindNode="star"
        active={false}
      />
    </sprite>
  );
}
