import { FightAttEnum as Att } from '../../core/enums/FightAttEnum';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { LangData } from '../../tables/LangData';
import type { HeroTotals } from './HeroTotals';

const firstSwapped = Att.creatSpeedAdd_part1;
const textOf = (row: number): string => new LangData(row).getDesc();

/** From the bonuses of single parts on, name and bonus line stand in each other's rows. */
export const attributeName = (kind: Att): string => textOf((kind < firstSwapped ? 601000 : 602000) + kind);

export const secondsText = (seconds: number | string): string =>
  services.language.getLangByID('common.seconds', seconds);

/** Attack, hit points and speed explain themselves. */
export const attributeHelp = (kind: Att): string => (kind <= Att.creatSpeed ? '' : textOf(631000 + kind));

/** What each part's skill does: how often, how strongly and for how long. */
const skills: readonly (readonly Att[])[] = [
  [Att.fenlieRate, Att.fenlieDamage],
  [Att.zhongjiRate, Att.zhongjiDamage],
  [Att.jiansuRate, Att.jiansuDamage, Att.jiansuTime],
  [Att.yunxuanRate, Att.yunxuanTime],
  [Att.jisiRate, Att.bossDamageAdd],
  [Att.tuizouRate, Att.tuizouLength],
];
const plain: readonly Att[] = [Att.jiansuTime, Att.yunxuanTime, Att.tuizouLength];

export function skillText(totals: HeroTotals, part: number): string {
  const values = skills[part - 1]?.map((kind) => {
    const value = totals.bonus(kind, false);
    return plain.includes(kind) ? value : StringUtil.numberToPercent100(value);
  });
  return values ? services.language.getLangString(textOf(603000 + part), ...values) : '';
}
