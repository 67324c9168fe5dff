/*
 * A tap on a slot opens the details of the worn piece, placed by the slot's position under the
 * root of the screens; an empty slot goes through the feature check of its part instead.
 */
import { featureOfPart, isOpenOrSaysWhy } from '../../account/features';
import { AudioType } from '../../core/enums/AudioType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import { GearSlot } from '../screens/gear/GearSlot';

/** What the hero brought along for one part. */
export class StageSlot extends GearSlot {
  btn_equipInfo(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { equip, part } = this;
    if (!equip) {
      isOpenOrSaysWhy(featureOfPart(part));
      return;
    }
    const place = ViewUtil.getRelativePos(this.node, services.gui.root);
    services.gui.open(UIID.AdventureEquipInfoView, [place, equip, part]);
  }
}
