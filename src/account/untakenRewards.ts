import { DropType } from '../core/enums/DropType';
import type { RewardItem } from '../core/RewardItem';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { neighbours } from './neighbours';
import type { SaveUserData } from './save/SaveUserData';

/** What the reward pop-ups on the screen would grant, so that it isn't lost when the game is closed over them. */
export function untakenRewards({ openOrders }: SaveUserData): RewardItem[] {
  // A lesson begins anew after a restart and hands its things out again.
  if (neighbours.game.isGuiding) return [];
  const shown = services.gui.paramsOf(UIID.CommonRewardGetView) as { reward: readonly RewardItem[] }[];
  return (
    shown
      .map(({ reward }) => reward)
      // A purchase keeps its own.
      .filter((reward) => !openOrders.some(({ rewards }) => rewards === reward))
      .flat()
      .filter(({ type, isDeal }) => isDeal && type !== DropType.guideEquip)
  );
}

export function showUntakenRewards({ untakenRewards: reward }: SaveUserData): void {
  if (reward.length) services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
}
