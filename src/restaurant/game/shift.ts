import type { SaveShopKeeper } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { now } from '../../engine/services/wallClock';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import type { GameMgr } from './GameMgr';

/** Seconds until the shopkeepers end their work, and their rest after it; below 0 once that is over. */
export function shiftLeft({ time, level }: SaveShopKeeper): { work: number; rest: number } {
  const { workTimes, restTimes } = ShopKeeperLevelConfigData.getDataById(level)!;
  const passed = (now() - time) / 1000;
  return { work: workTimes - passed, rest: workTimes + restTimes - passed };
}

/** Whether the shopkeepers work or rest now; both off once their time is over. */
export function followShift(game: GameMgr): void {
  const { work, rest } = shiftLeft(smc.account.AccountModel.map.saveKeeper);
  const hasWorked = game.isKeeperWorking;
  game.isKeeperWorking = work > 0;
  game.isKeeperResting = !game.isKeeperWorking && rest > 0;
  if (!game.isKeeperWorking) game.skillList = [];
  // A new level may call them back from their rest.
  else if (!hasWorked) smc.account.AccountModel.refreshSkillList();
}
