/*
 * Draws one offer in the exchange: background by rank, icon by skin id, a frame when chosen and a
 * tick when owned. It keeps no state, so the view calls show again after each change.
 */
import { ownedSkin } from '../../../account/chefSkins';
import { smc } from '../../../account/smc';
import { DropType } from '../../../core/enums/DropType';
import { ViewUtil } from '../../../core/ViewUtil';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import { GameResPath } from '../../../goods/GameResPath';
import type { ChefConfigData } from '../../../tables/ChefConfigData';

/** A skin that cloth buys. */
export class OfferCell extends Component {
  bg!: Node;
  icon!: Node;
  selected!: Node;
  btnHas!: Node;

  show(skin: ChefConfigData, isSelected: boolean): void {
    ViewUtil.setSingleSpriteFrame(this.bg, GameResPath.getRankBg(skin.rank), 'game');
    ViewUtil.setSingleSpriteFrame(
      this.icon,
      GameResPath.getDropIcByType(DropType.chefSkin) + skin.id,
      'game',
    );
    this.selected.active = isSelected;
    // The tick doesn't lock the offer: an owned skin can still be bought and then brings shards or
    // cloth.
    this.btnHas.active = !!ownedSkin(smc.account.AccountModel.map, skin);
  }
}
