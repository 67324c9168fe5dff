import type { SaveUserData } from '../../account/save/SaveUserData';
import { FightAttEnum as Att } from '../../core/enums/FightAttEnum';
import { GameTool } from '../../core/GameTool';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { AttConfigData } from '../../tables/AttConfigData';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import type { keyValue } from '../../tables/lists';
import { TreasureConfigData } from '../../tables/TreasureConfigData';
import { wornGear } from './slots';

const adventureTreasure = 2;
const one = 10_000;

/** What a hero without any bonus has; the numbers stand in the tables in this order. */
const innate = [
  Att.fenlieDamage,
  Att.zhongjiDamage,
  Att.jiansuDamage,
  Att.jiansuTime,
  Att.yunxuanTime,
  Att.bossDamageAdd,
  Att.tuizouLength,
];

const rates: readonly Att[] = [
  Att.fenlieRate,
  Att.zhongjiRate,
  Att.jiansuRate,
  Att.yunxuanRate,
  Att.jisiRate,
  Att.tuizouRate,
];
const rolled: readonly Att[] = [Att.criticalHit, Att.combo, Att.parry, Att.reduceCritical, Att.noParry];
/** Kinds that `own` answers for; `bonus` answers for all others. */
const own: readonly Att[] = [
  Att.attack,
  Att.hp,
  Att.creatSpeed,
  Att.leech,
  Att.criticalHit,
  Att.combo,
  Att.parry,
  Att.damageBoost,
  Att.damageReduction,
  Att.criticalHitDamage,
];

/** How strong the hero is. The battle reads it at every hit, so nothing is looked up in between. */
export class HeroTotals {
  private readonly sums = new Map<number, number>();

  refresh(map: SaveUserData): void {
    this.sums.clear();
    for (const { baseAtt1, baseAtt2, secondAttList } of wornGear(map.adventureInfo)) {
      this.add(Att.attack, baseAtt1);
      this.add(Att.hp, baseAtt2);
      for (const { key, value } of secondAttList) this.add(key, value);
    }
    for (const { key, value } of bonuses(map)) {
      // Attack, hit points and speed of the gear itself are nobody else's to raise.
      if (key > Att.creatSpeed) this.add(key, value);
    }
    const base = GlobalConfigData.getAdventureChefAttBase();
    for (const [i, kind] of innate.entries()) this.add(kind, base[i]);
    this.sums.set(Att.hp, this.get(Att.hp) * (1 + this.get(Att.hpAdd) / one));
  }

  private add(kind: number, value: number): void {
    this.sums.set(kind, this.get(kind) + value);
  }

  private get(kind: number): number {
    return this.sums.get(kind) ?? 0;
  }

  /** Attack, hit points and what a piece's second attributes give; the leech as a share of the damage. */
  own(kind: Att, asFraction: boolean): number {
    if (!own.includes(kind)) return 0;
    if (kind === Att.hp) return Math.floor(this.get(kind));
    return kind === Att.leech && asFraction ? this.get(kind) / one : this.get(kind);
  }

  /** Skills, the bonuses of single parts and resistances. */
  bonus(kind: Att, asPercent: boolean): number {
    if (kind === Att.tuizouLength) {
      return Math.floor(this.get(kind) * (1 + this.get(Att.tuizouLengthAdd) / one));
    }
    return asPercent && rates.includes(kind) ? this.get(kind) / 100 : this.get(kind);
  }

  /** Whether chance grants it this time. */
  isTrigger(kind: Att): boolean {
    return rolled.includes(kind) && GameTool.randInt(1, one - 1) <= this.get(kind);
  }
}

function bonuses({ chefs, adventureInfo, saveTreasure }: SaveUserData): keyValue[] {
  const master = AdventureMasterConfigData.getDataById(adventureInfo.curUseSkin);
  return [
    ...chefs
      .filter(({ isUnlock }) => isUnlock)
      .flatMap(({ skins }) => skins)
      .filter(({ startLevel }) => startLevel > 0)
      .flatMap(({ id, startLevel }) => atStar(ChefConfigData.getDataById(id)?.chefSkill, startLevel)),
    ...(master ? [master.teamSkillAdd] : []),
    ...adventureInfo.skins.flatMap((id) => AdventureMasterConfigData.getDataById(id)?.attArray ?? []),
    ...saveTreasure
      .filter(({ isUnlock }) => isUnlock)
      .map(({ id, level }) => ({ level, row: TreasureConfigData.getDataById(id) }))
      .filter(({ row }) => row?.type === adventureTreasure)
      .flatMap(({ row, level }) => atStar(row!.starAttId, level)),
  ];
}

function atStar(set: number | undefined, star: number): keyValue[] {
  const row = set && AttConfigData.getAttData(set, star);
  return row ? [{ key: Number(row.attType), value: Number(row.typeValue) }] : [];
}
