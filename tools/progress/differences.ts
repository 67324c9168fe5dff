/** Clocks, what grows, starts and ends with them, what each launch counts on, and a lesson that is taken up again. */
const running =
  /(time|cds?|canUseNum|isCheckTrigger|firstChargeRewardNum|isBuy|guideStep|GuideFinish|idleBaseReward\.\d+\.rewardNum)$/i;

/** Where two saved games differ, but for the clocks. */
export function differences(before: unknown, after: unknown, path = ''): string[] {
  if (Object.is(before, after) || running.test(path)) return [];
  if (!isObject(before) || !isObject(after))
    return [`${path}: ${JSON.stringify(before)} became ${JSON.stringify(after)}`];
  const keys = new Set([...Object.keys(before), ...Object.keys(after)]);
  return [...keys].flatMap((key) => differences(before[key], after[key], path ? `${path}.${key}` : key));
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
