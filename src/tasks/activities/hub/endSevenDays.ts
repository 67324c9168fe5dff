import type { SaveUserData } from '../../../account/save/SaveUserData';
import type { RewardItem } from '../../../core/RewardItem';
import { rewardOf } from '../../../tables/rewards';
import { milestones, sevenDayTasks, takeDayTask, takeMilestone } from '../activities';

/** Takes all that is still open when the seven days are over: the tasks first, since they reach milestones. */
export function endSevenDays(map: SaveUserData): RewardItem[] {
  const rewards: RewardItem[] = [];
  const add = (item: RewardItem) => {
    const same = rewards.find(({ type }) => type === item.type);
    if (same) same.rewardNum += item.rewardNum;
    else rewards.push({ ...item });
  };
  for (const task of sevenDayTasks()) {
    if (takeDayTask(map, task)) add(rewardOf(task._rewardList));
  }
  for (const [place, milestone] of milestones().entries()) {
    if (takeMilestone(map, milestone, place)) add(milestone.rewards[0]);
  }
  map.sevenDayTask.isEndRewardGet = true;
  return rewards;
}
