import { FightAttEnum as Att } from '../core/enums/FightAttEnum';
import { StringUtil } from '../core/StringUtil';
import { services } from '../core/services';

/** Attack, hit points and seconds are plain numbers. */
const plainKinds: readonly number[] = [
  Att.attack,
  Att.hp,
  Att.creatSpeed,
  Att.jiansuTime,
  Att.yunxuanTime,
  Att.tuizouLengthAdd,
];

/** An attribute's amount as the player reads it; the rates are stored in hundredths of a percent. */
export function attributeValueText(kind: number, value: number): string {
  if (plainKinds.includes(kind)) return String(value);
  if (kind === Att.tuizouLength) return String(Math.floor(value));
  if (kind === Att.idleTimeAdd) return services.language.getLangByID('equipAtt.minTime', value);
  return StringUtil.numberToPercent100(value);
}
