import type { EquipInfo } from '../../account/save/AdventureInfo';
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import { Entity } from '../../engine/services/entities/Entity';
import type { AdventureMonsterGroupData } from '../../tables/AdventureMonsterGroupData';
import type { Monster } from '../monsters/Monster';
import { laneMonster } from '../monsters/newMonster';
import { AdventureMgr } from '../rules/AdventureMgr';
import type { BattleModel } from './BattleModel';
import type { BattleView } from './BattleView';

const one = 10_000;
/** Seconds between the end of a fight and its result. */
const lastLook = 1.1;

/** The hero against waves of monsters: who comes, who is hit, who has won. */
export abstract class Battle extends Entity {
  abstract readonly model: BattleModel;
  abstract readonly view: BattleView;
  /**
   * A stage against the clock. There each blow is struck to its end before the next one begins, those who have struck
   * the hero are hit no sooner than others, and the skills' damages are added to the blow instead of replacing it.
   */
  abstract readonly isTimed: boolean;
  private readonly spawns: (() => void)[] = [];

  /** How many times faster the monsters are. */
  getPointSpeed(): number {
    return 1;
  }
  /** The monsters that can be hit, those who came first in front. */
  get targets(): readonly Monster[] {
    return this.model.monstersEnableArray;
  }
  abstract getPartEquip(part: number): EquipInfo | null;
  getCurEquipBaseAttackByType(part: number): number {
    return this.getPartEquip(part)?.baseAtt1 ?? 0;
  }
  /** The lane on which the next monster comes. */
  protected abstract pickLane(monster: Monster): number;
  protected keepVictory(): void {}
  protected abstract won(): void;
  protected abstract lost(): void;

  isTarget(monster: Monster): boolean {
    return this.targets.includes(monster);
  }

  // The monsters

  creatMonster(): void {
    const { model } = this;
    model.curPointMaxMonsterNum = model.monsterGroupCfgs.reduce(
      (sum, { monsterNumber }) => sum + monsterNumber,
      0,
    );
    for (const group of model.monsterGroupCfgs) this.monsterGroupCreat(group);
  }

  protected monsterGroupCreat(group: AdventureMonsterGroupData): void {
    const spawn = () => this.enter(group);
    this.spawns.push(spawn);
    services.adventureTimer.schedule(spawn, group.interval, group.monsterNumber - 1, group.bornTime);
  }

  private enter(group: AdventureMonsterGroupData): void {
    const { model } = this;
    const monster = laneMonster(this, group);
    monster.MonsterModel.movePath = model.monsterPaths.rootPath[this.pickLane(monster)];
    model.monstersArray.push(monster);
    model.monstersEnableArray.push(monster);
    monster.load(this.view.monsterRoot);
  }

  /** Another battle's monsters may be due on the same timer. */
  protected stopSpawns(): void {
    for (const spawn of this.spawns.splice(0)) services.adventureTimer.unschedule(spawn);
  }

  /** A monster has no hit points left. However many blows took them, it falls once. */
  fall(monster: Monster): void {
    if (GameTool.arrayDelete(this.model.monstersEnableArray, monster)) this.checkSuccessPoint(1);
  }

  /** A fallen monster has come to rest; answers whether it goes home. */
  bury(_monster: Monster): boolean {
    return !this.model.pause;
  }

  forget(monster: Monster): void {
    GameTool.arrayDelete(this.model.monstersArray, monster);
    GameTool.arrayDelete(this.model.monstersEnableArray, monster);
  }

  protected clearField(): void {
    for (const monster of [...this.model.monstersArray]) monster.destroy();
  }

  checkSuccessPoint(kills: number): void {
    const { model } = this;
    if (model.isDecided) return;
    model.killMonsterNum += kills;
    if (model.killMonsterNum < model.curPointMaxMonsterNum) return;
    this.keepVictory();
    this.decide('happy', () => this.won());
  }

  // The hero

  /** He begins each fight with all the hit points that he has by then. */
  protected restoreHero(): void {
    this.model.base_hp = AdventureMgr.Instance.getTotalAttNumByType(FightAttEnum.hp);
    this.model.realHp = this.model.base_hp;
  }

  /** A monster strikes: with `plainDamage` where the hero takes the edge off a critical hit. */
  beAttack(damage: number, isCrit: 0 | 1, plainDamage: number): void {
    const { model, view } = this;
    if (model.isDecided) return;
    const hero = AdventureMgr.Instance;
    if (hero.isTrigger(FightAttEnum.parry)) {
      view.beParry();
      return;
    }
    const isSoftened = isCrit === 1 && hero.isTrigger(FightAttEnum.reduceCritical);
    const left = 1 - hero.getTotalAttNumByType(FightAttEnum.damageReduction) / one;
    const loss = Math.floor((isSoftened ? plainDamage : damage) * left);
    model.realHp -= loss;
    view.beAttack(loss, isSoftened ? 0 : isCrit);
    if (model.realHp <= 0) this.showFail();
  }

  showFail(): void {
    const { model, view } = this;
    model.pause = true;
    view.stopAttack();
    this.stopSpawns();
    for (const { MonsterView } of model.monstersArray) MonsterView?.stopAttack();
    model.monstersEnableArray = [];
    this.decide('fall', () => this.lost());
  }

  /** The last blow is seen to its end before the player is told. */
  private decide(gesture: 'happy' | 'fall', tell: () => void): void {
    this.model.isDecided = true;
    this.view.attacks.gesture(gesture);
    this.view.scheduleOnce(tell, lastLook);
  }

  leechBlood(amount: number): void {
    this.model.realHp += amount;
  }

  partCdOver(part: number): void {
    const { waiteAttackPart } = this.model;
    if (waiteAttackPart.includes(part)) return;
    waiteAttackPart.push(part);
    this.view.startAttack();
  }
}
