import { bright } from '../core/looks/letters';
import type { RewardItem } from '../core/RewardItem';
import { StringUtil } from '../core/StringUtil';
import { ViewUtil } from '../core/ViewUtil';
import { Component } from '../engine/scene/Component';
import type { Node } from '../engine/scene/Node';
import type { NodeProps } from '../engine/scene/prefab/elements';
import type { Element } from '../engine/scene/prefab/Prefab';
import type { Label } from '../engine/scene/ui/Label';
import { GameResPath } from './GameResPath';
import { type RewardLook, rewardLook } from './rewardLook';

/** A thing on the colour of its rarity, with how many there are of it. */
export class RewardCell extends Component {
  frame!: Node;
  dropIc!: Node;
  numLabel!: Label;
  tick!: Node;

  /** Shows a reward, and answers how it looks for those who tell its name too. */
  show(item: Omit<RewardItem, 'isDeal'>): RewardLook {
    const look = rewardLook(item as RewardItem);
    this.showPicture(look.icon, look.rank);
    this.numLabel.text = StringUtil.numberToThousand(look.count);
    return look;
  }

  showPicture(icon: string, rank: number): void {
    ViewUtil.setSingleSpriteFrame(this.dropIc, icon, 'game');
    ViewUtil.setSingleSpriteFrame(this.frame, GameResPath.getRankBg(rank), 'game');
  }

  /** The player has it already. */
  set isTaken(isTaken: boolean) {
    this.tick.active = isTaken;
    this.frame.opacity = this.dropIc.opacity = isTaken ? 0.6 : 1;
  }
}

/** Shows each reward on a cell of its own; cells that are left over are hidden. */
export function showRewards(cells: readonly RewardCell[], rewards: readonly RewardItem[]): void {
  for (const [i, cell] of cells.entries()) {
    cell.node.active = i < rewards.length;
    if (cell.node.active) cell.show(rewards[i]);
  }
}

/** A reward cell; `bind` hands over its `RewardCell`. */
export function Cell({ w = 118, ...rest }: NodeProps): Element {
  const part = (share: number) => Math.round(w * share);
  return (
    <node w={w} h={w} use={RewardCell} {...rest}>
      <sprite name="SpriteSplash-001" w={w} h={w} bindNode="frame" />
      <sprite name="dropIc" type="contained" y={2} w={part(0.73)} h={part(0.73)} bindNode="dropIc" />
      <label
        name="numLabel"
        x={2}
        y={-part(0.355)}
        w={part(0.9)}
        h={34}
        fit="shrink"
        align="right"
        size={Math.max(20, part(0.22))}
        {...bright}
        bind="numLabel"
      />
      <sprite
        name="tick"
        picture="texture/icon/tick"
        w={part(0.6)}
        h={part(0.6)}
        bindNode="tick"
        active={false}
      />
    </node>
  );
}
