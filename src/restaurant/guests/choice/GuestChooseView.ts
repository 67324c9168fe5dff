/*
 * Puts the question of a special guest to the player and hands the answer to whoever holds the
 * shop's place for special guests. The type arrives in onAdded and start turns it into the visible
 * half of the popup, so onAdded has to come first. Answers go to the guest at once, except the
 * boy's yes, which waits for the advert.
 */
import { SdkMgr } from '../../../account/SdkMgr';
import { AdType } from '../../../core/enums/AdType';
import { AudioType } from '../../../core/enums/AudioType';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { GameMgr } from '../../game/GameMgr';
import { GuestType } from '../GuestModelComp';
import type { GuestViewComp } from '../GuestViewComp';
import { goldBoyCopper, takeGoldBoyCopper } from '../goldBoy';

/** Asks whether the beggar is fed, or whether the gold boy's copper is welcome. */
export class GuestChooseView extends Screen {
  beggarNode!: Node;
  boyNode!: Node;
  labelBoyGoldNum!: Label;
  private type = GuestType.Normal;

  onAdded(type: GuestType): void {
    this.type = type;
    SdkMgr.TrackAdBtnShow();
  }

  /**
   * Sets both halves, as the layout hides them; a Normal type would leave the panel without a
   * question. The sum shown is worked out now, while takeGoldBoyCopper works it out anew when it
   * pays.
   */
  override start(): void {
    this.beggarNode.active = this.type === GuestType.Special;
    this.boyNode.active = this.type === GuestType.GoldBoy;
    this.labelBoyGoldNum.text = services.language.getLangByID('benefit.tips10', goldBoyCopper());
  }

  /** Nobody, when the street was rebuilt while the question stood. */
  private get guest(): GuestViewComp | null {
    return GameMgr.Instance.shop.specialGuest?.GuestView ?? null;
  }

  btn_beggarYesClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.guest?.specialGuestYesClick(GuestType.Special);
    this.leave();
  }

  btn_beggarNoClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.guest?.specialGuestNoClick(GuestType.Special);
    this.leave();
  }

  /**
   * The boy is remembered before the advert starts, for comparison when it ends. The popup closes
   * only in the callback, so a no can still be pressed in between.
   */
  btn_boyYesClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const boy = GameMgr.Instance.shop.specialGuest;
    SdkMgr.playRewardVideo(AdType.gold, () => {
      // A late advert may find him gone, and another guest in his place.
      const isHere = boy && GameMgr.Instance.shop.specialGuest === boy;
      // The copper is due either way: through the boy while he still holds the place, directly
      // once he has lost it.
      if (isHere) boy.GuestView?.specialGuestYesClick(GuestType.GoldBoy);
      else takeGoldBoyCopper();
      this.leave();
    });
  }

  btn_boyNoClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.guest?.specialGuestNoClick(GuestType.GoldBoy);
    this.leave();
  }
}
