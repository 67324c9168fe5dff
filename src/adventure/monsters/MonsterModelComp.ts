import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { GameTool } from '../../core/GameTool';
import type { EntityComponent } from '../../engine/services/entities/Entity';
import type { pathData } from '../../restaurant/shop/pathData';
import type { AdventureMonsterAttConfigData } from '../../tables/AdventureMonsterAttConfigData';
import type { AdventureMonsterConfigData } from '../../tables/AdventureMonsterConfigData';
import { keyValue } from '../../tables/lists';

const secondAttributes = [
  FightAttEnum.leech,
  FightAttEnum.criticalHit,
  FightAttEnum.combo,
  FightAttEnum.parry,
  FightAttEnum.damageBoost,
  FightAttEnum.damageReduction,
];

/** What a monster is and how it fares. */
export class MonsterModelComp implements EntityComponent {
  static readonly entityName = 'MonsterModel';

  cfg!: AdventureMonsterConfigData;
  attCfg!: AdventureMonsterAttConfigData;
  base_hp = 0;
  /** May rise above the full ones by leech. */
  realHp = 0;
  /** The damage of one strike. */
  base_attack = 0;
  /** Points a second. */
  moveSpeed = 0;
  /** How many times faster it strikes than its figure does by itself. */
  attackSpeed = 1;
  movePath: readonly pathData[] = [];
  /** Wanders about and harms nobody. */
  isIdleMonster = false;
  isBoss = false;
  size = 1;
  /** Has struck the hero: he hits back at such monsters first. */
  hasAttack = false;
  /** In hundredths of a percent. */
  secondAttList: keyValue[] = [];

  initSecondAtt(): void {
    this.secondAttList = secondAttributes.flatMap((kind) => {
      const value = this.attCfg.getAttNumByType(kind);
      return value ? new keyValue(kind, value * this.getSecondCorecctNum(kind)) : [];
    });
  }

  /** By how much this kind of monster is better at something than others of its level. */
  getSecondCorecctNum(kind: number): number {
    return this.cfg.secondeAttCorect.find(({ key }) => key === kind)?.value ?? 1;
  }

  getSecondAttNumByType(kind: number): number {
    return this.secondAttList.find(({ key }) => key === kind)?.value ?? 0;
  }

  /** Whether chance grants it a critical hit or a parry this time. */
  isTrigger(kind: FightAttEnum.criticalHit | FightAttEnum.parry): boolean {
    return GameTool.randInt(1, 9999) <= this.getSecondAttNumByType(kind);
  }

  reset(): void {}
}
