/*
 * Connects the main field's nodes with the game's events, on top of what BattleView does for any
 * battle. `join` has to come first, as it creates the drops that `start` fills with the rewards
 * still lying there from the save. The lesson's monster is shown until the lesson is over and
 * walks off when MonsterLeave arrives.
 */
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import type { Entity, EntityComponent } from '../../engine/services/entities/Entity';
import { getRandPos } from '../monsters/getRandPos';
import { AdventureMgr } from '../rules/AdventureMgr';
import type { Battle } from './Battle';
import { BattleView } from './BattleView';
import { Drops } from './Drops';

/** The main field. */
export class AdventureViewComp extends BattleView implements EntityComponent {
  static readonly entityName = 'AdventureView';
  entity: Entity | null = null;
  dropRoot!: Node;
  /** Stands there until the lesson has told what monsters are. */
  guideMonsger!: Node;
  drops!: Drops;

  override join(battle: Battle): void {
    super.join(battle);
    this.drops = new Drops(this.dropRoot);
  }

  override start(): void {
    services.message.on(GameEvent.RefreshMaster, this.changeMaster, this);
    services.message.on(GameEvent.MonsterLeave, this.monsterLeave, this);
    super.start();
    // No place is read from the save, so each reward gets a random spot in the idle area.
    const area = this.advData.model.monsterPaths.rootPath.at(-1)!;
    for (const drop of smc.account.AccountModel.map.adventureInfo.idleReward) {
      this.drops.idleDrop(drop, getRandPos(area));
    }
    this.guideMonsger.active = !AdventureMgr.Instance.passIdleGuide;
  }

  override onDestroy(): void {
    // Takes off both listeners at once, since they were registered with this view as their target.
    services.message.targetOff(this);
  }

  reset(): void {}

  override changeMaster(): void {
    super.changeMaster();
    // The hero himself is one of the things that make him strong.
    AdventureMgr.Instance.setTotalAttNum();
  }

  protected refreshCd(part: number): void {
    services.message.dispatchEvent(GameEvent.RefreshAdventureEquipPartCd, part);
  }

  private monsterLeave(): void {
    const { guideMonsger: monster } = this;
    // The monster is destroyed at the end of its walk, so a later event must not touch it.
    if (AdventureMgr.Instance.passIdleGuide || !monster.isValid) return;
    // Turned round for the walk, which takes it from x 140 to 640 in ten seconds.
    monster.scaleX = -1;
    tween(monster)
      .by(10, { x: 500 })
      .call(() => monster.destroy())
      .start();
  }
}
