import { Facility } from '../../account/attributes';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { lookOf } from './saved';

/** A part of the street that can be raised; its picture follows its stars. */
export class Part extends Hearing {
  facilityId = 0;
  /** The picture's name without the number of the look; empty for a place that only takes taps. */
  picture = '';

  override onLoad(): void {
    this.hear(GameEvent.ChangeShopDecorate, this.initPart);
    this.hear(GameEvent.StallStarUpgreade, this.initPart);
    this.initPart();
  }

  initPart(): void {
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
