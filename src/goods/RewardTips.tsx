import type { RewardItem } from '../core/RewardItem';
import { Component } from '../engine/scene/Component';
import type { NodeProps } from '../engine/scene/prefab/elements';
import type { Element } from '../engine/scene/prefab/Prefab';
import { Cell, type RewardCell, showRewards } from './Cell';

/** Tells what a box holds before it can be opened. */
export class RewardTips extends Component {
  readonly cells: RewardCell[] = [];

  show(rewards: readonly RewardItem[]): void {
    showRewards(this.cells, rewards);
    this.node.width = 36 + 108 * Math.max(1, rewards.length);
  }
}

/** A bubble with up to three rewards; `bind` hands over its `RewardTips`. */
export function Tips(props: NodeProps): Element {
  return (
    <sprite
      name="rewardTips"
      picture="texture/ui/paper"
      w={360}
      h={130}
      active={false}
      use={RewardTips}
      {...props}
    >
      <layout gap={8}>
        <Cell w={100} bind="cells" />
        <Cell w={100} bind="cells" />
        <Cell w={100} bind="cells" />
      </layout>
    </sprite>
  );
}
