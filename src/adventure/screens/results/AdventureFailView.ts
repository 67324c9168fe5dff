/*
 * Ends a lost fight by whichever button the player takes, then leads to the next place. All three
 * buttons go through `end`, which settles the fight and leaves; what they open comes after that.
 */
import { passStep } from '../../../account/passStep';
import { smc } from '../../../account/smc';
import { GiftType, isGiftOffered } from '../../../account/superGifts';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { Step } from '../../../core/guide/Step';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import { endFight, FightKind } from './endFight';

const isPackOffered = (): boolean => isGiftOffered(smc.account.AccountModel.map, GiftType.OfAdventureLevel);

/** The hero has fallen; here are ways to make him stronger. */
export class AdventureFailView extends Screen {
  btnGift!: Node;
  type = FightKind.point;

  /**
   * Runs with the parameter of the opening; the kind decides later what `endFight` clears.
   */
  onAdded(kind: FightKind): void {
    this.type = kind;
  }

  override start(): void {
    this.btnGift.active = isPackOffered();
  }

  /**
   * The guide goes on only if `passStep` reports a step passed; other defeats stop here.
   */
  btn_close(): void {
    this.end();
    if (!passStep(Step.fight, Step.nextFight)) return;
    services.message.dispatchEvent(GameEvent.GuideNext);
  }

  btn_chef(): void {
    this.end();
    services.gui.open(UIID.AdventureDrawCardView);
  }

  /**
   * Asked again, because the offer may have ended while the popup stood open.
   */
  btn_gift(): void {
    this.end();
    if (isPackOffered()) services.gui.open(UIID.SuperGiftPanel2);
  }

  private end(): void {
    services.audio.playEffect(AudioType.Sound_2);
    endFight(this.type, false);
    this.leave();
  }
}
