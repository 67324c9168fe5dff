import { CommonRewardData } from '../../core/CommonRewardData';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import { random } from '../../engine/services/random';
import type { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';

const fullList = 10;

/** What a fallen idle monster leaves: mostly nothing. It is in the saved game from now on. */
export function rollDrop(point: AdventurePointConfigData): CommonRewardData | null {
  const account = smc.account.AccountModel;
  const { idleReward } = account.map.adventureInfo;
  if (random() > point.getRewardValue) return null;
  if (idleReward.length >= fullList) {
    services.message.dispatchEvent(GameEvent.ShowMainToast, services.language.getLangByID('toast.tips6'));
    services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
    return null;
  }
  const item = point.idleRewardArray[account.RandomWeight(point.idleRewarRatedArray)];
  const [type, id, count] = item.split('-').map(Number);
  const drop = new CommonRewardData(type, id, count);
  idleReward.push(drop);
  return drop;
}
