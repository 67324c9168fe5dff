import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { ViewUtil } from '../ViewUtil';

/** A star that is empty or full; its colour tells the star level. */
export class StarCtr extends Component {
  front!: Node;

  Refersh(starLevel: number): void {
    ViewUtil.setSingleSpriteFrame(this.front, `texture/common/star_${starLevel + 1}`, 'game');
  }

  /** Only what is complete shows. */
  RefershPer(share: number): void {
    this.front.getComponent(Sprite)!.fillRange = share < 1 ? 0 : share;
  }

  get isFull(): boolean {
    return this.front.getComponent(Sprite)!.fillRange === 1;
  }

  show(isShown: boolean): void {
    this.front.active = isShown;
  }
}
