import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';

/** One of the dishes that a new stall can cook. */
export class ShopUnlockFoodItem extends Component {
  icon!: Node;

  SetData(recipeId: number): void {
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/foodIcon/food_${recipeId}`, 'game');
  }
}
