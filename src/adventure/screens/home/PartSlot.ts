import { type Feature, isOpen } from '../../../account/features';
import { FightAttEnum } from '../../../core/enums/FightAttEnum';
import { GameEvent } from '../../../core/GameEvent';
import { Hearing } from '../../../core/screens/Hearing';
import type { Node } from '../../../engine/scene/Node';
import { stopTweens, tween } from '../../../engine/scene/tween/Tween';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import { AdventureMgr } from '../../rules/AdventureMgr';
import type { GearIcon } from '../gear/GearIcon';

/** The features that open the parts follow this one. */
const beforeFirstPart = 12;
export const featureOf = (part: number): Feature => beforeFirstPart + part;

/** The ring is empty a moment before the piece strikes again. */
const early = 0.1;

/** What the hero wears in one part, and how soon it strikes again. */
export class PartSlot extends Hearing {
  part = 0;
  gear!: GearIcon;
  lock!: Node;
  /** What belongs here. */
  outline!: Node;
  lvLabel!: Label;
  cd!: Sprite;

  override onLoad(): void {
    this.hear(GameEvent.RefreshAdventureEquips, this.refresh);
    this.hear(GameEvent.RefreshNave, this.refresh);
    this.hear(GameEvent.RefreshAdventureEquipPartCd, (_, part) => {
      if (part === this.part) this.coolDown();
    });
  }
  override start(): void {
    this.refresh();
  }

  refresh(): void {
    const equip = AdventureMgr.Instance.getPartEquip(this.part);
    this.lock.active = !isOpen(featureOf(this.part));
    this.gear.show(equip);
    this.outline.active = !equip && !this.lock.active;
    this.lvLabel.text = equip ? `Lv.${equip.level}` : '';
  }

  private coolDown(): void {
    const rules = AdventureMgr.Instance;
    const seconds = rules.getPartEquip(this.part)?.creatSpeed ?? 0;
    const faster = rules.getChefAttByEnum(FightAttEnum.creatSpeedAdd_part1 + this.part - 1) / 10_000;
    stopTweens(this.cd);
    this.cd.fillRange = 1;
    tween(this.cd)
      .to(Math.max(0, seconds / (1 + faster) - early), { fillRange: 0 })
      .start();
  }
}
