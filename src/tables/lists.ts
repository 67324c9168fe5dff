import { StringUtil } from '../core/StringUtil';

export class keyValue {
  constructor(
    public key = 0,
    public value = 0,
  ) {}
}

/** A list column of numbers, as in "100|10|20". */
export const numberList = (list: string): number[] => StringUtil.stringToArray2(list).map(Number);

/** The same of whole numbers: what stands after a decimal point is dropped. */
export const wholeNumberList = (list: string): number[] => numberList(list).map(Math.trunc);

/** One pair of an attribute kind and its value, as in "39-100". */
export function pair(item: string): keyValue {
  const [key, value] = StringUtil.stringToArray6(item).map(Number);
  return new keyValue(key, value);
}

/** A list column of such pairs, as in "39-3000|12-800". */
export const pairList = (list: string): keyValue[] => StringUtil.stringToArray2(list).map(pair);

export const sum = (numbers: readonly number[]): number =>
  numbers.reduce((total, number) => total + number, 0);

export const byId = <T extends { id: number }>(list: readonly T[], id: number): T | undefined =>
  list.find((record) => record.id === id);
