import { StringUtil } from '../core/StringUtil';
import { services } from '../core/services';

/** Attack, hit points and seconds are plain numbers. */
const plainKinds: readonly number[] = [1, 2, 3, 133, 142, 163];
const pushBack = 162;
const idleMinutes = 201;

/** An attribute's amount as the player reads it; the rates are stored in hundredths of a percent. */
export function attributeValueText(kind: number, value: number): string {
  if (plainKinds.includes(kind)) return String(value);
  if (kind === pushBack) return String(Math.floor(value));
  if (kind === idleMinutes) return services.language.getLangByID('equipAtt.minTime', value);
  return StringUtil.numberToPercent100(value);
}
