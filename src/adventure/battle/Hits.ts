import { smc } from '../../account/smc';
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import type { Point } from '../../engine/scene/Node';
import { HitType } from '../monsters/HitType';
import type { Monster } from '../monsters/Monster';
import { AdventureMgr } from '../rules/AdventureMgr';
import type { Battle } from './Battle';
import { rolls } from './skillChance';
import { getSkill6CheckLength, getSkill6Rang, getSkill6Speed } from './sweepPath';

const one = 10_000;
const criticalFactor = 1.5;
/** Half the width and height of the ground that the third part's blow reaches. */
const area = { x: 170, y: 115 };

/** What the hero's blows do: one method for the gear of each part. Monsters that have left the fight are spared. */
export class Hits {
  private readonly hero = AdventureMgr.Instance;

  constructor(private readonly battle: Battle) {}

  /** The spatula; a split blow hits two. */
  calcuAttackType1(value: number, isSplit: boolean, at: Point, monster: Monster): void {
    if (this.isStopped(monster, at, HitType.Plain)) return;
    const strength = value * this.bonus(1) * (isSplit ? this.skill(FightAttEnum.fenlieDamage) : 1);
    this.land(strength, at, monster, HitType.Plain);
  }

  /** The steamer, at times with all its weight. */
  calcuAttackType2(value: number, at: Point, monster: Monster): void {
    if (this.isStopped(monster, at, HitType.Plain, true)) return;
    let strength = Math.floor(value * this.bonus(2));
    if (rolls(FightAttEnum.zhongjiRate)) {
      strength *= this.skill(FightAttEnum.zhongjiDamage);
      this.battle.view.numbers.tellAbove(Shop_prefabEnum.effect_zhongji, at);
      this.battle.view.tremble(8);
    }
    this.land(strength, at, monster, HitType.Plain);
  }

  /** The cleaver: everyone around this place. */
  calcuAttackType3(value: number, centre: Point): void {
    const strength = Math.floor(value * this.bonus(3));
    this.battle.view.tremble(6);
    for (const monster of [...this.battle.targets]) {
      const { x, y } = monster.MonsterView!.node;
      if (((x - centre.x) / area.x) ** 2 + ((y - centre.y) / area.y) ** 2 >= 1) continue;
      this.hit(strength, monster, HitType.Slowing);
    }
  }

  /** The oven. */
  calcuAttackType4(value: number, at: Point, monster: Monster): void {
    if (this.isStopped(monster, at, HitType.Stunning, true)) return;
    this.land(Math.floor(value * this.bonus(4)), at, monster, HitType.Stunning);
  }

  /** The oil pan may kill at once; a boss is only hurt all the more. */
  calcuAttackType5(value: number, at: Point, monster: Monster): void {
    if (this.isStopped(monster, at, HitType.Plain)) return;
    const strength = Math.floor(value * this.bonus(5));
    if (!rolls(FightAttEnum.jisiRate)) {
      this.land(strength, at, monster, HitType.Plain);
      return;
    }
    if (!monster.MonsterModel.isBoss) {
      monster.MonsterView!.BeAttacked(0, HitType.Killing, false);
      return;
    }
    const factor = 1 + this.hero.getChefAttByEnum(FightAttEnum.bossDamageAdd) / one;
    if (this.battle.isTimed) this.land(strength * factor, at, monster, HitType.Plain);
    else {
      const damage = this.commonAttackCalcu(strength, at, monster);
      monster.MonsterView!.BeAttacked(damage * factor, HitType.Plain, false);
    }
  }

  /**
   * The stew pot: everyone in the lane, when the wave from `start` is there. It starts beside the height of its
   * target, who stands right on the edge of the lane then and must not be missed for a hair.
   */
  calcuAttackType6(value: number, start: Point, target: Monster): void {
    const { battle } = this;
    const strength = Math.floor(value * this.bonus(6));
    const skin = smc.account.AccountModel.map.adventureInfo.curUseSkin;
    const front = start.x + getSkill6CheckLength(skin);
    for (const monster of battle.targets) {
      const { x, y } = monster.MonsterView!.node;
      if (monster !== target && Math.abs(y - start.y) >= getSkill6Rang(skin)) continue;
      battle.view.scheduleOnce(
        () => this.hit(strength, monster, HitType.Pushing),
        Math.max(0, (x - front) / getSkill6Speed),
      );
    }
  }

  /** Hits a monster where it stands now. */
  private hit(strength: number, monster: Monster, type: HitType): void {
    if (!this.battle.isTarget(monster)) return;
    const { x, y } = monster.MonsterView!.node;
    if (!this.isStopped(monster, { x, y }, type)) this.land(strength, { x, y }, monster, type);
  }

  private land(strength: number, at: Point, monster: Monster, type: HitType): void {
    monster.MonsterView!.BeAttacked(this.commonAttackCalcu(strength, at, monster), type, false);
  }

  /** Whether the blow comes too late, or the monster parries it; `tellsBeaten` shows when its parry was in vain. */
  private isStopped(monster: Monster, at: Point, type: HitType, tellsBeaten = false): boolean {
    const { battle, hero } = this;
    if (!battle.isTarget(monster)) return true;
    if (!monster.MonsterModel.isTrigger(FightAttEnum.parry)) return false;
    if (hero.isTrigger(FightAttEnum.noParry)) {
      if (tellsBeaten) battle.view.numbers.noParryShow();
      return false;
    }
    battle.view.numbers.monsterbeParry(at);
    monster.MonsterView!.BeAttacked(0, type, true);
    return true;
  }

  /** The damage, which shows over the monster and may heal the hero. */
  private commonAttackCalcu(strength: number, at: Point, monster: Monster): number {
    const { battle, hero } = this;
    const isCritical = hero.isTrigger(FightAttEnum.criticalHit);
    const factor = isCritical
      ? criticalFactor + hero.getTotalAttNumByType(FightAttEnum.criticalHitDamage) / one
      : 1;
    let damage = Math.floor(strength * factor);
    const reduction = monster.MonsterModel.getSecondAttNumByType(FightAttEnum.damageReduction);
    if (reduction) damage = Math.floor(damage * (1 - reduction / one));
    battle.view.numbers.damage(at, damage, isCritical);
    if (isCritical) battle.view.tremble(4);
    const heal = Math.floor(damage * hero.getTotalAttNumByType(FightAttEnum.leech));
    if (heal > 0) {
      battle.view.numbers.healHero(heal);
      battle.leechBlood(heal);
    }
    return damage;
  }

  private bonus(part: number): number {
    return 1 + this.hero.getChefAttByEnum(FightAttEnum.attackAdd_part1 + part - 1) / one;
  }

  /** On the main field a skill's damage is the whole blow; in a timed stage it comes on top. */
  private skill(kind: FightAttEnum): number {
    return (this.battle.isTimed ? 1 : 0) + this.hero.getChefAttByEnum(kind) / one;
  }
}
