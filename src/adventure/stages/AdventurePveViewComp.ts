/*
 * Shows a timed stage and passes the player's choice of speed to its model. The stage calls join
 * before the node is on the screen; start then listens for the end of the stage and sets the
 * countdown going.
 */
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Entity, EntityComponent } from '../../engine/services/entities/Entity';
import { BattleView } from '../battle/BattleView';
import type { AdventurePve } from './AdventurePve';
import type { Countdown } from './Countdown';
import type { StageSlot } from './StageSlot';
import { mine } from './stageLines';

/**
 * Doubling ends here: 1, 2, 4, then back to 1.
 */
const fastest = 4;

/** A stage against the clock: the fight, and above and below it what the player needs to know and can do. */
export class AdventurePveViewComp extends BattleView implements EntityComponent {
  static readonly entityName = 'AdventurePveView';
  entity: Entity | null = null;
  /** The two places where stages are fought. */
  mine!: Node;
  giantPot!: Node;
  levelName!: Label;
  speedLabel!: Label;
  countdown!: Countdown;
  slots: StageSlot[] = [];

  /**
   * Needs a prepared stage, as it reads the line and the monster point.
   */
  override join(stage: AdventurePve): void {
    super.join(stage);
    const { line, model } = stage;
    this.mine.active = line === mine;
    this.giantPot.active = !this.mine.active;
    // Ids run on across ladders, so what comes before this one is taken off: with 100 before, id
    // 103 shows as 3.
    const number = model.monsterPoint.id - line.before;
    this.levelName.text = `${services.language.getLangByID(line.title)}-${number}`;
    for (const slot of this.slots) slot.show(stage.getPartEquip(slot.part));
  }

  override start(): void {
    super.start();
    // Registered with this view as target, which lets onDestroy remove it by targetOff.
    services.message.on(GameEvent.RemovePvePoint, () => this.entity?.destroy(), this);
    this.countdown.begin((this.entity as AdventurePve).model.durationTime);
  }

  override onDestroy(): void {
    services.message.targetOff(this);
  }

  reset(): void {}

  protected refreshCd(part: number): void {
    this.slots[part - 1].coolDown();
  }

  /**
   * The clock halts along with the attack, so it keeps the time at which the fight ended.
   */
  override stopAttack(): void {
    super.stopAttack();
    this.countdown.stop();
  }

  /**
   * The model changes before the event goes out, so listeners reading either get the same speed.
   */
  btn_speed(): void {
    const { model } = this.entity as AdventurePve;
    model.pointSpeed = model.pointSpeed < fastest ? model.pointSpeed * 2 : 1;
    this.speedLabel.text = `x${model.pointSpeed}`;
    services.message.dispatchEvent(GameEvent.ChangePveSpeed, model.pointSpeed);
  }
}
