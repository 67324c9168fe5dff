/*
 * Drives one monster's node from its entry to its way home. initData dresses the node from the
 * model and starts a walk; each walk calls the next step when it ends, until a lane monster
 * reaches its last place and strikes, or an idle one picks another spot. BeAttacked lowers the
 * health and plays a shake or a push, whose end calls checkEnd; that starts the death animation,
 * and its completion sends the guest home and destroys the entity. Walks and pushes share the one
 * tween in way, so starting either stops the other.
 */
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { giveBack } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Node, Point } from '../../engine/scene/Node';
import { stopTweens, type Tween, tween } from '../../engine/scene/tween/Tween';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { Entity, EntityComponent } from '../../engine/services/entities/Entity';
import { rolls } from '../battle/skillChance';
import { AdventureMgr } from '../rules/AdventureMgr';
import { getRandPos } from './getRandPos';
import { HitType } from './HitType';
import { hitLook } from './hitLook';
import type { Monster } from './Monster';
import type { MonsterModelComp } from './MonsterModelComp';
import { strike } from './strike';

/** How far outside an idle monster comes in, and where it leaves. */
const idleEntry = 400;
/** A blow knocks it back and together. */
const knocked = { x: 10, scaleY: 0.88 };
/**
 * The figure's pose at rest: a shake ends on it, and reset restores it in case a shake was cut off
 * halfway.
 */
const upright = { x: 0, scaleY: 1 };
const white = '#ffffff';
const damageColor = '#ff8a70';
/**
 * The monsterModel for which playMove takes monster_walk1 without a draw; others get walk 1 or 2
 * by chance.
 */
const hopper = 9;

/** A monster on the field: comes, strikes or wanders, is hit, and goes home as a happy guest. */
export class MonsterViewComp extends Component implements EntityComponent {
  static readonly entityName = 'MonsterView';
  entity: Entity | null = null;

  spine!: Skeleton;
  bloodNode!: Node;
  bloodSp!: Sprite;
  hitFxSp!: Skeleton;
  hitFxChihuan!: Node;
  bossBuffDown!: Node;
  bossBuffUp!: Node;

  /** The lane's places, the last of them where it strikes, and the one that it reached last. */
  private pathData: readonly Point[] = [];
  private idx = 0;
  private way: Tween<Node> | null = null;
  /**
   * Makes changeSpeed apply attackSpeed to the figure. A stun leaves it set, so that goOn can tell
   * what was interrupted.
   */
  private isStriking = false;
  private isStunned = false;
  /**
   * Set once by checkEnd, so that a later shake or push cannot start the death animation again.
   */
  private isDying = false;
  /** Below 1 while it is slowed. */
  private aniScaleNum = 1;

  private get monster(): Monster {
    return this.entity as Monster;
  }
  private get model(): MonsterModelComp {
    return this.monster.MonsterModel;
  }

  override onLoad(): void {
    this.hitFxSp.setCompleteListener(() => {
      this.hitFxSp.node.active = false;
    });
    // The animation itself times the blows: strike runs at its 'attack' event, so the figure's
    // timeScale also sets how often the hero is hurt.
    this.spine.setEventListener((event) => {
      if (event === 'changeSkin') this.spine.setSkin('main');
      if (event === 'attack') strike(this.monster);
    });
    this.spine.setCompleteListener((animation) => {
      if (animation === 'die') this.rest();
    });
  }

  /**
   * The model must be filled in before this runs, since figure, size, path and speed are all read
   * from it here.
   */
  initData(): void {
    services.message.on(GameEvent.ChangePveSpeed, this.changeSpeed, this);
    const { model, spine, node } = this;
    const { monsterModel, attDistance } = model.cfg;
    spine.figure = `spine/guest/${monsterModel}/guest_${monsterModel}`;
    spine.setSkin('monster');
    this.bossBuffDown.active = this.bossBuffUp.active = model.isBoss;
    node.scale = model.size;
    this.changeDirect(false);
    this.playMove();
    if (model.isIdleMonster) {
      const { x, y } = getRandPos(model.movePath);
      // It starts 400 points to the right of its first spot and comes in at double speed, then
      // wanders at its normal one.
      node.setPosition(x + idleEntry, y);
      this.walkTo({ x, y }, 2, this.moveLoop);
      return;
    }
    const places = model.movePath.map(({ pos }) => pos);
    // The last place is moved by attDistance, so the monster stops short of the path's end: an end
    // at x = -200 with a distance of 150 gives -50. The path needs at least two places, because
    // the first one left after the pop is where it starts.
    const end = places.pop()!;
    this.pathData = [...places, { x: end.x + attDistance, y: end.y }];
    node.setPosition(places[0].x, places[0].y);
    this.startMove();
  }

