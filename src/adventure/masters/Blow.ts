import { FightAttEnum } from '../../core/enums/FightAttEnum';
import type { Point } from '../../engine/scene/Node';
import type { BattleView } from '../battle/BattleView';
import type { Monster } from '../monsters/Monster';
import { AdventureMgr } from '../rules/AdventureMgr';
import type { Master } from './Master';

/** One blow under way: whom it is meant for, where that one stood, and how strong it was when it began. */
export class Blow {
  readonly at: Point;
  readonly view: BattleView;
  /** How many times faster it goes. */
  readonly pace: number;
  private readonly strength: number;

  constructor(
    readonly master: Master,
    readonly part: number,
    readonly target: Monster,
    private readonly isSplit: boolean,
  ) {
    const { view, style } = master;
    const { x, y } = target.MonsterView!.node;
    this.view = view;
    this.at = { x, y };
    const battle = view.advData;
    // Shots of the first part do not fly faster in a fast stage.
    this.pace = style.isHasty && part > 1 ? battle.getPointSpeed() : 1;
    const boost = AdventureMgr.Instance.getTotalAttNumByType(FightAttEnum.damageBoost);
    this.strength = battle.getCurEquipBaseAttackByType(part) * (1 + boost / 10_000);
  }

  /** The value of one of `share` equal hits. */
  private value(share: number): number {
    return Math.floor(this.strength / share);
  }

  /** Hits the target alone; `at` is where the number shows. */
  hit(share = 1, at = this.at): void {
    const { target, isSplit, part } = this;
    const { hits } = this.view;
    const value = this.value(share);
    if (part === 1) hits.calcuAttackType1(value, isSplit, at, target);
    else if (part === 2) hits.calcuAttackType2(value, at, target);
    else if (part === 4) hits.calcuAttackType4(value, at, target);
    else hits.calcuAttackType5(value, at, target);
  }

  /** Hits everyone around a place. */
  hitAround(centre: Point, share = 1): void {
    this.view.hits.calcuAttackType3(this.value(share), centre);
  }

  /** Hits the target and everyone in the lane as the wave comes by. */
  hitLane(start: Point): void {
    this.view.hits.calcuAttackType6(this.value(1), start, this.target);
  }
}
