/*
 * Shows the desk in the look saved for the carpet and opens the restock screen on a tap. A sign on
 * it tells whether a short material can be bought; it is worked out at the start and again at each
 * of three stock events, from the account as it is then.
 */
import { Facility } from '../../account/attributes';
import { smc } from '../../account/smc';
import { iceBoxRoom } from '../../account/stock';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import { byId } from '../../tables/lists';
import { NewLook } from '../facilities/NewLook';
import { lookOf } from '../facilities/saved';

/** The desk with the materials on offer. It wears the carpet's look. */
export class FoodDesk extends NewLook {
  override facilityId = Facility.Carpet;
  shortNode!: Node;

  override onLoad(): void {
    super.onLoad();
    this.hear(GameEvent.RefreshInventoryFoodNum, this.refreshShortNode);
    this.hear(GameEvent.RefreshFoodPoorTips, this.refreshShortNode);
    this.hear(GameEvent.RefershRestockFoods, this.refreshShortNode);
  }
  override start(): void {
    this.dress();
    this.refreshShortNode();
  }

  /**
   * The look completes the picture's name: look 2 would give `texture/shop_1/shicai2`.
   */
  protected dress(): void {
    const picture = `texture/shop_1/shicai${lookOf(this.facilityId)}`;
    ViewUtil.setSingleSpriteFrame(this.node, picture, 'maps');
  }

  /** Says so when a material that is short could be bought now. */
  private refreshShortNode(): void {
    const account = smc.account.AccountModel;
    const room = iceBoxRoom(account);
    const offers = account.GetRestockData();
    // One fitting offer is enough. With room for 5, short materials offered in lots of 8 and 5
    // light the sign through the second; a material without an offer is passed over, and an empty
    // list hides the sign.
    this.shortNode.active = account.shortFoodMetarialList.some((food) => {
      const offer = byId(offers, food);
      return !!offer && offer.num <= room;
    });
  }

  btn_restock(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.RestockView);
  }
}
