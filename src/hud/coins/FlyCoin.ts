/*
 * Puts the picture of a drop type on its own node. Flight calls initDrop for each icon it takes
 * from the pool, as a reused node may still show another kind.
 */
import type { CommonRewardData } from '../../core/CommonRewardData';
import type { DropType } from '../../core/enums/DropType';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import { GameResPath } from '../../goods/GameResPath';

/** An icon on its way to a counter. */
export class FlyCoin extends Component {
  init(reward: CommonRewardData): void {
    this.initDrop(reward.type);
  }

  initDrop(type: DropType): void {
    ViewUtil.setSingleSpriteFrame(this.node, GameResPath.getDropIcByType(type), 'game');
  }
}
