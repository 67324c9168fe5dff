/*
 * Splits a total into food rewards of different kinds, drawn at random without repeats, so that
 * the counts add up to the total again; with no needed kinds the result is empty.
 */
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameTool } from '../../core/GameTool';

const mostKinds = 3;

/** Shares so many foods out among up to three of those that the kitchen needs. */
export function drawFoods(needed: readonly number[], total: number): CommonRewardData[] {
  const kinds = [...new Set(needed)];
  const foods: CommonRewardData[] = [];
  let left = total;
  while (left > 0 && kinds.length) {
    const [kind] = kinds.splice(GameTool.randInt(0, kinds.length - 1), 1);
    const isLast = !kinds.length || foods.length === mostKinds - 1;
    // With a total of 7, a roll of 0.3 gives ceil(2.1) = 3 and leaves 4 for the others. The last
    // kind takes all that is left, so nothing is lost.
    const count = isLast ? left : Math.min(left, Math.max(1, Math.ceil(GameTool.randFloat(0, 1) * total)));
    foods.push(new CommonRewardData(DropType.shicai, kind, count));
    left -= count;
  }
  return foods;
}
