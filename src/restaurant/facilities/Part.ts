import { Facility } from '../../account/attributes';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { NewLook } from './NewLook';
import { lookOf } from './saved';

/** A part of the street that can be raised; its picture follows its stars. */
export class Part extends NewLook {
  /** The picture's name without the number of the look; empty for a place that only takes taps. */
  picture = '';

  override onLoad(): void {
    super.onLoad();
    this.dress();
  }

  protected override raised(): void {
    super.raised();
    this.smoke();
  }

  protected dress(): void {
    const sprite = this.getComponent(Sprite);
    if (sprite && this.picture) sprite.picture = `texture/shop_1/${this.picture}_${lookOf(this.facilityId)}`;
  }

  btn_stallOpen(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (this.facilityId === Facility.Cutting && smc.account.AccountModel.guideStep === Step.cutting)
      guide.close();
    services.gui.open(UIID.StallUpgradeView, [this.node.worldPosition, this.facilityId]);
    services.message.dispatchEvent(GameEvent.HideFinger);
  }
}
