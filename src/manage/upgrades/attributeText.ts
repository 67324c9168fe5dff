import { AttType } from '../../core/enums/CommonEnum';
import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import { LangData } from '../../tables/LangData';

/** Kinds of attributes whose values are hundredths of a percent; from the last one on all are. */
const percentKinds = [1, 3, 5];
const firstOfAllPercent = 12;
/** What takes less time at each level. */
export const timeKinds: readonly number[] = [AttType.PrepareFoodSpeed, AttType.WashDishSpeed];
/** Only treasures have it, and no table its name. */
const doublePay = 16;

const isPercent = (kind: number): boolean => percentKinds.includes(kind) || kind >= firstOfAllPercent;

export const attributeName = (kind: number): string =>
  kind === doublePay ? services.language.getLangByID('treasure.tips15') : new LangData(500 + kind).getDesc();

/** A value of this kind as the player reads it. */
export function attributeValue(kind: number, value: number): string {
  // Without the dust that calculating with fractions leaves.
  if (isPercent(kind)) return `${GameTool.dealNumFix2(value / 100)}%`;
  const number = GameTool.dealNumFix2(value);
  return timeKinds.includes(kind) ? services.language.getLangByID('common.seconds', number) : `${number}`;
}