  /** The node waits for another monster, as new. */
  reset(): void {
    const { node, spine } = this;
    services.message.targetOff(this);
    this.way?.stop();
    this.way = null;
    stopTweens(node);
    stopTweens(spine.node);
    // A slow or stun still waiting to end would otherwise fire on the next monster that wears this
    // node.
    this.unscheduleAllCallbacks();
    this.bloodNode.active = false;
    this.bloodSp.fillRange = 1;
    this.hitFxSp.node.active = false;
    this.hitFxChihuan.active = false;
    spine.color = white;
    spine.timeScale = 1;
    Object.assign(spine.node, upright);
    this.idx = 0;
    this.isStriking = this.isStunned = this.isDying = false;
    this.aniScaleNum = 1;
    // Comes last, when nothing of this monster is left running on the node.
    giveBack(Shop_prefabEnum.monster, node);
  }

  // Walking

  private readonly startMove = (): void => {
    // With three places idx goes 0, 1, 2; then there is no place 3, and the attack begins.
    const next = this.pathData[this.idx + 1];
    if (!next) {
      this.attack();
      return;
    }
    this.walkTo(next, 1, () => {
      this.idx++;
      this.startMove();
    });
  };

  /**
   * Passes itself on as the next step, so the wandering goes on until something stops the tween.
   */
  private readonly moveLoop = (): void => {
    const to = getRandPos(this.model.movePath);
    this.changeDirect(to.x > this.node.x);
    this.walkTo(to, 1, this.moveLoop);
  };

  private walkTo(to: Point, haste: number, then: () => void): void {
    const { node, model } = this;
    this.way?.stop();
    // Takes distance over speed: 300 points at a moveSpeed of 50 last 6 seconds, or 4 with a haste
    // of 1.5.
    const seconds = GameTool.getDistance(node, to) / (model.moveSpeed * haste);
    this.way = tween(node).to(seconds, { x: to.x, y: to.y }).call(then).start();
    // The new tween knows nothing of the present pace, so it must be set again after each start.
    this.changeSpeed();
  }

  /** The stage's speed, a slow and the rate of its strikes multiply. */
  private readonly changeSpeed = (): void => {
    // At stage speed 2 and a slow of 0.7 the walk runs at 1.4; a striking figure with attackSpeed
    // 1.5 runs at 2.1.
    const pace = this.monster.battle.getPointSpeed() * this.aniScaleNum;
    if (this.way) this.way.timeScale = pace;
    this.spine.timeScale = pace * (this.isStriking ? this.model.attackSpeed : 1);
  };

  /** Figures look to the left by themselves. */
  private changeDirect(isRight: boolean): void {
    this.spine.node.scaleX = isRight ? -1 : 1;
  }

  private playMove(): void {
    const look = this.model.cfg.monsterModel === hopper ? 1 : GameTool.randInt(1, 2);
    this.spine.setAnimation(0, `monster_walk${look}`, true);
  }

  // Striking

  private attack(): void {
    this.isStriking = true;
    this.changeSpeed();
    this.spine.setAnimation(0, 'attack', true);
  }

  showBlood(): void {
    const { realHp, base_hp } = this.model;
    // Held between 0 and 1, since leech can lift realHp above base_hp and a blow can take it below
    // zero.
    this.bloodSp.fillRange = Math.min(1, Math.max(0, realHp / base_hp));
  }

  /** The hero has fallen: all stand where they are. */
  stopAttack(): void {
    this.way?.stop();
    // This also drops the callback that would end the red flash, hence the colour is set back by
    // hand.
    this.unscheduleAllCallbacks();
    this.spine.color = white;
    this.isStriking = false;
    this.spine.setAnimation(0, 'idle', true);
  }

  // Being hit

  BeAttacked(damage: number, type: HitType, isParried: boolean): void {
    const { monster, model } = this;
    if (!monster.battle.isTarget(monster)) return;
    // A parry saves the health only: the hit is still shown, and the blow may still slow, stun or
    // push.
    if (!isParried) {
      model.realHp -= damage;
      if (type === HitType.Killing) {
        model.realHp = 0;
        this.tell(Shop_prefabEnum.effect_jisi);
      }
      this.bloodNode.active = true;
      this.showBlood();
    }
    this.showHit(type);
    if (model.realHp <= 0) monster.battle.fall(monster);
    else if (type === HitType.Slowing && rolls(FightAttEnum.jiansuRate)) this.slowDown();
    else if (type === HitType.Stunning && rolls(FightAttEnum.yunxuanRate)) this.stun();
    // One of the two has to run even for a monster without health, because the checkEnd at their
    // end is what starts its dying.
    if (type === HitType.Pushing && rolls(FightAttEnum.tuizouRate)) this.push();
    else this.shake();
  }

