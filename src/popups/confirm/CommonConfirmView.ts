/*
 * Offers a closed stall for copper and buys it on a yes. onAdded stores the stall's id, which
 * start and the click handler use for the name and price, so it must come first. A refusal goes
 * through close, which may prompt the opening guide again.
 */
import { buyStall, stallPrice } from '../../account/facilities';
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import { Step } from '../../core/guide/Step';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Label } from '../../engine/scene/ui/Label';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';

const firstStall = 1;

/** Sells a closed stall. */
export class CommonConfirmView extends Screen {
  labelDesc!: Label;
  labelConsume!: Label;
  private stallId = 0;

  onAdded(stallId: number): void {
    this.stallId = stallId;
  }

  override start(): void {
    // The id must have a row in FacilitiesConfigData; without one the next line would throw.
    const stall = FacilitiesConfigData.getDataById(this.stallId)!;
    this.labelDesc.text = services.language.getLangByID('home.tips1', stall.getNameByLevel(0));
    this.labelConsume.text = `x${StringUtil.numberToThousand(stallPrice(this.stallId))}`;
  }

  /**
   * With too little copper the dialog stays open while AddMoneyView is opened, so the player can
   * say yes again and have the new balance compared.
   */
  onBtnYesClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    if (account.copper < stallPrice(this.stallId)) {
      services.gui.open(UIID.AddMoneyView, RewardType.Copper);
      return;
    }
    this.leave();
    buyStall(account, this.stallId);
  }

  override close(): void {
    super.close();
    this.pointAgain();
  }

  /** The opening can't go on without the first stall: after a no it asks once more. */
  private pointAgain(): void {
    // passStep is asked only for the first stall, so declining another one leaves the guide alone.
    if (this.stallId === firstStall && passStep(Step.firstStall, Step.cleanStreet))
      services.message.dispatchEvent(GameEvent.GuideNext);
  }
}
