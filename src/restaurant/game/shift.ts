import { smc } from '../../account/smc';
import { now } from '../../engine/services/wallClock';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import type { GameMgr } from './GameMgr';

/** Whether the shopkeepers work or rest now; both off once their time is over. */
export function followShift(game: GameMgr): void {
  const { time, level } = smc.account.AccountModel.map.saveKeeper;
  const row = ShopKeeperLevelConfigData.getDataById(level);
  if (!row) return;
  const seconds = (now() - time) / 1000;
  const hasWorked = game.isKeeperWorking;
  game.isKeeperWorking = seconds < row.workTimes;
  game.isKeeperResting = !game.isKeeperWorking && seconds < row.workTimes + row.restTimes;
  if (!game.isKeeperWorking) game.skillList = [];
  // A new level may call them back from their rest.
  else if (!hasWorked) smc.account.AccountModel.refreshSkillList();
}
