import { type Feature, isOpen, isOpenOrSaysWhy } from '../../account/features';
import type { EquipInfo } from '../../account/save/AdventureInfo';
import { AudioType } from '../../core/enums/AudioType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { coolDown } from '../battle/HeroAttacks';
import type { GearIcon } from '../screens/gear/GearIcon';

/** The features that open the parts follow this one. */
const beforeFirstPart = 12;
/** The ring is empty a moment before the piece strikes again. */
const early = 0.1;

/** What the hero brought for one part, and how soon it strikes again. */
export class StageSlot extends Component {
  part = 0;
  gear!: GearIcon;
  lock!: Node;
  lvLabel!: Label;
  cd!: Sprite;
  private equip: EquipInfo | null = null;

  private get feature(): Feature {
    return beforeFirstPart + this.part;
  }

  show(equip: EquipInfo | null): void {
    this.equip = equip;
    this.lock.active = !isOpen(this.feature);
    this.gear.show(equip);
    this.lvLabel.text = equip ? `Lv.${equip.level}` : '';
  }

  coolDown(): void {
    if (!this.equip) return;
    stopTweens(this.cd);
    this.cd.fillRange = 1;
    tween(this.cd)
      .to(Math.max(0, coolDown(this.part, this.equip.creatSpeed) - early), { fillRange: 0 })
      .start();
  }

  btn_equipInfo(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { equip, part } = this;
    if (!equip) {
      isOpenOrSaysWhy(this.feature);
      return;
    }
    const place = ViewUtil.getRelativePos(this.node, services.gui.root);
    services.gui.open(UIID.AdventureEquipInfoView, [place, equip, part]);
  }
}
