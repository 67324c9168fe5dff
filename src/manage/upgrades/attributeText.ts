import { LangData } from '../../tables/LangData';

/** Kinds of attributes whose values are hundredths of a percent; from the last one on all are. */
const percentKinds = [1, 3, 5];
const firstOfAllPercent = 12;

export const isPercent = (kind: number): boolean => percentKinds.includes(kind) || kind >= firstOfAllPercent;

export const attributeName = (kind: number): string => new LangData(500 + kind).getDesc();

/** A value of this kind as the player reads it. */
export function attributeValue(kind: number, value: number): string {
  return isPercent(kind) ? `${twoDecimals(value / 100)}%` : `${twoDecimals(value)}`;
}

/** Without the dust that calculating with fractions leaves. */
const twoDecimals = (value: number): number => Math.round(value * 100) / 100;
