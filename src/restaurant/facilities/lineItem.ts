/*
 * Draws one belt plate in the belt's current look; `initPart` can run again after a change because
 * it reuses the sprite already there.
 */
import { Facility } from '../../account/attributes';
import { Component } from '../../engine/scene/Component';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { lookOf } from './saved';

/** One plate of the belt. */
export class lineItem extends Component {
  initPart(): void {
    const sprite = this.getComponent(Sprite) ?? this.node.addComponent(Sprite);
    sprite.fitsNode = true;
    sprite.picture = `texture/shop_1/chuansong_${lookOf(Facility.Belt)}`;
  }
}
