/*
 * Decides which feature buttons show at the right edge and packs them without gaps into two rows.
 * Events and the fold buttons all end in refresh, which works everything out anew from the
 * account, the game and btnState. The store button ignores folding and fighting; the others need
 * both an unfolded bar and an idle hero.
 */
import { Feature, isOpen } from '../../../account/features';
import { isFirstChargeLeft } from '../../../account/firstCharge';
import { smc } from '../../../account/smc';
import { GiftType, isGiftOffered } from '../../../account/superGifts';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { Hearing } from '../../../core/screens/Hearing';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import { GameMgr } from '../../../restaurant/game/GameMgr';

/** The others stand in the second row. */
const inFirstRow = 2;

/** Features that lead out of the adventure. Folded up, as during a fight for a point, it keeps the store. */
export class SideBar extends Hearing {
  btnGift!: Node;
  btnGuestEvent!: Node;
  btnActivity!: Node;
  btnSuperGift2!: Node;
  btnFirstCharge!: Node;
  gift2RedPoint!: Node;
  showBtn!: Node;
  hideBtn!: Node;
  top1Root!: Node;
  top2Root!: Node;
  /**
   * True while unfolded. It holds only the player's own choice; a fight is added in refresh, so
   * afterwards the bar returns to what was chosen.
   */
  private btnState = true;

  override onLoad(): void {
    this.hear(GameEvent.GuestEventUnlock, this.refresh);
    this.hear(GameEvent.RefreshNave, this.refresh);
    this.hear(GameEvent.RefreshAdvPointLv, this.refresh);
    this.hear(GameEvent.RefreshSuperGift, this.tellOfGifts);
  }
  override start(): void {
    this.tellOfGifts();
  }

  /** The dot stays until the player has looked. */
  private tellOfGifts(): void {
    this.gift2RedPoint.active = true;
    this.refresh();
  }

  btn_superGift2(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.SuperGiftPanel2);
    this.gift2RedPoint.active = false;
  }

  btn_show(): void {
    this.fold(false);
  }
  btn_hide(): void {
    this.fold(true);
  }
  private fold(isFolded: boolean): void {
    this.btnState = !isFolded;
    this.refresh();
  }

  private refresh(): void {
    const { map } = smc.account.AccountModel;
    const { isShowBusinessStore: hasStore } = GameMgr.Instance;
    // Without an adventure nobody is fighting.
    const isFighting = !(GameMgr.Instance.adventure?.AdventureModel.isIdleModel ?? true);
    const btnState = this.btnState && !isFighting;
    // The order of this list is the order on the screen, since places are given out from top to
    // bottom.
    const wanted: [Node, boolean][] = [
      [this.btnGift, isOpen(Feature.store) && hasStore],
      [this.btnGuestEvent, btnState && isOpen(Feature.guestEvents)],
      [this.btnActivity, btnState && isOpen(Feature.activities)],
      [this.btnSuperGift2, btnState && hasStore && isGiftOffered(map, GiftType.OfAdventureLevel)],
      [this.btnFirstCharge, btnState && isOpen(Feature.firstCharge) && isFirstChargeLeft(map)],
    ];
    // Without anything to fold up the button for it is hidden too.
    const hasMore = wanted.some(([button, isShown]) => isShown && button !== this.btnGift);
    // During a fight neither fold button shows, as the player could change nothing with them. They
    // join after hasMore is known, so they do not count as features themselves.
    wanted.push([this.hideBtn, btnState && hasMore], [this.showBtn, !this.btnState && !isFighting]);
    let place = 0;
    for (const [button, isShown] of wanted) {
      button.active = isShown;
      if (!isShown) continue;
      // Only visible buttons take a place: with store, guest events and activities shown, the
      // first two go to the first row, while activities and the fold button go to the second.
      (place++ < inFirstRow ? this.top1Root : this.top2Root).addChild(button);
    }
  }
}
