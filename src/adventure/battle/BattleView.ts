import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { Battle } from './Battle';
import { BattleNumbers } from './BattleNumbers';
import { HeroAttacks } from './HeroAttacks';
import { Hits } from './Hits';

/**
 * A field with the hero, the monsters and all that flies between them. Monsters, numbers, bullets and effects
 * lie in one frame, so that a monster's place is a place for all of them.
 */
export abstract class BattleView extends Component {
  /** Carries all that is to be seen. */
  ground!: Node;
  monsterRoot!: Node;
  bulletRoot!: Node;
  topFxRoot!: Node;
  bottomFxRoot!: Node;
  /** The hero. */
  guestNode!: Node;
  guestSpine!: Skeleton;
  guestBloodSp!: Sprite;
  /** Where his shots begin. */
  bulletInitPos!: Node;
  damageRoot!: Node;
  addHpRoot!: Node;
  monsterDamageRoot!: Node;

  /** The battle that this field shows. */
  advData!: Battle;
  numbers!: BattleNumbers;
  hits!: Hits;
  attacks!: HeroAttacks;

  /** The battle has its field from now on. */
  join(battle: Battle): void {
    this.advData = battle;
    this.numbers = new BattleNumbers(this);
    this.hits = new Hits(battle);
    this.attacks = new HeroAttacks(this, (part) => this.refreshCd(part));
  }

  override start(): void {
    this.changeMaster();
    this.startAttackCheck();
  }

  changeMaster(): void {
    this.attacks.changeMaster();
  }

  /** The gear of a part begins to cool down. */
  protected abstract refreshCd(part: number): void;

  startAttackCheck(): void {
    this.schedule(this.sortMonster, 1);
    this.schedule(this.startAttack, 1);
  }

  readonly startAttack = (): void => this.attacks.startAttack();

  /** Ends all that was due: blows, waves on their way and cool-downs. */
  stopAttack(): void {
    this.unscheduleAllCallbacks();
    this.attacks.stop();
  }

  /** A figure that stands lower is in front. */
  private readonly sortMonster = (): void => {
    const { children } = this.monsterRoot;
    if (children.every((child, i) => i === 0 || children[i - 1].y >= child.y)) return;
    const sorted = [...children].sort((a, b) => b.y - a.y);
    for (const [index, child] of sorted.entries()) child.setSiblingIndex(index);
  };

  /** The ground trembles, by so many points. */
  tremble(by: number): void {
    const { ground } = this;
    // A light blow must not cut a heavy one short.
    if (Math.abs(ground.y) > by) return;
    stopTweens(ground);
    tween(ground)
      .to(0.03, { y: -by })
      .to(0.05, { y: by * 0.7 })
      .to(0.05, { y: -by * 0.4 })
      .to(0.05, { y: 0 })
      .start();
  }

  refreshHp(): void {
    const { realHp, base_hp } = this.advData.model;
    this.guestBloodSp.fillRange = base_hp > 0 ? Math.min(1, Math.max(0, realHp / base_hp)) : 0;
  }

  beAttack(damage: number, isCritical: 0 | 1): void {
    this.refreshHp();
    this.numbers.heroDamage(damage, isCritical === 1);
  }

  beParry(): void {
    this.numbers.beParry();
  }
}
