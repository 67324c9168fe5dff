/*
 * Shows up to five rewards side by side, each as a cell with its name below. `Rewards` builds the
 * places, and `RewardRow` fills them from a list and hides the rest.
 */
import type { RewardItem } from '../../../core/RewardItem';
import { Component } from '../../../engine/scene/Component';
import type { NodeProps } from '../../../engine/scene/prefab/elements';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import type { Label } from '../../../engine/scene/ui/Label';
import { Cell, type RewardCell } from '../../../goods/Cell';

/**
 * Only the length matters: it sets how many rewards can be seen.
 */
const places = [0, 1, 2, 3, 4];

/** Rewards beside each other, each with its name. */
export class RewardRow extends Component {
  readonly cells: RewardCell[] = [];
  readonly names: Label[] = [];

  /**
   * `cells` and `names` belong together by index. A place without an item is hidden as a whole;
   * items beyond the last place are not shown.
   */
  show(items: readonly RewardItem[]): void {
    for (const [i, cell] of this.cells.entries()) {
      const item = items[i];
      cell.node.parent!.active = !!item;
      if (!item) continue;
      const { name, count } = cell.show(item);
      this.names[i].text = name;
      // To the last coin: the player compares two offers.
      cell.numLabel.text = count;
    }
  }
}

/** `bind` hands over its `RewardRow`. */
export function Rewards(props: NodeProps): Element {
  // The props come last, so a caller can replace the gap. Names hang from their upper edge, and
  // further lines grow downwards, away from the picture.
  return (
    <layout gap={6} use={RewardRow} {...props}>
      {places.map(() => (
        <node w={112} h={176}>
          <Cell w={104} y={34} bind="cells" />
          <label y={-26} anchor={[0.5, 1]} w={110} fit="wrap" size={20} lineHeight={22} bind="names" />
        </node>
      ))}
    </layout>
  );
}
