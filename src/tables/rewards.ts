import { CommonRewardData } from '../core/CommonRewardData';
import { StringUtil } from '../core/StringUtil';

/** The numbers of one item, as in "28-0-10". */
export const itemNumbers = (item: string): number[] => StringUtil.stringToArray6(item).map(Number);

/** The reward of one item's numbers: type, id and count. */
export const rewardOf = ([type, id, count]: readonly number[]) => new CommonRewardData(type, id, count);

/** Reads a reward string, as in "2-0-5|9-0-10". */
export const readRewards = (rewards: string): CommonRewardData[] =>
  StringUtil.stringToArray2(rewards).map((item) => rewardOf(itemNumbers(item)));
