/*
 * Shows one reward on the field by its picture and name. A tap goes through `btn_Collect` to
 * whatever `collect` was set from outside, so the item itself pays nothing.
 */
import type { RewardItem } from '../../core/RewardItem';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { GameResPath } from '../../goods/GameResPath';

/** Something that an idle monster has left behind. */
export class IdleDropItem extends Component {
  ic!: Sprite;
  nameLabel!: Label;
  /**
   * Null until `setData` runs. `Drops` reads it when it pays out, so the reward must be set first.
   */
  drop: RewardItem | null = null;
  /** The field on which it lies. */
  collect: (item: IdleDropItem) => void = () => {};

  setData(reward: RewardItem): void {
    this.drop = reward;
    const { type, rewardId, rewardNum } = reward;
    ViewUtil.setSingleSpriteFrame(
      this.ic.node,
      GameResPath.getDropIcByType(type, [rewardId, rewardNum]),
      'game',
    );
    this.nameLabel.text = GameResPath.getDropNameByType(reward);
  }

  btn_Collect(): void {
    this.collect(this);
  }
}
