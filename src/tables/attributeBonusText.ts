import { FightAttEnum as Att } from '../core/enums/FightAttEnum';
import { StringUtil } from '../core/StringUtil';
import { services } from '../core/services';
import { LangData } from './LangData';

/** Slow time, stun time and idle time count in seconds or minutes, all others in hundredths of a percent. */
const plainKinds: readonly number[] = [Att.jiansuTime, Att.yunxuanTime, Att.idleTimeAdd];

/** The line of a bonus: the attribute's name and by how much it grows. */
export function attributeBonusText(kind: number, value: number): string {
  const line = new LangData((kind < Att.creatSpeedAdd_part1 ? 602000 : 601000) + kind).getDesc();
  const amount = plainKinds.includes(kind) ? value : StringUtil.numberToPercent100(value);
  return services.language.getLangString(line, amount);
}