  private showHit(type: HitType): void {
    const { hitFxSp, spine } = this;
    const { figure, sound } = hitLook(type);
    hitFxSp.figure = figure;
    hitFxSp.node.active = true;
    hitFxSp.setAnimation(0, 'animation', false);
    if (sound) AdventureMgr.Instance.playAdvEffect(sound);
    this.scheduleOnce(() => {
      spine.color = damageColor;
    }, 0.05);
    this.scheduleOnce(() => {
      spine.color = white;
    }, 0.15);
  }

  /** Only the figure moves: who stands must not creep away with every hit. */
  private shake(): void {
    const figure = this.spine.node;
    // A second hit cuts the running shake short; the new one brings its own checkEnd, so a death
    // is not missed.
    stopTweens(figure);
    tween(figure).to(0.05, knocked).to(0.1, upright, { easing: 'backOut' }).call(this.checkEnd).start();
  }

  private push(): void {
    this.tell(Shop_prefabEnum.effect_tuizou);
    this.way?.stop();
    const by = AdventureMgr.Instance.getChefAttByEnum(FightAttEnum.tuizouLength);
    this.way = tween(this.node)
      .by(0.5, { x: by }, { easing: 'quadOut' })
      .call(() => {
        // checkEnd goes first because it may set isDying, which the next line reads. A stunned
        // monster is left alone here, as the end of the stun calls goOn.
        this.checkEnd();
        if (!this.isDying && !this.isStunned) this.goOn();
      })
      .start();
  }

  /** Takes up what it was about, from where it stands. */
  private goOn(): void {
    if (this.model.isIdleMonster) {
      this.playMove();
      this.moveLoop();
      return;
    }
    const wasStriking = this.isStriking;
    this.isStriking = false;
    // A monster at its last place is set back one step, so that startMove leads it there again:
    // with four places idx 3 becomes 2. If it was striking and stands within a point of the place,
    // the walk animation is skipped.
    if (!this.pathData[this.idx + 1]) this.idx = this.pathData.length - 2;
    if (!wasStriking || GameTool.getDistance(this.node, this.pathData[this.idx + 1]) > 1) this.playMove();
    this.startMove();
  }

  private slowDown(): void {
    const hero = AdventureMgr.Instance;
    this.tell(Shop_prefabEnum.effect_jiansu);
    // The attribute counts in ten-thousandths: 3000 leaves a share of 0.7.
    this.setSlow(1 - hero.getChefAttByEnum(FightAttEnum.jiansuDamage) / 10_000);
    this.scheduleOnce(() => this.setSlow(1), hero.getChefAttByEnum(FightAttEnum.jiansuTime));
  }

  private setSlow(share: number): void {
    this.aniScaleNum = share;
    this.hitFxChihuan.active = share < 1;
    this.changeSpeed();
  }

  private stun(): void {
    this.tell(Shop_prefabEnum.effect_yunxuan);
    this.isStunned = true;
    this.way?.stop();
    this.spine.setAnimation(0, 'dizziness', true);
    this.scheduleOnce(() => {
      // An earlier stun's timer may have ended this already, and a monster without health must not
      // walk on instead of dying.
      if (!this.isStunned || this.model.realHp <= 0) return;
      this.isStunned = false;
      this.goOn();
    }, AdventureMgr.Instance.getChefAttByEnum(FightAttEnum.yunxuanTime));
  }

  /** A word over its head. */
  private tell(banner: Shop_prefabEnum): void {
    this.monster.battle.view.numbers.tellAbove(banner, this.node);
  }

  // Dying and going home

  readonly checkEnd = (): void => {
    if (this.isDying || this.model.realHp > 0) return;
    this.isDying = true;
    // Cleared before setSlow, which works out the pace anew, so that the death animation plays
    // without attackSpeed.
    this.isStriking = false;
    this.way?.stop();
    this.bloodNode.active = false;
    this.setSlow(1);
    this.spine.setAnimation(0, 'die', false);
    if (this.model.isBoss) this.monster.battle.view.tremble(14);
  };

  private rest(): void {
    const { monster, model, node } = this;
    this.bossBuffDown.active = this.bossBuffUp.active = false;
    this.changeDirect(true);
    this.spine.setAnimation(0, 'walk', true);
    if (!monster.battle.bury(monster)) return;
    if (model.isIdleMonster) this.walkTo({ x: idleEntry, y: node.y }, 3, () => monster.destroy());
    else this.moveBack();
  }

  private moveBack(): void {
    // Walks the places back from the one reached last: from idx 2 it passes 2, 1 and 0, and at -1
    // the monster is destroyed.
    if (this.idx < 0) {
      this.monster.destroy();
      return;
    }
    this.walkTo(this.pathData[this.idx], 1.5, () => {
      this.idx--;
      this.moveBack();
    });
  }
}
