import { featureOfPart, isOpen } from '../../../account/features';
import type { EquipInfo } from '../../../account/save/AdventureInfo';
import { Hearing } from '../../../core/screens/Hearing';
import type { Node } from '../../../engine/scene/Node';
import { stopTweens, tween } from '../../../engine/scene/tween/Tween';
import { Button } from '../../../engine/scene/ui/Button';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import { coolDown } from '../../rules/coolDown';
import type { GearIcon } from './GearIcon';

/** The ring is empty a moment before the piece strikes again. */
const early = 0.1;

/** The piece of one part, and how soon it strikes again. */
export class GearSlot extends Hearing {
  part = 0;
  gear!: GearIcon;
  lock!: Node;
  /** What belongs here. */
  outline!: Node;
  lvLabel!: Label;
  cd!: Sprite;
  protected equip: EquipInfo | null = null;

  show(equip: EquipInfo | null): void {
    this.equip = equip;
    this.lock.active = !isOpen(featureOfPart(this.part));
    this.gear.show(equip);
    this.outline.active = !equip && !this.lock.active;
    const button = this.node.getComponent(Button);
    // An empty place has nothing to tell.
    if (button) button.interactable = !!equip || this.lock.active;
    this.lvLabel.text = equip ? `Lv.${equip.level}` : '';
  }

  coolDown(): void {
    if (!this.equip) return;
    stopTweens(this.cd);
    this.cd.fillRange = 1;
    tween(this.cd)
      .to(Math.max(0, coolDown(this.part, this.equip) - early), { fillRange: 0 })
      .start();
  }
}
