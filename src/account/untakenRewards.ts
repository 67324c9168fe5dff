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

/** The pop-up has room for so many. */
const mostAtOnce = 20;

const underWay = new Set<readonly RewardItem[]>();

/**
 * Rewards that are the player's and will be granted in a moment are saved from now on.
 * Answers what to call when they are granted, or their pop-up is open.
 */
export function keepUntilShown(reward: readonly RewardItem[]): () => void {
  underWay.add(reward);
  return () => void underWay.delete(reward);
}

/** What the reward pop-ups on the screen, and those to come, would grant, so that it isn't lost when the game is closed over them. */
export function untakenRewards(): RewardItem[] {
  const shown = services.gui.paramsOf(UIID.CommonRewardGetView) as RewardPopUp[];
  return [...shown.flatMap(({ reward, isKept }) => (isKept ? [] : reward)), ...underWay]
    .flat()
    .filter(({ type, isDeal }) => isDeal && type !== DropType.guideEquip);
}

export function showUntakenRewards({ untakenRewards: rewards }: SaveUserData): void {
  for (let i = 0; i < rewards.length; i += mostAtOnce)
    services.gui.open(UIID.CommonRewardGetView, { reward: rewards.slice(i, i + mostAtOnce), callback: null });
}
