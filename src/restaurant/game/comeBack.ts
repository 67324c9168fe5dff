import { StringUtil } from '../../core/StringUtil';
import { smc } from '../../core/smc';
import { now } from '../../engine/services/wallClock';
import { catchUp } from './catchUp';
import type { GameMgr } from './GameMgr';
import { followShift } from './keepers';

/**
 * Brings the game from the moment in which it ran last to the present, in one go: closing it halfway
 * through its start neither loses any of the time away nor gives it twice.
 */
export function comeBack(game: GameMgr): void {
  const account = smc.account.AccountModel;
  const { map } = account;
  const away = Math.max(0, Math.floor((now() - map.offlineTime) / 1000));
  if (map.offlineTime < StringUtil.getCurDayInitTime()) account.resetSaveDay();
  game.startGameTime = now();
  if (map.saveKeeper.time > 0) {
    followShift(game);
    account.refreshSkillList();
  }
  catchUp(map, away, game.adventurePart);
  game.adv_isAutoCollect = map.adventureInfo.autoCollectCds > 0;
  map.offlineTime = now();
}
