import { DropType } from '../core/enums/DropType';
import type { RewardItem } from '../core/RewardItem';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import type { SaveUserData } from './save/SaveUserData';

interface RewardPopUp {
  reward: readonly RewardItem[];
  /** Whoever opened the pop-up sees to it that it comes back. */
  isKept?: boolean;
}

/** What the reward pop-ups on the screen would grant, so that it isn't lost when the game is closed over them. */
export function untakenRewards(): RewardItem[] {
  const shown = services.gui.paramsOf(UIID.CommonRewardGetView) as RewardPopUp[];
  return shown
    .flatMap(({ reward, isKept }) => (isKept ? [] : reward))
    .filter(({ type, isDeal }) => isDeal && type !== DropType.guideEquip);
}

export function showUntakenRewards({ untakenRewards: reward }: SaveUserData): void {
  if (reward.length) services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
}
