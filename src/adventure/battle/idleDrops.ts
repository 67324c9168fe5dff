/*
 * Rolls the reward of a fallen idle monster, stores it in the account's list and announces when
 * that list becomes full.
 */
import { smc } from '../../account/smc';
import type { CommonRewardData } from '../../core/CommonRewardData';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { random } from '../../engine/services/random';
import type { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { itemNumbers, rewardOf } from '../../tables/rewards';
import { fullDropList } from '../rules/idle';

/** What a fallen idle monster leaves: mostly nothing. It is in the saved game from now on, while there is room. */
export function rollDrop(point: AdventurePointConfigData): CommonRewardData | null {
  const account = smc.account.AccountModel;
  const { idleReward } = account.map.adventureInfo;
  // A full list ends the call before any chance is drawn, so nothing is added beyond
  // `fullDropList`.
  if (idleReward.length >= fullDropList || random() > point.getRewardValue) return null;
  // The weights yield an index into the items, so both arrays must keep the same order.
  const item = point.idleRewardArray[account.RandomWeight(point.idleRewarRatedArray)];
  const drop = rewardOf(itemNumbers(item));
  idleReward.push(drop);
  // Met only by the drop that fills the list; later calls return above, so the toast isn't
  // repeated.
  if (idleReward.length === fullDropList) {
    services.message.dispatchEvent(GameEvent.ShowMainToast, services.language.getLangByID('toast.tips6'));
    services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
  }
  return drop;
}
